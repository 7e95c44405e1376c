using Harbour.shipyard;
using Harbour.world;
using messages.down;
using protobufdata;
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

        // Most deeds move nothing, and looking is cheaper than opening the state.
        var seen = captain.Seen;
        List<TaskInfo> Moved(IEnumerable<TaskInfo> tasks, Table<Param.Task> table) =>
            [.. tasks.Select(task => table.Find(task.id) is { } row ? Goals.After(task, row, captain, deed) : null).OfType<TaskInfo>()];
        var news = new TaskUpdate
        {
            updateMainTask = Moved(seen.mainTask is { } main ? [main] : [], tables.main_task).FirstOrDefault(),
            updateDailyTask = Moved(seen.dailyTask, tables.daily_task),
            updateRewardTask = Moved(seen.rewardTask, tables.reward_task),
            updateAchievement = Moved(seen.achievement, tables.achievement),
        };
        if (news is { updateMainTask: null, updateDailyTask: [], updateRewardTask: [], updateAchievement: [] }) return;

        var state = captain.State;
        if (news.updateMainTask is { } story) Keep([story], [state.mainTask!]);
        Keep(news.updateDailyTask, state.dailyTask);
        Keep(news.updateRewardTask, state.rewardTask);
        Keep(news.updateAchievement, state.achievement);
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

    private static void Keep(List<TaskInfo> moved, List<TaskInfo> held)
    {
        foreach (var now in moved)
            if (held.Find(it => it.id == now.id) is { } task) (task.num, task.status) = (now.num, now.status);
    }
}
