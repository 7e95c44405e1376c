namespace Client.shipyard.formula;

/// <summary>Who has opened each formula first, and how many have since. It stays unseen until that is known.</summary>
public sealed class FormulaIntroTab : UIItem
{
    private readonly FormulaModel pm;
    private readonly FormulaIntroItem[] itemList;
    private readonly PageUI page;
    private bool isAwaited;

    public FormulaIntroTab(SceneObject node, FormulaModel pm) : base(node)
    {
        this.pm = pm;
        pm.rankWatchDone = WatchDone;
        itemList = [.. Find("rankG")!.Children.Select(static row => new FormulaIntroItem(row))];
        page = new PageUI(Find("page")!, PrevHandler, NextHandler);
    }

    public void Show()
    {
        isAwaited = true;
        pm.FormulaWatch();
    }

    // A ranking that comes after the player has turned to another tab must not lie over it.
    public void Close()
    {
        isAwaited = false;
        SetActive(false);
    }

    public void WatchDone()
    {
        ShowRank(page.pagenum);
        SetActive(isAwaited);
    }

    public void PrevHandler() => ShowRank(page.pagenum - 1);
    public void NextHandler() => ShowRank(page.pagenum + 1);

    private void ShowRank(int pagenum)
    {
        var shown = page.Turn(FormulaData.formula, pagenum, itemList.Length);
        foreach (var (i, row) in itemList.Index())
            if (i < shown.Count) row.Show(shown[i], GetInfo(shown[i]));
            else row.Close();
    }

    private down.FormulaWatch.RankInfo GetInfo(Param.Formula formula) => pm.rankList?.Find(info => info.id == formula.id) ?? new();
}

public sealed class FormulaIntroItem(SceneObject node) : UIItem(node)
{
    public void Show(Param.Formula formula, down.FormulaWatch.RankInfo info)
    {
        GetChild<Image>("goods")!.Picture = Proxies.res.GetRes(ItemData.Shown(formula.product).resid);
        Write("goodsTxt", FormulaTab.GoodsOf(formula));
        Write("roleTxt", info.rolename.Length == 0 ? C.c("无", "person") : DisStyle.GetRoleName(info.rolename, info.server, true, info.titleId));
        Write("numTxt", info.num);
        Write("rankTxt", info.rank < 0 ? C.c("无") : Txt.Format("{0}", info.rank));
        SetActive(true);
    }

    public void Close() => SetActive(false);
}
