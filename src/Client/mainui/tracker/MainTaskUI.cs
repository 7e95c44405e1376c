using Client.quests;

namespace Client.mainui.tracker;

/// <summary>The cards at the left edge: the story, a daily task and a bounty, and below them the draw for those on line.</summary>
public sealed class MainTaskUI
{
    private readonly SceneObject column;
    private readonly MainTaskItem mainTaskItem, dayTaskItem, wantedTaskItem;
    private readonly Listening listening = new();
    private WelfareItem? welfareItem;   // null: no draw has been announced
    private SceneObject? arrow;         // null: never needed yet

    public MainTaskUI(SceneObject element)
    {
        column = element;
        mainTaskItem = new MainTaskItem(element.Children[0], TaskType.MOLD_MAIN, ClickMainTask);
        dayTaskItem = new MainTaskItem(element.Children[1], TaskType.MOLD_DAILY, null);
        wantedTaskItem = new MainTaskItem(element.Children[2], TaskType.MOLD_WANTED, null);
    }

    public void OnActive()
    {
        listening.To(TaskProxy.InUse, TaskUpdate, TaskEvent.TASK_UPDATE, TaskEvent.TASK_WATCHER_CHANGED);
        listening.To(Proxies.map, GoPath, MapEvent.GO_POINT);
        listening.To(Proxies.act, WelfareUpdate, ActProxy.WELFARE_UPDATE);
        WelfareUpdate(null);
        Show();
    }

    public void Disabled() => listening.Stop();

    public void ClearData()
    {
        ClickMainTask();
        welfareItem?.Close();
    }

    // A battle is decided before it is played. The cards come back after it, and tell then what it has changed.
    private void TaskUpdate(Event _)
    {
        if (!Proxies.fight.IsInFight) Core.CallLater(Show);
    }

    private void Show()
    {
        var tasks = TaskProxy.InUse;
        var save = Proxies.save;
        Show(mainTaskItem, save.useMainWatch ? tasks.mainTask : null, TaskData.GetMainTask);
        Show(dayTaskItem, save.useDayWatch ? tasks.watchDailyTask : null, TaskData.GetDayTask);
        Show(wantedTaskItem, save.useWantedWatch ? tasks.watchWantedTask : null, TaskData.GetWantedTask);
    }

    private static void Show(MainTaskItem item, down.TaskInfo? info, Func<int, Param.Task?> rowOf)
    {
        if (info is not null && rowOf(info.id) is { } data) item.Show(TaskProxy.InUse, info, data);
        else item.Close();
    }

    /// <summary>A newcomer who sets a course by hand is reminded that the card knows the way.</summary>
    private void GoPath(Event _)
    {
        if (Proxies.player.vo.roleLevel > VariableData.PathfindAnim()) return;
        arrow ??= Layouts.Build("Prefabs/module/mainTaskArrow", mainTaskItem.transform);
        arrow.Write("txt", C.c("点击这里进行任务"));
        arrow.Active = true;
    }

    private void ClickMainTask() => arrow?.Active = false;

    private void WelfareUpdate(Event? _)
    {
        if (Proxies.act.welfareData is { } welfare) (welfareItem ??= new WelfareItem(column)).Show(welfare);
    }
}
