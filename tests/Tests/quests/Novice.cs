using Client.boot;
using Client.boot.guide;
using Client.data;
using Client.fleet.cards;
using Client.fleet.pub;
using Client.fleet.ships;
using Client.framework;
using Client.framework.gui;
using Client.mainui;
using Client.quests;
using Client.shipyard.building;
using Client.shipyard.tree;
using Client.state;
using Client.ui.format;
using Client.world.market;
using Dravenholt.developing;
using Engine.input;
using Engine.scene;
using Engine.view;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.quests;

/// <summary>A player in the opening, who taps what Tom's arrow shows, and does again by themselves what it has shown before.</summary>
/// <param name="flinches">Sails past the pirates once, and turns back from the first voyage.</param>
/// <param name="runsAhead">At every turn of the story the player does at once what Tom would ask for: boards, fits out, trains, builds, and sails with all ships.</param>
/// <param name="learns">Else only the arrow counts, and where there is none the player stands about.</param>
/// <param name="treats">Hires the second captain, and then the others, too, though the silver was meant for ships.</param>
/// <param name="whims">Wherever nobody is held, the player may tap anything else. Null: does as told.</param>
public sealed class Novice(Voyage game, bool flinches = false, bool runsAhead = false, bool learns = true, bool treats = false, Random? whims = null)
{
    public const int AgainstPirates = 10, IntoTheFog = 11, WithEmptyHolds = 8, AfterTheOpening = 201;

    private const int CardButton = 105, EquipAll = 113, OneMoreCard = 143, MostMoves = 300, MostWithWhims = 1000, PriceOfABarrel = 200, PriceOfACaptain = 500;

    /// <summary>They put the card away, sail off or sign out.</summary>
    private static readonly string[] NoWhims = ["task/toggle", "mainui/task", "minimap", "setup"];

    private readonly HashSet<int> shirked = flinches ? [AgainstPirates, IntoTheFog] : [];   // steps whose first try is given up
    private int moves;
    private bool hasStoodAbout;   // and is shown what to do
    private (int Step, int Status) ahead;

    /// <summary>What Tom has said.</summary>
    public HashSet<string> Heard { get; } = [];

    /// <summary>The buttons that Tom has waited for, in their order, though nobody stood about.</summary>
    public List<int> WaitedFor { get; } = [];

    /// <summary>Orders at the yard that Tom hadn't asked for.</summary>
    public int BuiltAhead { get; private set; }

    public static int Step => Story.id % 100;
    public static bool IsThrough => Story.id == AfterTheOpening;

    private static down.TaskInfo Story => Proxies.task.mainTask!;

    public void Move()
    {
        if (whims is not null) FollowsWhims(whims);
        Assert.True(++moves < (whims is null ? MostMoves : MostWithWhims), $"The player goes round in circles at step {Step}: {string.Join(" | ", game.Shown)}");
        if (runsAhead && ahead != (Step, Story.status) && Panel.Front is null && Proxies.player.vo.zone!.type == ZoneType.ZONE_TYPE_CITY)
        {
            ahead = (Step, Story.status);
            RunsAhead();
        }
        var (step, before) = (Step, Sign());
        var takesTheCard = false;
        Listens();
        hasStoodAbout &= game.IsSpokenTo;
        if (treats && Panel.Front is Hire && Proxies.player.vo.captainlist.Count == 1) TreatsAll();
        else if (game.IsSpokenTo) takesTheCard = FollowsTom() == CardButton;
        else if (game.Shows("确定要丢弃")) game.Taps("确定");   // the pirates' booty may still fill the hold
        else if (learns && UsesTheWindow()) { }
        else if (Panel.Front is not null) game.Taps("closeBtn");
        else if (IsInTheYard && !(learns && HasToBuild)) game.Taps("exitBtn");
        else if (takesTheCard = learns && !IsInTheYard && Practice.Knows(CardButton)) game.Taps("task/main");
        else game.Until("Tom speaks up", () => hasStoodAbout = game.IsSpokenTo, within: 12);

        Assert.True(Sign() != before, $"A tap at step {step} has done nothing: {string.Join(" | ", game.Shown)}");
        Assert.False(game.Shows("已经位于"), $"The card of step {step} sends the fleet to where it is.");
        if (takesTheCard && step == AgainstPirates && Step == step && Story.status == TaskStage.Running && Panel.Front is null) MeetsPirates();
        if (Proxies.player.vo.zone!.type == ZoneType.ZONE_TYPE_FUBTN) InTheFog();
        Arrives();
        game.Plays(.6);
        Listens();
    }

    /// <summary>The second captain before the first one.</summary>
    private void TreatsAll()
    {
        for (string[] cards = ["bgGroupLite/1/hireBtn", "bgGroupLite/0/hireBtn"]; Proxies.player.vo.money >= PriceOfACaptain;)
            if (cards.FirstOrDefault(game.CanTap) is { } card) game.Taps(card).Plays(1);
            else if (game.IsSpokenTo) game.FollowsTheGuide();   // he has his say between two of them
            else break;
    }

    private void FollowsWhims(Random chance)
    {
        while (Core.dialog!.IsDialogCanTouch() && chance.Next(3) > (Panel.Front is null ? 1 : 0))
        {
            var place = Panel.Front?.Object.Path ?? "uiCanvas/mainui";
            var things = Sight.Touchable().Where(it => it.Path.StartsWith(place) && !NoWhims.Any(it.Path.Contains)).ToList();
            if (things.Count > 0) game.TapsAt(things[chance.Next(things.Count)].At).Plays(1);
        }
        while (Panel.Front?.uiName == "Alert") game.Presses(Key.Back);
        if (Panel.Front is not null && Core.dialog!.IsDialogCanTouch() && chance.Next(3) == 0) game.Presses(Key.Back);
        game.Plays(1);
        Arrives();
        game.Plays(1);
    }

    /// <summary>Whoever sails on a whim may meet the pirates without the card.</summary>
    private void Arrives()
    {
        bool MeetsThem() => whims is not null && Step == AgainstPirates && Story.status == TaskStage.Running && game.OnRoute is not null && !Screen.IsCovered;
        game.Until("the fleet has arrived", () => IsAtRest || MeetsThem(), within: 300);
        if (!IsAtRest) BeatsPirates();
        game.Until("the fleet has arrived", static () => IsAtRest, within: 300);
    }

    private void Listens()
    {
        if (game.IsSpokenTo) Heard.Add(Core.dialog!.dialog!.text);
    }

    /// <returns>The button that was tapped. Null: none, but the words.</returns>
    private int? FollowsTom()
    {
        var (line, pointed) = (Core.dialog!.dialog!, Core.dialog.Pointed?.btnId);
        Assert.False(pointed == OneMoreCard && game.Shows("所有舰船都能升到等级上限"), "Tom asks for a card that teaches no ship anything.");
        if (pointed == line.btn && pointed > 0 && !hasStoodAbout && !Core.dialog.IsDialogCanTouch()) WaitedFor.Add(line.btn);
        // Where he only speaks, his word is enough for who knows the button, and lets taps through.
        if (learns && pointed is null && line.btn != 0 && (Voyage.Guided(line.btn) ?? Voyage.Guided(DialogBtn.Close)) is { } known)
        {
            game.TapsAt(Voyage.PixelOf(known.Object));
            return known.btnId;
        }
        game.FollowsTheGuide();
        return pointed;
    }

    /// <returns>False: there is nothing to do in it.</returns>
    private bool UsesTheWindow()
    {
        if (Panel.Front is Fleet && !Errands.IsDone(EquipAll) && game.CanTap("btnEquip")) game.Taps("btnEquip");
        else if (Panel.Front is Exchange && TaskProxy.SellsIn(Proxies.player.vo.zone!.sceneid)) game.Taps("sellBtn");
        else if (Panel.Front is Exchange && Step != WithEmptyHolds && !Proxies.ship.GetMasterList().TrueForAll(ProtobufUtils.HasCargo) && Proxies.player.vo.money > PriceOfABarrel) game.Taps("btnG/0");
        else return false;
        return true;
    }

    private void MeetsPirates()
    {
        game.Until("the fleet is in the passage", () => game.OnRoute is not null && !Screen.IsCovered, within: 120);
        if (!shirked.Remove(AgainstPirates)) BeatsPirates();
    }

    private void RunsAhead()
    {
        List<up.IdNum> cards = [.. Proxies.item.GetItemByType(ItemType.typeExpCard, hasShip: false).Select(static stack => new up.IdNum { id = stack.stockId, num = stack.count })];
        var canLearn = Proxies.ship.shiplist.Exists(static ship => ShipLvUpCalc.Missing(ship) > 0);
        if (canLearn && cards.Count > 0) new ShipLvUpModel { useDone = static () => { } }.UseShipExp(new() { stocklist = cards });
        game.Plays(.5);
        BuildsAhead();
        var flagship = Proxies.ship.masterList[0];
        Proxies.ship.EquipAllCaptain(flagship, null);
        Proxies.ship.EquipAll(flagship, null);
        if (Proxies.ship.shiplist.Count > Proxies.ship.masterList.Count) new FleetModel().ReplaceShip(Proxies.ship.shiplist.ConvertAll(static ship => ship.shipid));
        game.Plays(1);
    }

    /// <summary>What the story asks for now or next, if nothing is missing for it.</summary>
    private void BuildsAhead()
    {
        if (TaskData.GetMainTask(Story.status == TaskStage.Done ? Story.id + 1 : Story.id) is not { type: TaskType.TYPE_8 } goal || ShipData.GetShipCompose(goal.param[0]) is not { } recipe) return;
        var count = goal.param[1] - Proxies.ship.GetShipBySn(recipe.id).Count;
        List<down.ShipDetail> older = [.. Proxies.ship.GetShipBySn(recipe.shipsn).Where(static ship => ship.level >= ship.data!.level_max).Take(2)];
        List<up.IdNum> materials = [.. from it in recipe.material let stack = Proxies.item.GetItemBySn(it.itemsn) where stack?.count >= it.count select new up.IdNum { id = stack.stockId, num = it.count }];
        if (count <= 0 || Proxies.player.vo.money < count * recipe.price || materials.Count < recipe.material.Count || recipe.shipsn != 0 && older.Count < 2) return;
        new FactoryModel().Compose(recipe.id, count, older.ConvertAll(static ship => ship.shipid), materials);
        game.Plays(5);
        BuiltAhead++;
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
            game.TapsOnRoute(nearest).Until("somebody's card is open", static () => Panel.Front is not null);
            if (Panel.Front!.uiName == "monsterInfo") game.Taps("攻击").FightsItOut().Until("the fleet sails on", () => own.isMove).Plays(1);
            else game.Taps("closeBtn").Plays(1);   // of a fleet that sailed past before them
        }
    }

    private static bool HasToBuild => Story.status == TaskStage.Running && TaskData.GetMainTask(Story.id)!.type == TaskType.TYPE_8;
    private static bool IsInTheYard => FactoryTree.instance is { isActive: true };

    private static bool IsAtRest => Proxies.map.GetTargetCity() is null && !Screen.IsCovered && (MainUI.instance!.isActive || IsInTheYard);

    /// <summary>Something of this differs after every tap that did anything.</summary>
    private object Sign() =>
        (Story.id, Story.status, Core.dialog!.dialog, Panel.Front, IsInTheYard, Proxies.map.GetTargetCity(), game.Asked.Count(static packet => packet.cmd != CMD.MySave));
}
