using Client.boot;
using Harbour.net;
using Harbour.state;
using Protocol;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>The harbour's answer to a request that no window has sent. The client isn't told.</summary>
    public Answer Asks(object request) => Get<GameServer>().Ask(RoleId, request);

    /// <summary>The same, of a request that must not be refused.</summary>
    public T Gets<T>(object request)
    {
        var answer = Asks(request);
        Assert.Equal(Status.OK, answer.Status);
        return (T)answer.Record!;
    }

    /// <summary>The record of that kind which the client was sent last.</summary>
    public T LastTold<T>() => Told.Select(static told => told.param).OfType<T>().Last();

    /// <summary>In the open market: fills so many holds from a row.</summary>
    public Voyage Buys(int row = 0, int holds = 1)
    {
        for (var i = 0; i < holds; i++) Taps($"btnG/{row}");
        return this;
    }

    /// <summary>By an instant arrival, at whatever it costs.</summary>
    public Voyage ArrivesAt(string port)
    {
        var id = Home.Port(port).id;
        Proxies.map.FeiCity(Client.data.CityData.GetCityById(id)!);
        return Until($"the fleet lies in {port}", () => Proxies.player.vo.zone!.cityid == id).Plays(1);
    }

    /// <summary>Behind the client's back.</summary>
    public Voyage IsMovedTo(string port) => AtHarbour(captain => captain.State.zone = Berth.In(Home.Port(port)));
}
