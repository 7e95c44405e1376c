namespace Client.framework.events;

/// <summary>What a view listens to while it is up. It leaves exactly where it joined, whatever has changed in between.</summary>
public sealed class Listening
{
    private readonly List<(EventDispatcher To, string Type, Action<Event> Listener)> joined = [];

    /// <summary>Listens to events of these types until all is left. One that listens already isn't added again.</summary>
    public void To(EventDispatcher dispatcher, Action<Event> listener, params ReadOnlySpan<string> types)
    {
        foreach (var type in types)
        {
            dispatcher.AddEventListener(type, listener);
            joined.Add((dispatcher, type, listener));
        }
    }

    public void Stop()
    {
        foreach (var (dispatcher, type, listener) in joined) dispatcher.RemoveEventListener(type, listener);
        joined.Clear();
    }
}
