using Gallery.contests;
using Gallery.harbour;
using Harbour;
using Harbour.battle.voyages;
using Harbour.caribbean;
using Harbour.contests.governor;
using Harbour.contests.tournament;
using Harbour.net;
using Harbour.ready;
using Harbour.shop.mall;
using Harbour.state;
using Harbour.time;
using Harbour.world.market;
using Protocol.codes;

namespace Tests.harbour;

/// <summary>The harbour was open while the computer's date was wrong, and opens again now that it is right.</summary>
public sealed class FalseDateTests : IDisposable
{
    private const int Danzig = 4;

    private readonly ManualTime time = new();
    private readonly string folder = Directory.CreateTempSubdirectory("harbour").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Theory]
    [InlineData(1)]
    [InlineData(400)]
    public void What_a_day_brings_comes_again_with_the_next_midnight_and_not_before(int daysAhead)
    {
        string anne;
        time.Shift = TimeSpan.FromDays(daysAhead);
        using (var home = Open())
        {
            home.Get<GameServer>().Ask(anne = home.NewCaptain(Ready.Veteran), new up.PlayGame());
            home.With(anne, captain =>
            {
                var state = captain.State;
                (state.snum, state.freeArrivenum, state.dailyTask, VoyageLog.Open(captain, 1).freeToday) = (0, 0, [], 1);
                BasketOf(captain, home).bought[1] = 1;
                var goods = home.Get<Stalls>().Rows(captain, Danzig)[0];
                home.Get<Stalls>().HandOut(captain, Danzig, goods.goodsid, goods.num);
            });
        }
        time.Shift = default;

        using var harbour = Open();
        Assert.Equal("", Left());
        time.Advance(TimeSpan.FromDays(1));
        Assert.Equal("permits arrivals tasks voyages shop goods", Left());

        string Left()
        {
            harbour.Get<GameServer>().Ask(anne, new up.PlayGame());
            List<string> left = [];
            harbour.With(anne, captain =>
            {
                var state = captain.Seen;
                if (state.snum > 0) left.Add("permits");
                if (state.freeArrivenum > 0) left.Add("arrivals");
                if (state.dailyTask.Count > 0) left.Add("tasks");
                if (VoyageLog.Seen(captain, 1).freeToday == 0) left.Add("voyages");
                if (BasketOf(captain, harbour).bought.Count == 0) left.Add("shop");
                if (harbour.Get<Stalls>().Rows(captain, Danzig)[0].num > 0) left.Add("goods");
            });
            return string.Join(' ', left);
        }
    }

    /// <summary>The false date is a Sunday, on which the bosses rise and the tournament is decided. The true one is a Monday.</summary>
    [Fact]
    public void Contests_and_bosses_come_on_their_next_days()
    {
        string anne;
        time.Shift = TimeSpan.FromDays(405);
        using (var home = Open())
        {
            anne = home.NewCaptain(Ready.Veteran, "哈瓦那");
            Visits(home, captain => Assert.True(captain.Attacks(home)));
        }
        time.Shift = default;

        using var harbour = Open();
        Visits(harbour, captain => Assert.False(captain.Attacks(harbour)));
        time.Advance(TimeSpan.FromDays(6));
        Visits(harbour, captain =>
        {
            Assert.Equal(5, harbour.Get<Bidding>().CompeteWatchLast(captain, new() { cityid = Exploits.Havana }).actionlist.Count);
            Assert.Equal(7, harbour.Get<TournamentStandings>().ZhengbaEnter(captain, new()).matchlist.Count);
            Assert.True(captain.Attacks(harbour));
        });
        Assert.Empty(harbour.Log);

        void Visits(ReadyHarbour home, Action<Captain> work) => home.With(anne, captain =>
        {
            home.Get<Calendar>().CatchUp(captain);
            captain.State.zone = Berth.In(home.Port("哈瓦那"));
            home.Get<Visits>().PlayYuanyang(captain, new());
            captain.PutsToSea(home);
            work(captain);
        });
    }

    private static Basket BasketOf(Captain captain, ReadyHarbour home) => home.Get<Stock>().BasketOf(captain, home.Get<Stock>().Shelf(ShopTabId.Pearl));

    private ReadyHarbour Open() => new(time, settings => settings with { DataFolder = folder });
}
