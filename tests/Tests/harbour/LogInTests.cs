using Harbour.boot;
using Harbour.saves;
using Protocol;

namespace Tests.harbour;

public class LogInTests
{
    [Theory]
    [InlineData(1, 2)]
    [InlineData(2, 13)]
    public void A_new_captain_stands_at_the_quay_with_a_ship_that_can_sail_and_trade(int camp, int port)
    {
        using var harbour = new TestHarbour(TestPlayer.Harbour);
        var self = Play(harbour, new TestLink(), Begin(harbour, camp));

        Assert.Equal((1, port, camp, 2), (self.zone!.type, self.zone.cityid, self.zone.sceneid, self.zone.pos.Count));
        Assert.Equal((10, 1, 1), (self.snum, self.roleLevel, self.mainTask!.status));
        Assert.Equal([2, 13], self.openCities);    // the story opens the others
        Assert.All([1, 2], side => Assert.Contains(self.openGoods, id => TestTables.Real.goods.Find(id)!.campid == side));

        var ship = Assert.Single(self.shiplist);
        var captain = Assert.Single(self.captainlist);
        Assert.Equal([ship.shipid], self.masterList);
        Assert.Equal((captain.captainid, ship.shipid, 0, 1), (ship.captain, captain.shipid, captain.id, captain.capacity));
        Assert.True(ship is { volume: > 0, speed: > 0, attack.Count: 2, attack2.Count: 2 } && ship.lifemax2 > ship.lifemax && ship.life == ship.lifemax);
        Assert.All(self.itemlist, stack => Assert.NotNull(TestTables.Real.item.Find(stack.itemsn)));
        Assert.All(captain.kungfulist, skill => Assert.NotNull(TestTables.Real.kungfu.Find(skill)));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]    // the link of the program that is taken over is down meanwhile
    public void Whoever_logs_in_last_plays_and_the_other_program_is_out_until_it_logs_in(bool isAway)
    {
        using var harbour = new TestHarbour(TestPlayer.Harbour);
        var ann = Begin(harbour, 1);
        TestLink From(string program) => new() { Program = program };
        var (home, tavern) = (From("home"), From("tavern"));
        Play(harbour, home, ann);
        if (isAway) harbour.Server.Left(home);
        Play(harbour, tavern, ann);
        Assert.Equal(!isAway, home.IsShownOut);
        harbour.Send(tavern, ann, new up.TimedActUI(), cid: 4);
        harbour.Server.Left(tavern);

        home = From("home");
        harbour.Send(home, ann, new up.HeartBeat(), cid: 0);
        Assert.False(home.IsShownOut);    // it may be about to log in
        harbour.Send(home, ann, new up.MySave { data1 = [1] }, cid: 0);
        Assert.True(home.IsShownOut);
        Assert.Empty(home.Take());

        tavern = From("tavern");
        harbour.Send(tavern, ann, new up.NewbieActUI(), cid: 5);
        Assert.Equal(["TimedActUI 0 4", "NewbieActUI 0 5"], tavern.Take().Where(static line => !line.EndsWith(" 0")));
        Assert.Empty(Play(harbour, From("home"), ann).data1);
        Assert.True(tavern.IsShownOut);
    }

    [Fact]
    public void A_log_in_that_was_given_up_comes_too_late()
    {
        using var harbour = new TestHarbour(TestPlayer.Harbour);
        var (slow, next, ann) = (new TestLink { Number = 1 }, new TestLink { Number = 2 }, Begin(harbour, 1));
        Play(harbour, next, ann);
        harbour.Send(slow, ann, new up.PlayGame(), cid: 0);
        Assert.Equal((true, false), (slow.IsShownOut, next.IsShownOut));
    }

    [Fact]
    public void A_program_that_is_back_on_a_new_link_has_not_logged_in_last()
    {
        using var harbour = new TestHarbour(TestPlayer.Harbour);
        var (first, tavern, back, ann) = (new TestLink { Number = 1 }, new TestLink { Number = 2, Program = "tavern" }, new TestLink { Number = 3, IsBack = true }, Begin(harbour, 1));
        Play(harbour, first, ann);
        harbour.Send(back, ann, new up.HeartBeat(), cid: 0);
        Play(harbour, tavern, ann);
        Assert.Equal((true, false), (back.IsShownOut, tavern.IsShownOut));
    }

    [Fact]
    public void Who_was_left_in_the_Caribbean_wakes_up_before_its_gate()
    {
        using var harbour = new TestHarbour(TestPlayer.Harbour);
        var ann = Begin(harbour, 2);
        harbour.Get<Saves>().Do(() => harbour.Get<Saves>().Open<down.PlayGame>(ann).zone = new down.Zone { type = 11, sceneid = 3 });
        Assert.Equal((2, 2, 18, 94), Play(harbour, new TestLink(), ann).zone is { pos: [var x, var y] } zone ? (zone.type, zone.sceneid, x, y) : default);
    }

    /// <summary>As saves have it from before the true one was kept.</summary>
    [Fact]
    public void A_first_day_that_a_false_date_has_replaced_is_read_from_the_letter_of_welcome()
    {
        using var harbour = new TestHarbour(TestPlayer.Harbour);
        var (saves, ann, firstDay) = (harbour.Get<Saves>(), Begin(harbour, 1), 0L);
        saves.Do(() =>
        {
            var captain = saves.Open<down.PlayGame>(ann);
            firstDay = captain.cTime;
            captain.cTime -= 30 * 24 * 3600;
        });
        Assert.InRange(Play(harbour, new TestLink(), ann).cTime, firstDay - 60, firstDay + 60);   // the letter may come late
    }

    [Fact]
    public void Settings_without_end_are_not_kept()
    {
        using var harbour = new TestHarbour();
        Assert.Equal(Status.BadRequest, harbour.Server.Ask(harbour.Role("ann"), new up.MySave { data1 = [.. new int[10_000]] }).Status);
    }

    [Fact]
    public void A_role_id_without_a_captain_is_told_so()
    {
        using var harbour = new TestHarbour(TestPlayer.Harbour);
        var link = new TestLink();
        harbour.Send(link, harbour.Get<Saves>().Do(() => harbour.Get<RoleIds>().Issue("nobody", "1")), new up.PlayGame(), cid: 0);
        Assert.Equal(["PlayGame 14 0"], link.Take());
    }

    private static string Begin(TestHarbour harbour, int camp)
    {
        Assert.Equal(Status.OK, harbour.Get<Roles>().Create("ann", harbour.Get<Realms>().All[0], new RoleWish("安妮", camp, 2), out var roleid));
        return roleid;
    }

    private static down.PlayGame Play(TestHarbour harbour, TestLink link, string roleid)
    {
        harbour.Send(link, roleid, new up.PlayGame(), cid: 0);
        var self = (down.PlayGame)link.Frames.Single(frame => frame.Cmd == CMD.PlayGame).Record;
        link.Take();
        return self;
    }
}
