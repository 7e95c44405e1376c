namespace Client.quests.tasks;

/// <summary>The story's present step, as old Tom tells it.</summary>
public sealed class TaskMain : UIItem
{
    private const string OldTom = "captain_304";

    private readonly XButton btn0, btn1;
    private readonly TaskAwardUI awardUI;

    public TaskMain(SceneObject element) : base(element)
    {
        btn0 = new XButton(Find("btn0")!);
        btn1 = new XButton(Find("btn1")!);
        awardUI = new TaskAwardUI([.. Find("iconGroup")!.Children], [.. Find("iconTxtG")!.Children]);
    }

    /// <returns>False: there is nothing to show.</returns>
    public bool Show(TaskProxy tasks)
    {
        if (tasks.mainTask is not { } info || TaskData.GetMainTask(info.id) is not { } data) return false;
        GetChild<Image>("face")!.Picture = Proxies.res.GetRes(OldTom);
        Write("nameTxt", data.name);
        Write("introTxt", tasks.GetIntro(info, data, data.intro));
        awardUI.Show(data);
        btn0.SetActive(info.status == TaskStage.Running);
        btn0.SetAction(() => tasks.Guide(data));
        btn1.SetActive(info.status == TaskStage.Done);
        btn1.SetAction(tasks.MainTaskSubmit);
        return true;
    }
}
