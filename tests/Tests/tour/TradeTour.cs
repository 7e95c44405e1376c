using Harbour.ready;

namespace Tests.tour;

/// <summary>Buying at home and selling abroad.</summary>
public sealed class TradeTour
{
    /// <summary>Away from home, since there the story's card would lead the way and the trade guide would never be seen.</summary>
    [Fact]
    public void A_new_captain_makes_the_first_trade()
    {
        using var tour = Tour.As(Ready.Newcomer, "first-trade", at: "伦敦");
        tour.ListensToTom().Taps("btnG/0").Sees("这些货物只能在北欧卖出");
        tour.Taps("卖出导航").Sees("舰队利润").Taps("eg/btnG/0").Sees("前往不来梅").Taps("立即到达").Sees("现位于:不来梅");
        tour.Taps("btn1").Sees("总利润").Taps("sellBtn").Sees("获得");
    }

    [Fact]
    public void An_English_captain_is_led_through_the_first_trade()
    {
        using var tour = Tour.As(Ready.Newcomer, "english", settings: "\"language\": \"en\",");
        tour.Sees("Wake up, Captain").Taps("more").Sees("Your grandmother didn't leave much").Taps("more").Sees("the other side of the sea").Taps("more").Sees("So did she").Taps("more");
        tour.Sees("mind the step").Taps("ring").Sees("Tap Buy").Taps("btnG/0").Sees("Loaded").Presses("Escape").SeesNoMore("For sale here").Taps("more").Sees("every penny").Taps("ring");
        tour.Sees("they pay well for it").Taps("more").Sees("hold on to your hat").Taps("task/main").Sees("In the North").SailsUntil("In London");
        tour.Sees("Here we are").Taps("task/main").Sees("listen to the silver").Taps("task/main").Taps("sellBtn").Sees("Sold.");
    }

    [Fact]
    public void A_trader_unlocks_goods_and_sells_five_holds()
    {
        using var tour = Tour.As(Ready.Trader, "trader", at: "哥本哈根");
        tour.Taps("btn1").Taps("btnG/2").Sees("解锁当前货物").Taps("金币解锁").SeesNoMore("金币解锁");
        for (var hold = 0; hold < 5; hold++) tour.Taps("btnG/2");
        tour.Taps("btnG/2").Sees("船仓已满");
        tour.Taps("卖出导航").Sees("舰队利润").Taps("eg/btnG/0").Taps("立即到达").SeesNoMore("哥本哈根");
        tour.Taps("btn1").Sees("总利润").Taps("sellBtn").Sees("VIP额外获利");
    }
}
