using Client.boot;
using Client.caribbean.fishing;
using Client.framework.touch;
using Harbour.caribbean.finds;
using Harbour.data;
using Harbour.folk;
using Harbour.net;
using Harbour.ready;
using Harbour.time;
using Harbour.world.sea;
using Protocol.codes;
using Protocol.data;
using Protocol;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class FishingTests : VoyageTest
{
    private const int DoubleCard = 8701, SlowCard = 8801;

    private static FishingTrack Track => Diaobao.instance!.track;

    private static Voyage AtSea() => Voyage.As(Ready.Veteran, at: "哈瓦那").PutsToSea();

    private static Voyage Fishing() => AtSea().Taps("钓宝").Sees("正在准备钓宝").Sees("开始钓宝", within: 8);

    /// <summary>The button is pressed in the very frame, as only a test can.</summary>
    private static Voyage Casts(Voyage game, Func<bool> when)
    {
        game.Until("the pointer is there", when);
        Diaobao.instance!.Find("fishBtn").Get<Engine.ui.Button>()!.Clicked!();
        return game;
    }

    private static int Mark(Voyage game) => game.Harbours(captain => game.Get<OpenSea>().Sighted(captain, game.Get<CaptainDirectory>().Of(captain).Number)!.Type);

    [Fact]
    public void With_both_cards_a_double_catch_flies_into_the_hold_and_the_next_port_lands_it()
    {
        var game = Fishing().Taps("slowBtn").Taps("doubleBtn").Sees("指针速度已降低").Sees("双倍宝物");
        var (silver, cards) = (game.Silver, Proxies.item.GetItemCount(DoubleCard));
        Assert.Equal(AOIType.TYPE_DIAOBAO, Mark(game));

        Casts(game, static () => Track.IsInRed && Track.IsInYellow).Sees("钓到宝物啦").Sees("VIP7").Plays(1).Taps("确定").Sees("1/20");
        var caught = Assert.Single(Proxies.player.vo.treasure);
        Assert.Equal((silver - 1000, cards - 1, cards - 1), (game.Silver, Proxies.item.GetItemCount(DoubleCard), Proxies.item.GetItemCount(SlowCard)));
        Assert.Equal(0, caught.count % 2);

        Casts(game, static () => !Track.IsInRed).Sees("宝物溜走了").Taps("确定").Sees("1/20").Taps("bg/closeBtn").Sees("佣兵").AgreesWithHarbour();
        Assert.Equal(0, Mark(game));
        var before = Proxies.item.GetItemCount(caught.itemsn);
        game.SailsTo("哈瓦那");
        Assert.Equal(before + caught.count, Proxies.item.GetItemCount(caught.itemsn));
    }

    [Fact]
    public void A_start_that_goes_down_with_its_link_stops_nobody()
    {
        var game = AtSea();
        game.Faults.Next("DiaobaoStart", Faults.Kind.ClosedSocket);
        game.Taps("钓宝").Sees("无法连接服务器", within: 20).Taps("钓宝").Sees("开始钓宝", within: 8);
    }

    [Fact]
    public void Neither_a_refused_cast_nor_a_view_that_goes_in_mid_cast_stops_the_player()
    {
        var game = Fishing();
        game.Faults.Next("DiaobaoYY", Faults.Kind.Refused, 148);
        game.Taps("开始钓宝").Sees("宝物舱已满").Until("the next turn", static () => Track.IsMoving);

        Casts(game, static () => true);
        Assert.False(TouchUtils.isInteractive);
        Diaobao.instance!.Close();
        game.Plays(1);
        Assert.True(TouchUtils.isInteractive);
        Assert.Single(game.Asked, static asked => asked.cmd == "DiaobaoYY");
    }

    [Fact]
    public void Who_logs_out_with_the_line_in_the_water_comes_back_without_it()
    {
        var game = Fishing().Taps("开始钓宝").Sees("宝物舱").LogsOut().LogsIn().IsAfloat().Sees("舰队").SeesNoMore("开始钓宝");
        Assert.Equal((0, 15), (Mark(game), game.Asks(new up.DiaobaoYY()).Status));
    }

    [Fact]
    public void Who_sails_off_fishes_no_more_and_can_be_attacked_again()
    {
        var game = Fishing();
        // As from a client that keeps quiet about it.
        game.Faults.Next("DiaobaoStop", Faults.Kind.Refused, Protocol.Status.Busy);
        Proxies.map.GoTargetCity(Client.data.CityData.GetCityById(53)!);
        game.Plays(1);
        Assert.False(Diaobao.instance!.isActive);
        Assert.Equal((0, 15), (Mark(game), game.Asks(new up.DiaobaoYY()).Status));
    }

    [Fact]
    public void Nor_does_a_fleet_go_on_fishing_while_it_sails_after_a_refused_word()
    {
        var game = AtSea();
        var far = Client.data.CityData.GetCityById(53)!.pos;
        game.Gets<down.DiaobaoStart>(new up.DiaobaoStart());
        Assert.Equal(Status.WrongPlace, game.Asks(new up.SceneStop { x = far[0], y = far[1] }).Status);
        Assert.Equal((0, 15), (Mark(game.Plays(3)), game.Asks(new up.DiaobaoYY()).Status));
    }

    [Fact]
    public void A_missing_card_is_offered_and_the_last_one_turns_itself_off()
    {
        var game = Fishing().AtHarbour(static captain => captain.Depot.Take(SlowCard, captain.Depot.Count(SlowCard)));
        game.Taps("slowBtn").Sees("购买1个").Taps("确定").Until("it has come", static () => Proxies.item.GetItemCount(SlowCard) == 1).SeesNoMore("指针速度已降低");
        game.Taps("slowBtn").Sees("指针速度已降低").Taps("开始钓宝").Taps("确定").SeesNoMore("指针速度已降低");
    }

    [Fact]
    public void The_days_casts_cost_silver_and_more_cost_gold_and_each_twentieth_hit_is_rare()
    {
        var game = AtSea();
        game.Gets<down.DiaobaoStart>(new up.DiaobaoStart());
        var (silver, gold) = (game.Silver, game.Gold);
        var casts = Enumerable.Range(0, 20).Select(_ =>
            game.AtHarbour(static captain => captain.State.treasure.Clear()).Gets<down.DiaobaoYY>(new up.DiaobaoYY { ending = 1, dualSucc = true })).ToList();

        Assert.Equal((silver - 5 * 1000, gold - 15 * 10), (casts[^1].money, casts[^1].feiqian + casts[^1].tongbao));
        Assert.Same(casts[^1], Assert.Single(casts, static cast => cast.isRareTreasure));
        Assert.Contains(casts, static cast => cast.updateTreasure[0].count == 1);    // nothing is doubled without the card
        var first = game.Gets<down.DiaobaoRareWatch>(new up.DiaobaoRareWatch()).ranklist[0];
        Assert.Equal((Proxies.player.vo.name, casts[^1].updateTreasure[0].itemsn), (first.rolename, first.id));
        game.AtHarbour(static captain => captain.Did(new Morning(captain, default, null)));
        Assert.Equal(4, game.Gets<down.DiaobaoYY>(new up.DiaobaoYY()).freeDiaonum);
    }

    [Fact]
    public void The_harbour_refuses_a_cast_in_port_before_the_start_without_its_card_and_with_a_full_hold()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那").Taps("钓宝").Sees("城市内不能钓宝");
        Assert.Equal(Status.InPort, game.Asks(new up.DiaobaoStart()).Status);
        Assert.Equal(Status.WrongPlace, game.PutsToSea().Asks(new up.DiaobaoYY()).Status);
        game.AtHarbour(static captain => captain.Depot.Take(DoubleCard, captain.Depot.Count(DoubleCard))).Asks(new up.DiaobaoStart());
        Assert.Equal(Status.NoItem, game.Asks(new up.DiaobaoYY { dualOpt = true }).Status);
        game.AtHarbour(static captain => captain.State.treasure = [.. Enumerable.Range(1, captain.State.treasureNum).Select(static i => new down.Booty { id = i, itemsn = 4700 + i, count = 1 })]);
        Assert.Equal(Status.TreasureHoldFull, game.Asks(new up.DiaobaoYY { ending = 1 }).Status);
    }

    [Fact]
    public void Every_find_exists_and_stacks_and_jewels_come_as_they_are_needed()
    {
        var game = Voyage.As(Ready.Newcomer);
        var (finds, tables, finder, chance) = (game.Get<Finds>(), game.Get<GameData>(), new down.PlayGame(), new Random(1));
        Assert.All(finds.Rows.Where(static row => row.item > 0), row => Assert.True(tables.Thing(row.item)?.overlap, $"{row.item}"));

        var pearls = tables.formula_jewel[0].material.ConvertAll(static piece => piece.itemsn);
        while (finder.treasure.Count < pearls.Count)
            if (finds.Draw(finder, isRare: false, chance).Item is var item && pearls.Contains(item)) finder.treasure.Add(new() { itemsn = item, count = 1 });
        Assert.Equal(pearls, finder.treasure.Select(static stack => stack.itemsn));
    }

    [Fact]
    public void Promotion_cards_come_for_captains_who_can_use_them_and_else_not_at_all()
    {
        var (finds, chance) = (Voyage.As(Ready.Newcomer).Get<Finds>(), new Random(1));
        int[] Cards(params List<down.CaptainInfo> crew) =>
        [
            .. Enumerable.Range(0, 4000).Select(i => finds.Draw(new() { captainlist = crew }, isRare: i % 2 == 0, chance).Item)
                .Where(static item => item / 10_000 == 81).Distinct().Order(),
        ];

        down.CaptainInfo purple = new() { id = 101, quality = 4 }, orange = new() { id = 102, quality = 5 }, legend = new() { id = 103, quality = 6, capacity = CapacityType.LEGEND };
        Assert.Equal([811025, 811026, 811036], Cards(purple, orange, legend));
        Assert.Empty(Cards(purple));
    }
}
