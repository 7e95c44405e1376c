using Client.boot;
using Client.framework.gui;
using Harbour;
using Harbour.assets;
using Harbour.net;
using Harbour.ready;
using Harbour.shipyard;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.voyage;

namespace Tests.shipyard;

public sealed class YardTests : VoyageTest
{
    private const int Boat = 1, Cog = 2, Dhow = 4, Dutchman = 21, TreasureShip = 26;
    private const string Build = "factoryship/btn";

    /// <summary>Level 5, with the first boat alone.</summary>
    private static Voyage Apprentice(long silver = 3000, Action<Captain>? prepare = null)
    {
        var game = Voyage.As(Ready.Newcomer, prepare: captain =>
        {
            (captain.State.roleLevel, captain.State.money) = (5, silver);
            prepare?.Invoke(captain);
        });
        Proxies.menu.ShowFactory();
        return game;
    }

    private static int Owned(int type) => Proxies.ship.GetShipBySn(type).Count;

    [Fact]
    public void Two_boats_become_a_cog_at_the_price_of_the_cost_sheet()
    {
        var game = Apprentice(silver: 2000).IsGiven((2101, 1)).PicksShip(Dhow).Sees("需要先建造出柯克船");
        game.PicksShip(Cog).Taps(Build).Sees("材料船数量不足,还需要1艘").Taps("closeBtn");
        game.PicksShip(Boat).Taps(Build).Until("the boat is launched", static () => Owned(Boat) == 2);

        game.PicksShip(Cog).Taps(Build).Sees("银币不足: 500/2000").Sees("数量不足:1/2").Sees("数量不足:0/1").Sees("等级不足:2/2");
        var (gold, price) = (game.Gold, long.Parse(game.Reads("total/txt")));
        game.Taps("factoryshipcost/btn").AgreesWithHarbour();

        var cog = Assert.Single(Proxies.ship.shiplist);
        Assert.True(price > 0);
        Assert.Equal((gold - price, 0, 0), (game.Gold, game.Silver, game.Has(2101)));
        Assert.Equal((Cog, 1, cog.shipid), (cog.id, cog.level, Proxies.captain.GetCaptain(cog.captain)!.shipid));
        Assert.Equal([cog.shipid], Proxies.ship.masterList);
        Assert.Equal(0, game.Stack(101).shipid);
        game.PicksShip(Dhow).Sees("需要贸易等级:10").Taps(Build).Sees("贸易等级不足");
    }

    [Fact]
    public void Many_boats_are_launched_at_once_and_the_panel_asks_no_more()
    {
        var game = Apprentice(silver: 128 * 1500).PicksShip(Boat);
        for (var i = 0; i < 7; i++) game.Taps("nextBtn");
        game.Taps(Build).Plays(5).AgreesWithHarbour();

        Assert.Equal((129, 0), (Owned(Boat), game.Silver));
        Assert.Single(game.Asked, static packet => packet.cmd == CMD.Boatyard);
        Assert.Null(Panel.Front);

        game.PicksShip(Boat);
        for (var i = 0; i < 7; i++) game.Taps("nextBtn");
        game.Taps(Build).Sees("造船后数量超过上限");
    }

    [Fact]
    public void The_cost_sheet_orders_what_it_has_priced_though_the_depot_changes()
    {
        var game = Apprentice(silver: 2000).PicksShip(Boat).Taps("nextBtn").Taps(Build).Sees("银币不足: 2000/3000");
        game.IsGiven((2101, 1)).Plays(.5).Taps("factoryshipcost/btn").AgreesWithHarbour();
        Assert.Equal(3, Owned(Boat));
    }

    [Fact]
    public void Of_the_best_grown_ships_those_that_sail_are_used_last_and_a_second_tap_names_nothing_twice()
    {
        var game = Apprentice(prepare: static captain =>
        {
            captain.Fleet.Launch(Boat);
            captain.State.shiplist[0].level = captain.Fleet.Launch(Boat).level = captain.Fleet.Launch(Boat).level = 5;
            captain.Grant(Award.Item(2101, 2) + Award.Item(2103));
        });
        game.Faults.Next(CMD.Compose, Faults.Kind.Refused, Status.Busy);
        game.PicksShip(Cog).Taps(Build).Sees("玩家忙").Taps(Build).AgreesWithHarbour();

        Assert.Equal((1, 1, 1000), (Owned(Cog), Proxies.ship.GetMasterList().Single().shipid, game.Silver));
    }

    [Fact]
    public void New_ships_take_the_places_and_captains_of_the_old_and_the_rest_go_ashore()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain =>
        {
            foreach (var (place, ship) in captain.Fleet.Queue.Index()) ship.id = place is 1 or 3 ? 25 : 23;
        });
        var (before, old) = (Proxies.ship.masterList.ToList(), Proxies.ship.GetMasterList());

        game.Taps("船厂").PicksShip(27).Taps(Build).Taps("factoryshipcost/btn");
        game.AgreesWithHarbour().Sees("成为全服首个造出");

        var built = Proxies.ship.GetShipBySn(27).MaxBy(static ship => ship.shipid)!;
        Assert.Equal([before[0], built.shipid, before[2], before[4]], Proxies.ship.masterList);
        Assert.Equal((old[1].captain, 0), (built.captain, Proxies.captain.GetCaptain(old[3].captain)!.shipid));
    }

    [Fact]
    public void A_veteran_builds_the_Dutchman_and_is_named_for_it()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain =>
        {
            (captain.State.roleLevel, captain.Fleet.Launch(TreasureShip).level, captain.Fleet.Launch(TreasureShip).level) = (68, 70, 70);
            captain.Grant(Award.Item(7421) + Award.Item(7422));
        });
        var (name, silver) = (Proxies.player.vo.name, game.Silver);
        Proxies.menu.ShowFactory21();
        game.Sees("进度:80%").Taps("factorytree21/btn").Taps("factoryship21/btn").Sees("材料船数量不足");

        game.Taps("iconG/0/icon").Taps("rowG/0/btn").Sees("是否立即升至满级").Taps("确定").Taps("rowG/1/btn");
        Assert.Equal(70, Proxies.ship.GetMasterList()[0].level);
        game.Taps("iconG/1/icon");
        Assert.False(game.CanTap("rowG/2/btn"));
        game.Taps("rowG/1/btn").Taps("factoryship21/btn").Sees("合成材料不足");
        game.IsGiven((7423, 1)).Taps("factoryship21/btn").AgreesWithHarbour();
        Assert.Equal((1, 0, silver - 18_000_000), (Owned(Dutchman), Owned(TreasureShip), game.Silver));

        game.Taps("exitBtn");
        Proxies.menu.ShowFactory21();
        game.Sees("发明者");
        Assert.EndsWith(name, game.Reads("leaderTxt"));
        game.Taps("rightBtn").Taps("factorytree21/btn").Taps("iconG/0/icon").Sees("只有满级的9阶船才能选择");
    }

    [Fact]
    public void The_picker_names_the_price_of_the_levels_that_a_title_adds()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain => (captain.State.titleId, captain.Fleet.Queue[0].level) = (3, 69));
        Proxies.menu.ShowFactory21();
        game.Taps("factorytree21/btn").Taps("iconG/0/icon").Taps("rowG/0/btn").Sees("是否立即升至满级");
        var (gold, price) = (game.Gold, long.Parse(game.Reads("money/txt")));

        game.Taps("确定").AgreesWithHarbour();
        var raised = Proxies.ship.GetMasterList()[0];
        Assert.Equal((73, gold - price), (raised.level, game.Gold));
        Assert.Equal($"{Proxies.ship.GetShipPower(raised)}", game.Reads("rowG/0/powerTxt"));
    }

    [Fact]
    public void The_folk_leave_the_great_ships_and_the_honour_to_players()
    {
        var game = Voyage.As(Ready.Newcomer);
        var tables = game.Get<GameData>();
        var tree = game.Gets<down.UpgradeTree>(new up.UpgradeTree());
        Assert.Equal(tables.ship.Where(static ship => ship.grade < 7).Select(static ship => ship.id), tree.ownerlist.Select(static owner => owner.id));
        Assert.Equal((-1, null), (tree.rank, tree.wendrake));
        Assert.All(tables.ship, ship => Assert.Equal(ship.grade < 7, game.Gets<down.Boatyard>(new up.Boatyard { id = ship.id }).text.Count > 0));
        Assert.NotEqual(0, game.Gets<down.Boatyard>(new up.Boatyard { id = TreasureShip }).num);    // captured ones

        game.AtHarbour(captain => tables.compose.ToList().ForEach(recipe => captain.Did(new Built(captain, recipe.id, 1)))).Sees("造出了所有舰船");

        tree = game.Gets<down.UpgradeTree>(new up.UpgradeTree());
        var name = Proxies.player.vo.name;
        Assert.Equal((1, 100, name, name), (tree.rank, tree.ranklist[0].progress, tree.wendrake!.name, tree.ownerlist.Single(static it => it.id == TreasureShip).name));
        Assert.Empty(tree.leaderlist);
        Assert.Equal(WendrakeType.WENDRAKE, game.Harbours(static captain => captain.State.isWendrake));
        Assert.Equal(name, game.Gets<down.Boatyard>(new up.Boatyard { id = Cog }).text[0].rolename);
    }

    [Fact]
    public void A_voyage_takes_the_player_out_of_the_yard()
    {
        Voyage.As(Ready.Trader).Taps("船厂").Sees("万国船谱").BeginsVoyage().SeesNoMore("万国船谱");
        Assert.False(Client.mainui.MainUI.instance!.isActive);
    }

    [Fact]
    public void Where_realms_are_joined_the_tree_has_two_scopes()
    {
        var game = Voyage.As(Ready.Trader);
        Proxies.player.vo.isCombo = true;

        Assert.False(game.Taps("船厂").LastTold<down.UpgradeTree>().isBirth);
        Assert.True(game.Taps("rightBtn").Sees("当前").LastTold<down.UpgradeTree>().isBirth);
    }

    [Fact]
    public void The_tree_opens_on_what_the_story_asks_for_or_else_on_the_last_grade_built()
    {
        var game = Voyage.As(Ready.Veteran).Taps("船厂").Plays(.5);
        Assert.True(game.CanTap($"shiptreeitem{TreasureShip - 1}/btn") && !game.CanTap("rightBtn"));

        game.Taps("exitBtn");
        Proxies.task.mainTask!.id = 8;
        game.Taps("船厂").Plays(.5);
        Assert.True(game.CanTap($"shiptreeitem{Cog - 1}/btn"));
    }
}
