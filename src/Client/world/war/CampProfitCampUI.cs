namespace Client.world.war;

/// <summary>One camp's column of the trade war.</summary>
public sealed class CampProfitCampUI : UIItem
{
    private readonly PageUI page;
    private readonly CampProfitRoleItem[] list;
    private readonly Action<int, int> watch;

    public int camp { get; }

    /// <param name="watch">Asks for a camp's page.</param>
    public CampProfitCampUI(int camp, SceneObject column, SceneObject pager, SceneObject pagerTxt, Action<int, int> watch) : base(column)
    {
        (this.camp, this.watch) = (camp, watch);
        Write("campTxt", CampType.GetCampName(camp));
        page = new PageUI(pager, () => watch(camp, page!.pagenum - 1), () => watch(camp, page!.pagenum + 1), txtT: pagerTxt);
        list = [.. Find("list")!.Children.Select(static row => new CampProfitRoleItem(row))];
        Show(new down.CampProfitWatch());
    }

    public void AskAgain() => watch(camp, page.pagenum);

    public void Show(down.CampProfitWatch data)
    {
        page.UpdatePage(data.pagenum, data.pagecount);
        Write("moneyTxt", data.profit);
        for (var i = 0; i < list.Length; i++)
        {
            list[i].SetActive(i < data.ranklist.Count);
            if (i < data.ranklist.Count) list[i].Show(data.ranklist[i]);
        }
    }
}

/// <summary>One trader of a ranking.</summary>
public sealed class CampProfitRoleItem(SceneObject node) : UIItem(node)
{
    public void Show(down.CampProfitWatch.RankInfo info)
    {
        RankMark.In(transform).Show(info.rank);
        PlayerFace.ShowFlag(transform, info.name);
        Write("roleTxt", DisStyle.GetRoleName(info.name, info.server));
        Write("moneyTxt", info.money);
    }
}
