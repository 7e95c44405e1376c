using System.Numerics;
using Engine.ui;
using Engine.view;

namespace Engine.layouts;

/// <summary>Gives every element of a layout its place. Y counts down from the top left corner.</summary>
internal static class Arranging
{
    private const float Endless = float.PositiveInfinity;

    public static void Arrange(Element root)
    {
        var size = Natural(root, Screen.DesignWidth);
        Place(root, 0, 0, size.X, size.Y);
        PlaceOver(root);
    }

    private static float? Fixed(Element e, bool wide) => Fixed(e, wide, isOwn: true) ?? (Fills(e, wide) ? null : Fixed(e, wide, isOwn: false));

    /// <param name="isOwn">Written in the layout, which wins over everything that a style says.</param>
    private static float? Fixed(Element e, bool wide, bool isOwn)
    {
        var side = wide ? "width" : "height";
        if (e.Has(side) && e.IsOwn(side) == isOwn) return Fills(e, wide) ? null : e.Number(side);
        if (e.IsOwn("size") != isOwn || e.Pair("size") is not { } size) return null;
        return wide ? size.X : size.Y;
    }

    private static bool Fills(Element e, bool wide) => e.Get(wide ? "width" : "height") == "fill";

    private static bool IsContainer(Element e) => e.Widget is { Stretches: true, Natural: null };

    private static Flow FlowOf(Element e) => e.Kind == "stack" && e.Flag("across") ? Flow.Across : e.Widget.Flow;

    private static bool Flows(Element e) => !e.Has("over") && !IsGround(e);

    /// <summary>What follows the size of a stack lies behind or over it, and not in its line.</summary>
    private static bool IsGround(Element e) => e.Parent is { Kind: "stack" } && e.Get("hold") is { } hold && (hold.Contains("wide") || hold.Contains("high"));

    /// <summary>The size that an element takes by itself when so much width is at hand.</summary>
    private static Vector2 Natural(Element e, float room)
    {
        var (width, height) = (Fixed(e, true), Fixed(e, false));
        if (width is { } w && height is { } h) return new Vector2(w, h);
        var at = width ?? room;
        // Each container asks, and so does the one around it: without a memory the deepest texts would be measured hundreds of times.
        if (e.Measured.At != at) e.Measured = (at, e.Widget.Natural?.Invoke(e, at) ?? Inside(e, at));
        return new Vector2(width ?? e.Measured.Size.X, height ?? e.Measured.Size.Y);
    }

    /// <summary>What lies inside, with the room around it, whatever the element's own size.</summary>
    public static Vector2 InnerSize(Element e) => Inside(e, e.Width);

    private static Vector2 Inside(Element e, float room)
    {
        var pad = e.Margins("pad");
        var gap = e.Pair("gap") ?? default;
        var inner = room - pad.Left - pad.Right;
        var size = Vector2.Zero;
        var items = e.Inner.Where(Flows).ToList();
        switch (FlowOf(e))
        {
            case Flow.Across:
                var widths = Lengths(items, true, inner, gap.X);
                for (var i = 0; i < items.Count; i++) size = new Vector2(size.X + widths[i], MathF.Max(size.Y, Natural(items[i], widths[i]).Y));
                size.X += gap.X * Math.Max(0, items.Count - 1);
                break;
            case Flow.Down:
                foreach (var item in items) size = Below(size, Natural(item, inner));
                size.Y += gap.Y * Math.Max(0, items.Count - 1);
                break;
            case Flow.Grid:
                var columns = Columns(e);
                var cell = (inner - gap.X * (columns - 1)) / columns;
                for (var i = 0; i < items.Count; i += columns)
                {
                    var line = Vector2.Zero;
                    foreach (var item in items.Skip(i).Take(columns)) line = Vector2.Max(line, Natural(item, cell));
                    size = new Vector2(MathF.Max(size.X, line.X * columns + gap.X * (columns - 1)), size.Y + line.Y + (i > 0 ? gap.Y : 0));
                }
                break;
            default:
                foreach (var item in items)
                    size = Vector2.Max(size, Natural(item, inner) +
                        new Vector2(item.Number("x", 0) + item.Number("right", 0), item.Number("y", 0) + item.Number("bottom", 0)));
                break;
        }
        return size + new Vector2(pad.Left + pad.Right, pad.Top + pad.Bottom);
    }

    private static Vector2 Below(Vector2 all, Vector2 next) => new(MathF.Max(all.X, next.X), all.Y + next.Y);

    private static int Columns(Element e) => Math.Max(1, (int)e.Number("columns", 1));

    /// <summary>What each takes along a row or column; those that fill share what is left.</summary>
    private static float[] Lengths(List<Element> items, bool across, float room, float gap, float width = Endless)
    {
        var lengths = new float[items.Count];
        var left = room - gap * Math.Max(0, items.Count - 1);
        var sharing = 0;
        for (var i = 0; i < items.Count; i++)
        {
            var item = items[i];
            var fills = Fills(item, across) || across && (item.Widget.Shares || IsContainer(item)) && Fixed(item, true) is null;
            if (fills && !float.IsInfinity(room))
            {
                lengths[i] = -1;
                sharing++;
            }
            else
            {
                var size = Natural(item, across ? Endless : width);
                lengths[i] = across ? size.X : size.Y;
                left -= lengths[i];
            }
        }
        for (var i = 0; i < items.Count; i++)
            if (lengths[i] < 0) lengths[i] = MathF.Max(0, left / sharing);
        return lengths;
    }

    private static void Place(Element e, float x, float y, float width, float height)
    {
        (e.X, e.Y, e.Width, e.Height) = (x, y, width, height);
        foreach (var ground in e.Inner.Where(IsGround)) PlaceFreely(ground, new Vector2(x, y), new Vector2(width, height));
        var pad = e.Margins("pad");
        var items = e.Inner.Where(Flows).ToList();
        if (items.Count == 0) return;
        var gap = e.Pair("gap") ?? default;
        var inner = new Vector2(width - pad.Left - pad.Right, height - pad.Top - pad.Bottom);
        var from = new Vector2(x + pad.Left, y + pad.Top);
        if (e.Kind == "scroll") inner = Vector2.Max(inner, InnerSize(e) - new Vector2(pad.Left + pad.Right, pad.Top + pad.Bottom));
        switch (FlowOf(e))
        {
            case Flow.Across: PlaceAcross(e, items, from, inner, gap.X); break;
            case Flow.Down: PlaceDown(e, items, from, inner, gap.Y); break;
            case Flow.Grid: PlaceGrid(items, from, inner, gap, Columns(e)); break;
            default:
                foreach (var item in items) PlaceFreely(item, from, inner);
                break;
        }
    }

    private static void PlaceAcross(Element e, List<Element> items, Vector2 from, Vector2 inner, float gap)
    {
        var widths = Lengths(items, true, inner.X, gap);
        var align = e.Align("align", Align.Left);
        var x = from.X + MathF.Max(0, inner.X - widths.Sum() - gap * (items.Count - 1)) * align.X;
        for (var i = 0; i < items.Count; i++)
        {
            var height = Cross(items[i], false, inner.Y, Natural(items[i], widths[i]).Y);
            Place(items[i], x, from.Y + (inner.Y - height) * (1 - align.Y), widths[i], height);
            x += widths[i] + gap;
        }
    }

    private static void PlaceDown(Element e, List<Element> items, Vector2 from, Vector2 inner, float gap)
    {
        var heights = Lengths(items, false, inner.Y, gap, inner.X);
        var align = e.Align("align", Align.TopLeft);
        var y = from.Y + MathF.Max(0, inner.Y - heights.Sum() - gap * (items.Count - 1)) * (1 - align.Y);
        for (var i = 0; i < items.Count; i++)
        {
            var width = Cross(items[i], true, inner.X, Natural(items[i], inner.X).X);
            Place(items[i], from.X + (inner.X - width) * align.X, y, width, heights[i]);
            y += heights[i] + gap;
        }
    }

    private static void PlaceGrid(List<Element> items, Vector2 from, Vector2 inner, Vector2 gap, int columns)
    {
        var cell = (inner.X - gap.X * (columns - 1)) / columns;
        var y = from.Y;
        for (var i = 0; i < items.Count; i += columns)
        {
            var line = items.Skip(i).Take(columns).ToList();
            var height = line.Max(item => Natural(item, cell).Y);
            foreach (var (k, item) in line.Index()) Place(item, from.X + k * (cell + gap.X), y, Cross(item, true, cell, Natural(item, cell).X), height);
            y += height + gap.Y;
        }
    }

    /// <summary>Across the way in which a row or column runs.</summary>
    private static float Cross(Element e, bool wide, float room, float natural) =>
        Fixed(e, wide) ?? (e.Widget.Stretches || Fills(e, wide) || e.Picture("art") is { Border.IsNone: false } && e.Kind == "picture" && wide ? room : natural);

    private static void PlaceFreely(Element e, Vector2 from, Vector2 inner)
    {
        var at = e.Align("at", Align.TopLeft);
        var natural = Natural(e, inner.X);
        var (x, width) = Along(e, true, inner.X, natural.X, e.Number("x"), e.Number("right"), at.X);
        if (e.Widget.Stretches) natural = Natural(e, width);
        var (y, height) = Along(e, false, inner.Y, natural.Y, e.Number("y"), e.Number("bottom"), 1 - at.Y);
        Place(e, from.X + x, from.Y + y, width, height);
    }

    private static (float Start, float Length) Along(Element e, bool wide, float room, float natural, float? before, float? after, float align)
    {
        var isBetween = before is not null && after is not null && Fixed(e, wide, isOwn: true) is null;
        var takesRest = isBetween || Fills(e, wide) || e.Widget.Stretches && !e.Has("at") && (IsContainer(e) || wide || before is null && after is null);
        var length = (isBetween ? null : Fixed(e, wide)) ?? (takesRest ? room - (before ?? 0) - (after ?? 0) : natural);
        return (before ?? (after is { } far ? room - far - length : (room - length) * align), length);
    }

    /// <summary>What lies over another element takes its place; a caption takes the letters that the button's style gives it.</summary>
    private static void PlaceOver(Element e)
    {
        if (e.Get("over") is { } name)
        {
            var target = Near(e, name) ?? throw e.Fault($"There is no \"{name}\" near by to lie over; name an element of the same row or window.");
            if (target.Get("caption") is { } style && !e.IsOwn("style")) e.Attributes.Set("style", style);
            Place(e, target.X + e.Number("x", 0), target.Y + e.Number("y", 0), Fixed(e, true) ?? target.Width - e.Number("right", 0),
                Fixed(e, false) ?? target.Height - e.Number("bottom", target.Kind == "button" ? 4 : 0));
        }
        foreach (var inner in e.Inner) PlaceOver(inner);
    }

    public static Element? Near(Element e, string name)
    {
        for (var above = e.Parent; above is not null; above = above.Parent)
            if (Below(above, name) is { } found) return found;
        return null;
    }

    private static Element? Below(Element top, string name)
    {
        foreach (var inner in top.Inner)
        {
            if (inner.Name == name) return inner;
            if (Below(inner, name) is { } found) return found;
        }
        return null;
    }
}
