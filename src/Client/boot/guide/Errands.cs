using Client.fleet.cards;
using Client.quests;
using Client.shipyard.building;
using Client.shipyard.depot;
using Client.shipyard.tree;
using Client.world.market;
using Protocol.rules;

namespace Client.boot.guide;

/// <summary>
/// What a guide may send a player to do. Who has done it already, or can't do it now, isn't sent there. The steps of one window are an
/// errand, which ends when none of them is left: at least one must stay until the player has got what he came for.
/// </summary>
public static class Errands
{
    private const int Market = 101, Buy = 102, Sell = 103, Depot = 12, Queue = 147, Sail = 148;
    private const int Fleet = 6, Place = 111, PlaceAll = 112, EquipAll = 113;
    private const int Pub = 8, Hire = 110;
    private const int Voyages = 9, FirstVoyage = 130, Enter = 131, TakeAll = 149;
    private const int Forge = 10, FirstPiece = 123, Strengthen = 125;
    private const int Yard = 5, Boat = 120, More = 121, Build = 122, Cog = 145, Sloop = 146;

    /// <summary>The ship that is built when one of the yard's buttons is tapped. The way there is shown for the first boats.</summary>
    private static readonly Dictionary<int, int> Ships = new() { [Yard] = 1, [Boat] = 1, [Cog] = 2, [Sloop] = 3 };

    /// <summary>The depot's experience cards, from their tab to the second "use".</summary>
    private const int FirstOfCards = 140, Stack = 141, Use = 142, OneMoreCard = 143, LastOfCards = 144;

    /// <summary>So many ships sail at once.</summary>
    private const int FullQueue = 5;

    /// <summary>What the main screen's buttons open.</summary>
    private static readonly Dictionary<int, string> Windows = new()
    {
        [Market] = "exchange", [Fleet] = "fleet", [Pub] = "hire", [Voyages] = "fuben", [Forge] = "strength", [Depot] = "depot",
    };

    /// <param name="btn">What the line points at.</param>
    public static bool IsDone(int btn) => IsOpen(btn) || btn switch
    {
        DialogBtn.Card => !Proxies.save.useMainWatch || IsOnTheWay,   // the player has put it away
        Market => Proxies.ship.HasCargo() || IsWrongPort,
        Buy => IsWrongPort || Proxies.ship.GetMasterList().TrueForAll(ProtobufUtils.HasCargo) || TaskProxy.SellsIn(TaskProxy.Sea) || HasLeftTheCounter,
        Sell => !Proxies.ship.HasCargo(),
        Pub or Hire => !IsGoal(TaskType.TYPE_9) || !TaskProxy.CanHire,
        Fleet => !IsGoal(TaskType.TYPE_26) && !HasLooseGear && AllSail,
        Place or PlaceAll => !IsGoal(TaskType.TYPE_26),
        EquipAll => !HasLooseGear,
        Queue or Sail => AllSail,
        Yard or Boat or Cog or Sloop => ShipToBuild != Ships[btn],
        More => !IsBeingBuilt || BuildPanel!.MakeNum >= ShipsWanted,
        Build => !IsBeingBuilt,
        Depot or (>= FirstOfCards and <= LastOfCards) when !IsGoal(TaskType.TYPE_8) || !TaskProxy.MustTrain(Wanted) => true,
        Stack => Panel.Front is not Depot { currItems: [{ data.type: ItemType.typeExpCard }, ..], Selected: not { data.type: ItemType.typeExpCard } },
        Use => Panel.Front is not Depot { Selected.data.type: ItemType.typeExpCard },
        OneMoreCard => HasEnoughCards is not false,
        LastOfCards => HasEnoughCards is not true,
        Forge or FirstPiece or Strengthen => !IsGoal(TaskType.TYPE_11) || !HasGear,
        Voyages or FirstVoyage or Enter => IsInTheFog || !IsGoal(TaskType.TYPE_14),
        DialogBtn.Close => Panel.Front is null && !FullScreenView.Shown.Any(),
        TakeAll => !IsInTheFog && (Proxies.player.vo.rawTreasure.Count == 0 || Proxies.player.IsTreasureFull()),
        _ => false,
    };

    /// <summary>The player has come there another way, as by the story's card.</summary>
    private static bool IsOpen(int btn) =>
        btn == Yard ? FactoryTree.instance is { isActive: true } : Windows.TryGetValue(btn, out var window) && Panel.Front?.uiName == window;

    /// <summary>Lies on the main screen, which the yard covers.</summary>
    public static bool IsOutside(int btn) => btn is <= Market or DialogBtn.Card;

    /// <summary>The story asks for it, and hasn't got it yet.</summary>
    private static bool IsGoal(int type) => Proxies.task.mainTask is { status: TaskStage.Running } task && TaskData.GetMainTask(task.id)?.type == type;

    /// <summary>The ship or the goods that the story's goal names.</summary>
    private static int Wanted => TaskData.GetMainTask(Proxies.task.mainTask?.id ?? 0) is { param: [var ship, ..] } ? ship : 0;
    private static int ShipsWanted => Proxies.task.mainTask is { } task && TaskData.GetMainTask(task.id) is { param: [_, var count, ..] } ? count - task.num : 0;

    /// <summary>What the yard can do for the story now. 0: nothing.</summary>
    private static int ShipToBuild =>
        IsGoal(TaskType.TYPE_8) && TaskProxy.CanBuild(Wanted, ShipsWanted) && !TaskProxy.MustTrain(Wanted) ? TaskProxy.NextToBuild(Wanted) : 0;

    private static bool IsBeingBuilt => BuildPanel is { isLiving: true, ship.id: var shown } && shown == ShipToBuild;
    private static FactoryShip? BuildPanel => Panel.GetPanel("factoryship") as FactoryShip;

    /// <summary>Null: the player isn't choosing any for ships.</summary>
    private static bool? HasEnoughCards => Panel.Front is ShipLvUp { isShipExp: true } cards ? cards.IsEnoughFor(TaskProxy.ShipsFor(Wanted)) : null;

    /// <summary>The card has been followed: the fleet sails, or stands before the buyer, or the player in the yard.</summary>
    private static bool IsOnTheWay => Proxies.task.mainTask is { status: TaskStage.Running }
        && (Proxies.map.GetTargetCity() is not null || IsGoal(TaskType.TYPE_8) && FactoryTree.instance is { isActive: true }
            || Panel.Front is Exchange && Proxies.ship.HasCargo() && !TaskProxy.MustCross);

    /// <summary>The story asks for goods, and another port has them.</summary>
    private static bool IsWrongPort => IsGoal(TaskType.TYPE_5) && Proxies.player.vo.zone?.cityid != CityData.GetCityByGoods(Wanted);

    /// <summary>One load will do for the story. Nobody is sent back to the market for the others.</summary>
    private static bool HasLeftTheCounter => Panel.Front is not Exchange && (Proxies.ship.HasCargo() || Proxies.task.mainTask is { status: TaskStage.Done });

    private static bool IsInTheFog => Proxies.player.vo.zone?.type == ZoneType.ZONE_TYPE_FUBTN;

    private static bool AllSail => Proxies.ship.masterList.Count >= FullQueue || Proxies.ship.shiplist.TrueForAll(static ship => Proxies.ship.masterList.Contains(ship.shipid));
    private static bool HasGear => Proxies.item.itemList.Exists(static stack => stack.data is { } item && ItemType.CanStrengthEquip(item.type));

    /// <summary>
    /// The depot keeps a piece that the flagship has an empty place for. The fleet's window opens with her, and "equip for me" is
    /// for the ship that it shows: what only others could wear would bring the lesson back again and again.
    /// </summary>
    private static bool HasLooseGear => Proxies.ship.GetMasterList() is [var flagship, ..] && EquipKind.All.Any(kind =>
        kind.Fitted(flagship).Count < kind.Places(flagship.data)
        && Proxies.item.itemList.Exists(stack => stack.shipid == 0 && stack.data is { } item && item.type == kind.Type && item.level <= flagship.level));
}
