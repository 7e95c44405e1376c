using System.Numerics;

namespace Client.shipyard.tree;

/// <summary>The lines from each type to those that are built of it: dotted until they are open, then golden, with a light that runs along them.</summary>
public sealed class TreeRoutes : Graphic
{
    private const float Fork = 32;   // above the younger type
    private const float Width = 6, Edge = 3, Dot = 7, DotPitch = 18, Light = 44, LightSpeed = 130;

    private static readonly Color Gold = Color.Parse("#F0C96A"), Night = Color.Parse("#0B1424B0"), Pale = Color.Parse("#DCE6F0B0");

    private readonly List<(FactoryTreeShipItem To, Vector2[] Corners)> routes = [];

    /// <summary>Null: no light runs.</summary>
    public Picture? Art { get; set; }

    public TreeRoutes() => HitTarget = IsSolid = false;

    /// <param name="nodes">They lie in an element of the same size as this one.</param>
    public void Join(List<FactoryTreeShipItem> nodes)
    {
        foreach (var (older, younger) in nodes.Join(nodes, static node => node.ship.id, static node => node.ship.prev_id, static (a, b) => (a, b)))
        {
            var (start, end) = (older.rect!.AnchoredPosition, younger.rect!.AnchoredPosition);
            var fork = end.Y + younger.rect.Height / 2 + Fork;
            routes.Add((younger, [start, start with { Y = fork }, end with { Y = fork }, end]));
        }
    }

    // Routes share their first legs, so each coat goes over all of them before the next.
    public override void Draw(in Brush brush)
    {
        foreach (var (to, corners) in routes)
            for (var along = 0f; to.isLock && PointAt(corners, along) is { } dot; along += DotPitch)
                brush.Picture(Pictures.White, Around(dot, dot, Dot), Pale);
        Stroke(brush, Width + 2 * Edge, Night);
        Stroke(brush, Width, Gold);

        if (Art is null) return;
        var run = (float)(Clock.Time % 6) * LightSpeed;
        foreach (var (to, corners) in routes)
            if (!to.isLock && PointAt(corners, run) is { } light) brush.Picture(Art, Around(light, light, Light), Tint);
    }

    private void Stroke(in Brush brush, float width, Color color)
    {
        foreach (var (to, corners) in routes)
            for (var i = 1; i < corners.Length && !to.isLock; i++) brush.Picture(Pictures.White, Around(corners[i - 1], corners[i], width), color);
    }

    /// <summary>Null: beyond the end.</summary>
    private static Vector2? PointAt(Vector2[] corners, float along)
    {
        for (var i = 1; i < corners.Length; i++)
        {
            var length = Vector2.Distance(corners[i - 1], corners[i]);
            if (along < length) return Vector2.Lerp(corners[i - 1], corners[i], along / length);
            along -= length;
        }
        return null;
    }

    private static Area Around(Vector2 from, Vector2 to, float width)
    {
        var corner = Vector2.Min(from, to) - new Vector2(width / 2);
        var size = Vector2.Abs(to - from) + new Vector2(width);
        return new Area(corner.X, corner.Y, size.X, size.Y);
    }
}
