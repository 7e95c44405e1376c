using Protocol.rules;

namespace Client.quests;

/// <summary>
/// The player's tasks as the server tells them, and which of them the main screen follows. Claims are in TaskProxy.Claims.cs,
/// texts and the way to a goal in TaskProxy.Goals.cs.
/// </summary>
public partial class TaskProxy : Model
{
    /// <summary>The manager of the region where the player is.</summary>
    public static TaskProxy InUse => Proxies.player.InCarib() ? Proxies.caribTask : Proxies.task;

    /// <summary>Null: the story is told.</summary>
    public down.TaskInfo? mainTask { get; protected set; }

    // The snapshot's own lists, changed in place.
    public List<down.TaskInfo> dailyTask { get; private set; } = [];
    public List<down.TaskInfo> rewardTask { get; private set; } = [];
    public List<down.TaskInfo> achievement { get; private set; } = [];

    /// <summary>Story, daily, wanted and achievements, in the order of the window's tabs.</summary>
    public List<down.TaskInfo>[] Lists => [mainTask is null ? [] : [mainTask], dailyTask, rewardTask, achievement];

    /// <summary>What the cards show. Null: nothing.</summary>
    public down.TaskInfo? watchDailyTask { get; private set; }
    public down.TaskInfo? watchWantedTask { get; private set; }

    /// <summary>The player's choices, kept with their settings. 0: none.</summary>
    public virtual int WantedWatchId { get => Proxies.save.wantedWatchId; set => Proxies.save.wantedWatchId = value; }
    public virtual int DayWatchId { get => Proxies.save.dayWatchId; set => Proxies.save.dayWatchId = value; }

    /// <summary>The day's free change of a wanted task is used.</summary>
    public virtual bool IsRewardChanged { get => Proxies.player.vo.isRewardChanged; protected set => Proxies.player.vo.isRewardChanged = value; }

    /// <param name="main">Null: the captain has no story.</param>
    public void Init(down.TaskInfo? main, List<down.TaskInfo> daily, List<down.TaskInfo> reward, List<down.TaskInfo> achievement)
    {
        mainTask = Unfinished(main);
        dailyTask = daily;
        rewardTask = reward;
        this.achievement = achievement;
        if (mainTask is { status: TaskStage.Done }) Proxies.dialog.SaveEvent(DialogData.EVENT_TYPE_1, mainTask.id);
        dailyTask.Sort(SortDaily);
        RefreshWatcher();
        AddTaskUpdateEvent();
    }

    protected virtual void AddTaskUpdateEvent() => conn.AddEventListener(CMD.TaskUpdate, ResultTaskUpdate);

    private void ResultTaskUpdate(Event e) => ResultTaskUpdateData((down.TaskUpdate)((RecvEvent)e).param);

    protected void ResultTaskUpdateData(down.TaskUpdate push)
    {
        if (push.updateMainTask is { } main)
        {
            // One that is told again, since the link was down, has had its scene.
            if (main.status == TaskStage.Done && (mainTask?.id, mainTask?.status) != (main.id, main.status)) MainTaskDone(main.id);
            // The answer that opened its ports may have gone down with the link.
            if (main.id != mainTask?.id && TaskData.GetMainTask(main.id) is { } step)
                Proxies.player.vo.openCities.AddRange(CityData.cityList.Where(port => Ports.Opens(step, port)).Select(static port => port.id));
            mainTask = Unfinished(main);
        }
        foreach (var id in push.oldDailyTask) Remove(dailyTask, id);
        if (UpdateList(push.updateDailyTask, dailyTask)) dailyTask.Sort(SortDaily);
        var hasNewWanted = UpdateList(push.updateRewardTask, rewardTask);
        UpdateList(push.updateAchievement, achievement);
        if (hasNewWanted) DispatchEvent(TaskEvent.TASK_NEW_WANTED);
        RefreshWatcher();
        DispatchEvent(TaskEvent.TASK_UPDATE);
    }

    private void MainTaskDone(int id)
    {
        if (TaskData.GetMainTask(id) is not { } row) return;
        if (row.is_autosubmit != 0) MainTaskSubmit();
        else if (row.type == TaskType.TYPE_4 && Proxies.fight.IsInFight) Proxies.dialog.SaveEvent(DialogData.EVENT_TYPE_1, id);
        else Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_1, id);
    }

    /// <summary>The first whose award waits. Null: none.</summary>
    public down.TaskInfo? GetDoneTask(List<down.TaskInfo> list) => list.Find(static task => task.status == TaskStage.Done);

    public int GetTaskNumByModel(int model) =>
        (model == TaskType.MOLD_WANTED ? rewardTask : dailyTask).Count(static task => task.status is TaskStage.Running or TaskStage.Done);

    /// <summary>A task whose award waits comes before the player's choice, which is kept for afterwards.</summary>
    public void RefreshWatcher()
    {
        if (dailyTask.Count == 0) DayWatchId = 0;
        watchDailyTask = GetDoneTask(dailyTask) ?? dailyTask.Find(task => task.id == DayWatchId) ?? dailyTask.FirstOrDefault();

        watchWantedTask = GetDoneTask(rewardTask) ?? rewardTask.Find(task => task.id == WantedWatchId);
        if (watchWantedTask is not null) return;
        watchWantedTask = rewardTask.FirstOrDefault();
        if (WantedWatchId != 0) WantedWatchId = watchWantedTask?.id ?? 0;
    }

    /// <param name="task">Null: none is followed.</param>
    public void ChangeDayWatcher(down.TaskInfo? task)
    {
        DayWatchId = task?.id ?? 0;
        watchDailyTask = task;
        DispatchEvent(TaskEvent.TASK_WATCHER_CHANGED);
    }

    /// <param name="task">Null: none is followed.</param>
    public void ChangeWantedWatcher(down.TaskInfo? task)
    {
        WantedWatchId = task?.id ?? 0;
        watchWantedTask = task;
        DispatchEvent(TaskEvent.TASK_WATCHER_CHANGED);
    }

    /// <summary>Which cards the main screen shows. 0 hides one, 1 shows it, anything else leaves it as it is.</summary>
    public void ChagedWatcher(int main, int day, int wanted)
    {
        if (main is 0 or 1) Proxies.save.useMainWatch = main == 1;
        if (day is 0 or 1) Proxies.save.useDayWatch = day == 1;
        if (wanted is 0 or 1) Proxies.save.useWantedWatch = wanted == 1;
        DispatchEvent(TaskEvent.TASK_WATCHER_CHANGED);
    }

    protected static down.TaskInfo? Unfinished(down.TaskInfo? task) => task is { status: TaskStage.Finished } ? null : task;

    private static int SortDaily(down.TaskInfo x, down.TaskInfo y) => Rank(x).CompareTo(Rank(y));

    private static int Rank(down.TaskInfo task) => TaskData.dailySortIdList.ToList().IndexOf(task.id);

    /// <returns>One of them is new.</returns>
    private static bool UpdateList(List<down.TaskInfo> updateTask, List<down.TaskInfo> taskList)
    {
        foreach (var task in updateTask)
            if (!Replace(taskList, task.id, task)) taskList.Add(task);
        return updateTask.Exists(static task => task.isNew);
    }

    /// <summary>Never adds one. Null: the answer has none.</summary>
    protected static void UpdateTask(down.TaskInfo? updateTask, List<down.TaskInfo> taskList)
    {
        if (updateTask is not null) Replace(taskList, updateTask.id, updateTask);
    }

    /// <returns>The list had a task of that id.</returns>
    private static bool Replace(List<down.TaskInfo> taskList, int id, down.TaskInfo by)
    {
        var index = taskList.FindIndex(task => task.id == id);
        if (index >= 0) taskList[index] = by;
        return index >= 0;
    }

    protected static void Remove(List<down.TaskInfo> taskList, int? id)
    {
        if (taskList.Find(task => task.id == id) is { } found) taskList.Remove(found);
    }
}
