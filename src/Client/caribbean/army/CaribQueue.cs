using Client.battle.teams;
using Engine.input;

namespace Client.caribbean.army;

/// <summary>The player's teams in the order in which they fight. Only the server changes it.</summary>
public sealed class CaribQueue : Panel
{
    public static void Show() => RegionOnly.Open(static () => InitPanel<CaribQueue>("queue", LayerDistance.Lv1));

    private CaribQueueItem[] itemList = [];
    private CaribQueueModel pm = null!;

    protected override void InitFace()
    {
        pm = new CaribQueueModel(RefreshQueue);
        itemList = [.. Find("rows").Children.Select((row, idx) => new CaribQueueItem(row, idx, UpAct, DownAct))];
        SetVisible(true);
    }

    protected override void OnLive() => RefreshQueue();

    public void RefreshQueue()
    {
        foreach (var (slot, item) in itemList.Index()) item.Show(TeamLook.Own(slot));
        SecondClick.Spare(Object);   // the other team stands there now, and would go back
    }

    public void UpAct(int idx) => Move([.. Order], idx, idx - 1);

    public void DownAct(int idx) => Move([.. Order, .. new int[Math.Max(0, Formation.Slots - Order.Count)]], idx, idx + 1);

    private static List<int> Order => Proxies.carib.data?.masterList2 ?? [];

    private void Move(List<int> order, int from, int to)
    {
        Log.C(ObjectUtils.Log(order));
        (order[from], order[to]) = (order[to], order[from]);
        Log.C(ObjectUtils.Log(order));
        pm.ReplaceArmy(order);
    }
}

public sealed class CaribQueueItem : TeamRow
{
    private readonly XButton upBtn, downBtn;
    private readonly TermTxt term;
    private readonly int idx;

    public CaribQueueItem(SceneObject node, int idx, Action<int> upFunc, Action<int> downFunc) : base(node, idx)
    {
        this.idx = idx;
        upBtn = new XButton(Find("upBtn")!, null, () => upFunc(idx));
        downBtn = new XButton(Find("downBtn")!, null, () => downFunc(idx));
        _ = new XButton(Find("empty")!, null, ClickHireArmy);
        term = new TermTxt(Find("body/timeTxt")!, () => Show(null));
    }

    public override void Show(down.YuanyangTeam? team)
    {
        base.Show(team);
        upBtn.SetActive(team is not null && idx > 0);
        downBtn.SetActive(team is not null && idx < Formation.Slots - 1);
        if (team is null) term.Stop();
        else term.Show(team);
    }

    private static void ClickHireArmy() => Proxies.menu.ShowArmy();
}

public sealed class CaribQueueModel(Action refreshQueue) : Model
{
    public void ReplaceArmy(List<int> masterList2) => conn.Ask<down.ReplaceArmy>(new up.ReplaceArmy { masterList2 = masterList2 }, answer =>
    {
        Proxies.carib.data?.masterList2 = answer.masterList2;
        refreshQueue();
    });
}
