using System.Numerics;

namespace Client.world.passage;

/// <summary>Follows the own fleet along the route, a little behind, and never looks past the route's ends.</summary>
public sealed class RoadCamera : Behaviour
{
    private const float SmoothTime = .2f;

    private float velocity;

    public Camera cameraItem { get; private set; } = null!;

    /// <summary>Null: it stands still.</summary>
    public SceneObject? target { get; set; }

    public float sceneW { get; private set; }

    protected override void OnAwake() => cameraItem = Object.Get<Camera>()!;

    public void SetData(float w) => sceneW = w;

    public void LookPos(float px) => Object.Position = ProcessBound(Object.Position with { X = px });

    /// <summary>On a route narrower than the view the left end wins.</summary>
    public Vector3 ProcessBound(Vector3 position)
    {
        var half = cameraItem.View.Width / 2;
        return position with { X = MathF.Max(half, MathF.Min(position.X, sceneW - half)) };
    }

    protected override void OnLateUpdate()
    {
        if (target is not { IsDestroyed: false }) return;
        var here = Object.Position;
        var goal = ProcessBound(here with { X = target.Position.X }).X;

        // A critically damped spring: as fast as can be without swinging.
        const float Stiffness = 2 / SmoothTime;
        var away = here.X - goal;
        var decay = MathF.Exp(-Stiffness * Clock.Delta);
        var pull = (velocity + Stiffness * away) * Clock.Delta;
        velocity = (velocity - Stiffness * pull) * decay;
        Object.Position = here with { X = goal + (away + pull) * decay };
    }
}
