using Harbour.battle;
using Harbour.saves;
using Harbour.state;
using messages.down;
using ProtoBuf;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.fleet;

/// <summary>Puts pieces and captains aboard, and takes them off. Nothing is ever taken from another ship.</summary>
public sealed class Fitting(GameData tables, ShipValues values, Battles battles) : IRoom
{
    public down.Equip Equip(Captain captain, up.Equip ask)
    {
        var ship = AtRest(captain, ask.shipid);
        if (IsPiece(ask.stockId, ask.captainid)) Fit(captain, ship, captain.Depot.Stack(ask.stockId));
        else Board(ship, captain.Crew.Member(ask.captainid));
        return new() { updateShip = Settled(captain, ship, Status.CargoNeedsCaptain) };
    }

    public down.Unequip Unequip(Captain captain, up.Unequip ask)
    {
        var ship = AtRest(captain, ask.shipid);
        if (IsPiece(ask.stockId, ask.captainid))
        {
            var piece = captain.Depot.Stack(ask.stockId);
            if (piece.shipid != ship.shipid) throw new Refusal(Status.NoItem);
            // A swap needs no room, and begins with this request. So one piece may lie above the limit.
            if (captain.Depot.IsOverfull) throw new Refusal(Status.DepotFull);
            LeaveGap(captain, ship, piece);
            Stow(ship, [piece]);
            return new() { updateShip = Settled(captain, ship, Status.CargoNeedsCabin) };
        }
        var member = captain.Crew.Member(ask.captainid);
        if (member.shipid != ship.shipid) throw new Refusal(Status.NoCaptain);
        Land(ship, [member]);
        return new() { updateShip = Settled(captain, ship, Status.CargoNeedsCaptain), idleCaptain = member.captainid };
    }

    /// <summary>What makes the ship strongest, of the depot and of what is aboard.</summary>
    public down.EquipAll EquipAll(Captain captain, up.EquipAll ask)
    {
        var ship = AtRest(captain, ask.shipid);
        var chosen = new BestPieces(tables, values, captain.State, ship).Find();
        foreach (var stack in captain.State.itemlist.Where(stack => stack.shipid == ship.shipid)) stack.shipid = 0;
        foreach (var kind in EquipKind.All) Refit(ship, kind, chosen.FindAll(stack => tables.item.Find(stack.itemsn)!.type == kind.Type));
        return new() { updateShip = Settled(captain, ship, Status.CargoNeedsCabin) };
    }

    public down.EquipAllCaptain EquipAllCaptain(Captain captain, up.EquipAllCaptain ask)
    {
        var ship = AtRest(captain, ask.shipid);
        var before = CrewOf(captain, ship);
        var chosen = new BestCrew(tables, values, captain.State, ship).Find();
        Land(ship, before);
        foreach (var member in chosen) Board(ship, member);
        return new() { updateShip = Settled(captain, ship, Status.CargoNeedsCaptain), idleCaptainlist = [.. before.Except(chosen).Select(static it => it.captainid)] };
    }

    public down.UnequipAll UnequipAll(Captain captain, up.UnequipAll ask)
    {
        var ship = AtRest(captain, ask.shipid);
        var crew = CrewOf(captain, ship);
        var fitted = captain.State.itemlist.FindAll(stack => stack.shipid == ship.shipid);
        if (fitted.Count > captain.Depot.FreePlaces) throw new Refusal(Status.DepotFull);
        Stow(ship, fitted);
        MustHoldCargo(captain, ship, Status.CargoNeedsCabin);
        Land(ship, crew);
        return new() { updateShip = Settled(captain, ship, Status.CargoNeedsCaptain), idleCaptainlist = crew.ConvertAll(static member => member.captainid) };
    }

    /// <summary>Cabins, sets and combos all change the hold, so it is measured after the change; the refusal takes that back.</summary>
    internal static void MustHoldCargo(Captain captain, ShipDetail ship, ushort refusal)
    {
        captain.Fleet.Refresh();
        if (ship.cargo?.num > ship.volume) throw new Refusal(refusal);
    }

    private void Fit(Captain captain, ShipDetail ship, UpdateItem piece)
    {
        if (piece.shipid != 0) throw new Refusal(Status.NoItem);
        if (tables.item.Find(piece.itemsn) is not { } item || EquipKind.Of(item.type) is not { } kind) throw new Refusal(Status.BadRequest);
        if (item.level > ship.level) throw new Refusal(Status.ShipTooLow);
        var fitted = kind.Fitted(ship);
        if (fitted.Count >= kind.Places(TypeOf(ship))) throw new Refusal(Status.NoPlaceFree);
        fitted.Insert(Math.Clamp(GapIn(captain, ship, kind) ?? fitted.Count, 0, fitted.Count), piece.stockId);
        piece.shipid = ship.shipid;
    }

    /// <summary>Null: the piece goes to the end of its row.</summary>
    private static int? GapIn(Captain captain, ShipDetail ship, EquipKind kind)
    {
        if (captain.Peek<Gap>() is not { } gap || gap.ship != ship.shipid || gap.type != kind.Type) return null;
        captain.Keeps<Gap>().ship = 0;
        return gap.place;
    }

    private static void LeaveGap(Captain captain, ShipDetail ship, UpdateItem piece)
    {
        if (EquipKind.All.FirstOrDefault(kind => kind.Fitted(ship).Contains(piece.stockId)) is not { } kind) return;
        var gap = captain.Keeps<Gap>();
        gap.ship = ship.shipid;
        gap.type = kind.Type;
        gap.place = kind.Fitted(ship).IndexOf(piece.stockId);
    }

    /// <summary>What stays keeps its place, and what comes takes the places of what goes.</summary>
    private static void Refit(ShipDetail ship, EquipKind kind, List<UpdateItem> chosen)
    {
        var places = kind.Fitted(ship);
        var coming = new Queue<int>(chosen.Select(static piece => piece.stockId).Except(places));
        foreach (var (i, id) in places.ToList().Index())
            if (!chosen.Exists(piece => piece.stockId == id)) places[i] = coming.TryDequeue(out var next) ? next : 0;
        places.RemoveAll(static id => id == 0);
        places.AddRange(coming);
        foreach (var piece in chosen) piece.shipid = ship.shipid;
    }

    private static void Stow(ShipDetail ship, List<UpdateItem> pieces)
    {
        foreach (var piece in pieces)
        {
            piece.shipid = 0;
            foreach (var kind in EquipKind.All) kind.Fitted(ship).Remove(piece.stockId);
        }
    }

    private void Board(ShipDetail ship, CaptainInfo member)
    {
        if (member.shipid != 0) throw new Refusal(Status.BadRequest);
        if (ship.captain == 0) ship.captain = member.captainid;
        else if (ship.staff.Count < TypeOf(ship).staff_num) ship.staff.Add(member.captainid);
        else throw new Refusal(Status.NoPlaceFree);
        member.shipid = ship.shipid;
    }

    /// <summary>Nobody moves up into an empty main place.</summary>
    private static void Land(ShipDetail ship, List<CaptainInfo> leaving)
    {
        foreach (var member in leaving)
        {
            member.shipid = 0;
            if (ship.captain == member.captainid) ship.captain = 0;
            ship.staff.Remove(member.captainid);
        }
    }

    private static ShipDetail Settled(Captain captain, ShipDetail ship, ushort ifOverloaded)
    {
        MustHoldCargo(captain, ship, ifOverloaded);
        return ship;
    }

    private ShipDetail AtRest(Captain captain, int shipid)
    {
        battles.RefuseIfFighting(captain);
        return captain.Fleet.Ship(shipid);
    }

    /// <summary>A request names a piece or a captain, never both.</summary>
    private static bool IsPiece(int stockId, int captainid) => stockId == 0 == (captainid == 0) ? throw new Refusal(Status.BadRequest) : stockId != 0;

    private static List<CaptainInfo> CrewOf(Captain captain, ShipDetail ship) => captain.State.captainlist.FindAll(member => member.shipid == ship.shipid);

    private Param.Ship TypeOf(ShipDetail ship) => tables.ship.Find(ship.id)!;

    /// <summary>Where a piece was taken off last. The next one of its kind goes there, so that a swap leaves the row as it was.</summary>
    [ProtoContract, SavedAs("gap in a row of equipment")]
    private sealed class Gap
    {
        [ProtoMember(1)] public int ship;
        [ProtoMember(2)] public int type;
        [ProtoMember(3)] public int place;
    }
}
