using Client.quests;

namespace Client.mainui.tracker;

/// <summary>The card of one tracked task.</summary>
public sealed class MainTaskItem : UIItem
{
    /// <summary>The present on a finished card, which lies over the first line.</summary>
    private const float PresentWidth = 50;

    private readonly int model;
    private readonly Action? clickAct;
    private readonly float introWidth;
    /// <summary>In port one line must do: below lies the own ship.</summary>
    public static bool IsShort => Proxies.scene.currScene == SceneName.City;

    /// <summary>The story's card is called by its name, so it always shows it.</summary>
    private bool HasTitle => !IsShort || model == TaskType.MOLD_MAIN;

    private (TaskProxy Proxy, down.TaskInfo Info, Param.Task Data)? shown;   // null: the card is closed

    /// <param name="model">Which list it follows: TaskType.MOLD_…</param>
    /// <param name="clickAct">After every tap.</param>
    public MainTaskItem(SceneObject element, int model, Action? clickAct) : base(element)
    {
        (this.model, this.clickAct) = (model, clickAct);
        introWidth = Find("intro")!.Rect!.Size.X;
        UseClick();
    }

    public void Show(TaskProxy proxy, down.TaskInfo info, Param.Task data)
    {
        shown = (proxy, info, data);
        var title = TaskType.GetModelStr(model);
        var intro = proxy.GetGuide(info, data);
        if (model != TaskType.MOLD_MAIN) title += " " + Style.SetColor(Txt.Format(C.c("(剩{0}个)"), proxy.GetTaskNumByModel(model)), Style.normal);
        var isDone = info.status == TaskStage.Done;
        Write("title", title);
        var room = Find("intro")!.Rect!;
        room.Size = room.Size with { X = isDone && !HasTitle ? introWidth - PresentWidth : introWidth };
        Write("intro", isDone ? Style.SetColor(intro, Style.extra) : intro);
        Find("title")!.Active = HasTitle;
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
            case (TaskStage.Running, _):
                proxy.Guide(data);
                if (model == TaskType.MOLD_MAIN && Proxies.player.IsNewbie()) Core.CallLater(Proxies.dialog.ShowAround);
                break;
            case (TaskStage.Done, TaskType.MOLD_MAIN): proxy.MainTaskSubmit(); break;
            case (TaskStage.Done, TaskType.MOLD_DAILY): proxy.DailyTaskSubmit(info.id); break;
            case (TaskStage.Done, TaskType.MOLD_WANTED): proxy.RewardTaskSubmit(info.id); break;
        }
        clickAct?.Invoke();
    }
}
