namespace Client.caribbean.market;

/// <summary>Who has earned most in this port, today and on the days before.</summary>
[Patchable]
public sealed class CaribExchangeRank : Panel
{
    public static void Show() => InitPanel<CaribExchangeRank>("caribexchangerank", LayerDistance.Lv2);

    private CaribExRankModel pm;
    private PageUI page;
    private CaribExchangeRankItem[] itemList;

    protected override void InitFace()
    {
        pm = new CaribExRankModel(this, UpdateData);
        page = new PageUI(Find("page"), PrevHandler, NextHandler);
        itemList = [.. Find("txtG").Children.Select(static row => new CaribExchangeRankItem(row))];
    }

    protected override void OnLive() => Watch(0);

    protected override void OnDead() => pm.Clear();

    protected override void OnNewDay()
    {
        pm.Clear();
        Watch(page.pagenum);
    }

    private void PrevHandler() => Watch(page.pagenum - 1);
    private void NextHandler() => Watch(page.pagenum + 1);

    private void Watch(int day) => pm.ExWatchYY(Proxies.player.vo.zone?.cityid ?? 0, day);

    private void UpdateData(down.ExWatchYY data)
    {
        UpdatePage(data.day, data.daycount);
        foreach (var (i, item) in itemList.Index()) item.ShowData(data.ranklist.ElementAtOrDefault(i));
        Find("emptyTxt").Active = data.ranklist.Count == 0;
        SetVisible(true);
    }

    private void UpdatePage(int day, int pageCount)
    {
        Write("pageTxt", day == 0 ? C.c("今日贸易情况") : Txt.Format(C.c("{0}日前贸易情况"), day));
        page.UpdatePage(day, pageCount, min: 0);
    }
}

public sealed class CaribExchangeRankItem(SceneObject row) : UIItem(row)
{
    /// <summary>Null hides the row.</summary>
    public void ShowData(down.ExWatchYY.RankInfo? info)
    {
        SetActive(info is not null);
        if (info is null) return;
        RankMark.In(transform).Show(info.rank);
        PlayerFace.ShowFlag(transform, info.rolename);
        Write("roleTxt", DisStyle.GetRoleName(info.rolename, info.server));
        Write("profitTxt", info.profit);
        Write("numTxt", info.num);
    }
}

/// <summary>A day that was seen in this opening is shown at once, and again when the server has answered.</summary>
public sealed class CaribExRankModel(Panel window, Action<down.ExWatchYY> update) : WindowModel(window)
{
    private readonly Dictionary<int, down.ExWatchYY> pool = [];

    public void ExWatchYY(int cityid, int day)
    {
        if (pool.TryGetValue(day, out var kept)) update(kept);
        Ask<down.ExWatchYY>(new up.ExWatchYY { cityid = cityid, day = day }, answer => update(pool[answer.day] = answer));
    }

    public void Clear() => pool.Clear();
}
