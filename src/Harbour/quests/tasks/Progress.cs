using Harbour.shipyard;
using Harbour.state;
using Harbour.world;
using Protocol.data;

namespace Harbour.quests.tasks;

/// <summary>Hears whatever a captain does, moves the tasks that count it, and tells the client.</summary>
public sealed class Progress(GameData tables) : IRoom, IHears<CaptainsDeed>
{
    public down.CompleteShare CompleteShare(Captain captain, up.CompleteShare ask)
    {
        captain.Did(new Shared(captain));
        return new();
    }

    public void Hear(CaptainsDeed deed)
    {
        var captain = deed.Captain;
        Remember(deed);
        if (deed is CameBack) captain.Tell(TaskLists.Of(captain.State).AsTheyStand(tables.daily_task.OfEurope()));

        // Most deeds move nothing, and looking is cheaper than opening the state.
        if (TaskLists.Of(captain.Seen).After(deed, tables) is not { } news) return;
        TaskLists.Of(captain.State).Keep(news);
        captain.Tell(news);
    }

    /// <summary>Some goals also count what was done before they were set.</summary>
    private static void Remember(CaptainsDeed deed)
    {
        if (deed is VoyageEnded { IsFinished: true } ended) deed.Captain.Keeps<TaskBook>().voyages.Add(ended.Voyage);
        if (deed is not Built ships) return;
        var built = deed.Captain.Keeps<TaskBook>().built;
        built[ships.Ship] = built.GetValueOrDefault(ships.Ship) + ships.Count;
    }
}
