using System.Numerics;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Dravenholt.developing;

/// <summary>Sees the scene as a player does: what is written there, and what a finger would touch.</summary>
internal static class Sight
{
    /// <summary>
    /// An element and the pixel at which a tap reaches it. It is known by its text, its name, or the end of its path; where
    /// several are, the topmost that can be touched is meant. Null: none can, and the obstacle says why.
    /// </summary>
    public static (SceneObject Object, Vector2 At)? Reach(string name, out string obstacle)
    {
        obstacle = Screen.IsCovered ? "covered until its pictures are there" : "nowhere";
        if (Screen.IsCovered) return null;
        foreach (var (it, order, place) in Seen().Reverse().Where(seen => IsCalled(seen.Object, name)).OrderByDescending(seen => Text(seen.Object) == name))
        {
            var at = Vector2.Transform(it.Rect?.Area.Center ?? default, place);
            if (!IsInside(at)) obstacle = "outside the window";
            else if (Over(it, order, at) is { } cover) obstacle = $"covered by {cover.Path}";
            else if (SecondClick.IsAstray(Pointer.AllAt(at).FirstOrDefault(), at)) obstacle = "clicked too soon after the last click";
            else return (it, at);
        }
        return null;
    }

    /// <summary>All that can be read now, from the back to the front.</summary>
    public static IEnumerable<string> Texts() => Seen().Select(static seen => Text(seen.Object)).Where(static text => text.Length > 0)
        .Select(static text => text.ReplaceLineEndings(" "));

    /// <summary>All that listens to a finger and is reached by one at its middle, in the interface and in the world.</summary>
    public static List<(string Path, Vector2 At)> Touchable()
    {
        var elements = Seen().Where(static seen => seen.Object.Rect is not null && Listens(seen.Object))
            .Select(static seen => (seen.Object, At: Vector2.Transform(seen.Object.Rect!.Area.Center, seen.Place)));
        var things = Scenes.Roots.SelectMany(static root => root.GetBelow<TapBox>()).Where(static box => box.Object.ActiveInTree && Camera.World is not null)
            .Select(static box => (box.Object, At: Camera.World!.WorldToScreen(box.Object.WorldMatrix.Translation)));
        return [.. elements.Concat(things).Where(static it => IsInside(it.At) && Takes(it.Object, it.At)).Select(static it => (it.Object.Path, it.At))];
    }

    private static bool Listens(SceneObject it) =>
        it.Get<Control>() is { } control ? control.IsUsable : it.Get<IPointerClick>() is not null || it.Get<IPointerDown>() is not null;

    private static bool Takes(SceneObject it, Vector2 at)
    {
        if (Pointer.AllAt(at).FirstOrDefault(static hit => !TouchBlocks.Stops(hit)) is not { } first) return !TouchBlocks.Any && it.Get<TapBox>() is not null;
        for (var here = first; here is not null; here = here.Parent)
            if (here == it) return true;
        return false;
    }

    private static bool IsInside(Vector2 at) => at.X >= 0 && at.Y >= 0 && at.X < Screen.Width && at.Y < Screen.Height;

    private static string Text(SceneObject it) => it.Get<Text>() is { IsOn: true } text ? text.Value : "";

    private static bool IsCalled(SceneObject it, string name) =>
        it.Name == name || Text(it) == name || Text(it).Contains(name) || name.Contains('/') && it.Path.EndsWith("/" + name, StringComparison.Ordinal);

    /// <summary>What would take the tap in its place. Null: nothing.</summary>
    private static SceneObject? Over(SceneObject it, int order, Vector2 at)
    {
        foreach (var hit in Pointer.AllAt(at))
        {
            if (TouchBlocks.Stops(hit)) return hit;
            for (var above = hit; above is not null; above = above.Parent)
                if (above == it) return null;
            // A caption lies over its button without being part of it.
            return Seen().FirstOrDefault(seen => seen.Object == hit).Order < order ? null : hit;
        }
        return null;
    }

    /// <summary>From the back to the front, each with the way from its own units to the window's pixels.</summary>
    public static IEnumerable<(SceneObject Object, int Order, Matrix3x2 Place)> Seen()
    {
        var order = 0;
        foreach (var canvas in Scenes.Roots.Where(static root => root.ActiveInTree).SelectMany(static root => root.GetBelow<Canvas>())
                     .Where(static canvas => canvas is { IsOn: true, Camera: not null }).OrderBy(static canvas => (!canvas.InWorld, canvas.Order)))
            foreach (var (it, place) in Below(canvas.Object, canvas.ToPixels)) yield return (it, order++, place);
    }

    private static IEnumerable<(SceneObject Object, Matrix3x2 Place)> Below(SceneObject it, Matrix3x2 place)
    {
        if (it.Get<FadeGroup>() is { IsOn: true, Opacity: <= 0 }) yield break;
        yield return (it, place);
        // A canvas within another one lies above it, and is walked by itself.
        foreach (var child in it.Children.Where(static child => child.Active && child.Position.Z > Canvas.Hidden && child.Get<Canvas>() is not { IsOn: true }))
            foreach (var below in Below(child, child.LocalMatrix * place)) yield return below;
    }
}
