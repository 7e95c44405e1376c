using Harbour.ready;

namespace Tests.tour;

/// <summary>For a long run: WILD_ACTIONS=1500 ./test WildTour</summary>
public sealed class WildTour
{
    private static readonly int Actions = int.Parse(Environment.GetEnvironmentVariable("WILD_ACTIONS") ?? "40");

    [Theory]
    [InlineData("伦敦", "2026-05-04T23:58:00")]
    [InlineData("哈瓦那", "2026-05-10T05:59:00")]
    public void Nothing_breaks_in_the_window(string port, string clock)
    {
        using var tour = Tour.As(Ready.Veteran, "wild-" + port, at: port, clock: clock);
        tour.PlaysWildly(Actions, new Random(Actions));
    }
}
