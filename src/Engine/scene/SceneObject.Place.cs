using System.Numerics;

namespace Engine.scene;

/// <summary>Where the object stands. Y points up, turns go counter-clockwise, in degrees.</summary>
public sealed partial class SceneObject
{
    private Vector3 position;

    /// <summary>The area of an interface element. Null: the object stands in the world and has no area.</summary>
    public UIRect? Rect { get; private set; }

    public UIRect MakeRect() => Rect ??= new UIRect(this) { AnchoredPosition = new Vector2(position.X, position.Y) };

    /// <summary>From the parent's pivot. Z only shows or hides interface elements; it sorts nothing.</summary>
    public Vector3 Position
    {
        get => Rect is null ? position : new Vector3(Rect.FromPivot, position.Z);
        set
        {
            position = value;
            if (Rect is not null) Rect.FromPivot = new Vector2(value.X, value.Y);
        }
    }

    public Vector3 Scale { get; set; } = Vector3.One;
    public float Turn { get; set; }

    /// <summary>About the upright axis: 180 shows the back, as a card that is turned over.</summary>
    public float TurnOver { get; set; }

    public Matrix3x2 LocalMatrix
    {
        get
        {
            var at = Position;
            var wide = TurnOver == 0 ? Scale.X : Scale.X * MathF.Cos(float.DegreesToRadians(TurnOver));
            if (Turn == 0) return new Matrix3x2(wide, 0, 0, Scale.Y, at.X, at.Y);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Turn));
            return new Matrix3x2(wide * cos, wide * sin, -Scale.Y * sin, Scale.Y * cos, at.X, at.Y);
        }
    }

    public Matrix3x2 WorldMatrix => Parent is null ? LocalMatrix : LocalMatrix * Parent.WorldMatrix;

    public Vector3 WorldPosition
    {
        get
        {
            var at = WorldMatrix.Translation;
            return new Vector3(at, WorldDepth);
        }
        set
        {
            var at = new Vector2(value.X, value.Y);
            if (Parent is not null)
            {
                Matrix3x2.Invert(Parent.WorldMatrix, out var back);
                at = Vector2.Transform(at, back);
            }
            Position = new Vector3(at, value.Z - (Parent?.WorldDepth ?? 0));
        }
    }

    public float WorldDepth => position.Z + (Parent?.WorldDepth ?? 0);

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, WorldMatrix);

    public Vector2 ToLocal(Vector2 world) =>
        Matrix3x2.Invert(WorldMatrix, out var back) ? Vector2.Transform(world, back) : default;

    private void ResetPlace()
    {
        Position = Vector3.Zero;
        Scale = Vector3.One;
        Turn = TurnOver = 0;
    }
}
