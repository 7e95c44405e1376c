using Protocol.data;

namespace Client.data;

/// <summary>Tasks of all kinds, and the awards for time played.</summary>
public static class TaskData
{
    public static Table<Param.Task> mainTask { get; private set; } = Table<Param.Task>.Empty;

    /// <summary>In the order in which they are shown.</summary>
    public static Table<Param.Task> dailyTask { get; private set; } = Table<Param.Task>.Empty;

    /// <summary>The wanted tasks.</summary>
    public static Table<Param.Task> rewardTask { get; private set; } = Table<Param.Task>.Empty;
    public static Table<Param.Task> achievement { get; private set; } = Table<Param.Task>.Empty;
    public static Table<Param.TimeAward> timeAward { get; private set; } = Table<Param.TimeAward>.Empty;

    /// <summary>The ids of the daily tasks in their order.</summary>
    public static IReadOnlyList<int> dailySortIdList { get; private set; } = [];

    public static void InitData(IReadOnlyList<Param.Task> mainTask, IReadOnlyList<Param.Task> dailyTask, IReadOnlyList<Param.Task> rewardTask, IReadOnlyList<Param.Task> achievement, IReadOnlyList<Param.TimeAward> timeAward)
    {
        TaskData.mainTask = new(mainTask, row => row.id);
        TaskData.dailyTask = new(dailyTask.OrderBy(row => row.order), row => row.id);
        dailySortIdList = [.. TaskData.dailyTask.Select(row => row.id)];
        TaskData.rewardTask = new(rewardTask, row => row.id);
        TaskData.achievement = new(achievement, row => row.id);
        TaskData.timeAward = new(timeAward, row => row.id);
    }

    public static Param.Task? GetMainTask(int id) => mainTask.Find(id);

    public static Param.Task? GetDayTask(int id) => dailyTask.Find(id);
    public static Param.Task? GetWantedTask(int id) => rewardTask.Find(id);
    public static Param.Task? GetAchievement(int id) => achievement.Find(id);
    public static Param.TimeAward? GetTimeAward(int id) => timeAward.Find(id);
}
