using Harbour.ready;

namespace Tests.tour;

public sealed class StoryTour
{
    /// <summary>The ring lies on whatever the guide's arrow shows.</summary>
    private const string Pointed = "ring", GoOn = "more", Card = "task/main";

    [Fact]
    public void Old_Tom_leads_through_the_first_trade_and_to_the_first_captain()
    {
        using var tour = Tour.As(Ready.Newcomer, "story");
        tour.ListensToTom().Taps("btnG/0").Sees("装好了").Taps(GoOn).Presses("Escape").SeesNoMore("城市货物").Sees("专发赏钱").Taps(Pointed);
        tour.Sees("自家的货").Taps(GoOn).Sees("扶好帽子").Taps(Card);
        tour.Sees("现位于:北欧").SailsUntil("现位于:伦敦");
        tour.Sees("跑腿钱").Taps(Card).Sees("银子的响声").Taps(Card).Taps("sellBtn");
        tour.Sees("卖掉了").Taps(GoOn).Presses("Escape").SeesNoMore("城市货物").Taps("mailBtn").Sees("邮件").Presses("Escape");
        tour.Taps(Card).Sees("这就是银子").Taps(GoOn).Sees("捂腰");
        tour.Taps(Pointed).Sees("手上有茧").Taps("bgGroupLite/0/hireBtn").Sees("已有船长:2").Sees("谈成了").Taps(GoOn).Presses("Escape").SeesNoMore("已有船长").Taps(Card);
        tour.Sees("好眼力").Taps("shipBtn").Sees("腾铺位").Taps("btnEquip").Sees("载重:35").Taps("btnCarry").Taps("autoequipbtn").Sees("收拾停当");
    }

    [Fact]
    public void A_trader_looks_after_the_tasks()
    {
        using var tour = Tour.As(Ready.Trader, "tasks");
        tour.Taps("taskBtn").Sees("早市").Taps("day/1/s").Taps("tab/0").Sees("立即前往");
        tour.Taps("tab/2").Taps("refreshBtn").Taps("okBtn").Sees("新的悬赏").Taps("tasknew").SeesNoMore("新的悬赏");
        tour.Taps("tab/3").Taps("领取奖励").Taps("tab/1").Taps("day/0/btn").Sees("城市货物").Presses("Escape").Sees("贸易获利20000");
        tour.Taps("expandBtn").SeesNoMore("仓库").Taps("expandBtn").Sees("仓库");
    }
}
