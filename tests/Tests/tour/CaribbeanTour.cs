using System.Globalization;
using Harbour.ready;
using Tests.caribbean;

namespace Tests.tour;

/// <summary>Over the ocean and home again, with the debug switch, at which fleets race.</summary>
public sealed class CaribbeanTour
{
    private static readonly string Noon =
        Wanted.FromLisbon(new DateTimeOffset(2026, 5, 4, 0, 0, 0, TimeSpan.Zero)).LocalDateTime.ToString("s", CultureInfo.InvariantCulture);

    [Fact]
    public void The_veteran_sells_in_Havana_and_comes_home_a_knight()
    {
        using var tour = Tour.As(Ready.Veteran, "caribbean", at: "里斯本", clock: Noon, settings: Tour.Racing);
        tour.Taps("日报").Taps("实时需求").Sees("哈瓦那").Presses("Escape").Taps("交易所");
        for (var hold = 0; hold < 5; hold++) tour.Taps($"btnG/{Wanted.Row}");
        tour.Presses("Escape").Taps("日报").Taps("实时需求").Taps("citys/port").Sees("物资").SailsUntil("哈瓦那城主");

        tour.Taps("交易所").Taps("卖出").Sees("加勒比额外获利").Taps("获利排名").Sees("今日贸易情况").Presses("Escape");
        tour.Taps("task/day").Sees("获得");
        tour.Taps("titleBtn").Sees("哈瓦那的卫士").Taps("升阶").Sees("皇家港的朋友").Taps("closeBtn");
        tour.Taps("rankBtn").Sees("我的排名").Presses("Escape").Taps("palaceBtn").Taps("航海名人").Sees("名流千古").Presses("Escape");
        tour.Taps("dailyBtn").Sees("加勒比日报");
        // Each look at the front page brings the next of its ten headlines.
        for (var looks = 0; looks < 10 && !tour.Comes("晋升为骑士", 1); looks++) tour.Taps("贸易收益").Taps("头条");
        tour.Sees("晋升为骑士").Presses("Escape");
        tour.Taps("地图").Taps("items/road").SailsUntil("舰队");
    }

    [Fact]
    public void A_newcomer_is_turned_away()
    {
        using var tour = Tour.As(Ready.Newcomer, "caribbean-gate", at: "里斯本", clock: Noon, settings: Tour.Racing);
        tour.ListensToTom().Presses("Escape").Taps("地图").Taps("items/carib").SailsUntil("现在还不能出航").Taps("知道了");
    }
}
