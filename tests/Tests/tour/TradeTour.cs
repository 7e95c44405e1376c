using Harbour.ready;

namespace Tests.tour;

/// <summary>Buying at home and selling abroad.</summary>
public sealed class TradeTour
{
    [Fact]
    public void A_new_captain_makes_the_first_trade()
    {
        using var tour = Tour.As(Ready.Newcomer, "first-trade");
        tour.Taps("交易所").Sees("在上方买入货物").Taps("btnG/0").Sees("这些货物只能在西欧卖出");
        tour.Taps("卖出导航").Sees("舰队利润").Sees("伦敦").Taps("eg/btnG/0").Sees("今日免费次数").Taps("立即到达").SeesNoMore("立即到达");
        tour.Taps("交易所").Sees("总利润").Taps("sellBtn").Sees("获得").Looks("coins fly");
    }

    [Fact]
    public void A_trader_unlocks_goods_and_sells_five_holds()
    {
        using var tour = Tour.As(Ready.Trader, "trader", at: "哥本哈根");
        tour.Taps("交易所").Taps("btnG/2").Sees("解锁当前货物").Taps("金币解锁").SeesNoMore("解锁当前货物");
        for (var hold = 0; hold < 5; hold++) tour.Taps("btnG/2");
        tour.Taps("btnG/2").Sees("船仓已满");
        tour.Taps("卖出导航").Sees("舰队利润").Taps("eg/btnG/0").Taps("立即到达").SeesNoMore("立即到达");
        tour.Taps("交易所").Sees("总利润").Taps("sellBtn").Sees("VIP额外获利");
    }
}
