namespace Client.state.effects;

/// <summary>Removes a whole effect when one part of it says that it is over.</summary>
public sealed class LiteAni
{
    public LiteAni(SceneObject ani, AniEventBehaviour behaviour)
    {
        behaviour.AddEventListener(AniEventBehaviour.END, End);

        void End(Event _)
        {
            behaviour.RemoveEventListener(AniEventBehaviour.END, End);
            ani.Destroy();
        }
    }
}
