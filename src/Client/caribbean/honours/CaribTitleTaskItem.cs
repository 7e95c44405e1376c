using Client.quests;
using static Protocol.codes.TitleGoal;

namespace Client.caribbean.honours;

/// <summary>One thing that a title asks for. A tap leads to where it is done.</summary>
public sealed class CaribTitleTaskItem : UIItem
{
    private readonly Action clickExit;
    private readonly Icon icon;
    private Param.Task data = new();

    /// <param name="clickExit">Hides the view.</param>
    public CaribTitleTaskItem(SceneObject row, Action clickExit) : base(row)
    {
        this.clickExit = clickExit;
        icon = new Icon(Find("icon")!, 84, 84);
        _ = new XButton(row, null, Go);
        SetActive(false);
    }

    private int P0 => data.param.ElementAtOrDefault(0);

    /// <summary>Null hides the row, and so does a task that the table lacks.</summary>
    public void Show(down.TaskInfo? info)
    {
        var task = YuanyangData.GetTitleTask(info?.id ?? 0);
        SetActive(task is not null);
        if (task is null) return;
        data = task;
        icon.ShowRes(task.resid);
        Write("titleTxt", task.name);
        Write("introTxt", Subject() is { } subject ? Txt.Format(task.intro, subject, task.param.ElementAtOrDefault(1)) : "");
        var isDone = info!.status == TaskStage.Done;
        Find("gou")!.Active = isDone;
        Find("numTxt")!.Active = !isDone;
        Write("numTxt", Txt.Format("{0}/{1}", info.num, TargetOf(task)));
    }

    /// <summary>Null: the type is unknown.</summary>
    private object? Subject() => data.type switch
    {
        Arms or Loads => CityData.GetCityById(P0)?.name ?? "",
        Badge => ItemData.Shown(YuanyangData.GetBadge(P0)?.product ?? 0).name,
        Victories => P0,
        VictoriesInDan => YuanyangData.GetTT(P0)?.name ?? "",
        Ship => ShipData.GetShipById(P0)?.name ?? "",
        _ => null,
    };

    private void Go()
    {
        var menu = Proxies.menu;
        if (data.type is Arms or Loads or Victories or VictoriesInDan) clickExit();
        switch (data.type)
        {
            case Arms: TaskProxy.InPort(P0, () => menu.ShowGovernor(P0)); break;
            case Loads: TaskProxy.InPort(P0, menu.ShowCaribExchange); break;
            case Badge: menu.ShowJewellery(YuanyangData.formulaBadge.ToList().FindIndex(badge => badge.id == P0)); break;
            case Victories or VictoriesInDan: menu.ShowTianti(); break;
        }
    }
}
