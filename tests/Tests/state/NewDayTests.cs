using Harbour.net;
using Harbour.ready;
using Protocol;
using Tests.voyage;

namespace Tests.state;

public sealed class NewDayTests : VoyageTest
{
    /// <summary>The voyage begins on a Monday. After a week's end other activities are on.</summary>
    [Theory]
    [InlineData(Ready.Newcomer, null, 1)]
    [InlineData(Ready.Trader, null, 7)]
    [InlineData(Ready.Veteran, null, 7)]
    [InlineData(Ready.Veteran, "哈瓦那", 1)]
    public void Who_stays_over_midnight_has_all_that_a_new_log_in_would_bring(Ready ready, string? at, int day) =>
        Voyage.As(ready, at).StaysUntil(day, .1).Plays(2).AgreesInEverything();

    /// <summary>The newcomers' gifts end on the fourteenth day.</summary>
    [Fact]
    public void A_server_that_is_busy_at_midnight_is_asked_again()
    {
        var game = Voyage.As(Ready.Newcomer).StaysUntil(13, .1).Plays(2);
        game.Faults.Next(CMD.NewbieActUI, Faults.Kind.Refused, Status.Busy);
        game.StaysUntil(14, .1).Plays(7).AgreesInEverything();
    }

    [Fact]
    public void An_open_window_offers_the_new_day_at_once() =>
        Voyage.InHavana(supplies: 20).Taps("物资").Taps("领取").Sees("已领取").StaysUntil(1, .1).Taps("领取").Sees("已领取").AgreesWithHarbour();
}
