using System.Numerics;

namespace Client.framework.components;

/// <summary>Follows something softly, and never swings past it.</summary>
public class TargetCamera : Behaviour
{
    private const float spd = .2f;   // seconds that it lags behind

    private Vector3 velocity;

    /// <summary>Null: it stays where it is.</summary>
    public SceneObject? target;

    /// <summary>The nearest place to this one where it may stand.</summary>
    public virtual Vector3 ProcessBound(Vector3 pos) => pos;

    // When everything has moved, or it would tremble.
    protected override void OnLateUpdate()
    {
        if (target is not { IsDestroyed: false }) return;
        // A spring that is damped just so much that it comes to rest without swinging.
        var goal = ProcessBound(target.WorldPosition);
        var pull = 2 / spd;
        var seconds = Clock.Delta;
        var away = Object.WorldPosition - goal;
        var step = (velocity + pull * away) * seconds;
        var left = MathF.Exp(-pull * seconds);
        velocity = (velocity - pull * step) * left;
        Object.WorldPosition = ProcessBound(goal + (away + step) * left);   // a view that has just grown may reach too far
    }
}
