using Gallery.harbour;
using Harbour;
using Harbour.boot;
using Harbour.folk;
using Harbour.ready;
using Harbour.saves;
using Protocol;
using Protocol.data;

namespace Tests.harbour;

public sealed class FolkTests : IDisposable
{
    private const string Realm = "1";

    private readonly ReadyHarbour harbour = new(new ManualTime());

    private CaptainDirectory Captains => harbour.Get<CaptainDirectory>();

    public void Dispose() => harbour.Dispose();

    [Fact]
    public void The_folk_fill_every_level_and_sail_ships_that_a_player_could_have() => harbour.Get<Turns>().Take(() =>
    {
        var (folk, tables) = (Captains.Folk(Realm), harbour.Get<GameData>());
        Assert.Equal(folk.Count, folk.DistinctBy(one => one.Name).Count());
        Assert.Equal((1, tables.level[^1].level), (folk[0].Level, folk[^1].Level));
        Assert.All(tables.level, row => Assert.All((int[])[1, 2], camp => Assert.InRange(Captains.FolkNear(Realm, row.level, 1, camp)[0].Level - row.level, -1, 1)));

        Assert.All(folk, one => Assert.True(one.Fleet[0].cargo!.num > 0 && one.State.treasure.Count > 0));
        Assert.All(folk.SelectMany(one => one.Fleet.GroupBy(ship => tables.ship.Find(ship.id)!.grade)), alike =>
            Assert.Equal(Math.Min(alike.Count(), tables.ship.Count(type => type.grade == alike.Key && (type.prev_id != 0 || type.grade == 1))), alike.DistinctBy(static ship => ship.id).Count()));
        foreach (var ship in folk.SelectMany(one => one.Fleet.Select(one.Shown)))
        {
            var type = tables.ship.Find(ship.id)!;
            Assert.True(ship.level <= type.level_max && ship.staffDetail.Count <= type.staff_num && (ship.cargo?.num ?? 0) <= ship.volume);
            Assert.True(ship.equipDetail!.pao.Count <= type.equip_num[0].pao && ship.itemlist.All(piece => tables.item.Find(piece.itemsn)!.level <= ship.level));
            Assert.Equal(ship.shipid, ship.captainDetail!.shipid);
        }
    });

    [Theory]
    [InlineData(Ready.Newcomer)]
    [InlineData(Ready.Trader)]
    [InlineData(Ready.Veteran)]
    public void Some_of_a_players_level_are_a_little_weaker(Ready ready) => harbour.With(harbour.NewCaptain(ready), captain =>
    {
        var player = Captains.Of(captain);
        Assert.Contains(Captains.FolkNear(Realm, player.Level, 10), one => one.Power >= player.Power * .66 && one.Power <= player.Power * .95);
    });

    [Fact]
    public void Captains_are_found_in_their_own_realm_and_their_role_id_stays_their_own()
    {
        var (ann, bob) = (harbour.NewCaptain(Ready.Trader, name: "Ann"), harbour.NewCaptain(Ready.Newcomer, name: "Bob"));
        harbour.With(bob, asker =>
        {
            var (found, stranger) = (Captains.Named(Realm, "ann")!, Captains.Folk(Realm)[7]);
            Assert.Equal((ann, 20), (found.RoleId, found.Level));
            Assert.Equal((found.PublicId, bob), (found.IdFor(asker), Captains.Of(asker).IdFor(asker)));
            Assert.All([found, stranger, Captains.Of(asker)], one => Assert.Equal(one, Captains.Find(asker, one.IdFor(asker))));
            Assert.All([ann, "", "1-0", "1-201", "1-1003", "1-99999999999", "2-7"], id => Assert.Null(Captains.Find(asker, id)));
            Assert.Null(Captains.Named("2", "Ann"));
            Assert.Equal(Status.NameTaken, harbour.Get<Roles>().Create("carl", harbour.Realm, new RoleWish(stranger.Name, 1, 1), out _));
        });
    }

    [Fact]
    public void In_another_language_they_are_the_same_people_by_other_names()
    {
        static (string[] Names, string[] People) Meet(string language)
        {
            using var there = new ReadyHarbour(new ManualTime(), settings => settings.WithTables(Path.Combine(AppContext.BaseDirectory, "assets"), language));
            var folk = there.Get<Turns>().Take(() => there.Get<CaptainDirectory>().Folk(Realm));
            return ([.. folk.Select(one => one.Name)], [.. folk.Select(one => $"{one.PublicId}: {one.Camp} {one.State.sex} {one.Level} {one.Power}")]);
        }

        var (chinese, english) = (Meet("cht"), Meet("en"));
        Assert.Equal(chinese.People, english.People);
        Assert.Empty(chinese.Names.Intersect(english.Names));
    }

    [Fact]
    public void The_same_folk_are_there_the_next_day_and_captains_of_older_saves_among_them()
    {
        var folder = Directory.CreateTempSubdirectory("harbour").FullName;
        string Look()
        {
            using var day = new ReadyHarbour(new ManualTime(), settings => settings with { DataFolder = folder, Chance = new Random() });
            return day.Get<Turns>().Take(() =>
            {
                var older = day.Get<Saves>().Open<down.PlayGame>("a role of an older save");
                (older.name, older.zoneId) = ("Ann", Realm);
                return string.Join(' ', day.Get<CaptainDirectory>().All(Realm).TakeLast(3).Select(one => $"{one.PublicId}:{one.Name}:{one.Power}:{one.Chance("luck").Next()}"));
            });
        }

        var first = Look();
        Assert.Contains("1-1001:Ann", first);
        Assert.Equal(first, Look());
        Directory.Delete(folder, recursive: true);
    }
}
