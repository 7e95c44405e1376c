using Engine.scene;

namespace Engine.view;

/// <summary>A picture that stands in the world, 100 of its units to a world unit.</summary>
public sealed class Sprite : Behaviour
{
    /// <summary>Null: nothing is shown.</summary>
    public Picture? Picture { get; set; }

    public Color Tint { get; set; } = Color.White;
    public Look Look { get; set; }
    public bool Mirrored { get; set; }

    /// <summary>Sprites are drawn by layer, then by order, then as they stand in the tree.</summary>
    public int Layer { get; set; }
    public int Order { get; set; }

    /// <summary>In the object's own units.</summary>
    public Area Bounds
    {
        get
        {
            if (Picture is null) return default;
            var size = Picture.Size / Screen.UnitsPerWorldUnit;
            var left = Mirrored ? 1 - Picture.Pivot.X : Picture.Pivot.X;
            return new Area(-left * size.X, -Picture.Pivot.Y * size.Y, size.X, size.Y);
        }
    }

    internal void Draw(in Brush brush)
    {
        if (Picture is null) return;
        var area = Bounds;
        if (Mirrored) area = new Area(area.Right, area.Y, -area.Width, area.Height);
        brush.Picture(Picture, area, Tint, Look);
    }
}
