using System.Collections;

namespace Client.framework.events;

/// <summary>Not a behaviour itself, yet it hears of the frames and the life of the scene object that it is attached to.</summary>
public class MonoObject : EventDispatcher
{
    /// <summary>Null: not attached yet.</summary>
    public MonoEventObject? eventObj;

    public void Attach(SceneObject to) => eventObj = to.Add(new MonoEventObject { dispatcher = this });

    /// <summary>Runs a resumable routine that ends with the scene object. Null: attached to none.</summary>
    public Routine? Run(IEnumerator steps) => eventObj?.Run(steps);
}
