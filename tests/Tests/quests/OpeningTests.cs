using Client.boot;
using Client.boot.guide;
using Client.data;
using Client.framework;
using Client.framework.gui;
using Client.mainui;
using Client.shipyard.building;
using Client.ui.format;
using Engine.view;
using Harbour.assets;
using Harbour.battle;
using Harbour.battle.rules;
using Harbour.battle.voyages;
using Harbour.folk;
using Harbour.ready;
using Harbour.world.passage;
using Protocol;
using Protocol.codes;
using Protocol.data;
using Tests.voyage;
using static Tests.quests.Novice;

namespace Tests.quests;

public sealed class OpeningTests : VoyageTest
{
    private const int Armour = 501, FirstFullFleet = 14, FirstSale = 3, HalfASecond = 15, Booty = 149;

    private readonly int[] free = new int[100];   // frames of each step in which the port was the player's
    private Voyage game = null!;

    /// <param name="quitsAfter">So many moves of each step. 0: never.</param>
    [Theory]
    [InlineData(CampType.CAMP_N, 0, 1)]
    [InlineData(CampType.CAMP_W, 0, 2, true)]
    [InlineData(CampType.CAMP_N, 0, 5, false, true)]
    [InlineData(CampType.CAMP_N, 2, 3)]
    [InlineData(CampType.CAMP_W, 4, 4)]
    [InlineData(CampType.CAMP_W, 0, 6, false, false, false)]
    [InlineData(CampType.CAMP_N, 3, 7, true, false, false)]
    public void Arrow_and_card_lead_a_new_captain_to_level_10(int camp, int quitsAfter, int seed, bool flinches = false, bool runsAhead = false, bool learns = true)
    {
        game = Voyage.As(Ready.Newcomer, camp: camp, guided: true, settings: usual => usual with { Chance = new Random(seed) }).Sees("醒醒");
        var novice = new Novice(game, flinches, runsAhead, learns);
        game.BeforeEachFrame = LooksOn;
        var moves = 0;   // of this step
        while (!IsThrough)
        {
            var (gold, step) = (game.Gold, Step);
            novice.Move();
            if (Step != step && Step is AgainstPirates or IntoTheFog) CannotLose();
            if (Step != step && Step == FirstFullFleet && quitsAfter == 0 && learns) Assert.All(Proxies.ship.GetMasterList(), static ship => Assert.True(ProtobufUtils.HasCargo(ship)));
            Assert.True(game.Gold >= gold, $"Step {Step} has cost gold.");
            moves = Step == step ? moves + 1 : 0;
            if (quitsAfter > 0 && moves == quitsAfter) game.LogsInAgain(closesWindows: false).Plays(1);
        }

        if (learns) WaitsForNothingTwice(novice.WaitedFor);
        if (learns && quitsAfter == 0) Assert.All(Enumerable.Range(FirstSale, 12).Except([IntoTheFog]), step => Assert.True(free[step] > HalfASecond, $"In step {step} the port is never the player's."));
        Assert.Equal(1, game.Harbours(static captain => VoyageLog.Seen(captain, 1).run));
        if (quitsAfter == 0) Assert.Contains(Proxies.player.vo.itemlist, static piece => piece is { itemsn: Armour, shipid: not 0 });
        if (quitsAfter == 0) Assert.Equal((true, Proxies.ship.shiplist.Count), (Proxies.ship.shiplist.Count > 1, Proxies.ship.masterList.Count));
        Assert.Equal(10, Proxies.player.vo.roleLevel);
        Assert.Equal(runsAhead, novice.BuiltAhead > 0);
        Assert.All(game.Told, static told => Assert.True(told.status == Status.OK, $"{told.cmd} was refused with {told.status}"));
        game.Sees("港务簿");
        Assert.Empty(Lessons(camp, onlyTalks: quitsAfter > 0).Except(novice.Heard));
        while (game.IsSpokenTo) game.FollowsTheGuide();
        game.Sees("再完成5次贸易").AgreesWithHarbour();

        game.AtHarbour(static captain => captain.Grant(new Award { Honor = 1_000_000 })).Sees("新的悬赏");
        Assert.DoesNotContain(Core.aniCanvas.gameObject.Children, static effect => effect.Name == "贸易升级");   // it has had its time
    }

    [Theory]
    [InlineData(CampType.CAMP_N, 1)]
    [InlineData(CampType.CAMP_W, 2)]
    [InlineData(CampType.CAMP_N, 3, false)]
    public void A_hand_that_does_not_obey_comes_through_as_well(int camp, int seed, bool learns = true)
    {
        game = Voyage.As(Ready.Newcomer, camp: camp, guided: true, settings: usual => usual with { Chance = new Random(seed) }).Sees("醒醒");
        for (var novice = new Novice(game, learns: learns, whims: new Random(seed)); !IsThrough;) novice.Move();
        game.AgreesWithHarbour();
    }

    /// <param name="after">So many moves of each step: the first have the wrong port's goods aboard before the story asks for any.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void Who_crosses_the_strait_in_the_middle_of_each_lesson_is_led_on_from_there(int after)
    {
        game = Voyage.As(Ready.Newcomer, camp: CampType.CAMP_W, guided: true).Sees("醒醒");
        var novice = new Novice(game, learns: false);
        for (var (step, moves) = (0, 0); !IsThrough;)
        {
            (step, moves) = Step == step ? (step, moves + 1) : (Step, 0);
            if (moves == after && Proxies.player.vo.zone!.type == ZoneType.ZONE_TYPE_CITY) SailsTo(Proxies.player.vo.openCities.First(static port => port != Proxies.player.vo.zone.cityid));
            novice.Move();
        }
        game.AgreesWithHarbour();

        void SailsTo(int port)
        {
            Panel.CloseLv(LayerDistance.Lv1);
            FullScreenView.CloseAll();
            Proxies.map.GoTargetCity(CityData.GetCityById(port)!);
            game.Until("the fleet is there", () => Proxies.player.vo.zone is { type: ZoneType.ZONE_TYPE_CITY } here && here.cityid == port && !Screen.IsCovered, within: 300).Plays(2);
        }
    }

    [Theory]
    [InlineData(CampType.CAMP_N, false)]
    [InlineData(CampType.CAMP_W, true)]
    public void Who_makes_another_ship_of_the_boats_is_led_to_a_new_one_and_trains_it(int camp, bool learns)
    {
        const int cog = 2, sloop = 3, planks = 2101, shipCard = 6501;
        game = Voyage.As(Ready.Newcomer, camp: camp, guided: true).Sees("醒醒");
        var novice = new Novice(game, learns: learns);
        while (Step < 8) novice.Move();
        var (wanted, other) = camp == CampType.CAMP_N ? (cog, sloop) : (sloop, cog);
        var wood = Proxies.item.itemList.Find(static stack => stack.itemsn == planks)!;   // both ships need it
        new FactoryModel().Compose(other, 1, [.. Proxies.ship.shiplist.Take(2).Select(static ship => ship.shipid)], [new() { id = wood.stockId, num = wood.count }]);
        game.Plays(5);
        while (Step == 8) novice.Move();
        Assert.Contains(Proxies.ship.shiplist, ship => ship.id == wanted);
        Assert.Contains(Proxies.item.itemList, static stack => stack.itemsn == shipCard);   // the other ship has no need of them yet
        game.AgreesWithHarbour();
    }

    [Fact]
    public void The_arrow_in_a_window_holds_nobody_and_stands_until_the_errand_is_done()
    {
        const int hire = 110;
        game = Voyage.As(Ready.Newcomer, guided: true, prepare: static captain => captain.State.mainTask = new() { id = 4, status = TaskStage.Running });
        game.Sees("醒醒").LogsInAgain(closesWindows: false).Sees("第一笔银子").FollowsTheGuide().Sees("捂腰").FollowsTheGuide().Sees("手上有茧");
        Assert.Equal((hire, true), (Core.dialog!.Pointed?.btnId, Core.dialog.IsDialogCanTouch()));
        game.TapsAt(Voyage.PixelOf(Core.dialog.Find("intro")!)).Taps("组合一览").Plays(.5);
        Assert.Equal(DialogBtn.FirstTab, Core.dialog.Pointed?.btnId);
        game.Taps("closeBtn").Plays(.5);
        Assert.False(game.IsSpokenTo);
        game.Taps("task/main").Sees("手上有茧");
        Assert.Equal(hire, Core.dialog.Pointed?.btnId);
        game.Taps("bgGroupLite/1/hireBtn").Sees("谈成了").AgreesWithHarbour();
    }

    /// <summary>At every frame: nobody crosses the strait for nothing, but to fetch goods; and between two lessons gifts and letters can be tapped.</summary>
    private void LooksOn()
    {
        if (Proxies.task.mainTask is null) return;
        Assert.True(Proxies.player.vo.zone?.type != ZoneType.ZONE_TYPE_ROAD || Proxies.ship.HasCargo() || Proxies.task.IsWanted(TaskType.TYPE_5), $"Step {Step} sends the fleet across the strait with empty holds.");
        if (Proxies.player.vo.zone?.type == ZoneType.ZONE_TYPE_CITY && Panel.Front is null && MainUI.instance?.isActive == true && Core.dialog!.IsDialogCanTouch()) free[Step]++;
    }

    /// <summary>But for the story's card, which does three things.</summary>
    private static void WaitsForNothingTwice(List<int> buttons)
    {
        const int card = 105, most = 15;
        var again = from button in buttons.CountBy(static button => button)
                    where button.Value > (button.Key == card ? 3 : 1) select button;
        Assert.Empty(again);
        Assert.True(buttons.Count <= most, $"Tom has waited {buttons.Count} times: {string.Join(' ', buttons)}");
    }

    /// <summary>What Tom tells in the opening, wherever he points meanwhile; and what to do with the first voyage's booty.</summary>
    /// <param name="onlyTalks">Who quits may miss the rest of a lesson, but nothing of the story.</param>
    private static IEnumerable<string> Lessons(int camp, bool onlyTalks) =>
        from set in DialogData.dialogset
        where set.type is DialogData.EVENT_TYPE_1 or DialogData.EVENT_TYPE_10 or DialogData.EVENT_TYPE_11 && set.param is [var step] && TaskData.GetMainTask(step) is { next_id: not AfterTheOpening } task && task.campid == camp
        from id in set.data
        let lines = DialogData.GetDialog([id])
        where !onlyTalks || lines.TrueForAll(static line => line.btn == 0)
        from line in lines
        where line.btn is 0 or Booty
        select line.text;

    /// <summary>With the fleet as it is, against each opponent of this step, however the dice fall. And all pirates' booty takes one place of the hold.</summary>
    private void CannotLose() => game.AtHarbour(captain =>
    {
        var (tables, waylayers, own) = (game.Get<GameData>(), game.Get<Waylayers>(), game.Get<CaptainDirectory>().Of(captain));
        foreach (var foe in Step == AgainstPirates ? waylayers.PiratesFor(own, length: 1) : waylayers.Along(tables.fuben.Find(1)!, rareBosses: 0))
        {
            var (first, second) = (Opponents.Of(own), game.Get<Opponents>().Of(0, tables.name.Find(foe.name)!, foe.ships, foe.power, captain.Level));
            var lost = Enumerable.Range(0, 1000).Count(dice => BattleRules.Fight(first, second, dice, tables).Win != Verdict.Won);
            Assert.True(lost <= 3, $"At step {Step}, a power of {first.power} loses {lost} in 1000 battles against {second.power}.");
        }
        Assert.Single(Enumerable.Range(0, 5).SelectMany(_ => waylayers.PiratesFor(own, length: 1)).Select(static pirate => pirate.drops[0].itemsn).Distinct());
    });
}
