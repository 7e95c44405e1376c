using Harbour.battle;
using messages.down;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.fleet;

/// <summary>Puts pieces and captains aboard, and takes them off. Nothing is ever taken from another ship.</summary>
public sealed class Fitting(GameData tables, Battles battles) : IRoom
{
    internal const ushort CargoNeedsCaptain = 126;
    private const ushort ShipTooLow = 57, CargoNeedsCabin = 125, NoPlace = 186;

    public down.Equip Equip(Captain captain, up.Equip ask)
    {
        var ship = AtRest(captain, ask.shipid);
        if (IsPiece(ask.stockId, ask.captainid)) Fit(ship, captain.Depot.Stack(ask.stockId));
        else Board(ship, captain.Crew.Member(ask.captainid));
        return new() { updateShip = Settled(captain, ship, CargoNeedsCaptain) };
    }

    public down.Unequip Unequip(Captain captain, up.Unequip ask)
    {
        var ship = AtRest(captain, ask.shipid);
        if (IsPiece(ask.stockId, ask.captainid))
        {
            var piece = captain.Depot.Stack(ask.stockId);
            if (piece.shipid != ship.shipid) throw new Refusal(Status.NoItem);
            Stow(captain, ship, [piece]);
            return new() { updateShip = Settled(captain, ship, CargoNeedsCabin) };
        }
        var member = captain.Crew.Member(ask.captainid);
        if (member.shipid != ship.shipid) throw new Refusal(Status.NoCaptain);
        Land(ship, [member]);
        return new() { updateShip = Settled(captain, ship, CargoNeedsCaptain), idleCaptain = member.captainid };
    }

    /// <summary>The best of the depot and of what is aboard already; of equals, what is aboard stays.</summary>
    public down.EquipAll EquipAll(Captain captain, up.EquipAll ask)
    {
        var ship = AtRest(captain, ask.shipid);
        foreach (var kind in EquipKind.All)
        {
            List<UpdateItem> choice =
            [
                .. from stack in captain.State.itemlist
                   let item = tables.item.Find(stack.itemsn)
                   where item?.type == kind.Type && (stack.shipid == ship.shipid || stack.shipid == 0 && item.level <= ship.level)
                   orderby Stats.Of(item, stack.strength).Score descending, stack.shipid descending
                   select stack,
            ];
            kind.Fitted(ship).Clear();
            foreach (var stack in choice) stack.shipid = 0;
            foreach (var stack in choice.Take(kind.Places(TypeOf(ship)))) Put(ship, kind, stack);
        }
        return new() { updateShip = Settled(captain, ship, CargoNeedsCabin) };
    }

    public down.EquipAllCaptain EquipAllCaptain(Captain captain, up.EquipAllCaptain ask)
    {
        var ship = AtRest(captain, ask.shipid);
        var before = CrewOf(captain, ship);
        var strongest = before.OrderBy(member => member.captainid != ship.captain)
            .Concat(captain.State.captainlist.Where(static member => member.shipid == 0))
            .OrderByDescending(static member => member.power).Take(1 + TypeOf(ship).staff_num).ToList();
        Land(ship, before);
        foreach (var member in strongest) Board(ship, member);
        return new() { updateShip = Settled(captain, ship, CargoNeedsCaptain), idleCaptainlist = [.. before.Except(strongest).Select(static it => it.captainid)] };
    }

    public down.UnequipAll UnequipAll(Captain captain, up.UnequipAll ask)
    {
        var ship = AtRest(captain, ask.shipid);
        var crew = CrewOf(captain, ship);
        Stow(captain, ship, captain.State.itemlist.FindAll(stack => stack.shipid == ship.shipid));
        MustHoldCargo(captain, ship, CargoNeedsCabin);
        Land(ship, crew);
        return new() { updateShip = Settled(captain, ship, CargoNeedsCaptain), idleCaptainlist = crew.ConvertAll(static member => member.captainid) };
    }

    /// <summary>Cabins, sets and combos all change the hold, so it is measured after the change; the refusal takes that back.</summary>
    internal static void MustHoldCargo(Captain captain, ShipDetail ship, ushort refusal)
    {
        captain.Fleet.Refresh();
        if (ship.cargo?.num > ship.volume) throw new Refusal(refusal);
    }

    private void Fit(ShipDetail ship, UpdateItem piece)
    {
        if (piece.shipid != 0) throw new Refusal(Status.NoItem);
        if (tables.item.Find(piece.itemsn) is not { } item || EquipKind.Of(item.type) is not { } kind) throw new Refusal(Status.BadRequest);
        if (item.level > ship.level) throw new Refusal(ShipTooLow);
        if (kind.Fitted(ship).Count >= kind.Places(TypeOf(ship))) throw new Refusal(NoPlace);
        Put(ship, kind, piece);
    }

    private static void Put(ShipDetail ship, EquipKind kind, UpdateItem piece)
    {
        piece.shipid = ship.shipid;
        kind.Fitted(ship).Add(piece.stockId);
    }

    private static void Stow(Captain captain, ShipDetail ship, List<UpdateItem> pieces)
    {
        if (pieces.Count > captain.Depot.FreePlaces) throw new Refusal(Status.DepotFull);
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
        else throw new Refusal(NoPlace);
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
}
