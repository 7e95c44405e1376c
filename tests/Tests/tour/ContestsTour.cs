using Harbour.ready;

namespace Tests.tour;

/// <summary>The three contests, on the developer's clock.</summary>
public sealed class ContestsTour
{
    private const string Racing = """ "operator": { "debug": true }, """;
    private const string MondayNoon = "2026-05-04T12:00:00", Tuesday = "2026-05-05T09:00:00", SaturdayNight = "2026-05-09T21:00:00";
    private const string BeforeTheBoss = "2026-05-10T05:59:45", AfterTheBoss = "2026-05-11T09:00:00";
    private const int MostAttacks = 8;

    [Fact]
    public void The_veteran_bids_for_Havana_and_governs_it_the_next_day()
    {
        using var tour = Tour.As(Ready.Veteran, "governor", at: "哈瓦那", clock: MondayNoon, settings: Racing);
        tour.Taps("城主府").Taps("破坏城市").Taps("使用").Taps("governorWuzhuang/bg/closeBtn").Taps("城市日志").Sees("武装度").Taps("governorLog/bg/closeBtn");
        tour.Taps("btnCompete").Taps("compete/watchBtn").Taps("siegeQueue/bg/closeBtn").Taps("seat5/btn").Taps("确定").Taps("修改出价").Taps("确定");
        tour.Taps("修改出价").Taps("退出参战").Sees("你还未参战").Taps("seat5/btn").Taps("确定").Sees("你已参战");

        tour.ComesBack(Tuesday).Taps("btnStart").Arrives().Taps("日报").Sees("逆袭").Taps("城主战报").Sees("成为城主").Presses("Escape");
        SailsToHavana(tour).Taps("城主府").Taps("powers/0/btn").Taps("governorAlert/btn").Taps("powers/1/btn").Taps("governorAlert/btn").SeesNoMore("领取奖励");
        tour.Taps("btnCompete").Taps("查看上轮").Taps("replay5").Sees("回合").Taps("endBtn").Sees("城主府");
    }

    [Fact]
    public void On_Sunday_the_boss_is_sunk_and_its_awards_are_claimed()
    {
        using var tour = Tour.As(Ready.Veteran, "world-boss", at: "哈瓦那", clock: BeforeTheBoss, settings: Racing);
        tour.Taps("出港").SailsUntil("活动正在进行").Taps("地图").Looks("on the chart").Presses("Escape");
        for (var attack = 0; attack < MostAttacks; attack++)
        {
            tour.Taps("watchBtn").Taps($"row{tour.Finds("the boss is in the list", RowOfTheBoss)}/btn").Sees("BOSS剩余总耐久");
            tour.Taps("attackBtn").Taps("endBtn").Taps("fightend/bg/closeBtn");
            if (tour.Reads("the alert", static text => text.Contains("活動正在進行") || text.Contains("進行抽獎")).Contains("抽獎")) break;
        }
        tour.SailsUntil("幸运抽奖").SailsUntil("抽中了击杀大奖").Looks("the prize");

        SailsToHavana(tour.ComesBack(AfterTheBoss).Taps("btnStart").Arrives());
        tour.Taps("海怪").Taps("伤害奖励").Taps("领取奖励").Sees("已领取").Taps("攻击奖励").Taps("全部拾取").Looks("both claimed");
    }

    [Fact]
    public void A_place_on_Monday_brings_a_letter_and_Saturday_a_champion()
    {
        using var tour = Tour.As(Ready.Veteran, "tournament", at: "哈瓦那", clock: MondayNoon, settings: Racing);
        tour.Taps("争霸").Sees("小组赛B组").TurnsWheel("GroupB/list", -60).Taps("row39/fightBtn").Taps("确定").Sees("回合").Taps("quick/btn0");
        tour.SailsUntil("小组赛B组").Taps("战斗记录").Sees("胜利");

        SailsToHavana(tour.ComesBack(SaturdayNight).Taps("btnStart").Arrives().Taps("mailBtn").Sees("争霸小组赛奖励").Presses("Escape"));
        tour.Taps("争霸").Sees("亚军").Taps("match6").Sees("回合").SailsUntil("连冠");
    }

    /// <summary>Who has quit in the Caribbean logs in before Europe's gate.</summary>
    private static Tour SailsToHavana(Tour tour) => tour.Taps("日报").Taps("实时需求").Taps("citys/port").SailsUntil("哈瓦那城主");

    /// <summary>Each row of the list reads: name, "战力", power.</summary>
    private static string? RowOfTheBoss(string[] texts) =>
        texts.SkipWhile(static text => !text.Contains("附近船")).Zip(texts.SkipWhile(static text => !text.Contains("附近船")).Skip(1))
            .Where(static pair => pair.Second == "戰力").Select(static pair => pair.First).ToList().FindIndex(static name => name.Contains("海怪騎士")) is >= 0 and var row
            ? $"{row}"
            : null;
}
