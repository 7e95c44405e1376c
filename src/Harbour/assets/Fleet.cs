using Harbour.data;
using Harbour.state;
using messages.down;
using Protocol.data;
using Protocol.rules;

namespace Harbour.assets;

/// <summary>A captain's ships.</summary>
public readonly struct Fleet(Captain captain, GameData tables, ShipValues values)
{
    /// <summary>The ships that sail and fight, in their order.</summary>
    public List<ShipDetail> Queue
    {
        get
        {
            var state = captain.State;
            return [.. state.masterList.Select(id => state.shiplist.Find(ship => ship.shipid == id)).OfType<ShipDetail>()];
        }
    }

    /// <summary>The ship that a client has named.</summary>
    public ShipDetail Ship(int shipid, ushort refusal = Status.NoShip) =>
        captain.State.shiplist.Find(ship => ship.shipid == shipid) ?? throw new Refusal(refusal);

    /// <summary>A new ship of level 1, laid up.</summary>
    public ShipDetail Launch(int type)
    {
        var ship = values.Launch(tables.ship.Named(type, Status.NoShip).id, ++Serials.Of(captain).ship);
        captain.State.shiplist.Add(ship);
        return ship;
    }

    /// <summary>The ship is gone. What was fitted lies in the depot, room or not, and its captains go ashore.</summary>
    public void Scrap(ShipDetail ship)
    {
        var state = captain.State;
        Serials.Of(captain);
        state.shiplist.Remove(ship);
        state.masterList.Remove(ship.shipid);
        foreach (var stack in state.itemlist.Where(stack => stack.shipid == ship.shipid)) stack.shipid = 0;
        foreach (var member in state.captainlist.Where(member => member.shipid == ship.shipid)) member.shipid = 0;
    }

    /// <summary>The piece lies in the depot, room or not. Nothing happens to one that isn't fitted.</summary>
    public void Unfit(UpdateItem piece)
    {
        if (piece.shipid == 0) return;
        foreach (var kind in EquipKind.All) kind.Fitted(Ship(piece.shipid)).Remove(piece.stockId);
        piece.shipid = 0;
    }

    public int LevelCap(ShipDetail ship) => Caps.OfShip(ship, captain.Seen, tables);

    /// <summary>Nothing is kept beyond the cap.</summary>
    public void Train(ShipDetail ship, long exp)
    {
        if (exp <= 0) return;
        var levels = tables.level;
        (ship.level, ship.exp) = Levels.Climb(ship.level, ship.exp + exp, LevelCap(ship), level => levels.Find(level)!.exp);
    }

    /// <summary>What takes the ship to her cap.</summary>
    public long Missing(ShipDetail ship)
    {
        var levels = tables.level;
        return Levels.Missing(ship.level, ship.exp, LevelCap(ship), level => levels.Find(level)!.exp);
    }

    /// <summary>Works out the values of all ships and their crew. That happens by itself at the end of a turn; call it to read them earlier.</summary>
    public void Refresh()
    {
        var state = captain.State;
        var crew = new CaptainValues(tables);
        foreach (var member in state.captainlist) crew.Refresh(member, state);
        values.RefreshAll(state);
    }
}

/// <summary>How high ships and crew can rise, as the client's windows reckon it.</summary>
public static class Caps
{
    private const int CrewAbovePlayer = 3;

    public static int OfShip(ShipDetail ship, PlayGame owner, GameData tables) => Raised(tables.ship.Find(ship.id)!.level_max, owner, tables);

    public static int OfCrew(PlayGame owner, GameData tables) => Raised(owner.roleLevel + CrewAbovePlayer, owner, tables);

    // Clients raise both caps by the title's captain_level_add.
    private static int Raised(int cap, PlayGame owner, GameData tables) =>
        Math.Min(tables.level.Count, cap + (tables.title.Find(owner.titleId)?.captain_level_add ?? 0));
}
