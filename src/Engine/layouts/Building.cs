using System.Numerics;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Engine.layouts;

/// <summary>Turns an arranged layout into scene objects.</summary>
internal sealed class Building
{
    /// <summary>The object that takes what is built next, and the area that it covers in the layout.</summary>
    private readonly record struct Host(SceneObject Object, float X, float Y, float Width, float Height, Align Hold);

    /// <summary>What an element shows of what lies inside: all, only what lies in its area, or only what lies under its picture.</summary>
    private enum Clip { Nothing, Area, Shape }

    private readonly Dictionary<Element, SceneObject> made = [];

    public static SceneObject Build(Element root, string name, SceneObject? parent)
    {
        // Nothing wakes up before everything stands.
        var it = new SceneObject(name, parent) { Active = false };
        new Building().Fill(root, it);
        it.Active = root.Flag("shown", true);
        return it;
    }

    private void Fill(Element e, SceneObject it)
    {
        if (e.Kind is "object" or "sprite" or "camera" or "scene" or "canvas") FillWorld(e, it);
        else
        {
            var rect = it.MakeRect();
            rect.Pivot = e.Align("pivot", Align.Center);
            rect.Size = new Vector2(e.Width, e.Height);
            rect.AnchoredPosition = (rect.Pivot - Align.Center) * rect.Size;
            Pose(e, it);
            Follow(e, rect);
            Furnish(e, it);
        }
    }

    private void FillWorld(Element e, SceneObject it)
    {
        var at = e.Numbers("position") ?? [0, 0];
        it.Position = new Vector3(at[0], at[1], at.Length > 2 ? at[2] : 0);
        Pose(e, it);
        if (e.Kind != "canvas")
        {
            Equip(e, it);
            foreach (var inner in e.Inner)
            {
                var child = new SceneObject(inner.Name ?? inner.Kind, it) { Active = false };
                Fill(inner, child);
                child.Active = inner.Flag("shown", true);
            }
            return;
        }
        it.Add(new Canvas { InWorld = e.Flag("world"), Order = (int)e.Number("order", 0) });
        it.MakeRect().Size = new Vector2(e.Width, e.Height);
        Equip(e, it);
        foreach (var inner in e.Inner) Add(inner, new Host(it, e.X, e.Y, e.Width, e.Height, Align.Center), -1, e);
    }

    private void Furnish(Element e, SceneObject it)
    {
        made[e] = it;
        var holder = Equip(e, it);
        var hold = holder == it ? Align.Center : Align.TopLeft;
        var size = holder == it ? new Vector2(e.Width, e.Height) : holder.Rect!.Size;
        foreach (var inner in e.Inner) Add(inner, new Host(holder, e.X, e.Y, size.X, size.Y, hold), -1, e);
        if (e.Get("over") is { } name && Arranging.Near(e, name) is { } below) made.GetValueOrDefault(below)?.Get<Control>()?.Carry(it);
    }

    /// <summary>The object that holds what lies inside.</summary>
    private static SceneObject Equip(Element e, SceneObject it)
    {
        var holder = e.Widget.Make?.Invoke(e, it) ?? it;
        var clip = e.Choice("clips", Clip.Nothing);
        if (clip != Clip.Nothing) it.Add(new Mask { ByShape = clip == Clip.Shape });
        foreach (var written in e.Behaviours) it.Add(BehaviourReader.Read(e, written));
        if (e.Number("guide") is { } id) Layouts.MarkForGuide(it, (int)id);
        return holder;
    }

    private void Add(Element e, in Host host, int row, Element rows)
    {
        if (e.Row >= 0) (row, rows) = (e.Row, e.Parent!);
        var hold = e.Has("hold") ? e.Align("hold", host.Hold) : host.Hold;
        if (e.Name is null && e.Widget.OnlyPlaces && !e.Has("clips") && host.Object.Get<Stack>() is null)
        {
            if (e.Has("art") || e.Has("color") || e.Behaviours.Count > 0) Equip(e, Place(e, host, $"({e.Kind})", hold));
            foreach (var inner in e.Inner) Add(inner, host with { Hold = hold }, row, rows);
            return;
        }

        var name = e.Name ?? e.Kind;
        var here = host;
        if (row >= 0 && name.Contains('#')) name = name.Replace("#", row.ToString());
        else if (row >= 0 && e.Name is not null) (here, name) = InGroup(here, name, rows);
        for (var slash = name.IndexOf('/'); slash > 0; slash = name.IndexOf('/'))
        {
            here = Group(here, name[..slash], here.X, here.Y, here.Width, here.Height);
            name = name[(slash + 1)..];
        }
        if (e.Name is not null && here.Object.Find(name) is not null)
            throw e.Fault($"\"{here.Object.Name}\" has two children \"{name}\"; rename one, or repeat them with <rows>.");
        var it = Place(e, here, name, hold);
        Furnish(e, it);
        it.Active = e.Flag("shown", true);
    }

    private static SceneObject Place(Element e, in Host host, string name, Align hold)
    {
        var it = new SceneObject(name, host.Object);
        var rect = it.MakeRect();
        rect.Size = new Vector2(e.Width, e.Height);
        rect.Pivot = e.Align("pivot", Align.Center);
        rect.Anchor = hold;
        rect.AnchoredPosition = new Vector2(
            e.X + e.Width * rect.Pivot.X - host.X - host.Width * hold.X,
            host.Y + host.Height * (1 - hold.Y) - e.Y - e.Height * (1 - rect.Pivot.Y));
        Follow(e, rect, host);
        Pose(e, it);
        return it;
    }

    private static void Pose(Element e, SceneObject it)
    {
        it.Turn = e.Number("turn", 0);
        if (e.Pair("scale") is { } scale) it.Scale = new Vector3(scale, 1);
    }

    /// <summary>hold="wide" and "high" follow the parent's size.</summary>
    private static void Follow(Element e, UIRect rect, Host host = default)
    {
        if (e.Get("hold") is not { } hold) return;
        var (wide, high) = (hold.Contains("wide"), hold.Contains("high"));
        if (wide || high) rect.Fill(wide, high, host.Object is null ? default : new Vector2(host.Width - e.Width, host.Height - e.Height));
    }

    /// <summary>A named element in a repeated row is the next child of the group of that name.</summary>
    private (Host, string) InGroup(in Host host, string name, Element rows)
    {
        var group = Group(host, name, rows.X, rows.Y, rows.Width, rows.Height);
        return (group, group.Object.Children.Count.ToString());
    }

    private Host Group(in Host host, string name, float x, float y, float width, float height)
    {
        if (host.Object.Find(name) is { } known)
        {
            // Its place in the layout follows from its place below the host.
            var rect = known.Rect!;
            var center = rect.AnchoredPosition + rect.Anchor * new Vector2(host.Width, host.Height) + (Align.Center - rect.Pivot) * rect.Size;
            return new Host(known, host.X + center.X - rect.Width / 2, host.Y + host.Height - center.Y - rect.Height / 2, rect.Width, rect.Height, Align.Center);
        }
        var group = new SceneObject(name, host.Object);
        var area = group.MakeRect();
        area.Size = new Vector2(width, height);
        area.Anchor = host.Hold;
        area.AnchoredPosition = new Vector2(x + width / 2 - host.X - host.Width * host.Hold.X, host.Y + host.Height * (1 - host.Hold.Y) - y - height / 2);
        return new Host(group, x, y, width, height, Align.Center);
    }
}
