using Client.framework.events;

namespace Tests.framework;

public sealed class EventDispatcherTests
{
    private readonly EventDispatcher hub = new();
    private readonly List<string> heard = [];

    private void Once(Event e)
    {
        heard.Add("once");
        hub.RemoveEventListener(e.type, Once);
        hub.AddEventListener(e.type, Late);
    }

    private void Late(Event e) => heard.Add("late");

    [Fact]
    public void Who_joins_or_leaves_during_an_event_counts_from_the_next_one()
    {
        hub.AddEventListener("tick", Once);
        hub.AddEventListener("tick", Once);
        hub.DispatchEvent("tick");
        Assert.Equal(["once"], heard);
        hub.DispatchEvent("tick");
        Assert.Equal(["once", "late"], heard);
    }
}
