using Client.boot;
using Client.data;
using Client.fleet.boarding;
using Client.fleet.cards;
using Client.fleet.pub;
using Client.fleet.ships;
using Client.framework;
using Client.framework.gui;
using Client.mainui;
using Client.shipyard.building;
using Client.shipyard.depot;
using Client.shipyard.strength;
using Client.shipyard.tree;
using Client.state;
using Client.ui.format;
using Client.world.market;
using Dravenholt.developing;
using Engine.input;
using Engine.scene;
using Engine.view;
using Protocol.codes;
using Protocol.rules;
using Tests.voyage;

namespace Tests.quests;

/// <summary>A player in the opening, who hears Tom out, lets the story's card lead the way, and does in each window what the story asks for.</summary>
/// <param name="flinches">Sails past the pirates once, and turns back from the first voyage.</param>
/// <param name="runsAhead">At every turn of the story the player does at once what Tom would ask for: boards, fits out, trains, builds, and sails with all ships.</param>
/// <param name="treats">Hires the second captain, and then the others, too, though the silver was meant for ships.</param>
/// <param name="whims">Wherever nobody is held, the player may tap anything else. Null: does as told.</param>
public sealed class Novice(Voyage game, bool flinches = false, bool runsAhead = false, bool treats = false, Random? whims = null)
{
    public const int AgainstPirates = 10, IntoTheFog = 11, WithEmptyHolds = 8, AfterTheOpening = 201, AnyTrade = 3;

    private const int MostMoves = 400, MostWithWhims = 1000, PriceOfABarrel = 200, PriceOfACaptain = 500, PriceOfAShip = 2000, FullQueue = 5;

    /// <summary>They put the card away, sail off or sign out.</summary>
    private static readonly string[] NoWhims = ["task/toggle", "mainui/task", "minimap", "setup"];

    private readonly HashSet<int> shirked = flinches ? [AgainstPirates, IntoTheFog] : [];   // steps whose first try is given up
    private int moves;
    private bool hasFittedOut;   // since the fleet's window opened
    private (int Step, int Status) ahead;

    /// <summary>The buttons that Tom has held the player for, in their order.</summary>
    public List<int> HeldFor { get; } = [];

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
        var step = Step;
        var takesTheCard = false;
        hasFittedOut &= Panel.Front is Fleet;
        if (game.IsSpokenTo) HearsTom();
        else if (treats && Panel.Front is Hire && Proxies.player.vo.captainlist.Count == 1) TreatsAll();
        else if (NextTap() is { } next) game.Taps(next);
        else if (NeedsTrade) Proxies.task.Guide(TaskData.GetMainTask(AnyTrade)!);
        else
        {
            takesTheCard = true;
            game.Taps("task/main");
        }

        Assert.False(game.Shows("已经位于"), $"The card of step {step} sends the fleet to where it is.");
        if (takesTheCard && step == AgainstPirates && Step == step && Story.status == TaskStage.Running && Panel.Front is null) MeetsPirates();
        if (Proxies.player.vo.zone!.type == ZoneType.ZONE_TYPE_FUBTN) InTheFog();
        Arrives();
        game.Plays(.6);
    }

    private void HearsTom()
    {
        if (Voyage.Pointed is { } button) HeldFor.Add(button.btnId);
        game.FollowsTheGuide();
    }

    /// <summary>Null: nothing is open, and the card knows what comes next.</summary>
    private string? NextTap() => Panel.Front switch
    {
        null when !IsInTheYard => Door,
        null => CanBuild ? $"shiptreeitem{ShipToBuild - 1}/btn" : "exitBtn",
        Exchange when SellsIn(Proxies.player.vo.zone!.sceneid) => "sellBtn",
        Exchange when (Step != WithEmptyHolds || Proxies.player.vo.money < PriceOfAShip) && !Proxies.ship.GetMasterList().TrueForAll(ProtobufUtils.HasCargo) && Proxies.player.vo.money > PriceOfABarrel => "btnG/0",
        Hire when Asks(TaskType.TYPE_9) => "bgGroupLite/0/hireBtn",
        Fleet when !hasFittedOut && game.CanTap("btnEquip") => FitsOut(),
        Fleet when HasABunk && game.CanTap("btnCarry") => "btnCarry",
        Fleet when HasShipsAshore => game.CanTap("txtListG/0/btn") ? "txtListG/0/btn" : "shipsTab",
        CaptainCarry when HasABunk => "autoequipbtn",
        Depot depot when MustTrain => depot.currItems.FindIndex(static stack => stack.data?.type == ItemType.typeExpCard) is >= 0 and var card
            ? game.CanTap("usedBtn") ? "usedBtn" : $"iconGroup/{card}" : $"tabGroup/{ItemData.stockClass.ToList().FindIndex(static tab => tab.type.Contains(ItemType.typeExpCard))}",
        ShipLvUp when MustTrain => game.Shows("都能升到等级上限") || game.Reads("row0/page/txt") is var chosen && chosen.Split('/') is [var some, var all] && some == all ? "shiplvup/btn" : "row0/page/nextBtn",
        FactoryShip when CanBuild => "factoryship/btn",
        FactoryCost when CanBuild => "factoryshipcost/btn",
        Strength when Asks(TaskType.TYPE_11) => new[] { "selectBtn", "terms/btn1" }.FirstOrDefault(game.CanTap) ?? "strength/tab/0",
        ChooseEquip => game.CanTap("chooseEquip/iconGroup/0") ? "chooseEquip/iconGroup/0" : "chooseEquip/tab/1",
        { uiName: "fuben" } when Asks(TaskType.TYPE_14) => "content/row0",
        { uiName: "fubenAlert" } => "fubenAlert/btn",
        { uiName: "fubenBooty" } when Proxies.player.vo.rawTreasure.Count > 0 && !Proxies.player.IsTreasureFull() => "一键拾取",
        { uiName: "Alert" } => "确定",   // the pirates' booty still fills the hold
        _ => "closeBtn",
    };

    /// <summary>On the flagship, for a captain who serves nowhere.</summary>
    private static bool HasABunk => Proxies.ship.GetMasterList()[0] is var ship && ship.staff.Count < ship.data!.staff_num && Proxies.captain.captainlist.Exists(static member => member.shipid == 0);

    /// <summary>The story's text names it. Null: the card leads there.</summary>
    private static string? Door => Asks(TaskType.TYPE_26) || Step >= AgainstPirates && HasShipsAshore ? "舰队" : Asks(TaskType.TYPE_11) ? "强化" : MustTrain ? "仓库" : Asks(TaskType.TYPE_5) && !NeedsTrade && IsWhereTheGoodsAre ? "交易所" : null;

    private static bool HasShipsAshore => Proxies.ship.masterList.Count < Math.Min(FullQueue, Proxies.ship.shiplist.Count);

    private static bool IsWhereTheGoodsAre => Proxies.player.vo.zone!.cityid == CityData.GetCityByGoods(TaskData.GetMainTask(Story.id)!.param[0]);

    /// <summary>The card would lead to a door that is closed without silver, or with these holds.</summary>
    private static bool NeedsTrade => Asks(TaskType.TYPE_8) && !CanBuild && !MustTrain || Asks(TaskType.TYPE_9) && Proxies.player.vo.money < PriceOfACaptain
        || Asks(TaskType.TYPE_5) && Proxies.ship.GetMasterList().TrueForAll(ProtobufUtils.HasCargo)
            && !SellsIn(CityData.GetCityById(CityData.GetCityByGoods(TaskData.GetMainTask(Story.id)!.param[0]))!.campid);

    /// <summary>Some of the cargo comes from another sea.</summary>
    private static bool SellsIn(int sea) => Proxies.ship.GetMasterList().Exists(ship =>
        ProtobufUtils.HasCargo(ship) && CityData.GetCityById(CityData.GetCityByGoods(ship.cargo!.goodsid))?.campid != sea);

    private string FitsOut()
    {
        hasFittedOut = true;
        return "btnEquip";
    }

    private static bool Asks(int type) => Story.status == TaskStage.Running && TaskData.GetMainTask(Story.id)!.type == type;

    private static bool CanBuild => Asks(TaskType.TYPE_8) && ShipData.GetShipCompose(ShipToBuild) is { } recipe && Proxies.player.vo.money >= recipe.price && !HasYoungMaterial
        && (recipe.shipsn == 0 || Proxies.ship.GetShipBySn(recipe.shipsn).Count(static ship => !ProtobufUtils.HasCargo(ship)) >= BuildPrice.shipMaterialCount);
    private static bool MustTrain => Asks(TaskType.TYPE_8) && HasYoungMaterial && Cards.Count > 0;

    /// <summary>The ships that go into the next one are there, but not fully grown.</summary>
    private static bool HasYoungMaterial => ShipData.GetShipCompose(ShipToBuild) is { shipsn: not 0 and var older }
        && Proxies.ship.GetShipBySn(older).Count(static ship => ship.level >= ship.data!.level_max) < BuildPrice.shipMaterialCount;

    /// <summary>The one that the story asks for, or the older one while there are too few to make it of.</summary>
    private static int ShipToBuild => TaskData.GetMainTask(Story.id)!.param[0] is var wanted
        && ShipData.GetShipCompose(wanted) is { shipsn: not 0 and var older } && Proxies.ship.GetShipBySn(older).Count < BuildPrice.shipMaterialCount ? older : wanted;

    private static List<up.IdNum> Cards =>
        [.. Proxies.item.GetItemByType(ItemType.typeExpCard, hasShip: false).Select(static stack => new up.IdNum { id = stack.stockId, num = stack.count })];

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

    private void MeetsPirates()
    {
        game.Until("the fleet is in the passage", () => game.OnRoute is not null && !Screen.IsCovered, within: 120);
        if (!shirked.Remove(AgainstPirates)) BeatsPirates();
    }

    private void RunsAhead()
    {
        if (Cards.Count > 0 && Proxies.ship.shiplist.Exists(static ship => ShipLvUpCalc.Missing(ship) > 0)) new ShipLvUpModel { useDone = static () => { } }.UseShipExp(new() { stocklist = Cards });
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
        List<down.ShipDetail> older = [.. Proxies.ship.GetShipBySn(recipe.shipsn).Where(static ship => ship.level >= ship.data!.level_max && !ProtobufUtils.HasCargo(ship)).Take(2)];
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

    private static bool IsInTheYard => FactoryTree.instance is { isActive: true };

    private static bool IsAtRest => Proxies.map.GetTargetCity() is null && !Screen.IsCovered && (MainUI.instance!.isActive || IsInTheYard);
}
