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
}
