namespace Client.framework.events;

/// <summary>Something that happened. Its type alone decides who hears of it.</summary>
public class Event(string type)
{
    public const string COMPLETE = "complete";
    public const string CHANGED = "changed";
    public const string ERROR = "error";

    public string type = type;

    /// <summary>Who dispatches it now, or did last. Null: nobody yet.</summary>
    public EventDispatcher? target;
}
