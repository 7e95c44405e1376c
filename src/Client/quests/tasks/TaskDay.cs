namespace Client.quests.tasks;

/// <summary>Daily tasks or achievements, three to a page. Each list remembers its page.</summary>
public sealed class TaskDay : UIItem
{
    private readonly PageUI page;
    private readonly TaskDayItem[] itemList;
    private TaskProxy taskProxy = null!;   // set before anything is shown
    private bool isDay;
    private int dayPageNum = 1, pageNum = 1;

    public TaskDay(SceneObject element, PageUI page) : base(element)
    {
        this.page = page;
        itemList = [.. element.Children.Select(row => new TaskDayItem(row, Redraw))];
    }

    private ref int PageShown => ref isDay ? ref dayPageNum : ref pageNum;

    public bool ShowDay(TaskProxy tasks) => ShowList(tasks, isDay: true);

    public bool ShowAchievement(TaskProxy tasks) => ShowList(tasks, isDay: false);

    /// <returns>False: there is nothing to show.</returns>
    private bool ShowList(TaskProxy tasks, bool isDay)
    {
        taskProxy = tasks;
        this.isDay = isDay;
        Func<int, Param.Task?> rowOf = isDay ? TaskData.GetDayTask : TaskData.GetAchievement;
        var pages = (isDay ? tasks.dailyTask : tasks.achievement).Where(task => rowOf(task.id) is not null).Chunk(itemList.Length).ToList();
        if (pages.Count == 0) return false;

        PageShown = Math.Clamp(PageShown, 1, pages.Count);
        page.UpdatePage(PageShown, pages.Count);
        var shown = pages[PageShown - 1];
        for (var i = 0; i < itemList.Length; i++)
        {
            itemList[i].SetActive(i < shown.Length);
            if (i < shown.Length) itemList[i].Show(tasks, shown[i], rowOf(shown[i].id)!, isDay);
        }
        return true;
    }

    public void TurnPage(int by)
    {
        PageShown += by;
        Redraw();
    }

    private void Redraw() => ShowList(taskProxy, isDay);
}
