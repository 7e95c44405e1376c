using Client.ui.format;
using Harbour.ready;

namespace Tests.tour;

/// <summary>Battles at sea, at both speeds.</summary>
public sealed class BattleTour
{
    [Theory]
    [InlineData("normal")]
    [InlineData("fast")]
    public void A_veteran_attacks_a_fleet_and_plunders_it(string speed)
    {
        using var tour = Tour.As(Ready.Veteran, "battle-won-" + speed, at: "哥本哈根");
        tour.Taps("出港");
        // A fleet may sail out of reach while its card is read.
        for (var tries = 0; tries < 3; tries++)
        {
            tour.Taps("watchBtn").Sees("附近船只");
            tour.Taps($"row{tour.Finds("a weaker fleet of the other camp is near", WeakEnemy)}/btn");
            if (tour.Comes("攻击", 5) && tour.Taps("攻击").Comes("回合", 10)) break;
            tour.Presses("Escape");
        }
        Fights(tour, speed).SailsUntil("点击图标选取你的战利品");

        // A treasure is taken and given back by its mark, and the cargo taken instead.
        tour.Taps("treasure2/view/content/iconGroup/0").Taps("treasure1/view/content/lessGroup/0").Taps("goodses2/0").Taps("fightrob/btn");
        tour.Sees("经验+").SeesNoMore("回合").Sees("地图").Looks("at sea again");
    }

    [Theory]
    [InlineData("normal")]
    [InlineData("fast")]
    public void A_stronger_fleet_attacks_and_takes_the_cargo(string speed)
    {
        using var tour = Tour.As(Ready.Veteran, "battle-lost-" + speed, raid: 200);
        tour.Taps("交易所").Taps("btnG/0").Presses("Escape").Taps("地图").Taps("items/city4").Taps("航行前往");
        Fights(tour, speed).SailsUntil("等待对方选择战利品").Sees("损失").SeesNoMore("回合").Looks("robbed");
    }

    private static Tour Fights(Tour tour, string speed) => (speed == "fast" ? tour.Sees("回合").Taps("quick/btn0") : tour.Sees("回合")).Looks("guns fire").Looks("hits");

    /// <summary>Each row of the list reads: name, "战力", power. The other camp's names are red.</summary>
    /// <returns>The number of the row.</returns>
    private static string? WeakEnemy(string[] texts)
    {
        const int rowsInSight = 5, weak = 15_000, outlastsAClick = 1_000;
        var rows = Enumerable.Range(1, Math.Max(0, texts.Length - 2)).Where(i => texts[i] == "戰力" && texts[i - 1].StartsWith("<color")).Take(rowsInSight).ToList();
        var row = rows.FindIndex(i => texts[i - 1].Contains(Style.less) && int.TryParse(texts[i + 1], out var power) && power is > outlastsAClick and < weak);
        return row < 0 ? null : $"{row}";
    }
}
