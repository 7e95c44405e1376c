namespace Client.quests.tasks;

/// <summary>The bounties, one to a page.</summary>
public sealed class TaskWanted : UIItem
{
    private readonly PageUI page;
    private readonly XButton btn0, btn1;
    private readonly ToggleX toggleSelf;
    private readonly TaskAwardUI awardUI;
    private readonly TaskNewItem poster;
    private TaskProxy taskProxy = null!;   // these three are set before anything can be tapped
    private down.TaskInfo info = null!;
    private Param.Task data = null!;
    private int pageNum = 1;

    public TaskWanted(SceneObject element, PageUI page) : base(element)
    {
        this.page = page;
        btn0 = new XButton(Find("btn0")!, null, () => taskProxy.Guide(data));
        btn1 = new XButton(Find("btn1")!, null, () => taskProxy.RewardTaskSubmit(data.id));
        _ = new XButton(Find("refreshBtn")!, null, ClickRefresh);
        toggleSelf = GetChild<ToggleX>("toggle")!;
        toggleSelf.SetAction((_, on) => taskProxy.ChangeWantedWatcher(on ? info : null));
        awardUI = new TaskAwardUI([.. Find("iconGroup")!.Children], [.. Find("iconTxtG")!.Children]);
        poster = new TaskNewItem(Find("poster")!);
    }

    /// <returns>False: there is nothing to show.</returns>
    public bool Show(TaskProxy tasks)
    {
        var known = tasks.rewardTask.FindAll(static task => TaskData.GetWantedTask(task.id) is not null);
        if (known.Count == 0) return false;
        pageNum = Math.Clamp(pageNum, 1, known.Count);
        page.UpdatePage(pageNum, known.Count);
        taskProxy = tasks;
        info = known[pageNum - 1];
        data = TaskData.GetWantedTask(info.id)!;

        poster.Show(data, tasks.GetIntro(info, data, data.guide));
        Write("nameTxt", tasks.GetIntro(info, data, data.name));
        Write("introTxt", tasks.GetIntro(info, data, data.intro));
        awardUI.Show(data);
        toggleSelf.Select(info.id == tasks.WantedWatchId);
        Find("doneSp")!.Active = info.status == TaskStage.Done;
        btn0.SetActive(tasks.CanGuide(data.type));
        btn0.SetMain(info.status != TaskStage.Done);
        btn1.SetActive(info.status == TaskStage.Done);
        return true;
    }

    public void TurnPage(int by)
    {
        pageNum += by;
        Redraw();
    }

    private void Redraw() => Show(taskProxy);

    private void ClickRefresh()
    {
        var id = data.id;
        void Change(bool isForced) => taskProxy.RewardTaskChange(id, Redraw, isForced);
        var loss = info.status == TaskStage.Done ? C.c("未领取的奖励也会一起失去。") + "\n" : "";
        if (!taskProxy.IsRewardChanged) Alert.Show(loss + C.c("放弃当前任务,获取一个新的悬赏任务, 确定吗？"), () => Change(false));
        else MoneyAlert.Show(loss + C.c("每日只能更换一个悬赏任务, 是否使用金币强制刷新?"), () => Change(true), null,
            C.c("刷新"), VariableData.RewardTaskCost(), CurrencyType.TYPE_TONGBAO);
    }
}
