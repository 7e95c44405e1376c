using System.Numerics;

namespace Client.world.sea;

public static class MapConst
{
    /// <summary>A cell's side in world units.</summary>
    public const float GRID_SIZE = .32f;

    /// <summary>A tile's side in pixels.</summary>
    public const int IMAGE_SIZE = 512;
}

/// <summary>
/// Between cells and the world. Rows count downwards and the world upwards, so the map lies below the origin, and the cell value of a
/// world's y is the row with its sign flipped. A cell is the point at its node: there are no half cells.
/// </summary>
public static class MapUtils
{
    public static float GetP(int n) => n * MapConst.GRID_SIZE;

    /// <summary>Halves go to the even neighbour.</summary>
    public static int GetL(float p) => (int)MathF.Round(p / MapConst.GRID_SIZE);

    public static Vector2 GetPoint(int column, int row) => new(GetP(column), GetP(-row));
}
