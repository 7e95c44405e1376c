using System.Numerics;

namespace Client.world.port;

/// <summary>
/// Crosses the square and comes back, as people do who have time. Places are metres to the right of the middle and metres
/// away; what is nearer is larger. The children "a" and "b" are the two halves of a step.
/// </summary>
public sealed class Passerby : Behaviour
{
    private const float Pace = 1.15f, Step = .34f, Rest = 3.5f;   // metres a second, seconds, seconds

    // As the towns were painted: the middle, the horizon, the painter's eye above the paving, and what a metre is at one metre.
    private static readonly Vector2 Eye = new(900 - 960, 540 - 530);
    private const float Above = 5.8f, Focus = 1150, Drawn = 60;

    private SceneObject a = null!, b = null!;

    public Vector2 From { get; set; }
    public Vector2 To { get; set; }
    public float Phase { get; set; }

    protected override void OnStart()
    {
        (a, b) = (Object.Find("a")!, Object.Find("b")!);
        OnUpdate();
    }

    protected override void OnUpdate()
    {
        var crossing = Vector2.Distance(From, To) / Pace;
        var time = (float)((Clock.Time + Phase * (crossing + Rest) * 2) % ((crossing + Rest) * 2));
        var comesBack = time >= crossing + Rest;
        if (comesBack) time -= crossing + Rest;
        var walks = time < crossing;
        var at = Vector2.Lerp(From, To, comesBack ? 1 - MathF.Min(1, time / crossing) : MathF.Min(1, time / crossing));

        var size = Focus / at.Y / Drawn;
        var stride = walks ? time / Step : 0;
        var bob = walks ? MathF.Abs(MathF.Sin(MathF.PI * stride)) * 2 : 0;
        Object.Position = new Vector3(Eye.X + Focus * at.X / at.Y, Eye.Y - Focus * Above / at.Y + bob * size, 0);
        Object.Scale = new Vector3(size, size, 1);
        var strides = walks && (int)stride % 2 == 0;
        a.Active = strides;
        b.Active = !strides;
        var turned = To.X > From.X == comesBack ? -1 : 1;
        a.Scale = b.Scale = new Vector3(turned, 1, 1);
    }
}
