using Client.data;
using Client.world.permits;
using Tests.voyage;

namespace Tests.boot;

/// <summary>A computer in India, whose clock is half an hour beside every server's.</summary>
public sealed class TimeZoneTests : VoyageTest
{
    private const int Saturday = 5;

    [Fact]
    public void Countdowns_end_at_the_servers_hours()
    {
        var game = Voyage.InHavana();
        game.Time.Zone = TimeZoneInfo.CreateCustomTimeZone("India", TimeSpan.FromHours(5.5), "", "");
        game.ComesBackToHavana(Saturday, hour: 20.45 - 5).Taps("fightBtn").Sees("00:02:5").Taps("closeBtn");
        Assert.Equal("21:00", VariableData.Zhengba_start());
        SnumAddPanel.Show();
        game.Sees("剩余00:32:5");
    }
}
