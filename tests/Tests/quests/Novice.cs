using System.Text.RegularExpressions;
using Client.boot;
using Client.data;
using Client.fleet.cards;
using Client.fleet.ships;
using Client.framework;
using Client.framework.gui;
using Client.mainui;
using Client.shipyard.tree;
using Client.state;
using Client.ui.format;
using Engine.scene;
using Engine.view;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.quests;

/// <summary>A player in the opening, who knows nothing, and taps only what the arrow, the card and the card's text name.</summary>
/// <param name="flinches">Sails past the pirates once, and turns back from the first voyage.</param>
/// <param name="runsAhead">Before each award the player does what Tom would ask for next: uses the cards, and sails with all ships.</param>
public sealed partial class Novice(Voyage game, bool flinches = false, bool runsAhead = false)
{
    public const int AgainstPirates = 10, IntoTheFog = 11, AfterTheOpening = 201;

    private const string Card = "task/main";
    private const int InThePub = 4, Boarding = 5, ALargerShip = 8, AtTheForge = 9, MostMoves = 200;

    private readonly HashSet<int> shirked = flinches ? [AgainstPirates, IntoTheFog] : [];   // steps whose first try is given up
    private int moves, ahead;

    /// <summary>What Tom has said.</summary>
    public HashSet<string> Heard { get; } = [];

    public static int Step => Story.id % 100;
    public static bool IsThrough => Story.id == AfterTheOpening;

    private static down.TaskInfo Story => Proxies.task.mainTask!;

    [GeneratedRegex("^點「(.+?)」")]
    private static partial Regex NamedPlace { get; }

    public void Move()
    {
        Assert.True(++moves < MostMoves, $"The player goes round in circles at step {Step}: {string.Join(" | ", game.Shown)}");
        if (runsAhead && ahead != Step && Story.status == TaskStage.Done && Panel.Front is null)
        {
            ahead = Step;
            RunsAhead();
        }
        var (step, before) = (Step, Sign());
        if (game.IsSpokenTo)
        {
            Heard.Add(Core.dialog!.dialog!.text);
            game.FollowsTheGuide();
        }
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

    private void RunsAhead()
    {
        List<up.IdNum> cards = [.. Proxies.item.GetItemByType(ItemType.typeExpCard, hasShip: false).Select(static stack => new up.IdNum { id = stack.stockId, num = stack.count })];
        if (cards.Count > 0) new ShipLvUpModel { useDone = static () => { } }.UseShipExp(new() { stocklist = cards });
        if (Proxies.ship.shiplist.Count > Proxies.ship.masterList.Count) new FleetModel().ReplaceShip(Proxies.ship.shiplist.ConvertAll(static ship => ship.shipid));
        game.Plays(1);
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
