using Engine.resources;
using Protocol.sea;

namespace Client.world.sea.routes;

/// <summary>What players see as water on a map. It reaches up to the coast, off which fleets keep.</summary>
/// <param name="map">Null: it is missing.</param>
public sealed class PaintedWater(Bundle? map)
{
    private readonly byte[] cells = map?.Bytes("water") ?? [];   // what the map doesn't tell is land

    public bool Has(int x, int y) => cells.ElementAtOrDefault(x * Grid.Rows + y) != 0;
}
