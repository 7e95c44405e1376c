using System.Numerics;

namespace Client.framework.components;

/// <summary>A picture that takes taps only on its shape; beside that they go to what lies below.</summary>
public sealed class ImageCollider : Image
{
    /// <summary>The corners of the shape, in the element's own units.</summary>
    public IReadOnlyList<Vector2> Outline { get; set; } = [];

    // From inside, a line to the right crosses the outline an odd number of times.
    public override bool Hit(Vector2 local)
    {
        var isIn = false;
        for (var i = 0; i < Outline.Count; i++)
        {
            var (from, to) = (Outline[i], Outline[(i + 1) % Outline.Count]);
            if (from.Y > local.Y != to.Y > local.Y && local.X < float.Lerp(from.X, to.X, (local.Y - from.Y) / (to.Y - from.Y))) isIn = !isIn;
        }
        return isIn && base.Hit(local);
    }
}
