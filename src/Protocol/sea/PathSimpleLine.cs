namespace Protocol.sea;

/// <summary>Makes a few turning points of a path that names every cell.</summary>
public static class PathSimpleLine
{
    /// <summary>Paths up to this length are used as they were found.</summary>
    public const int Short = 3;

    /// <summary>Begins with the first turn: the cell next to the fleet is left out.</summary>
    public static List<NodeO> GetSimple(Grid grid, List<NodeO> path) => GetSimple2(GetSimple1(grid, path))[1..];

    /// <summary>Keeps a cell where the rectangle from the last kept one stops being open water.</summary>
    public static List<NodeO> GetSimple1(Grid grid, List<NodeO> path)
    {
        List<NodeO> kept = [path[0]];
        var anchor = 0;
        var i = 0;
        var wasClear = false;
        while (i < path.Count && anchor < path.Count - 1)
        {
            var isClear = grid.isUnblocked(path[anchor], path[i]);
            if (isClear || !wasClear) i++;
            else
            {
                anchor = i - 1;
                kept.Add(path[anchor]);
            }
            wasClear = isClear;
        }
        kept.Add(path[^1]);
        return kept;
    }

    /// <summary>Joins legs that point the same way, to half a degree.</summary>
    public static List<NodeO> GetSimple2(List<NodeO> path)
    {
        List<NodeO> kept = [];
        float? before = null;
        for (var k = 1; k < path.Count; k++)
        {
            var direction = MathF.Round(MathF.Atan2(path[k].y - path[k - 1].y, path[k].x - path[k - 1].x) * 360 / MathF.PI);
            if (direction != before) kept.Add(path[k - 1]);
            before = direction;
        }
        kept.Add(path[^1]);
        return kept;
    }
}
