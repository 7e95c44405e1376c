using Harbour;
using Harbour.net;
using Protocol;
using Tests.harbour;
using Tests.voyage;

namespace Tests.mail;

/// <summary>Another player of the voyage's harbour, logged in on a bare connection.</summary>
public sealed class BareCaptain
{
    private readonly Voyage game;
    private readonly TestLink link = new();
    private ushort calls;

    public string RoleId { get; }

    public BareCaptain(Voyage game, string roleid, Action<Captain>? prepare = null)
    {
        (this.game, RoleId) = (game, roleid);
        if (prepare is not null) game.Home.With(roleid, prepare);
        Asks(new up.PlayGame());
    }

    /// <summary>The answer. A little time passes, as between any two taps.</summary>
    public ServerFrame Asks(object ask)
    {
        var cid = ++calls;
        game.Get<GameServer>().Receive(link, BinaryCodec.PackMsg(new Packet { cmd = ask.GetType().Name, msg = ask, roleid = RoleId, cid = cid, pid = cid }));
        game.Plays(Voyage.Moment);
        return link.Frames.Single(frame => frame.Cid == cid);
    }

    /// <summary>The next request opens the link anew.</summary>
    public void Quits() => game.Get<GameServer>().Left(link);

    public T Gets<T>(object ask) => (T)Asks(ask).Record;

    public List<T> Pushed<T>() => [.. link.Frames.Where(static frame => frame.Cid == 0).Select(static frame => frame.Record).OfType<T>()];
}
