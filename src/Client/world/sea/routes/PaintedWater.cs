using Engine.resources;
using Protocol.sea;

namespace Client.world.sea.routes;

/// <summary>What players see as water on a map. It reaches up to the coast, off which fleets keep.</summary>
/// <param name="map">Null: it is missing.</param>
public sealed class PaintedWater(Bundle? map)
{
    private readonly byte[] cells = map?.Bytes("water") ?? [];   // what the map doesn't tell is land

    /// <summary>On the chart a cell is a few pixels wide: whoever means the water under a coast often taps the land beside it.</summary>
    /// <returns>The cell itself if there is no water next to it.</returns>
    public (int X, int Y) Near(int x, int y)
    {
        const int UpToTwoCellsAway = 13;
        return Grid.Around(x, y).Take(UpToTwoCellsAway).FirstOrDefault(cell => Has(cell.X, cell.Y), (X: x, Y: y));
    }

    public bool Has(int x, int y) => cells.ElementAtOrDefault(x * Grid.Rows + y) != 0;
}
