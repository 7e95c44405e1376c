using Harbour.ready;

namespace Tests.tour;

/// <summary>Dungeon voyages, the ranking match, the leaderboards and the way out.</summary>
public sealed class VoyagesTour
{
    /// <summary>The first one must be sailed, at its real speed, so this tour takes over a minute.</summary>
    [Fact]
    public void A_trader_clears_a_voyage_twice_and_leaves_the_third()
    {
        using var tour = Tour.As(Ready.Trader, "voyages");
        tour.Taps("fubenBtn").Sees("后解锁").Taps("钟声礁").Sees("首次进入免费").Taps("fubenAlert/btn");
        for (var fight = 0; fight < 3; fight++) tour.SailsUntil("经验+").SeesNoMore("回合");
        // After each perfect voyage one of the crew has something to say.
        tour.SailsUntil("副本结算").Taps("一键拾取").Taps("closeBtn").Sees("你战胜了").Taps("okBtn").Taps("more");

        tour.Taps("fubenBtn").Taps("钟声礁").Sees("追加1个稀有BOSS").Taps("fubenAlert/btn").Taps("快速完成").Taps("立即完成");
        tour.Taps("传送").Taps("MoneyAlert/btn0").Taps("closeBtn").Sees("你战胜了").Taps("okBtn").Taps("more");
        tour.Taps("fubenBtn").Sees("货还在").Taps("钟声礁").Taps("fubenAlert/btn").Taps("退出").Taps("确定").Sees("未能完美通关");
    }

    [Fact]
    public void A_veteran_wins_a_rank_and_its_award()
    {
        using var tour = Tour.As(Ready.Veteran, "ranking", clock: "2026-05-10T12:00:00");
        tour.Taps("campFightBtn").Taps("排名赛").Taps("rankG/3/btn").SailsUntil("当前排名:200").Taps("rankG/0/btn").Sees("冷却时间").Taps("取消");
        tour.Taps("查看记录").Taps("rows/row0/btn").Sees("回合").SailsUntil("当前排名").Taps("完整排名").Taps("nextBtn").Sees("2/21");
        tour.ComesBack(clock: "2026-05-11T12:00:00").Taps("btnStart").Arrives().Taps("campFightBtn").Taps("排名赛").Taps("awardBtn").Sees("已领取");
        tour.Taps("dare/watchBtn").Sees("回合").Looks("the peak battle");
    }

    [Fact]
    public void A_trader_reads_the_boards_and_quits()
    {
        using var tour = Tour.As(Ready.Trader, "boards");
        tour.Taps("排行").Sees("最强船只").Taps("查看自己").Taps("贸易排名").Taps("战斗排名").Taps("txtListG/0/btn").Sees("私信").Presses("Escape");
        tour.Taps("排行").Taps("船只排名").Taps("txtListG/0/btn").Taps("closeBtn").Taps("船长排名").Taps("txtListG/0/btn").Presses("Escape");
        tour.Presses("Escape").Sees("明日登录").Taps("退出游戏").Ends();
    }
}
