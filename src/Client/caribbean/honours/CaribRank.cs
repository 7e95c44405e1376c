namespace Client.caribbean.honours;

/// <summary>The region's rankings: cards for the first four of a page, rows for the others.</summary>
public sealed class CaribRank : Panel
{
    private static readonly (string Label, int Type, string Column)[] Tabs =
        [("战力榜", CaribRankType.Power, "战力"), ("财富榜", CaribRankType.Wealth, "银币"), ("今日获利", CaribRankType.Today, "银币")];

    public static void Show() => InitPanel<CaribRank>("carib/caribRank", LayerDistance.Lv1);

    private CaribRankModel pm;
    private TabGroup tab;
    private PageUI page;
    private CaribRankItem[] slots;
    private TitleFace titleFace;

    protected override void InitFace()
    {
        pm = new CaribRankModel(this, RefreshRank);
        page = new PageUI(Find("page"), () => GetRank(page.pagenum - 1), () => GetRank(page.pagenum + 1));
        tab = new TabGroup(Find("mainTab"), _ => GetRank(page.pagenum), Find("mainTabTxt"));
        tab.SetData([.. Tabs.Select(static it => C.c(it.Label))]);
        var rankTop4List = Find("nameG").Children.Select((_, i) => new CaribRankItemTop4(group => Find($"{group}/{i}")));
        var rankList = Find("rowG").Children.Select(static row => new CaribRankItemAfter4(row));
        slots = [.. rankTop4List, .. rankList];
        titleFace = new TitleFace(Find("titleName"), Find("titleBg"));
        titleFace.Show(0, enabled: true);
    }

    protected override void OnLive() => tab.Select(0, must: true);

    protected override void OnNewDay() => GetRank(page.pagenum);

    private void GetRank(int pagenum)
    {
        var (_, type, column) = Tabs[tab.selectIdx];
        Write("t2", Phrases.Label(C.c(column)));
        Find("powerUI").Active = type == CaribRankType.Power;
        Find("moneyUI").Active = type != CaribRankType.Power;
        pm.RankListYY(type, pagenum);
    }

    private void RefreshRank(down.RankListYY data)
    {
        foreach (var (i, slot) in slots.Index())
        {
            if (i < data.ranklist.Count) slot.Show(data.ranklist[i]);
            else slot.Close();
        }
        if (data.ranklist is [var leader, ..]) titleFace.Show(leader.titleId, enabled: true);
        Write("myTxt", Txt.Format(C.c("我的排名:{0}"), data.userorder));
        page.UpdatePage(data.pagenum, data.pagecount);
        SetVisible(true);
    }
}

public sealed class CaribRankModel(Panel window, Action<down.RankListYY> refreshRank) : WindowModel(window)
{
    public void RankListYY(int type, int pagenum) => Ask(new up.RankListYY { type = type, pagenum = pagenum }, refreshRank);
}
