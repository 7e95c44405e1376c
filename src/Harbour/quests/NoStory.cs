using Harbour.state;
using Harbour.world;
using Protocol.data;

namespace Harbour.quests;

/// <summary>Whoever has no story, or has come to its end, finds every port open: nothing else would open it.</summary>
public sealed class NoStory(GameData tables) : IHears<LoggingIn>
{
    private const int NoTask = 3;

    public void Hear(LoggingIn deed)
    {
        var state = deed.Captain.State;
        state.mainTask ??= new down.TaskInfo { status = NoTask };
        if (state.mainTask.status == NoTask) state.openCities = [.. Ports.All(tables).Select(port => port.id)];
    }
}
