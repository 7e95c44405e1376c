namespace Client.framework.events;

/// <summary>Tells its listeners of every frame.</summary>
public class MonoFrameObject : MonoEventDispatcher
{
    // One for all frames: a steady frame makes no garbage.
    private readonly Event update = new(MonoEvent.UPDATE);

    protected override void OnUpdate() => DispatchEvent(update);
}
