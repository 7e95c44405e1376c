using System.Numerics;

namespace Client.battle.shots;

/// <summary>A shot in free flight: it is thrown just so high that it comes down on its target in time. For effects that fire by themselves.</summary>
public sealed class BallB : Behaviour
{
    private const float g = 15.8f;

    private Vector3 start, moveDirection;
    private float verticalSpeed, time;

    public float duration { get; set; } = 1;

    /// <summary>In the world.</summary>
    public Vector3 target { get; set; }

    /// <summary>Null: nobody waits for it.</summary>
    public Action? doneCall { get; set; }

    protected override void OnStart()
    {
        start = Object.WorldPosition;
        moveDirection = target - start;
        verticalSpeed = duration * g / 2;
        var speed = moveDirection.Length() / duration;
        Object.Turn = float.RadiansToDegrees(MathF.Atan2(verticalSpeed, speed)) * (moveDirection.X < 0 ? -1 : 1);
    }

    // Worked out from the start, since steps that are summed up fall short at a low frame rate.
    protected override void OnUpdate()
    {
        time += Clock.Delta;
        if (time < duration)
        {
            Object.WorldPosition = start + moveDirection * (time / duration) + Vector3.UnitY * (verticalSpeed - g * time / 2) * time;
            return;
        }
        Object.WorldPosition = target;
        IsEnabled = false;
        doneCall?.Invoke();
    }
}
