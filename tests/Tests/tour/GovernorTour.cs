using Harbour.ready;

namespace Tests.tour;

/// <summary>The contest for a city, on the developer's clock.</summary>
public sealed class GovernorTour
{
    private const string MondayNoon = "2026-05-04T12:00:00", TuesdayNoon = "2026-05-05T12:00:00";

    [Fact]
    public void The_veteran_bids_for_Havana_and_governs_it_the_next_day()
    {
        using var tour = Tour.As(Ready.Veteran, "governor", at: "哈瓦那", clock: MondayNoon, settings: Tour.Racing);
        tour.Taps("城主府").Taps("破坏城市").Taps("使用").Taps("governorWuzhuang/bg/closeBtn").Taps("城市日志").Sees("武装度").Taps("governorLog/bg/closeBtn");
        tour.Taps("btnCompete").Taps("compete/watchBtn").Taps("siegeQueue/bg/closeBtn").Taps("seat5/btn").Taps("确定").Taps("修改出价").Taps("确定");
        tour.Taps("修改出价").Taps("退出参战").Sees("你还未参战").Taps("seat5/btn").Taps("确定").Sees("你已参战");

        tour.ComesBack(TuesdayNoon).Taps("btnStart").Arrives().Taps("日报").Sees("逆袭").Taps("城主战报").Sees("成为城主").Presses("Escape");
        tour.SailsToHavana().Taps("城主府").Taps("powers/0/btn").Taps("governorAlert/btn").Taps("powers/1/btn").Taps("governorAlert/btn").SeesNoMore("领取奖励");
        tour.Taps("btnCompete").Taps("查看上轮").Taps("replay5").Sees("回合").Taps("endBtn").Sees("城主府");
    }
}
