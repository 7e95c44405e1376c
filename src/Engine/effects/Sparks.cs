using System.Numerics;
using Engine.frames;
using Engine.scene;
using Engine.view;

namespace Engine.effects;

/// <summary>Many small pictures thrown from one place. Each has its path from the start, so a frame only works out where it is.</summary>
public sealed class Sparks : Graphic
{
    private record struct Spark(Vector2 From, Vector2 Speed, float Born, float Life, float Size, float Turn, float Spin);

    private Spark[] sparks = [];
    private float elapsed;

    public Picture? Art { get; set; }
    public int Count { get; set; } = 20;

    /// <summary>When the first one flies, and over how many seconds the others follow. 0: all at once.</summary>
    public float At { get; set; }
    public float For { get; set; }

    /// <summary>Starts again and again.</summary>
    public bool Endless { get; set; }

    /// <summary>Seconds that each is seen, the least and the most.</summary>
    public Vector2 Life { get; set; } = new(.6f, 1.2f);

    /// <summary>How fast they fly off, the least and the most.</summary>
    public Vector2 Speed { get; set; } = new(120, 420);

    /// <summary>Where to: 0 is up, 90 to the right. They spread so far to both sides of it.</summary>
    public float Angle { get; set; }
    public float Spread { get; set; } = 180;

    /// <summary>How fast they fall; below 0 they rise.</summary>
    public float Fall { get; set; } = 300;

    /// <summary>How much the air slows them.</summary>
    public float Drag { get; set; } = 1.5f;

    /// <summary>Parts of the picture's size, the least and the most.</summary>
    public Vector2 Size { get; set; } = new(.5f, 1);

    /// <summary>They begin somewhere in an area of this width and height.</summary>
    public Vector2 Around { get; set; }

    /// <summary>Rounds a second at most.</summary>
    public float Spin { get; set; }

    public Color Color { get; set; } = Color.White;

    public Sparks() => HitTarget = false;

    protected override void OnEnabled()
    {
        elapsed = 0;
        sparks = [.. Enumerable.Range(0, Count).Select(Throw)];
    }

    protected override void OnUpdate() => elapsed += Clock.Delta;

    public override void Draw(in Brush brush)
    {
        if (Art is null) return;
        foreach (var spark in sparks)
        {
            var age = elapsed - spark.Born;
            if (Endless && age > 0) age %= MathF.Max(spark.Life, For);
            if (age <= 0 || age >= spark.Life) continue;

            // Drag ends the throw; what falls reaches a steady speed.
            var slowed = Drag <= .01f ? age : (1 - MathF.Exp(-Drag * age)) / Drag;
            var fallen = Drag <= .01f ? age * age / 2 : (age - slowed) / Drag;
            var at = spark.From + spark.Speed * slowed - new Vector2(0, Fall * fallen);
            var part = age / spark.Life;
            var size = Art.Size * spark.Size * MathF.Min(1, .4f + part * 6);
            var place = Matrix3x2.CreateRotation(spark.Turn + spark.Spin * age) * Matrix3x2.CreateTranslation(at) * brush.Place;
            new Brush(brush.Painter, place, brush.Opacity * MathF.Min(1, (1 - part) * 2.5f))
                .Picture(Art, new Area(-size.X / 2, -size.Y / 2, size.X, size.Y), Color, Look.Plain);
        }
    }

    private Spark Throw(int index)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(Angle + Chance.Between(-Spread, Spread)));
        return new Spark(
            new Vector2(Chance.Between(-.5f, .5f), Chance.Between(-.5f, .5f)) * Around, new Vector2(sin, cos) * Chance.Between(Speed.X, Speed.Y),
            At + For * index / Math.Max(1, Count), Chance.Between(Life.X, Life.Y), Chance.Between(Size.X, Size.Y),
            Spin == 0 ? 0 : Chance.Between(0, MathF.Tau), Chance.Between(-Spin, Spin) * MathF.Tau);
    }
}
