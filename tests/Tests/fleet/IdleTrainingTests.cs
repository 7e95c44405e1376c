using Client.boot;
using Harbour.ready;
using Protocol.data;
using Tests.voyage;

namespace Tests.fleet;

/// <summary>Ships that a captain of level 20 has laid up learn 50 points a minute, and a tenth more for the first VIP level, which lets them learn for nine hours.</summary>
public sealed class IdleTrainingTests : VoyageTest
{
    private const int Cog = 7, Carrack = 8, Galleon = 17, ExpOfHour = 55 * 60;

    private static long Learnt(Voyage game, int type)
    {
        var ship = Proxies.ship.GetShipBySn(type)[^1];
        Assert.False(Proxies.ship.IsMaster(ship.shipid));
        return ship.exp + game.Get<GameData>().level.Where(row => row.level > 1 && row.level <= ship.level).Sum(static row => (long)row.exp);
    }

    private static Voyage WithTwoLaidUp() => Voyage.As(Ready.Trader, prepare: static captain =>
    {
        captain.Fleet.Launch(Cog);
        captain.Fleet.Launch(Carrack);
    });

    [Theory]
    [InlineData(.05, 0)]
    [InlineData(3, 3)]
    [InlineData(200, 9)]
    public void After_a_log_out_ships_learn_for_some_hours(double away, double learning)
    {
        var game = WithTwoLaidUp().LogsInAgain(after: TimeSpan.FromHours(away)).AgreesWithHarbour();
        Assert.Equal(learning * ExpOfHour, Learnt(game, Carrack));
        game.LogsInAgain();
        Assert.Equal(learning * ExpOfHour, Learnt(game, Carrack));
    }

    [Fact]
    public void While_the_game_is_open_they_learn_without_end_and_an_order_in_the_yard_stays_as_it_was_set()
    {
        var game = WithTwoLaidUp();
        Proxies.menu.ShowFactory();
        game.PicksShip(Galleon).Taps("nextBtn").Waits(TimeSpan.FromHours(11)).AgreesWithHarbour();
        Assert.Equal("2", game.Says("makeNumTxt"));
        Assert.Equal(11 * ExpOfHour, Learnt(game, Carrack));
        Assert.Equal((20, 0), (Proxies.ship.GetShipBySn(Cog)[^1].level, Proxies.ship.GetShipBySn(Cog)[^1].exp));
    }
}
