using messages.down;

namespace Harbour.assets;

/// <summary>Stacks, ships and captains as a client has last been told of them, encoded, by their ids.</summary>
internal sealed class Known
{
    public Dictionary<int, byte[]> Stacks { get; private init; } = [];
    public Dictionary<int, byte[]> Ships { get; private init; } = [];
    public Dictionary<int, byte[]> Crew { get; private init; } = [];

    /// <summary>Nothing is told for now.</summary>
    public bool IsHeld { get; set; }

    public static Known From(PlayGame snapshot) => new()
    {
        Stacks = snapshot.itemlist.ToDictionary(static stack => stack.stockId, Records.Encode),
        Ships = snapshot.shiplist.ToDictionary(static ship => ship.shipid, Records.Encode),
        Crew = snapshot.captainlist.ToDictionary(static member => member.captainid, Records.Encode),
    };

    public Known Copy(bool isHeld) => new() { Stacks = new(Stacks), Ships = new(Ships), Crew = new(Crew), IsHeld = isHeld };
}
