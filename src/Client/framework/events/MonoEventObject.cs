namespace Client.framework.events;

/// <summary>Tells of every frame, and of its object's end, a changed size and the end of the game.</summary>
public class MonoEventObject : MonoFrameObject
{
    protected override void OnDestroyed() => DispatchEvent(MonoEvent.DESTROY);
    protected override void OnQuit() => DispatchEvent(MonoEvent.APPLICATION_QUIT);
    protected override void OnResized() => DispatchEvent(MonoEvent.ON_RECTTRANSFORM_DIMENSIONS_CHANGE);
}
