using Client.boot;
using Client.data;
using Client.framework.gui;
using Client.shipyard.building;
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
    /// <summary>The ways that nobody can have gone before: to the first market and the first pay, to the pub, the forge and the voyages.</summary>
    private static readonly int[] Held = [101, 105, 8, 10, 9];

    private Voyage game = null!;

    /// <param name="quitsAfter">So many moves of each step. 0: never.</param>
    [Theory]
    [InlineData(CampType.CAMP_N, 0, 1)]
    [InlineData(CampType.CAMP_W, 0, 2, true)]
    [InlineData(CampType.CAMP_N, 0, 5, false, true)]
    [InlineData(CampType.CAMP_N, 2, 3)]
    [InlineData(CampType.CAMP_W, 4, 4)]
    public void Tom_and_the_card_lead_a_new_captain_to_level_10(int camp, int quitsAfter, int seed, bool flinches = false, bool runsAhead = false)
    {
        game = Voyage.As(Ready.Newcomer, camp: camp, guided: true, settings: usual => usual with { Chance = new Random(seed) }).Sees("醒醒");
        var novice = new Novice(game, flinches, runsAhead);
        var moves = 0;   // of this step
        while (!IsThrough)
        {
            var (gold, step) = (game.Gold, Step);
            novice.Move();
            if (Step != step && Step is AgainstPirates or IntoTheFog) CannotLose();
            Assert.True(game.Gold >= gold, $"Step {Step} has cost gold.");
            moves = Step == step ? moves + 1 : 0;
            if (quitsAfter > 0 && moves == quitsAfter) game.LogsInAgain(closesWindows: false).Plays(1);
        }

        Assert.Equal(quitsAfter == 0 ? Held : Held.Intersect(novice.HeldFor), novice.HeldFor.Distinct());
        Assert.Equal(1, game.Harbours(static captain => VoyageLog.Seen(captain, 1).run));
        Assert.Equal(10, Proxies.player.vo.roleLevel);
        Assert.Equal(runsAhead, novice.BuiltAhead > 0);
        Assert.All(game.Told, static told => Assert.True(told.status == Status.OK, $"{told.cmd} was refused with {told.status}"));
        game.Sees("港务簿");
        while (game.IsSpokenTo) game.FollowsTheGuide();
        if (quitsAfter == 0)
        {
            Assert.Equal((true, Proxies.ship.shiplist.Count), (Proxies.ship.shiplist.Count > 1, Proxies.ship.masterList.Count));
            Assert.Empty(DialogData.btn.Where(static button => button is { dialog: > 0, level: <= 10 }).Select(static button => button.dialog).Except(Proxies.save.GetUsedDialog()));
        }
        game.Sees("完成贸易，还差5次").AgreesWithHarbour();

        game.AtHarbour(static captain => captain.Grant(new Award { Honor = 1_000_000 })).Sees("新的悬赏");
    }

    [Theory]
    [InlineData(CampType.CAMP_N, 1)]
    [InlineData(CampType.CAMP_W, 2)]
    public void A_hand_that_does_not_obey_comes_through_as_well(int camp, int seed)
    {
        game = Voyage.As(Ready.Newcomer, camp: camp, guided: true, settings: usual => usual with { Chance = new Random(seed) }).Sees("醒醒");
        for (var novice = new Novice(game, whims: new Random(seed)); !IsThrough;) novice.Move();
        game.AgreesWithHarbour();
    }

    /// <param name="after">So many moves of each step: the first have the wrong port's goods aboard before the story asks for any.</param>
    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void Who_crosses_the_strait_in_the_middle_of_each_lesson_is_led_on_from_there(int after)
    {
        game = Voyage.As(Ready.Newcomer, camp: CampType.CAMP_W, guided: true).Sees("醒醒");
        var novice = new Novice(game);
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
    [InlineData(CampType.CAMP_N)]
    [InlineData(CampType.CAMP_W)]
    public void Who_makes_another_ship_of_the_boats_is_led_to_a_new_one_and_trains_it(int camp)
    {
        const int cog = 2, sloop = 3, planks = 2101;
        game = Voyage.As(Ready.Newcomer, camp: camp, guided: true).Sees("醒醒");
        var novice = new Novice(game);
        while (Step < 8) novice.Move();
        var (wanted, other) = camp == CampType.CAMP_N ? (cog, sloop) : (sloop, cog);
        var wood = Proxies.item.itemList.Find(static stack => stack.itemsn == planks)!;   // both ships need it
        new FactoryModel().Compose(other, 1, [.. Proxies.ship.shiplist.Take(2).Select(static ship => ship.shipid)], [new() { id = wood.stockId, num = wood.count }]);
        game.Plays(5);
        while (Step == 8) novice.Move();
        Assert.Contains(Proxies.ship.shiplist, ship => ship.id == wanted);
        game.AgreesWithHarbour();
    }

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
