using System.Numerics;
using Engine.device;
using Engine.scene;

namespace Engine.view;

/// <summary>Walks everything visible, from the back to the front, and hands it to a painter. It leaves no garbage.</summary>
public static class Painting
{
    private readonly record struct Item(int Layer, int Order, int Turn, SceneObject Object, Matrix3x2 Place, float Opacity);

    private static readonly List<Item> World = [];

    private static readonly Comparison<Item> BackToFront = static (a, b) =>
    {
        if (a.Layer != b.Layer) return a.Layer.CompareTo(b.Layer);
        if (a.Order != b.Order) return a.Order.CompareTo(b.Order);
        return a.Turn.CompareTo(b.Turn);
    };

    public static Color Background => Camera.World?.ClearColor ?? Camera.Interface?.ClearColor ?? Color.Black;

    /// <summary>Hides the whole window below it, so that only the pictures and letters there are fetched. Null: nothing does.</summary>
    public static SceneObject? Cover { get; set; }

    /// <summary>What is drawn now lies below the cover.</summary>
    public static bool IsHidden { get; private set; }

    public static void Draw(IPainter painter)
    {
        IsHidden = Cover is { IsDestroyed: false };
        if (Camera.World is { } camera) DrawWorld(painter, camera);
        foreach (var canvas in Canvas.InOrder)
            if (!canvas.InWorld && canvas.IsSeen) DrawElement(painter, canvas.Object, canvas.ToPixels, 1);
        IsHidden = false;
    }

    /// <summary>One element alone, with its lower left corner in the painter's and a pixel for each of its units.</summary>
    public static void Draw(IPainter painter, SceneObject element) =>
        DrawElement(painter, element, Matrix3x2.CreateTranslation(-element.Rect!.Area.X, -element.Rect.Area.Y), 1);

    private static void DrawWorld(IPainter painter, Camera camera)
    {
        World.Clear();
        var view = camera.View;
        var toPixels = camera.ToPixels;
        foreach (var root in Scenes.Roots)
            if (root.Active) Gather(root, root.LocalMatrix, 1, view);
        World.Sort(BackToFront);
        foreach (var item in World)
        {
            var place = item.Place * toPixels;
            if (item.Object.Get<Canvas>() is not null) DrawElement(painter, item.Object, place, item.Opacity);
            else item.Object.Get<Sprite>()!.Draw(new Brush(painter, place, item.Opacity));
        }
        World.Clear();
    }

    private static void Gather(SceneObject it, in Matrix3x2 place, float opacity, in Area view)
    {
        if (it.Get<Canvas>() is { } canvas)
        {
            if (canvas is { InWorld: true, IsOn: true }) World.Add(new Item(canvas.Order, 0, World.Count, it, place, opacity));
            return;
        }
        if (it.Get<FadeGroup>() is { IsOn: true } group) opacity *= group.Opacity;
        if (it.Get<Sprite>() is { IsOn: true, Picture: not null } sprite && sprite.Bounds.Around(place).Touches(view))
            World.Add(new Item(sprite.Layer, sprite.Order, World.Count, it, place, opacity));
        foreach (var child in it.Children)
            if (child.Active) Gather(child, child.LocalMatrix * place, opacity, view);
    }

    private static void DrawElement(IPainter painter, SceneObject it, in Matrix3x2 place, float opacity)
    {
        if (it == Cover) IsHidden = false;
        if (it.Get<FadeGroup>() is { IsOn: true } group) opacity *= group.Opacity;
        if (opacity <= 0) return;
        var mask = it.Get<Mask>();
        if (mask is { IsOn: false }) mask = null;
        var graphic = it.Get<Graphic>();

        if (mask is { ByShape: false }) painter.PushClip(it.Rect!.Area.Around(place));
        if (mask is { ByShape: true }) painter.BeginMask();
        if (graphic is { IsOn: true }) Draw(graphic, new Brush(painter, place, opacity));
        if (mask is { ByShape: true }) painter.EndMask();

        foreach (var child in it.Children)
            if (child.Active && child.Position.Z > Canvas.Hidden && Canvas.Holds(child)) DrawElement(painter, child, child.LocalMatrix * place, opacity);

        if (mask is { ByShape: true }) painter.PopMask();
        if (mask is { ByShape: false }) painter.PopClip();
    }

    /// <summary>One that fails would fail in every frame. It is logged once and left out, and the others are drawn.</summary>
    private static void Draw(Graphic graphic, in Brush brush)
    {
        try { graphic.Draw(brush); }
        catch (Exception failure)
        {
            graphic.IsEnabled = false;
            EngineLog.Failure(failure);
        }
    }
}
