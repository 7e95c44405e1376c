using System.Numerics;
using Engine.device;
using Engine.scene;
using Engine.view;

namespace Engine.ui;

/// <summary>A place between two letters, by the number of the second one. Where a line wraps it has two: behind the one line, and before the next.</summary>
internal readonly record struct LetterPlace(int At, bool IsBehindLine = false);

// Where letters stand, for whoever types them. Only for a text without markup.
public sealed partial class Text
{
    /// <summary>The letters from the first to before the second number lie on a ground of their own.</summary>
    internal (int From, int To) Marked { get; set; }
    internal Color MarkTint { get; set; }

    internal float LineHeight => Setting.Lines[0].Height;

    /// <summary>The lower left corner of the letter that begins there.</summary>
    internal Vector2 CornerOf(LetterPlace place)
    {
        var set = Setting;
        var line = set.Lines.Count - 1;
        while (line > 0 && (set.Lines[line].At > place.At || place.IsBehindLine && set.Lines[line].At == place.At)) line--;
        return new Vector2(EdgeOf(place.At, line), TopOf(Area, set) - set.Lines[line].Top - set.Lines[line].Height);
    }

    /// <summary>The nearest one to a point in the object's own units.</summary>
    internal LetterPlace PlaceAt(Vector2 point)
    {
        var area = Area;
        var set = Setting;
        var down = TopOf(area, set) - point.Y;
        var line = Math.Max(0, set.Lines.FindLastIndex(l => l.Top <= down));
        var x = point.X - LeftOf(line, area, set);
        var (nearest, gap) = (set.Lines[line].At, float.PositiveInfinity);
        foreach (var run in set.Runs)
            for (var i = 0; run.Line == line && i <= run.Text.Length; i++)
            {
                if (i < run.Text.Length && char.IsLowSurrogate(run.Text[i])) continue;
                var far = MathF.Abs(run.Start.X + WidthOf(run, i) - x);
                if (far < gap) (nearest, gap) = (run.At + i, far);
            }
        return new(nearest, line + 1 < set.Lines.Count && set.Lines[line + 1].At == nearest);
    }

    private float EdgeOf(int letter, int line)
    {
        var set = Setting;
        var x = 0f;
        foreach (var run in set.Runs)
            if (run.Line == line && run.At <= letter) x = run.Start.X + WidthOf(run, letter - run.At);
        return LeftOf(line, Area, set) + x;
    }

    private static float WidthOf(in TextRun run, int letters) =>
        letters >= run.Text.Length ? run.Width : Device.Current.Ruler.Width(run.Text[..letters], run.Letters);

    private void DrawMarks(in Brush brush)
    {
        var set = Setting;
        for (var i = 0; i < set.Lines.Count; i++)
        {
            var line = set.Lines[i];
            var (from, to) = (Math.Max(Marked.From, line.At), Math.Min(Marked.To, i + 1 < set.Lines.Count ? set.Lines[i + 1].At : text.Length));
            if (from >= to) continue;
            var (left, right) = (EdgeOf(from, i), EdgeOf(to, i));
            var width = MathF.Max(right - left, size / 4);   // an empty line is marked, too
            brush.Picture(Pictures.White, new Area(left, TopOf(Area, set) - line.Top - line.Height, width, line.Height), MarkTint);
        }
    }
}
