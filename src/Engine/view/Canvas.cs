using System.Numerics;
using Engine.scene;
using Pointer = Engine.input.Pointer;

namespace Engine.view;

/// <summary>
/// Holds interface elements. One over the window always covers all of it, whatever its shape; one in the world stands there
/// like any other thing and is sorted among the sprites. One below another canvas keeps its place there, but is drawn and
/// touched in its own order, so that a question can lie above everything.
/// </summary>
public sealed class Canvas : Behaviour
{
    /// <summary>Elements this deep or deeper lie behind the camera: neither drawn nor touched.</summary>
    public const float Hidden = -500;

    private static readonly List<Canvas> All = [];

    private int order;

    /// <summary>The higher one lies on top.</summary>
    public int Order
    {
        get => order;
        set
        {
            order = value;
            Sort();
        }
    }

    /// <summary>Set before the object is active: it stands in the world, life bars and name plates do.</summary>
    public bool InWorld { get; set; }

    /// <summary>From the bottom to the top.</summary>
    internal static Members<Canvas> InOrder => new(All);

    /// <summary>Null: nobody looks at it.</summary>
    public Camera? Camera => InWorld ? Camera.World : Camera.Interface;

    /// <summary>From the canvas object's own units to window pixels.</summary>
    public Matrix3x2 ToPixels => Camera is { } camera ? Object.WorldMatrix * camera.ToPixels : default;

    /// <summary>A point of the window in the canvas object's own units.</summary>
    public Vector2 FromScreen(Vector2 pixels) =>
        Matrix3x2.Invert(ToPixels, out var back) ? Vector2.Transform(pixels, back) : default;

    /// <summary>How many lie below other canvases; usually none, and nobody needs to look for them.</summary>
    private static int raised;

    private bool isRaised;

    protected override void OnAwake()
    {
        isRaised = Object.Parent?.GetAbove<Canvas>() is not null;
        if (isRaised) return;
        Object.Scale = new Vector3(1 / Screen.UnitsPerWorldUnit);
        Object.MakeRect();
    }

    protected override void OnEnabled()
    {
        All.Add(this);
        if (isRaised) raised++;
        Sort();
        Fit();   // the window may have changed while nobody saw this canvas
    }

    protected override void OnDisabled()
    {
        All.Remove(this);
        if (isRaised) raised--;
    }

    /// <summary>Whether this child is drawn and touched with its parents, not in an order of its own.</summary>
    internal static bool Holds(SceneObject child) => raised == 0 || child.Get<Canvas>() is not { isRaised: true, IsOn: true };

    /// <summary>A raised one is hidden with whatever it stands on.</summary>
    internal bool IsSeen
    {
        get
        {
            if (Camera is null) return false;
            if (!isRaised) return true;
            for (var here = Object; here is not null; here = here.Parent)
                if (here.Position.Z <= Hidden) return false;
            return true;
        }
    }

    private void Fit()
    {
        if (!InWorld && !isRaised) Object.Rect!.Size = new Vector2(Screen.Width, Screen.Height) / Screen.Scale;
    }

    internal static void FitAll()
    {
        foreach (var canvas in All.ToArray()) canvas.Fit();
    }

    // Few canvases, rarely changed: an insertion sort keeps equal ones as they came.
    private static void Sort()
    {
        for (var i = 1; i < All.Count; i++)
            for (var k = i; k > 0 && All[k - 1].order > All[k].order; k--) (All[k - 1], All[k]) = (All[k], All[k - 1]);
    }

    /// <summary>All elements under a point of the window that take touches, the nearest first.</summary>
    internal static void CollectHits(Vector2 pixels, List<SceneObject> hits)
    {
        for (var i = All.Count - 1; i >= 0; i--)
        {
            if (!All[i].IsSeen) continue;
            var first = hits.Count;
            Collect(All[i].Object, All[i].ToPixels, pixels, hits);
            hits.Reverse(first, hits.Count - first);
        }
    }

    private static void Collect(SceneObject it, in Matrix3x2 toPixels, Vector2 pixels, List<SceneObject> hits)
    {
        if (!Matrix3x2.Invert(toPixels, out var back)) return;
        var local = Vector2.Transform(pixels, back);
        if (it.Get<FadeGroup>() is { IsOn: true, TakesTouches: false }) return;
        if (it.Get<Mask>() is { IsOn: true } && it.Rect is { } rect && !rect.Area.Contains(local)) return;
        if (it.Get<Graphic>() is { IsOn: true, HitTarget: true } graphic && graphic.Hit(local) && (graphic.IsSolid || Pointer.Listens(it))) hits.Add(it);
        foreach (var child in it.Children)
            if (child.Active && child.Position.Z > Hidden && Holds(child)) Collect(child, child.LocalMatrix * toPixels, pixels, hits);
    }
}
