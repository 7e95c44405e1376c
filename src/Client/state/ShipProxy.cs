using Engine.device;

namespace Client.state;

/// <summary>
/// The player's ships with the values that the server worked out, the fleet among them, and the types open in the ship tree.
/// Answers replace a ship's record: hold its id, not the ship.
/// </summary>
[Patchable]
public sealed partial class ShipProxy : Model
{
    /// <summary>The snapshot's own list.</summary>
    public List<down.ShipDetail> shiplist { get; private set; } = [];

    /// <summary>The ids of the ships that sail, in their order.</summary>
    public List<int> masterList { get; private set; } = [];

    /// <summary>The types that are open in the ship tree. It only grows until the next log-in.</summary>
    public List<int> openShipList { get; private set; } = [];

    public void Init(List<down.ShipDetail> ships, List<int> masters)
    {
        (shiplist, masterList) = (ships, masters);
        GetOpenList();
        SetTips.Fleet = this;
    }

    public void GetOpenList()
    {
        openShipList = [];
        foreach (var ship in shiplist) SetShipOpen(ship.data);
    }

    /// <summary>Opens a type, what can be built from it, and the same for its line back to the first type that is open already.</summary>
    public void SetShipOpen(Param.Ship? ship)
    {
        while (ship is not null)
        {
            foreach (var text in ship.next_id)
                if (int.TryParse(text, out var next) && next != 0 && !IsShipOpen(next)) openShipList.Add(next);
            if (IsShipOpen(ship.id)) return;
            openShipList.Add(ship.id);
            ship = ship.prev_id == 0 ? null : ShipData.GetShipById(ship.prev_id);
        }
    }

    /// <summary>A new ship comes first, in the place of one with the same id.</summary>
    public void AddShip(down.ShipDetail shipDetail)
    {
        RemoveShip(shipDetail.shipid);
        shiplist.Insert(0, shipDetail);
        SetShipOpen(shipDetail.data);
        DispatchEvent(new ShipEvent(ShipEvent.SHIP_ADDED));
    }

    /// <summary>Known ships keep their places, new ones come last.</summary>
    public void AddShipList(List<down.ShipDetail> list)
    {
        foreach (var ship in list)
        {
            if (GetShip(ship.shipid) is null) shiplist.Add(ship);
            else ReplaceShip(ship);
            SetShipOpen(ship.data);
        }
        DispatchEvent(new ShipEvent(ShipEvent.SHIP_ADDED));
    }

    public void RemoveShip(int shipid)
    {
        if (GetShip(shipid) is { } ship) shiplist.Remove(ship);
    }

    public void ReplaceShip(down.ShipDetail shipDetail)
    {
        for (var i = 0; i < shiplist.Count; i++)
            if (shiplist[i].shipid == shipDetail.shipid) shiplist[i] = shipDetail;
    }

    public void UpdateMaster(List<int> masters) => Proxies.player.vo.masterList = masterList = masters;

    /// <summary>Writes new levels and own values into the records that are there.</summary>
    public AwardShipVO UpdateShips(List<down.UpdateShip> list)
    {
        var award = new AwardShipVO();
        foreach (var update in list)
        {
            if (Owned(update.shipid) is not { } ship) continue;
            award.addLife += update.life - ship.life;
            award.addAck += update.attack.FirstOrDefault() - ship.attack.FirstOrDefault();
            award.addDef += update.defense - ship.defense;
            award.addAspd += update.aSpd - ship.aSpd;
            award.addExp = Math.Max(award.addExp, update.addexp);

            ship.level = update.level;
            ship.exp = update.exp;
            ship.expmax = update.expmax;
            ship.life = update.life;
            ship.lifemax = update.lifemax;
            ship.defense = update.defense;
            ship.aSpd = update.aSpd;
            ship.speed = update.speed;
            ship.volume = update.volume;
            ship.accu = update.accu;
            ship.attack = [update.attack.ElementAtOrDefault(0), update.attack.ElementAtOrDefault(1)];
        }
        DispatchEvent(new ShipEvent(ShipEvent.SHIP_PROP_UPDATE));
        return award;
    }

    public AwardShipVO RefreshShip(down.ShipDetail update) => RefreshShips([update]);

    /// <summary>Takes whole records in the place of the old ones, at the end of the list.</summary>
    public AwardShipVO RefreshShips(List<down.ShipDetail> list)
    {
        var award = new AwardShipVO();
        foreach (var update in list)
        {
            if (Owned(update.shipid) is not { } ship) continue;
            award.addLife += update.life - ship.life;
            award.addAck += update.attack.Take(2).Sum() - ship.attack.Take(2).Sum();
            award.addDef += update.defense - ship.defense;
            award.addAspd += update.aSpd - ship.aSpd;
            shiplist.Remove(ship);
            shiplist.Add(update);
        }
        DispatchEvent(new ShipEvent(ShipEvent.SHIP_CHANGE));
        return award;
    }

    /// <summary>The holds as the market's answers tell them, which the asset update doesn't read.</summary>
    public void UpdateCargo(List<down.SellInfo> holds)
    {
        foreach (var hold in holds) GetShip(hold.shipid)?.cargo = hold.cargo;
    }

    /// <summary>Null: the player has no such ship.</summary>
    public down.ShipDetail? GetShip(int shipid) => shiplist.Find(ship => ship.shipid == shipid);

    /// <summary>All ships of a type.</summary>
    public List<down.ShipDetail> GetShipBySn(int sn) => shiplist.FindAll(ship => ship.id == sn);

    /// <summary>The fleet, in its order.</summary>
    public List<down.ShipDetail> GetMasterList() => [.. masterList.Select(GetShip).OfType<down.ShipDetail>()];

    /// <summary>The ships that are laid up.</summary>
    public List<down.ShipDetail> GetYardList() => shiplist.FindAll(ship => !IsMaster(ship.shipid));

    public bool IsMaster(int shipid) => masterList.Contains(shipid);
    public bool IsShipOpen(int id) => openShipList.Contains(id);
    public bool HasCargo() => GetMasterList().Exists(ProtobufUtils.HasCargo);

    /// <summary>The mean of the fleet's ships.</summary>
    public int GetSpeed() => GetMasterList() is { Count: > 0 } fleet ? fleet.Sum(ship => ship.speed) / fleet.Count : 0;

    /// <summary>The first of the fleet's highest grade. Null: the fleet is empty.</summary>
    public down.ShipDetail? GetHighestShip() => GetMasterList().MaxBy(GradeOf);

    /// <summary>Of all ships, laid up or not; 0 without any.</summary>
    public int GetMaxGrade() => shiplist.Select(GradeOf).DefaultIfEmpty().Max();

    private static int GradeOf(down.ShipDetail ship) => ship.data?.grade ?? 0;

    /// <summary>For ids that the server names. Null, and logged: it is wrong.</summary>
    private down.ShipDetail? Owned(int shipid)
    {
        var ship = GetShip(shipid);
        if (ship is null) EngineLog.Warning($"Ship {shipid} is skipped: the player doesn't own it.");
        return ship;
    }
}
