using Engine.input;

namespace Client.quests.tasks;

/// <summary>New bounties, pinned over the whole screen two at a time. Each tap brings the next pair.</summary>
public sealed class TaskNew : MonoWapper, IPointerClick
{
    private const float FirstOfTwo = -250;

    /// <summary>Announces those that are new, and takes that mark from them.</summary>
    /// <param name="done">After the last one, or at once if none is new.</param>
    public static void Show(List<down.TaskInfo> rewardTask, Action? done)
    {
        var news = rewardTask.FindAll(static task => task.isNew && TaskData.GetWantedTask(task.id) is not null);
        rewardTask.ForEach(static task => task.isNew = false);
        if (news.Count == 0) done?.Invoke();
        else GetView("module/tasknew", Core.uiCanvas.gameObject).Add(new TaskNew(news, done));
    }

    /// <summary>The back key does what a tap does.</summary>
    /// <returns>False: none are shown, or a window lies over them.</returns>
    public static bool TurnNext()
    {
        if (Core.uiCanvas.gameObject.GetBelow<TaskNew>().FirstOrDefault() is not { isActive: true, isOver: false } news) return false;
        if (Panel.Front?.Object.SiblingIndex > news.Object.SiblingIndex) return false;
        news.Trun();
        return true;
    }

    private readonly List<down.TaskInfo> taskList;
    private readonly Action? done;
    private TaskNewItem[] itemList = [];
    private Delay delay = null!;   // from the start on
    private int idx;
    private bool isOver;

    private TaskNew(List<down.TaskInfo> taskList, Action? done) => (this.taskList, this.done) = (taskList, done);

    protected override void InitStart()
    {
        itemList = [new(Find("task0")), new(Find("task1"))];
        delay = new Delay(Object.Add<MonoFrameObject>());
    }

    protected override void OnActive()
    {
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, ClearData);
        idx = 0;
        Trun();
        Proxies.sound.ShowSound(SoundType.m15);
    }

    protected override void Disabled() => Proxies.player.RemoveEventListener(PlayerEvent.CLEAR_DATA, ClearData);

    private void ClearData(Event _) => Object.Destroy();

    public void PointerClick(PointerEvent e)
    {
        if (isActive && !isOver) Trun();
    }

    private void Trun()
    {
        if (idx < taskList.Count)
        {
            ShowAni([.. taskList.Skip(idx).Take(itemList.Length)]);
            idx += itemList.Length;
            SecondClick.Spare(Object);
            return;
        }
        isOver = true;
        Object.Destroy();
        done?.Invoke();
    }

    private void ShowAni(down.TaskInfo[] list)
    {
        delay.ClearTimeOut();
        foreach (var item in itemList) item.SetActive(false);
        foreach (var (k, (item, info)) in itemList.Zip(list).Index())
        {
            var data = TaskData.GetWantedTask(info.id)!;
            item.Announce(data, TaskProxy.InUse.GetIntro(info, data, data.intro));
            delay.SetTimeOut(() => item.SetActive(true), .1f + .2f * k);
        }
        var first = itemList[0].rect!;
        first.AnchoredPosition = first.AnchoredPosition with { X = list.Length == 1 ? 0 : FirstOfTwo };
    }
}
