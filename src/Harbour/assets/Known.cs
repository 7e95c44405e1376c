using messages.down;

namespace Harbour.assets;

/// <summary>Stacks, ships and captains as a client has last been told of them, encoded, by their ids.</summary>
internal sealed class Known
{
    public Dictionary<int, byte[]> Stacks { get; private init; } = [];
    public Dictionary<int, byte[]> Ships { get; private init; } = [];
    public Dictionary<int, byte[]> Crew { get; private init; } = [];

    /// <summary>Stacks that were used up, with the count 0.</summary>
    public List<UpdateItem> Gone { get; private init; } = [];

    /// <summary>Nothing is told for now.</summary>
    public bool IsHeld { get; set; }

    /// <summary>Some of it may have gone down with a link.</summary>
    public bool IsBehind { get; set; }

    /// <summary>
    /// What it must not miss, as the rooms have said it. All that was told since the client last said more than heartbeats, and reports that
    /// it repeats until it hears of them: it may have gone down with a link.
    /// </summary>
    public List<(Type Kind, byte[] Body)> Unheard { get; private init; } = [];

    public static Known From(PlayGame snapshot, bool isBehind = false) => new()
    {
        Stacks = snapshot.itemlist.ToDictionary(static stack => stack.stockId, Records.Encode),
        Ships = snapshot.shiplist.ToDictionary(static ship => ship.shipid, Records.Encode),
        Crew = snapshot.captainlist.ToDictionary(static member => member.captainid, Records.Encode),
        IsBehind = isBehind,
    };

    public Known Copy() => new()
    {
        Stacks = new(Stacks), Ships = new(Ships), Crew = new(Crew), Gone = [.. Gone], Unheard = [.. Unheard], IsHeld = IsHeld, IsBehind = IsBehind,
    };

    /// <summary>All of it once more, for a client that may have missed some. Of the crew, and of ships that are gone, only answers tell.</summary>
    public List<object> Repeat(PlayGame state) =>
    [
        new Showmetheitem { updateItem = [.. Gone, .. Stacks.Values.Select(static stack => Records.Decode<UpdateItem>(stack))] },
        new Showmetheship { shiplist = [.. from ship in state.shiplist where Ships.ContainsKey(ship.shipid) select Records.Decode<ShipDetail>(Ships[ship.shipid])] },
    ];
}
