using Harbour.ready;

namespace Tests.tour;

/// <summary>The long way between the camps. It is sailed at its real speed, so this tour takes two minutes.</summary>
public sealed class PassageTour
{
    [Fact]
    public void A_captain_buys_in_Bremen_sells_in_London_and_sails_home()
    {
        using var tour = Tour.As(Ready.Veteran, "passage", at: "不来梅");
        tour.Taps("交易所").Taps("btnG/0").Presses("Escape");
        SailsTo(tour, 13, "the way west").Taps("交易所").Sees("总利润").Taps("sellBtn").Sees("获得").Presses("Escape");
        SailsTo(tour, 2, "the way home").Sees("不来梅");
    }

    private static Tour SailsTo(Tour tour, int port, string way)
    {
        // The main screen gives way to the passage's bar.
        tour.Taps("mapBtn").Taps($"items/city{port}").Taps("航行前往").SeesNoMore("商城").Sees("北欧").Sees("西欧");
        Thread.Sleep(TimeSpan.FromSeconds(7));    // as far as the first pirate
        return tour.Looks(way).SailsUntil("交易所");
    }
}
