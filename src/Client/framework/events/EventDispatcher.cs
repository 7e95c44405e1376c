namespace Client.framework.events;

/// <summary>
/// Listeners by event type, called in the order in which they came. Those who join or leave while an event is dispatched
/// count from the next one on.
/// </summary>
public class EventDispatcher
{
    // The arrays are never changed, only replaced: a dispatch under way keeps the one that it began with, and copies nothing.
    private Dictionary<string, Action<Event>[]>? listenerListT;

    /// <summary>Calls the listener at each event of the type. One that listens already isn't added again.</summary>
    public void AddEventListener(string type, Action<Event> listener)
    {
        listenerListT ??= [];
        if (!listenerListT.TryGetValue(type, out var listeners)) listenerListT[type] = [listener];
        else if (Array.IndexOf(listeners, listener) < 0) listenerListT[type] = [.. listeners, listener];
    }

    public void RemoveEventListener(string type, Action<Event> listener)
    {
        if (listenerListT is null || !listenerListT.TryGetValue(type, out var listeners)) return;
        var index = Array.IndexOf(listeners, listener);
        if (index < 0) return;
        if (listeners.Length == 1) listenerListT.Remove(type);
        else listenerListT[type] = [.. listeners[..index], .. listeners[(index + 1)..]];
    }

    public void RemoveAllListener() => listenerListT?.Clear();

    public void DispatchEvent(string type) => DispatchEvent(new Event(type));

    public void DispatchEvent(Event e)
    {
        e.target = this;
        if (listenerListT is null || !listenerListT.TryGetValue(e.type, out var listeners)) return;
        foreach (var listener in listeners) listener(e);
    }
}
