using System.Numerics;

namespace Client.quests.tasks;

/// <summary>The task window: story, daily tasks, bounties and achievements of the region where the player is.</summary>
public sealed class Task : Panel
{
    private const int MainTab = 0, DayTab = 1, WantedTab = 2, AchievementTab = 3, AllDoneShare = 4, Unchanged = -1;

    public static void Show(int initTab) => InitPanel<Task>("task", LayerDistance.Lv1).initTab = Math.Clamp(initTab, MainTab, AchievementTab);

    private readonly Listening listening = new();
    private int initTab;
    private TabGroup tab;
    private PageUI page;
    private ToggleX toggle;
    private Text toggleTxt;
    private TaskMain mainUI;
    private TaskDay dayUI;
    private TaskWanted wantedUI;
    private ShareBtn sharebtn;

    protected override void InitFace()
    {
        SetTitle(C.c("任务"));
        tab = new TabGroup(Find("tab"), SelectTab, Find("tabTxt"));
        tab.SetData([C.c("主线"), C.c("日常"), C.c("悬赏"), C.c("成就")]);
        page = new PageUI(Find("page"), () => TurnPage(-1), () => TurnPage(1));
        toggle = GetChild<ToggleX>("toggle");
        toggle.SetAction(OnToggleChanged);
        toggleTxt = GetChild<Text>("toggle/Label");
        mainUI = new TaskMain(Find("main"));
        dayUI = new TaskDay(Find("day"), page);
        wantedUI = new TaskWanted(Find("wanted"), page);
        sharebtn = new ShareBtn(Find("sharebtn"));
        sharebtn.SetData(AllDoneShare, 0);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        listening.To(TaskProxy.InUse, UpdateTask, TaskEvent.TASK_UPDATE);
        tab.Select(initTab, must: true);
        UpdateAlertPoint();
    }

    protected override void OnDead() => listening.Stop();

    private void UpdateTask(Event _)
    {
        tab.Select(tab.selectIdx, must: true);
        UpdateAlertPoint();
    }

    private void SelectTab(int idx)
    {
        var tasks = TaskProxy.InUse;
        var save = Proxies.save;
        page.UpdatePage(1, 1);
        page.SetActive(idx != MainTab);
        var hasTasks = idx switch
        {
            MainTab => mainUI.Show(tasks),
            DayTab => dayUI.ShowDay(tasks),
            WantedTab => wantedUI.Show(tasks),
            _ => dayUI.ShowAchievement(tasks),
        };
        mainUI.SetActive(hasTasks && idx == MainTab);
        dayUI.SetActive(hasTasks && idx is DayTab or AchievementTab);
        wantedUI.SetActive(hasTasks && idx == WantedTab);
        sharebtn.SetActive(!hasTasks && idx == DayTab);

        Find("none").Active = !hasTasks;
        Write("none/noneTxt", idx switch
        {
            MainTab => C.c("你已经完成所有任务"),
            AchievementTab => C.c("你已经完成所有成就"),
            _ when FirstLevel(idx) is var first && Proxies.player.vo.roleLevel < first => Txt.Format(C.c("贸易等级达到{0}后，每天都有新任务"), first),
            _ => C.c("你已经完成所有任务，明天再来看看吧！"),
        });

        toggle.Object.Active = idx != AchievementTab;
        toggle.Select(idx switch { MainTab => save.useMainWatch, DayTab => save.useDayWatch, _ => save.useWantedWatch });
        toggleTxt.Value = Txt.Format(C.c("在主界面显示{0}引导"), TaskType.GetModelStr(TaskType.MOLD_MAIN + idx));
    }

    /// <summary>From which daily tasks are given, or bounties.</summary>
    private static int FirstLevel(int idx) =>
        (idx == DayTab ? TaskData.dailyTask : TaskData.rewardTask).Select(static task => task.require_level.FirstOrDefault()).DefaultIfEmpty().Min();

    /// <summary>One dot, on the first tab where an award waits.</summary>
    private void UpdateAlertPoint()
    {
        var tasks = TaskProxy.InUse;
        var first = Array.FindIndex(tasks.Lists, list => tasks.GetDoneTask(list) is not null);
        var dot = Find("alertPoint");
        dot.Active = first >= 0;
        if (first < 0) return;
        var button = tab.btns[first].transform;
        var corner = new Vector2(button.Rect!.Area.Right, button.Rect.Area.Top) - dot.Rect!.Size * .7f;
        dot.WorldPosition = new Vector3(button.ToWorld(corner), dot.WorldDepth);
    }

    private void TurnPage(int by)
    {
        if (tab.selectIdx == WantedTab) wantedUI.TurnPage(by);
        else dayUI.TurnPage(by);
    }

    private void OnToggleChanged(ToggleX _, bool on)
    {
        int For(int idx) => tab.selectIdx != idx ? Unchanged : on ? 1 : 0;
        TaskProxy.InUse.ChagedWatcher(For(MainTab), For(DayTab), For(WantedTab));
    }
}
