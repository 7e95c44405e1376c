using Client.boot;
using Harbour.net;
using Harbour.ready;
using Protocol;
using Xunit.Sdk;

namespace Tests.voyage;

public sealed class VoyageTests : VoyageTest
{
    [Theory]
    [InlineData(Ready.Newcomer, 1, 1)]
    [InlineData(Ready.Trader, 20, 5)]
    [InlineData(Ready.Veteran, 60, 5)]
    public void Ready_made_captains_stand_on_the_quay(Ready ready, int level, int ships)
    {
        Voyage.As(ready, at: "但泽").Sees("但泽").AgreesWithHarbour();
        Assert.Equal((level, ships), (Proxies.player.vo.roleLevel, Proxies.player.vo.masterList.Count));
    }

    [Fact]
    public void What_the_client_was_not_told_is_found_and_comes_with_the_next_log_in()
    {
        var game = Voyage.As(Ready.Trader);
        Proxies.player.vo.itemlist[0].count++;
        Assert.Contains("stack", Assert.ThrowsAny<XunitException>(game.AgreesWithHarbour).Message);
        game.LogsInAgain(after: TimeSpan.FromDays(30)).AgreesWithHarbour();
    }

    [Fact]
    public void Another_captain_logs_in_over_a_link_that_breaks_once()
    {
        var game = Voyage.As(Ready.Newcomer).Waits(TimeSpan.FromHours(1)).LogsOut();
        game.Faults.Next(CMD.PlayGame, Faults.Kind.ClosedSocket);
        game.LogsIn(game.Home.NewCaptain(Ready.Veteran, at: "伦敦")).Sees("伦敦").Taps("sysBtn").Sees("重新登录").AgreesWithHarbour();
    }
}
