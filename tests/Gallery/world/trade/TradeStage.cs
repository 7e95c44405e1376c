using Client.boot;
using Gallery.harbour;
using Harbour;
using Harbour.ready;
using Harbour.state;
using Harbour.world.market;

namespace Gallery.world.trade;

/// <summary>A captain at a real harbour, who may have been to the market already.</summary>
public abstract class TradeStage : HarbourPage
{
    /// <param name="holds">To fill at home, with each of its open goods in turn.</param>
    /// <param name="at">The port to which the fleet went then. Null: it stayed.</param>
    protected void Open(Action window, Ready ready = Ready.Trader, int holds = 0, string? at = null, Action<Captain>? prepare = null)
    {
        var roleid = Home.NewCaptain(ready);
        Home.With(roleid, captain =>
        {
            var open = Home.Get<Stalls>().Rows(captain, captain.State.zone!.cityid).FindAll(static row => row.isOpen);
            for (var i = 0; i < holds; i++) Home.Get<Market>().ExBuy(captain, new() { goodsid = open[i % open.Count].goodsid });
            if (at is not null) captain.State.zone = Berth.In(Home.Port(at));
            prepare?.Invoke(captain);
        });
        LogIn(roleid, window);
    }

    protected static protobufdata.Param.City City(int id) => Client.data.CityData.GetCityById(id)!;

    /// <summary>Today's trade activity is under way, for two goods.</summary>
    protected static void Demand(int goods1, int goods2) => Proxies.act.Init(
        [.. Client.data.ActData.GetActByType(Client.data.ActData.TYPE_3).Select(act => new down.ActInfo { id = act.id, status = 1, goodsid1 = goods1, goodsid2 = goods2 })]);
}
