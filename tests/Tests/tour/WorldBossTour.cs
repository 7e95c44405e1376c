using Harbour.ready;

namespace Tests.tour;

/// <summary>Sunday's pirate chiefs, on the developer's clock.</summary>
public sealed class WorldBossTour
{
    private const string BeforeTheBoss = "2026-05-10T05:59:45", AfterTheBoss = "2026-05-11T09:00:00";
    private const int MostAttacks = 8;

    [Fact]
    public void On_Sunday_the_boss_is_sunk_and_its_awards_are_claimed()
    {
        using var tour = Tour.As(Ready.Veteran, "world-boss", at: "哈瓦那", clock: BeforeTheBoss, settings: Tour.Racing);
        tour.Taps("出港").SailsUntil("活动正在进行").Taps("地图").Looks("on the chart").Presses("Escape");
        for (var attack = 0; attack < MostAttacks; attack++)
        {
            tour.Taps("watchBtn").Taps($"row{tour.Finds("the boss is in the list", RowOfTheBoss)}/btn").Sees("BOSS剩余总耐久");
            tour.Taps("attackBtn").Taps("endBtn").Taps("fightend/bg/closeBtn");
            if (tour.Reads("the alert", static text => text.Contains("活動正在進行") || text.Contains("進行抽獎")).Contains("抽獎")) break;
        }
        tour.SailsUntil("幸运抽奖").SailsUntil("抽中了击杀大奖").Looks("the prize");

        tour.ComesBack(AfterTheBoss).Taps("btnStart").Arrives().SailsToHavana();
        tour.Taps("首领").Taps("伤害奖励").Taps("领取奖励").Sees("已领取").Taps("攻击奖励").Taps("全部拾取").Looks("both claimed");
    }

    /// <summary>Each row of the list reads: name, "战力", power.</summary>
    private static string? RowOfTheBoss(string[] texts) =>
        texts.SkipWhile(static text => !text.Contains("附近船")).Zip(texts.SkipWhile(static text => !text.Contains("附近船")).Skip(1))
            .Where(static pair => pair.Second == "戰力").Select(static pair => pair.First).ToList().FindIndex(static name => name.Contains("海怪騎士")) is >= 0 and var row
            ? $"{row}"
            : null;
}
