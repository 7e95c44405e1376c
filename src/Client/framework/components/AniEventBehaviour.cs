using Engine.effects;

namespace Client.framework.components;

/// <summary>Stands on what plays once, and tells when it is over.</summary>
public sealed class AniEventBehaviour : MonoEventDispatcher
{
    public const string END = "END";

    // An effect knows when it is over.
    protected override void OnAwake()
    {
        if (Object.Get<Effect>() is { } effect) effect.Ended += End;
    }

    public void End() => DispatchEvent(END);
}

/// <summary>Removes the object when what plays on it is over.</summary>
public sealed class AniEventAutoDispose
{
    private readonly SceneObject played;
    private readonly AniEventBehaviour ani;

    public AniEventAutoDispose(SceneObject played)
    {
        this.played = played;
        ani = played.GetOrAdd<AniEventBehaviour>();
        ani.AddEventListener(AniEventBehaviour.END, End);
    }

    private void End(Event _)
    {
        ani.RemoveEventListener(AniEventBehaviour.END, End);
        played.Destroy();
    }
}
