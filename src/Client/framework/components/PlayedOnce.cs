using Engine.effects;

namespace Client.framework.components;

/// <summary>Its children are effects that stay, of which one plays at a time. It may go with the end of that one.</summary>
public sealed class AniAutoDispose : Behaviour
{
    private Effect? playing;   // null: none was asked for yet

    public bool autoDispose { get; set; }

    /// <summary>From its beginning, also when it plays already.</summary>
    public void Play(string aniname)
    {
        playing?.Ended -= End;
        foreach (var child in Object.Children)
            if (child.Get<Effect>() is not null) child.Active = false;
        playing = Object.Find(aniname)?.Get<Effect>();
        playing?.Ended += End;
        playing?.Object.Active = true;
    }

    private void End()
    {
        if (autoDispose) Object.Destroy();
    }
}

/// <summary>Goes with the first effect in it that ends: for what only holds one, as a shade does.</summary>
public sealed class AnimationHandler : Behaviour
{
    protected override void OnStart()
    {
        foreach (var effect in Object.GetBelow<Effect>()) effect.Ended += Dispose;
    }

    public void Dispose() => Object.Destroy();
}

/// <summary>Goes when the last of its sparks has died. Endless ones keep it.</summary>
public sealed class ParticleOnceBehaviour : Behaviour
{
    protected override void OnStart()
    {
        var all = Object.GetBelow<Sparks>().ToList();
        if (all.Exists(static sparks => sparks.Endless)) return;
        After(all.Select(static sparks => sparks.At + sparks.For + sparks.Life.Y).DefaultIfEmpty().Max(), Object.Destroy);
    }
}
