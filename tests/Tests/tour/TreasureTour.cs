using Harbour.ready;

namespace Tests.tour;

/// <summary>The Caribbean's treasure games, and what is made of their finds.</summary>
public sealed class TreasureTour
{
    /// <summary>Chance decides what comes, so the tour tries again and again, though not for ever.</summary>
    private const int MostTries = 80;

    [Fact]
    public void The_hunt_brings_chest_merchant_pirates_and_rival()
    {
        using var tour = Tour.As(Ready.Veteran, "hunt", at: "哈瓦那");
        tour.Taps("寻宝").Sees("开始寻宝");
        List<string> unmet = ["找到一個寶箱", "神秘商人告訴你", "一群海盜", "爭奪寶藏"];
        for (var step = 1; step <= MostTries && unmet.Count > 0; step++)
        {
            var progress = $"{step}";
            var texts = tour.Taps("goBtn").Finds("the step", texts => texts.SkipWhile(static text => text != "進度").ElementAtOrDefault(1) == progress ? texts : null);
            if (unmet.Find(words => texts.Any(text => text.Contains(words))) is not { } met) continue;
            unmet.Remove(met);
            tour.Looks(met);
            if (texts.Contains("攻擊")) tour.Taps("actBtn").Taps("endBtn").Taps("fightend/bg/closeBtn").Sees("行动力");
            else tour.Taps("actBtn").SeesNoMore("? ? ?");
        }
        Assert.Empty(unmet);
        tour.Taps("miBtnR").Sees("发现者");
    }

    [Fact]
    public void With_both_cards_a_catch_flies_into_the_hold()
    {
        using var tour = Tour.As(Ready.Veteran, "fishing", at: "哈瓦那");
        tour.Taps("出港").SeesNoMore("交易所").Taps("钓宝").Sees("正在准备钓宝").Sees("开始钓宝").Taps("slowBtn").Taps("doubleBtn").Sees("双倍宝物");
        for (var cast = 0; cast < MostTries; cast++)
        {
            var result = tour.Taps("开始钓宝").Reads("the result", static text => text.Contains("釣到寶物") || text.Contains("溜走"));
            tour.Looks("the result").Taps("确定");
            if (result.Contains("釣到寶物")) break;
        }
        tour.Sees("1/20").Taps("bg/closeBtn").Sees("佣兵");
    }

    [Fact]
    public void Jewels_become_a_badge_and_cards_are_combined_and_a_captain_becomes_a_legend()
    {
        using var tour = Tour.As(Ready.Veteran, "crafts", at: "哈瓦那");
        tour.Taps("合成").Taps("珠宝合成").Sees("珍珠珠宝匣").Taps("btn").Sees("珠宝合成成功").SeesNoMore("珠宝合成成功");
        tour.Taps("纹章解锁").Taps("解锁纹章").Sees("新纹章").SeesNoMore("新纹章").Sees("已解锁").Taps("bg/closeBtn");
        tour.Taps("合成").Taps("升阶卡合成").Taps("qualityBg1/0").Taps("qualityBg1/0").Taps("qualityBg1/0").Taps("comboBtn").Sees("真·传奇卡").Taps("bg/closeBtn");
        tour.Taps("升阶").Sees("纹章效果").Taps("row1").Sees("需要道具").Taps("capacity/btn").Sees("升阶成功").SeesNoMore("升阶成功").Sees("真·传奇卡");
    }
}
