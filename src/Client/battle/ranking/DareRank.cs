namespace Client.battle.ranking;

/// <summary>The whole ranking, page by page. It opens at the page that was read last.</summary>
public sealed class DareRank : Panel
{
    private const int space = 72;

    public static void Show() => InitPanel<DareRank>("dareRank", LayerDistance.Lv2);

    private readonly DareRankModel pm = new();
    private RowList<DareAllRankItem> items;
    private PageUI page;

    protected override void InitFace()
    {
        pm.rankDone = DataDone;
        items = new(Find("rows"), space, static row => new DareAllRankItem(row));
        page = new PageUI(Find("page"), () => pm.DareRankList(page.pagenum - 1), () => pm.DareRankList(page.pagenum + 1));
        page.UpdatePage(1, 1);
    }

    protected override void OnLive() => pm.DareRankList(page.pagenum);

    private void DataDone(down.DareRankList data)
    {
        items.Show(data.ranklist, static (row, info) => row.ShowData(info));
        page.UpdatePage(data.pagenum, data.pagecount);
        SetVisible(true);
    }
}

public sealed class DareAllRankItem(SceneObject row) : RankIcon(row)
{
    public void ShowData(down.DareRankList.RankInfo rankInfo)
    {
        ShowRank(rankInfo.rank);
        PlayerFace.ShowFlag(transform, rankInfo.rolename);
        Write("nameTxt", DisStyle.GetRoleName(rankInfo.rolename, rankInfo.server, titleid: rankInfo.titleId));
        Write("campTxt", CampType.GetCampName(rankInfo.campid));
        Write("campRankTxt", rankInfo.rank2);
        Find("own")!.Active = IsOwn(rankInfo.rolename, rankInfo.server);
    }
}

public sealed class DareRankModel : Model
{
    public Action<down.DareRankList>? rankDone;

    public void DareRankList(int page) => conn.Ask<down.DareRankList>(new up.DareRankList { pagenum = page }, ResultDareRankList);

    private void ResultDareRankList(down.DareRankList answer) => rankDone?.Invoke(answer);
}
