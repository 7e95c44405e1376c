using System.Numerics;

namespace Client.battle.shots;

/// <summary>The thin arcs that shots leave in the air. It lies on a canvas at the origin of the world.</summary>
public sealed class Trails : Graphic
{
    private const int Pieces = 14;
    private const float Length = .42f;   // of the whole flight
    private const float Thickest = 12;

    private static readonly Color Smoke = Color.Parse("#FBF6EA");

    private readonly List<Ball> balls = [];

    public Trails() => HitTarget = IsSolid = false;

    public void Follow(Ball ball) => balls.Add(ball);
    public void Forget(Ball ball) => balls.Remove(ball);

    public override void Draw(in Brush brush)
    {
        var white = Pictures.White;
        foreach (var ball in balls)
        {
            var tail = MathF.Max(0, ball.flown - Length);
            var from = PlaceOf(ball, tail);
            for (var piece = 1; piece <= Pieces; piece++)
            {
                var part = (float)piece / Pieces;
                var to = PlaceOf(ball, float.Lerp(tail, ball.flown, part));
                var way = to - from;
                var thick = float.Lerp(2, Thickest, part);
                var place = Matrix3x2.CreateRotation(MathF.Atan2(way.Y, way.X)) * Matrix3x2.CreateTranslation(from) * brush.Place;
                // Thinner towards its edges, which would look like stairs otherwise.
                var (edge, middle) = (Smoke.Fade(0), Smoke.Fade(.8f * part * brush.Opacity));
                brush.Painter.Quad(white.Sheet, white.Source, new Area(0, 0, way.Length(), thick / 2), place, edge, middle, Look.Plain);
                brush.Painter.Quad(white.Sheet, white.Source, new Area(0, -thick / 2, way.Length(), thick / 2), place, middle, edge, Look.Plain);
                from = to;
            }
        }
    }

    private static Vector2 PlaceOf(Ball ball, float t) => ball.PlaceAt(t).AsVector2() * Screen.UnitsPerWorldUnit;
}
