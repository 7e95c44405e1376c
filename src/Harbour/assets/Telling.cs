using System.Collections;
using System.Reflection;
using messages.down;
using Protocol.data;

namespace Harbour.assets;

/// <summary>
/// Writes a captain's changes into the records of one turn, each into the first that has a field for it, and notes them as known.
/// Changed captains for whom no record has a field wait for the next that has.
/// </summary>
internal sealed class Telling(Known known, PlayGame state, GameData tables, IReadOnlyList<object> records)
{
    private readonly Changes changes = new(known, state, tables);

    /// <returns>The pushes that must follow.</returns>
    public List<object> Complete()
    {
        var pushes = new List<object>();
        TellStacks(pushes);
        TellShips(pushes);
        TellCrew();
        return pushes;
    }

    private void TellStacks(List<object> pushes)
    {
        var stacks = changes.Stacks;
        if (stacks.Count == 0) return;
        if (!Put("updateItem", stacks)) pushes.Add(new Showmetheitem { updateItem = stacks });
        foreach (var stack in stacks) Note(known.Stacks, stack.stockId, stack.count > 0 ? stack : null);
        known.Gone.AddRange(stacks.Where(static stack => stack.count == 0));
    }

    private void TellShips(List<object> pushes)
    {
        var (launched, changed) = (changes.NewShips, changes.Ships);
        Put("newShiplist", launched);
        Put("updateShiplist", changed);
        Put("updateShip", changed);
        Put("updateShip", changed.ConvertAll(changes.AsUpdate));
        if (changed.Count > 0 && !Put("updateShip", changed[0])) Put("updateShip", changes.AsUpdate(changed[0]));
        Renew<UpdateShip>("updateShip", named => state.shiplist.Find(ship => ship.shipid == named.shipid) is { } ship ? changes.AsUpdate(ship) : named);

        // A client takes no totals from an UpdateShip, so every ship goes out whole once.
        var whole = ((string[])["newShiplist", "updateShiplist", "updateShip", "shiplist"]).SelectMany(Told<ShipDetail>).Where(state.shiplist.Contains).ToHashSet();
        var loaded = Told<SellInfo>("updateShip").Select(static row => row.shipid).ToHashSet();
        List<ShipDetail> rest = [.. launched.Concat(changed).Where(ship => !whole.Contains(ship) && !(loaded.Contains(ship.shipid) && changes.OnlyCargoOf(ship)))];
        if (rest.Count > 0) pushes.Add(new Showmetheship { shiplist = rest });

        foreach (var ship in launched.Concat(changed)) Note(known.Ships, ship.shipid, ship);
    }

    private void TellCrew()
    {
        var changed = changes.Crew;
        if (changes.NewCrew is [var hired, ..]) Put("newCaptain", hired);
        Renew<CaptainInfo>("updateCaptain", named => state.captainlist.Contains(named) ? changes.AsUpdate(named) : named);
        if (!Put("updateCaptain", changed) && changed.Count > 0) Put("updateCaptain", changed[0]);

        foreach (var told in Told<CaptainInfo>("newCaptain").Concat(Told<CaptainInfo>("updateCaptain")))
            Note(known.Crew, told.captainid, state.captainlist.Find(member => member.captainid == told.captainid));
    }

    /// <summary>False: no record has such a field that is still empty.</summary>
    private bool Put<T>(string name, T value)
    {
        foreach (var (record, field) in Fields(name))
        {
            if (field.PropertyType != typeof(T) || field.GetValue(record) is not (null or IList { Count: 0 })) continue;
            field.SetValue(record, value);
            return true;
        }
        return false;
    }

    /// <summary>A room may name the one ship or captain that its answer is about; the values are those at the turn's end.</summary>
    private void Renew<T>(string name, Func<T, T> fresh)
    {
        foreach (var (record, field) in Fields(name))
            if (field.GetValue(record) is T named) field.SetValue(record, fresh(named));
    }

    private IEnumerable<T> Told<T>(string name) =>
        Fields(name).SelectMany(static at => at.Field.GetValue(at.Record) switch { T one => [one], IEnumerable<T> many => many, _ => [] });

    private IEnumerable<(object Record, PropertyInfo Field)> Fields(string name) =>
        from record in records let field = record.GetType().GetProperty(name) where field != null select (record, field);

    private static void Note(Dictionary<int, byte[]> told, int id, object? record)
    {
        if (record == null) told.Remove(id);
        else told[id] = Records.Encode(record);
    }
}
