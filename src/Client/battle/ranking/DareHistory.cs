namespace Client.battle.ranking;

/// <summary>The player's latest ranking matches, to be watched again.</summary>
public sealed class DareHistory : Panel
{
    private const int space = 76, MostRecords = 10;

    /// <param name="texts">The newest first.</param>
    public static void Show(List<down.Fsa> texts, DareModel pm)
    {
        var panel = InitPanel<DareHistory>("dareHistory", LayerDistance.Lv2);
        panel.texts = [.. texts.Take(MostRecords)];
        panel.pm = pm;
    }

    private List<down.Fsa> texts = [];
    private DareModel pm;
    private RowList<DareHistoryItem> items;

    protected override void InitFace() => items = new(Find("rows"), space, row => new DareHistoryItem(row, WatchFight));

    protected override void OnLive()
    {
        SetVisible(true);
        items.Show(texts, static (row, fsa) => row.Show(fsa));
        Find("emptyTxt").Active = texts.Count == 0;
    }

    private void WatchFight(string sid) => pm.FightWatch(sid);
}

public sealed class DareHistoryItem : UIItem
{
    private down.Fsa fsa = new();

    public DareHistoryItem(SceneObject row, Action<string> watchFunc) : base(row) => _ = new XButton(Find("btn")!, null, () => watchFunc(fsa.sid));

    public void Show(down.Fsa fsa)
    {
        this.fsa = fsa;
        Write("txt", Proxies.notice.GetFsa(fsa));
    }
}
