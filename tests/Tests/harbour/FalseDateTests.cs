using Gallery.contests;
using Gallery.harbour;
using Harbour;
using Harbour.assets;
using Harbour.battle.voyages;
using Harbour.caribbean;
using Harbour.contests.governor;
using Harbour.contests.tournament;
using Harbour.mail;
using Harbour.net;
using Harbour.ready;
using Harbour.shop.mall;
using Harbour.shop.pay;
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

    /// <summary>It is half past midnight on a Monday when the clock is set back. Then it is put right.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(24)]
    [InlineData(6 * 24)]
    [InlineData(7 * 24)]
    [InlineData(8 * 24)]
    [InlineData(30 * 24)]
    public void A_week_and_a_first_day_outlast_a_clock_that_goes_back_and_forward_again(int hours)
    {
        time.Advance(TimeSpan.FromHours(6 * 24 + 15.5));
        var (anne, firstDay, mark) = ("", 0L, 0L);
        foreach (var shift in (int[])[0, -hours, 0])
        {
            time.Shift = TimeSpan.FromHours(shift);
            using var home = Open();
            if (anne == "")
            {
                anne = home.NewCaptain(Ready.Veteran, "哈瓦那");
                home.Get<GameServer>().Ask(anne, new up.PlayGame());
                Visits(home, anne, captain =>
                {
                    (firstDay, mark) = (captain.Seen.cTime, home.Get<Calendar>().Mark);
                    home.Get<Deliveries>().Deliver(captain, home.Get<Products>().Named(captain.Seen.fuliIapGift!.id), 1, home.Get<Calendar>().WeekMark);
                    home.Get<Challenges>().ZhengbaDare(captain, new() { roleid = home.Get<TournamentStandings>().ZhengbaEnter(captain, new()).B[^1].roleid });
                    captain.LeavesTheBattle(home);
                });
            }
            Assert.Equal((true, true), WhatTheWeekBrought(home));
        }

        using (var home = Open())
        {
            home.With(anne, captain => Assert.Equal((firstDay, true), (captain.Seen.cTime, captain.Seen.showNewbieAct)));
            // A leap can't be told from an absence, and counts as one of a day at most.
            Assert.Equal(Math.Min(hours, 24) * 3600, home.Get<Calendar>().Mark - mark);
            time.Advance(TimeSpan.FromDays(14));
            Assert.Equal((false, false), WhatTheWeekBrought(home));
        }

        (bool HasPlace, bool HasGift) WhatTheWeekBrought(ReadyHarbour home)
        {
            var brought = (false, false);
            home.Get<GameServer>().Ask(anne, new up.PlayGame());
            Visits(home, anne, captain => brought = (home.Get<TournamentStandings>().ZhengbaEnter(captain, new()) is { status: TournamentStage.Groups } week
                && week.B.Exists(row => row.roleid == anne), captain.Seen.fuliIapGift!.status == PackStatus.Bought));
            return brought;
        }
    }

    [Theory]
    [InlineData(1)]
    [InlineData(24)]
    public void A_day_that_is_over_twice_pays_its_rebate_once(int hours)
    {
        string anne;
        using (var home = Open())
        {
            home.Get<GameServer>().Ask(anne = home.NewCaptain(Ready.Veteran), new up.PlayGame());
            home.With(anne, static captain => captain.Pay(Price.Gold(500)));
            time.Advance(TimeSpan.FromHours(15.5));
            Assert.Equal(2, Rebates(home));    // of a timed activity and of a newcomer's
        }
        time.Shift = TimeSpan.FromHours(-hours);

        using var harbour = Open();
        Rebates(harbour);
        time.Advance(TimeSpan.FromDays(1));
        Assert.Equal(2, Rebates(harbour));

        int Rebates(ReadyHarbour home)
        {
            var letters = 0;
            home.Get<GameServer>().Ask(anne, new up.PlayGame());
            home.With(anne, captain => letters = captain.Peek<Mailbox>()!.letters.Count(static letter => letter.Doc == LetterDoc.RebateForYesterday));
            return letters;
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
            Visits(home, anne, captain => Assert.True(captain.Attacks(home)));
        }
        time.Shift = default;

        using var harbour = Open();
        Visits(harbour, anne, captain => Assert.False(captain.Attacks(harbour)));
        time.Advance(TimeSpan.FromDays(6));
        Visits(harbour, anne, captain =>
        {
            Assert.Equal(5, harbour.Get<Bidding>().CompeteWatchLast(captain, new() { cityid = Exploits.Havana }).actionlist.Count);
            Assert.Equal(7, harbour.Get<TournamentStandings>().ZhengbaEnter(captain, new()).matchlist.Count);
            Assert.True(captain.Attacks(harbour));
        });
        Assert.Empty(harbour.Log);
    }

    /// <summary>The governors' contest is on Saturday at 20:00, the final of the tournament at 20:50.</summary>
    [Fact]
    public void Contests_keep_their_hours_when_the_clock_is_set_back_by_a_few()
    {
        time.Advance(TimeSpan.FromHours(5 * 24 + 6));
        string anne;
        using (var home = Open()) Visits(home, anne = home.NewCaptain(Ready.Veteran, "哈瓦那"), static _ => { });
        time.Shift = TimeSpan.FromHours(-3);

        using var harbour = Open();
        Assert.Equal(((0, 0), (0, 0), (5, 7)), (Held(0), Held(7.9), Held(1.1)));

        (int Contest, int Final) Held(double hours)
        {
            time.Advance(TimeSpan.FromHours(hours));
            var held = (0, 0);
            Visits(harbour, anne, captain => held = (harbour.Get<Bidding>().CompeteWatchLast(captain, new() { cityid = Exploits.Havana }).actionlist.Count,
                harbour.Get<TournamentStandings>().ZhengbaEnter(captain, new()).matchlist.Count));
            return held;
        }
    }

    /// <summary>When it is 20:00 in Midway on Monday, it is 20:00 in Tonga on Tuesday.</summary>
    [Fact]
    public void A_flight_over_the_date_line_brings_a_port_one_contest_and_not_two_at_once()
    {
        string anne;
        time.Zone = TimeZoneInfo.CreateCustomTimeZone("Midway", TimeSpan.FromHours(-11), "", "");
        time.Advance(TimeSpan.FromHours(12));
        using (var home = Open()) Visits(home, anne = home.NewCaptain(Ready.Veteran, "哈瓦那"), static _ => { });
        time.Zone = TimeZoneInfo.CreateCustomTimeZone("Tonga", TimeSpan.FromHours(13), "", "");

        using var harbour = Open();
        foreach (var hours in (int[])[1, 12])
        {
            time.Advance(TimeSpan.FromHours(hours));
            Visits(harbour, anne, static _ => { });
        }
        Assert.Empty(harbour.Log);
    }

    private static void Visits(ReadyHarbour home, string roleid, Action<Captain> work) => home.With(roleid, captain =>
    {
        home.Get<Calendar>().CatchUp(captain);
        captain.State.zone = Berth.In(home.Port("哈瓦那"));
        home.Get<Visits>().PlayYuanyang(captain, new());
        captain.PutsToSea(home);
        work(captain);
    });

    private static Basket BasketOf(Captain captain, ReadyHarbour home) => home.Get<Stock>().BasketOf(captain, home.Get<Stock>().Shelf(ShopTabId.Pearl));

    private ReadyHarbour Open() => new(time, settings => settings with { DataFolder = folder });
}
