using Client.ui.format;
using Harbour.ready;

namespace Tests.tour;

/// <summary>Mercenaries, a siege, supplies and the ladder.</summary>
public sealed class TeamsTour
{
    private const string Morning = "2026-05-06T10:00:00";
    private const int MostMatches = 8;

    [Fact]
    public void A_veteran_hires_orders_dismisses_and_is_hired()
    {
        using var tour = Tour.As(Ready.Veteran, "mercenaries", at: "哈瓦那", clock: Morning);
        tour.Taps("armyBtn").Taps("玩家佣兵").Taps("成为佣兵").Sees("你的当前最高战力").Taps("armySellMe/btn").Sees("退出佣兵");
        tour.Taps("shop/0/btn").Taps("确定").Sees("雇佣者").Taps("加勒比佣兵").Sees("下次刷新");
        tour.Taps($"shop/{tour.Finds("a company takes cards", CompanyWithStars)}/btn").Sees("可抵用").Taps("确定").Sees("已雇佣");
        tour.Presses("Escape").Taps("queueBtn").Taps("rows/2/upBtn").Looks("the queue").Taps("雇佣佣兵").Taps("queue/1/body/btn").Sees("确定要解雇").Taps("确定");

        // The mail is read in Europe, where the next log-in finds the fleet.
        tour.ComesBack(clock: "2026-05-06T11:00:00").Taps("btnStart").Arrives().Taps("mailBtn").Sees("你被雇佣了").Looks("the fee");
    }

    [Fact]
    public void Five_teams_found_a_town()
    {
        using var tour = Tour.As(Ready.Veteran, "siege", at: "哈瓦那", settings: Tour.Racing);
        tour.Taps("armyBtn").Taps("玩家佣兵").Sees("成为佣兵");
        foreach (var card in (int[])[0, 1, 2, 0]) (card == 0 ? tour.Taps("page/nextBtn") : tour).Taps($"shop/{card}/btn").Taps("确定").Sees("雇佣者");
        tour.Presses("Escape").Taps("地图").Taps("items/city4").SailsUntil("滩头流浪汉").Taps("helpBtn").Sees("无舰队").Taps("siegeQueue/bg/closeBtn");
        for (var pirate = 1; pirate < 10; pirate++) Ends(tour.Taps("攻击").Taps("endBtn"));
        Ends(tour.Sees("飓风卡洛塔").Taps("攻击").Sees("回合").Looks("ten fleets").SailsUntil("消耗物资:5")).Looks("founded");
        tour.Taps("地图").Taps("items/city4").SailsUntil("韦拉克鲁斯城主");
    }

    [Fact]
    public void Out_of_supplies_a_veteran_claims_more_and_climbs_the_ladder()
    {
        using var tour = Tour.As(Ready.Veteran, "ladder", at: "哈瓦那", supplies: 0);
        tour.Taps("tiantiBtn").Sees("免费次数").Taps("挑战").Sees("当前物资为0").Taps("tianti/bg/closeBtn");
        tour.Taps("点击补充").Taps("领取").Sees("100/200").Taps("rows/1/btn").Sees("105/200").Presses("Escape");
        tour.Taps("tiantiBtn").Taps("刷新").Taps("挑战").Sees("回合").Looks("a match");
        // Opponents are the veteran's equals: a victory may take several matches, the later ones for cards. Bad luck is no fault.
        for (var match = 1; !Ends(tour.SailsUntil("消耗物资:1")).Sees("段位").Comes("+100", seconds: 2) && match < MostMatches; match++)
            tour.Taps("确定").Sees("上场对手").Taps("挑战").Taps("endBtn");
        tour.Looks("points").Taps("确定").Sees("上场对手").Taps("奖励规则").Sees("我的积分");
    }

    private static Tour Ends(Tour tour) => tour.Sees("消耗物资").Taps("fightend/bg/closeBtn").SeesNoMore("回合");

    /// <summary>A card begins with its name, in the colour of its stars, and "战力". One star takes silver, and no card.</summary>
    /// <returns>The number of the card.</returns>
    private static string? CompanyWithStars(string[] texts)
    {
        var names = texts.Where((text, i) => text.StartsWith("<color") && texts.ElementAtOrDefault(i + 1) == "戰力").TakeLast(3).ToList();
        return names.FindIndex(static name => !name.Contains(Style.GetQualityColor(1))) is >= 0 and var card ? $"{card}" : null;
    }
}
