namespace Client.state.events;

/// <summary>Told by the task managers.</summary>
public static class TaskEvent
{
    public const string TASK_UPDATE = "任务变化";
    public const string TASK_NEW_WANTED = "新悬赏任务";
    public const string TASK_WATCHER_CHANGED = "任务追踪变化";
    public const string TIMETASK_CHANGED = "计时礼包变化";
}
