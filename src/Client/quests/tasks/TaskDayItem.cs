namespace Client.quests.tasks;

/// <summary>One daily task or achievement.</summary>
/// <param name="tracked">The player has chosen another task for the main screen, so the other rows' marks are wrong.</param>
public sealed class TaskDayItem(SceneObject row, Action tracked) : UIItem(row)
{
    private readonly XButton btn = new(row.Find("btn")!), btnOk = new(row.Find("btnOk")!);
    private readonly ToggleX toggle = row.Find("s")!.Get<ToggleX>()!;
    private readonly TaskAwardUI awardUI = new([.. row.Find("iconGroup")!.Children]);

    public void Show(TaskProxy tasks, down.TaskInfo info, Param.Task data, bool isDay)
    {
        var isRunning = info.status == TaskStage.Running;
        Write("nameTxt", data.name);
        Write("progressTxt", isRunning ? tasks.GetIntro(info, data, data.guide) : "");
        Write("intro", tasks.GetIntro(info, data, data.intro));
        awardUI.Show(data);
        Find("doneSp")!.Active = !isRunning;

        Find("face")!.Active = !isDay;
        if (!isDay) GetChild<Image>("face")!.Picture = Proxies.res.GetRes(data.resid);
        toggle.Object.Active = isDay;
        toggle.Select(info.id == tasks.DayWatchId);
        toggle.SetAction((_, on) =>
        {
            tasks.ChangeDayWatcher(on ? info : null);
            tracked();
        });

        btn.SetActive(isRunning && tasks.CanGuide(data.type));
        btn.SetAction(() => tasks.Guide(data));
        btnOk.SetActive(info.status == TaskStage.Done);
        btnOk.SetAction(isDay ? () => tasks.DailyTaskSubmit(data.id) : () => tasks.AchievementSubmit(data.id));
    }
}
