using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.quests.tasks;

/// <summary>The tasks that a captain holds on one side of the ocean.</summary>
/// <param name="Main">Null: no story.</param>
internal sealed record TaskLists(TaskInfo? Main, List<TaskInfo> Daily, List<TaskInfo> Wanted, List<TaskInfo> Achievements)
{
    public static TaskLists Of(PlayGame state) => new(state.mainTask, state.dailyTask, state.rewardTask, state.achievement);

    /// <summary>What a deed makes of them, which changes nothing yet. Null: it moves none.</summary>
    public TaskUpdate? After(CaptainsDeed deed, GameData tables)
    {
        List<TaskInfo> Moved(IEnumerable<TaskInfo> tasks, Table<Param.Task> table) =>
            [.. tasks.Select(task => table.Find(task.id) is { } row ? Goals.After(task, row, deed.Captain, deed) : null).OfType<TaskInfo>()];

        var news = new TaskUpdate
        {
            updateMainTask = Moved(Main is null ? [] : [Main], tables.main_task).FirstOrDefault(),
            updateDailyTask = Moved(Daily, tables.daily_task),
            updateRewardTask = Moved(Wanted, tables.reward_task),
            updateAchievement = Moved(Achievements, tables.achievement),
        };
        return news is { updateMainTask: null, updateDailyTask: [], updateRewardTask: [], updateAchievement: [] } ? null : news;
    }

    /// <summary>For a client that has missed something, whatever it still holds.</summary>
    public TaskUpdate AsTheyStand(IEnumerable<Param.Task> daily) => new()
    {
        updateMainTask = Main, oldDailyTask = [.. daily.Select(static row => row.id)],
        updateDailyTask = AsNew(Daily), updateRewardTask = Copied(Wanted, areNew: false), updateAchievement = [.. Achievements],
    };

    public void Keep(TaskUpdate news)
    {
        if (news.updateMainTask is { } story) Keep([story], [Main!]);
        Keep(news.updateDailyTask, Daily);
        Keep(news.updateRewardTask, Wanted);
        Keep(news.updateAchievement, Achievements);
    }

    /// <summary>Copies, for the push that deals them.</summary>
    public static List<TaskInfo> AsNew(List<TaskInfo> tasks) => Copied(tasks, areNew: true);

    private static List<TaskInfo> Copied(List<TaskInfo> tasks, bool areNew) =>
        tasks.ConvertAll(it => new TaskInfo { id = it.id, status = it.status, num = it.num, isNew = areNew });

    private static void Keep(List<TaskInfo> moved, List<TaskInfo> held)
    {
        foreach (var task in held)
        {
            if (moved.Find(it => it.id == task.id) is not { } now) continue;
            task.num = now.num;
            task.status = now.status;
        }
    }
}
