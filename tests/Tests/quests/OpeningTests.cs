using System.Text.RegularExpressions;
using Client.boot;
using Client.data;
using Client.framework;
using Client.framework.gui;
using Client.mainui;
using Client.shipyard.tree;
using Client.state;
using Client.ui.format;
using Engine.scene;
using Engine.view;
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

namespace Tests.quests;

/// <summary>A player who knows nothing, and taps only what the arrow, the card and the card's text name.</summary>
public sealed partial class OpeningTests : VoyageTest
{
    private const string Card = "task/main";
    private const int InThePub = 4, Boarding = 5, ALargerShip = 8, AtTheForge = 9, AgainstPirates = 10, IntoTheFog = 11;
    private const int AfterTheOpening = 201, MostMoves = 200, Armour = 501;

    private Voyage game = null!;
    private HashSet<int> shirked = [];   // steps whose first try is given up

    private static down.TaskInfo Story => Proxies.task.mainTask!;
    private static int Step => Story.id % 100;

    [GeneratedRegex("^點「(.+?)」")]
    private static partial Regex NamedPlace { get; }

    /// <param name="quitsEvery">So many moves. 0: never.</param>
    /// <param name="flinches">Sails past the pirates once, and turns back from the first voyage.</param>
    [Theory]
    [InlineData(CampType.CAMP_N, 0, 1)]
    [InlineData(CampType.CAMP_W, 0, 2, true)]
    [InlineData(CampType.CAMP_N, 4, 3)]
    [InlineData(CampType.CAMP_W, 7, 4)]
    public void Arrow_and_card_lead_a_new_captain_to_level_10(int camp, int quitsEvery, int seed, bool flinches = false)
    {
        shirked = flinches ? [AgainstPirates, IntoTheFog] : [];
        game = Voyage.As(Ready.Newcomer, camp: camp, guided: true, settings: usual => usual with { Chance = new Random(seed) }).Sees("醒醒");
        for (var moves = 1; Story.id != AfterTheOpening; moves++)
        {
            Assert.True(moves < MostMoves, $"The player goes round in circles at step {Step}: {string.Join(" | ", game.Shown)}");
            var (gold, step) = (game.Gold, Step);
            Move();
            if (Step != step && Step is AgainstPirates or IntoTheFog) CannotLose();
            Assert.True(game.Gold >= gold, $"Step {Step} has cost gold.");
            if (quitsEvery > 0 && moves % quitsEvery == 0 && Story.id != AfterTheOpening) game.LogsInAgain().Plays(1);
        }

        Assert.Equal(1, game.Harbours(static captain => VoyageLog.Seen(captain, 1).run));
        if (quitsEvery == 0) Assert.Contains(Proxies.player.vo.itemlist, static piece => piece is { itemsn: Armour, shipid: not 0 });
        Assert.Equal(10, Proxies.player.vo.roleLevel);
        Assert.All(game.Told, static told => Assert.True(told.status == Status.OK, $"{told.cmd} was refused with {told.status}"));
        game.Sees("港务簿");
        while (game.IsSpokenTo) game.FollowsTheGuide();
        game.Sees("新的悬赏").Taps("tasknew").Taps("tasknew").SeesNoMore("新的悬赏").Sees("日常任务").AgreesWithHarbour();
    }

    private void Move()
    {
        var (step, before) = (Step, Sign());
        if (game.IsSpokenTo) game.FollowsTheGuide();
        else if (Panel.Front?.uiName == "fuben") game.Taps("钟声礁");
        else if (Panel.Front?.uiName == "fubenAlert") game.Taps("fubenAlert/btn");
        else if (Panel.Front?.uiName == "fubenBooty") PicksBooty();
        else if (Panel.Front is not null) Inside();
        else if (IsInTheYard) InTheYard();
        else if (Story.status == TaskStage.Done) game.Taps(Card);
        else if (Step == ALargerShip && !HasGrownBoats) Enters("仓库");
        else if (NamedPlace.Match(game.Reads(Card + "/intro")) is { Success: true } named && game.CanTap(Place(named))) Enters(Place(named));
        else Enters(Card);

        Assert.True(Sign() != before, $"A tap at step {step} has done nothing: {string.Join(" | ", game.Shown)}");
        Assert.False(game.Shows("已经位于"), $"The card of step {step} sends the fleet to where it is.");
        if (Proxies.player.vo.zone!.type == ZoneType.ZONE_TYPE_FUBTN) InTheFog();
        game.Until("the fleet has arrived", static () => IsAtRest, within: 300).Plays(.6);
    }

    /// <summary>A button of the main screen has its caption, the port's market its own.</summary>
    private static string Place(Match named) => named.Groups[1].Value == "交易所" ? "btn1Txt" : named.Groups[1].Value;

    private void Enters(string door)
    {
        var step = Step;
        game.Taps(door);
        if (step != AgainstPirates) return;
        game.Until("the fleet is in the passage", () => game.OnRoute is not null && !Screen.IsCovered, within: 120);
        if (!shirked.Remove(step)) BeatsPirates();
    }

    private void InTheFog()
    {
        if (shirked.Remove(Step)) game.Until("the fleet is in the fog", () => game.OnRoute is not null && !Screen.IsCovered).Taps("btn1Txt").Taps("确定");
        game.SailsTheVoyage();
    }

    /// <summary>As the card says, with the one ship, and within one crossing.</summary>
    private void BeatsPirates()
    {
        while (Story.status == TaskStage.Running)
        {
            var own = game.OnRoute!;
            var pirates = Scenes.Find("ship")!.Children.Where(static it => !it.Name.StartsWith("role_"));
            var nearest = pirates.MinBy(pirate => MathF.Abs(pirate.Position.X - own.x))!;
            game.TapsOnRoute(nearest).Taps("攻击").FightsItOut().Until("the fleet sails on", () => own.isMove).Plays(1);
        }
    }

    /// <summary>With the fleet as it is, against each opponent of this step, however the dice fall.</summary>
    private void CannotLose() => game.AtHarbour(captain =>
    {
        var (tables, waylayers, own) = (game.Get<GameData>(), game.Get<Waylayers>(), game.Get<CaptainDirectory>().Of(captain));
        foreach (var foe in Step == AgainstPirates ? waylayers.PiratesFor(own, length: 1) : waylayers.Along(tables.fuben.Find(1)!, rareBosses: 0))
        {
            var (first, second) = (Opponents.Of(own), game.Get<Opponents>().Of(0, tables.name.Find(foe.name)!, foe.ships, foe.power, captain.Level));
            var lost = Enumerable.Range(0, 1000).Count(dice => BattleRules.Fight(first, second, dice, tables).Win != Verdict.Won);
            Assert.True(lost <= 3, $"At step {Step}, a power of {first.power} loses {lost} in 1000 battles against {second.power}.");
        }
    });

    /// <summary>In a window, the player does what Tom has shown once, and leaves.</summary>
    private void Inside()
    {
        if (Panel.Front!.uiName == "exchange" && Story.status == TaskStage.Running)
        {
            if (game.CanTap("sellBtn") && !game.Shows("卖出导航")) game.Taps("sellBtn");
            if (Story.status == TaskStage.Running && !Proxies.ship.GetMasterList().TrueForAll(ProtobufUtils.HasCargo)) game.Taps("btnG/0");
        }
        if (Panel.Front!.uiName == "hire" && Step == InThePub && Story.status == TaskStage.Running) game.Taps("bgGroupLite/0/hireBtn");
        if (Panel.Front!.uiName == "fleet" && Step == Boarding && Story.status == TaskStage.Running) game.Taps("搭载船长").Taps("自动搭载");
        if (Panel.Front!.uiName == "depot" && Step == ALargerShip && !HasGrownBoats)
            game.Taps("卡片").PicksItem(6501).Taps("usedBtn").Taps("row0/page/nextBtn").Taps("row0/page/nextBtn").Taps("row0/page/nextBtn").Taps("shiplvup/btn");
        if (Panel.Front!.uiName == "strength" && Step == AtTheForge && Story.status == TaskStage.Running) game.Taps("equip/icon").Taps("iconGroup/0").Taps("terms/btn1");
        if (!game.IsSpokenTo) game.Taps("closeBtn");
    }

    private void PicksBooty()
    {
        // The pirates' booty may still fill the hold.
        if (game.Taps("一键拾取").Taps("closeBtn").Shows("确定要丢弃")) game.Taps("确定");
        game.Sees("黎明女王号");
    }

    /// <summary>The tree has turned to the ship that the card names.</summary>
    private void InTheYard()
    {
        if (Story.status == TaskStage.Done) game.Taps("exitBtn");
        else game.Taps($"shiptreeitem{TaskData.GetMainTask(Story.id)!.param[0] - 1}/btn").Taps("factoryship/btn");
    }

    private static bool IsInTheYard => FactoryTree.instance is { isActive: true };
    private static bool HasGrownBoats => Proxies.ship.GetShipBySn(1).Count(static boat => boat.level >= boat.data!.level_max) >= 2;

    private static bool IsAtRest => Proxies.map.GetTargetCity() is null && !Screen.IsCovered && (MainUI.instance!.isActive || IsInTheYard);

    /// <summary>Something of this differs after every tap that did anything.</summary>
    private object Sign() =>
        (Story.id, Story.status, Core.dialog!.dialog, Panel.Front, IsInTheYard, Proxies.map.GetTargetCity(), game.Asked.Count(static packet => packet.cmd != CMD.MySave));
}
