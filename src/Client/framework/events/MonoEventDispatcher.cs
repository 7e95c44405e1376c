namespace Client.framework.events;

/// <summary>A behaviour that others listen to.</summary>
public abstract class MonoEventDispatcher : Behaviour
{
    /// <summary>Null: nobody is to hear of this behaviour any more.</summary>
    public EventDispatcher? dispatcher = new();

    public void AddEventListener(string type, Action<Event> listener) => dispatcher?.AddEventListener(type, listener);
    public void RemoveEventListener(string type, Action<Event> listener) => dispatcher?.RemoveEventListener(type, listener);
    public void RemoveAllListener() => dispatcher?.RemoveAllListener();
    public void DispatchEvent(string type) => dispatcher?.DispatchEvent(type);
    public void DispatchEvent(Event e) => dispatcher?.DispatchEvent(e);

    protected override void OnCloned() => dispatcher = new EventDispatcher();
}
