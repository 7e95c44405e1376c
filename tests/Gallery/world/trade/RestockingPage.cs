using Client.boot;
using Client.framework;
using Client.world.market;
using Gallery.harbour;
using Harbour.ready;
using Protocol.codes;

namespace Gallery.world.trade;

/// <summary>Goods that come in at a set time: in the harbour's markets the governors' treasures, in those of other operators any.</summary>
public sealed class RestockingPage : PortStage
{
    [Case]
    public void With_a_governor_and_restocking_times()
    {
        Enter(17);
        var fleet = ReadyHarbour.Snapshot(Ready.Trader);
        (fleet.zone, fleet.serverTimestamp) = (Proxies.player.vo.zone, Proxies.player.vo.serverTimestamp);
        Proxies.Init(fleet);
        Server.With(new down.ExEnter
        {
            buyList =
            [
                Row(37, 2400, 80),
                Row(33, 0, 210, opens: "2026-01-01"),
                Row(35, 0, 460, opens: "2026-01-06"),
                Row(61, 300, 12_500, governor: new() { name = "卡塔琳娜·索托", server = "晨風灣·一區" }),
                Row(29, 900, 640, isOpen: false),
            ],
        });
        Core.delay.SetTimeOut(Exchange.Show, .4f);
    }

    private static down.BuyInfo Row(int goods, int stock, int price, string opens = "", down.UserBrief? governor = null, bool isOpen = true) => new()
    {
        goodsid = goods, num = stock, price = price, currency = CurrencyType.TYPE_MONEY, isOpen = isOpen, governor = governor,
        hightype = opens.Length > 0 ? 1 : 0, opentime = opens, starttime = "20:00",
    };
}
