namespace Client.shipyard.legends;

/// <summary>The race for a legendary ship. It stays unseen until its first page has come.</summary>
public sealed class FactoryRank21UI : UIItem
{
    private readonly Factory21Model pm;
    private readonly PageUI page;
    private readonly FactoryRank21UIItem[] rows;
    private bool change;

    public FactoryRank21UI(SceneObject node, Factory21Model pm) : base(node)
    {
        this.pm = pm;
        pm.progressDone = ProgressDone;
        rows = [.. Find("rowG")!.Children.Select(static row => new FactoryRank21UIItem(row))];
        page = new PageUI(Find("page")!, () => Page(page!.pagenum - 1), () => Page(page!.pagenum + 1));
    }

    public void Show(bool change)
    {
        this.change = change;
        SetActive(false);
        Page(1);
    }

    public void Page(int pagenum) => pm.ComposeProgressYY(pagenum, change);

    private void ProgressDone(down.ComposeProgressYY answer)
    {
        page.UpdatePage(answer.pagenum, answer.pagecount);
        foreach (var (i, row) in rows.Index()) row.Show(answer.ranklist.ElementAtOrDefault(i));
        SetActive(true);
    }
}

public sealed class FactoryRank21UIItem(SceneObject node) : UIItem(node)
{
    /// <param name="info">Null hides the row.</param>
    public void Show(down.ComposeProgressYY.RankInfo? info)
    {
        SetActive(info is not null);
        if (info is null) return;
        Write("rankTxt", info.rank);
        Write("nameTxt", DisStyle.GetRoleName(info.rolename, info.server));
        Write("progressTxt", info.num > 0 ? Txt.Format(C.c("{0}艘"), info.num) : Txt.Format("{0}%", info.progress));
    }
}
