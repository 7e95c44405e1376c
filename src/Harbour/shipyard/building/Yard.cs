using Harbour.battle;
using Harbour.data;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.shipyard.building;

/// <summary>Builds new ships of old ones.</summary>
public sealed class Yard(GameData tables, Battles battles) : IRoom
{
    private const int MostAtOnce = 128;

    /// <summary>Who lacks silver, materials or the ships' last levels pays gold for them, as the cost sheet has shown.</summary>
    public down.Compose Compose(Captain captain, up.Compose ask)
    {
        var recipe = tables.compose.Named(ask.id, Status.NoRecipe);
        if (tables.IsLegendary(recipe)) throw new Refusal(Status.NoRecipe);
        if (ask.count is < 1 or > MostAtOnce) throw new Refusal(Status.BadRequest);
        var used = Accept(captain, recipe, ask.count, ask.shiplist, ask.stocklist);

        var price = BuildPrice.Of(recipe, captain.Vip) * ask.count;
        var silver = Math.Min(price, captain.State.money);
        long gold = BuildPrice.GoldFor(price - silver, tables.Setting("tongbao_money"));
        foreach (var material in recipe.material)
        {
            var needed = material.count * ask.count;
            var atHand = Math.Min(needed, captain.Depot.Count(material.itemsn));
            captain.Depot.Take(material.itemsn, atHand);
            gold += (long)(needed - atHand) * tables.Thing(material.itemsn)!.price_tongbao;
        }
        var growing = new ShipUpPrice(tables.level, tables.vip, tables.Setting("hang_interval"), tables.Setting("cost_time"));
        gold += used.Where(IsGrowing).Sum(ship => (long)growing.Of(captain.Level, ship.exp, ship.level, TypeOf(ship).level_max, captain.Vip.level));

        captain.Pay(Price.Silver(silver));
        captain.Pay(Price.Gold(gold));
        return Launch(captain, recipe.id, ask.count, used);
    }

    /// <summary>For a legend, gold makes up for nothing.</summary>
    public down.ComposeYY ComposeYY(Captain captain, up.ComposeYY ask)
    {
        var recipe = tables.Legend(ask.id);
        var used = Accept(captain, recipe, 1, ask.shiplist, ask.stocklist);
        if (used.Exists(IsGrowing)) throw new Refusal(Status.MaterialTooLow);

        foreach (var material in recipe.material) captain.Depot.Take(material.itemsn, material.count, Status.MaterialsShort);
        captain.Pay(Price.Silver(recipe.price - BuildPrice.LegendaryDiscount(recipe, captain.Vip)));
        var built = Launch(captain, recipe.id, 1, used);
        return new()
        {
            masterList = built.masterList, removeShiplist = built.removeShiplist,
            idleCaptainlist = built.idleCaptainlist, idleEquiplist = built.idleEquiplist,
        };
    }

    /// <returns>The ships that the order uses up.</returns>
    private List<down.ShipDetail> Accept(Captain captain, Param.Compose recipe, int count, List<int> ships, List<up.IdNum> stacks)
    {
        battles.RefuseIfFighting(captain);
        if (captain.Level < recipe.require_level) throw new Refusal(Status.LevelTooLow);
        if (captain.State.shiplist.Count(ship => ship.id == recipe.id) + count > tables.ship.Find(recipe.id)!.compose_max) throw new Refusal(Status.TooManyOfAKind);
        bool IsUseless(NamedStack named) => named.Count > named.Stack.count || !recipe.material.Exists(row => row.itemsn == named.Stack.itemsn);
        if (NamedStack.From(captain, stacks).Exists(IsUseless)) throw new Refusal(Status.NoItem);

        if (ships.Count != count * tables.ShipsFor(recipe) || ships.Distinct().Count() < ships.Count) throw new Refusal(Status.MaterialShipsShort);
        var used = ships.ConvertAll(id => captain.Fleet.Ship(id, Status.MaterialShipsShort));
        if (!used.TrueForAll(ship => tables.GoesInto(ship, recipe))) throw new Refusal(Status.MaterialShipsShort);
        return used.Exists(static ship => ship.cargo is { num: > 0 }) ? throw new Refusal(Status.MaterialHasCargo) : used;
    }

    /// <summary>The new ships take the foremost of the places in the queue, and the first of the captains, that the old ones leave.</summary>
    private static down.Compose Launch(Captain captain, int type, int count, List<down.ShipDetail> used)
    {
        var state = captain.State;
        List<int> queue = [.. state.masterList], gone = used.ConvertAll(static ship => ship.shipid);
        List<int> fittings = [.. state.itemlist.Where(stack => gone.Contains(stack.shipid)).Select(static stack => stack.stockId)];
        if (fittings.Count > captain.Depot.FreePlaces) throw new Refusal(Status.DepotFull);

        var crew = state.captainlist.FindAll(member => gone.Contains(member.shipid));
        var places = new Queue<int>(queue.Where(gone.Contains));
        var masters = new Queue<int>(places.Union(gone).Select(id => captain.Fleet.Ship(id).captain).Where(static id => id != 0));
        used.ForEach(captain.Fleet.Scrap);

        for (var i = 0; i < count; i++)
        {
            var ship = captain.Fleet.Launch(type);
            if (places.TryDequeue(out var place)) queue[queue.IndexOf(place)] = ship.shipid;
            if (!masters.TryDequeue(out var master)) continue;
            ship.captain = master;
            captain.Crew.Member(master).shipid = ship.shipid;
        }
        state.masterList = [.. queue.Except(gone)];
        captain.Did(new Built(captain, type, count));

        return new()
        {
            masterList = [.. state.masterList], removeShiplist = gone, idleEquiplist = fittings,
            idleCaptainlist = [.. crew.Where(static member => member.shipid == 0).Select(static member => member.captainid)],
        };
    }

    private Param.Ship TypeOf(down.ShipDetail ship) => tables.ship.Find(ship.id)!;
    private bool IsGrowing(down.ShipDetail ship) => ship.level < TypeOf(ship).level_max;
}
