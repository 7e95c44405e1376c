namespace Tests.tour;

/// <summary>The game played through. Each step is a line; add yours where a player would meet it.</summary>
public sealed class TourTests
{
    [Fact]
    public void A_visitor_looks_at_the_title_and_leaves()
    {
        using var tour = new Tour("visitor");
        tour.Sees("60%");
        tour.Presses("Escape").Sees("退出").Taps("取消").SeesNoMore("退出");
        tour.Presses("Escape").Taps("okBtn").Ends();
    }

    [Fact]
    public void A_visitor_tries_what_windows_are_made_of()
    {
        using var tour = new Tour("toolkit", page: "sampleWindow");
        tour.HoldsUntil("iconG/0", "松脂").Taps("nextBtn").Sees("2/8");
        tour.Taps("buyBtn").Sees("120").Taps("btn0").SeesNoMore("120");
        tour.Presses("Escape").SeesNoMore("2/8");
    }
}
