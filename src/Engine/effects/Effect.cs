using Engine.frames;
using Engine.motion;
using Engine.scene;
using Engine.view;

namespace Engine.effects;

/// <summary>
/// The root of something that plays once: it ends on time, says so and removes itself. What moves on it are the steps of its
/// elements. How to write one stands in README.md beside this file.
/// </summary>
public sealed class Effect : Behaviour
{
    private float elapsed;
    private bool hasEnded;

    /// <summary>0: it plays until somebody removes it.</summary>
    public float Seconds { get; set; }

    /// <summary>How long before its end all of it begins to fade.</summary>
    public float Leaves { get; set; } = .25f;

    /// <summary>Stays when it has ended, because its maker keeps it for the next time.</summary>
    public bool Stays { get; set; }

    public event Action? Ended;

    protected override void OnEnabled()
    {
        elapsed = 0;
        hasEnded = false;
        if (Object.Get<FadeGroup>() is { } group) group.Opacity = 1;
    }

    protected override void OnUpdate()
    {
        elapsed += Clock.Delta;
        if (Seconds <= 0 || hasEnded) return;
        var leaving = elapsed - Seconds + Leaves;
        if (Leaves > 0 && leaving > 0) Object.GetOrAdd<FadeGroup>().Opacity = 1 - Easing.In(Math.Min(leaving / Leaves, 1));
        if (elapsed < Seconds) return;
        hasEnded = true;
        Ended?.Invoke();
        if (!Stays) Object.Destroy();
    }
}
