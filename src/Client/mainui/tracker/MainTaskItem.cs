using Client.quests;
using Engine.input;

namespace Client.mainui.tracker;

/// <summary>The card of one tracked task.</summary>
public sealed class MainTaskItem : UIItem
{
    private readonly int model;
    private readonly Action? clickAct;
    private (TaskProxy Proxy, down.TaskInfo Info, Param.Task Data)? shown;   // null: the card is closed

    /// <param name="model">Which list it follows: TaskType.MOLD_…</param>
    /// <param name="clickAct">After every tap.</param>
    public MainTaskItem(SceneObject element, int model, Action? clickAct) : base(element)
    {
        (this.model, this.clickAct) = (model, clickAct);
        UseClick();
    }

    public void Show(TaskProxy proxy, down.TaskInfo info, Param.Task data)
    {
        if (shown?.Info.id != info.id && info.status != TaskStage.Done) SecondClick.Spare(transform);
        shown = (proxy, info, data);
        var title = TaskType.GetModelStr(model);
        var intro = proxy.GetIntro(info, data, data.guide);
        if (model != TaskType.MOLD_MAIN) title += " " + Style.SetColor(Txt.Format(C.c("(剩{0}个)"), proxy.GetTaskNumByModel(model)), Style.normal);
        var isDone = info.status == TaskStage.Done;
        Write("title", title);
        Write("intro", isDone ? Style.SetColor(intro, Style.extra) : intro);
        Find("doneAni")!.Active = isDone;
        SetActive(true);
    }

    public void Close()
    {
        shown = null;
        SetActive(false);
    }

    public override void OnClickHandler()
    {
        if (shown is not var (proxy, info, data)) return;
        switch (info.status, model)
        {
            case (TaskStage.Running, _): proxy.Guide(data); break;
            case (TaskStage.Done, TaskType.MOLD_MAIN): proxy.MainTaskSubmit(); break;
            case (TaskStage.Done, TaskType.MOLD_DAILY): proxy.DailyTaskSubmit(info.id); break;
            case (TaskStage.Done, TaskType.MOLD_WANTED): proxy.RewardTaskSubmit(info.id); break;
        }
        clickAct?.Invoke();
    }
}
