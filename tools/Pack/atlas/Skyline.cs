namespace Pack.atlas;

/// <summary>Places boxes on a page, each as low as it can lie on those before it.</summary>
public sealed class Skyline(int width, int height)
{
    /// <summary>What has been built so far, seen from above: steps from left to right.</summary>
    private readonly List<(int X, int Width, int Top)> steps = [(0, width, 0)];

    /// <returns>Null: there is no room left for it.</returns>
    public (int X, int Y)? Place(int boxWidth, int boxHeight)
    {
        var best = -1;
        var lowest = int.MaxValue;
        for (var i = 0; i < steps.Count && steps[i].X + boxWidth <= width; i++)
        {
            var top = TopUnder(i, boxWidth);
            if (top + boxHeight <= height && top < lowest) (best, lowest) = (i, top);
        }
        if (best < 0) return null;
        var x = steps[best].X;
        Raise(best, x, boxWidth, lowest + boxHeight);
        return (x, lowest);
    }

    private int TopUnder(int from, int boxWidth)
    {
        var top = 0;
        for (int i = from, left = boxWidth; left > 0; left -= steps[i++].Width) top = Math.Max(top, steps[i].Top);
        return top;
    }

    private void Raise(int at, int x, int boxWidth, int top)
    {
        steps.Insert(at, (x, boxWidth, top));
        for (var covered = boxWidth; covered > 0;)
        {
            var (left, wide, old) = steps[at + 1];
            steps.RemoveAt(at + 1);
            if (wide > covered) steps.Insert(at + 1, (left + covered, wide - covered, old));
            covered -= wide;
        }
    }
}
