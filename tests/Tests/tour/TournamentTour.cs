using Harbour.ready;

namespace Tests.tour;

/// <summary>The week's tournament, on the developer's clock.</summary>
public sealed class TournamentTour
{
    private const string MondayNoon = "2026-05-04T12:00:00", SaturdayNight = "2026-05-09T21:00:00";

    [Fact]
    public void A_place_on_Monday_brings_a_letter_and_Saturday_a_champion()
    {
        using var tour = Tour.As(Ready.Veteran, "tournament", at: "哈瓦那", clock: MondayNoon, settings: Tour.Racing);
        tour.Taps("争霸").Sees("小组赛B组").TurnsWheel("GroupB/list", -60).Taps("row39/fightBtn").Taps("确定").Sees("回合");
        tour.SailsUntil("小组赛B组").Taps("战斗记录").Sees("胜利");

        tour.ComesBack(SaturdayNight).Taps("btnStart").Arrives().Taps("mailBtn").Sees("争霸小组赛奖励").Presses("Escape").SailsToHavana();
        tour.Taps("争霸").Sees("亚军").Taps("match6").Sees("回合").SailsUntil("连冠");
    }
}
