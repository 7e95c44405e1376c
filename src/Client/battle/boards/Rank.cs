namespace Client.battle.boards;

/// <summary>The realm's five leaderboards, a page at a time.</summary>
public sealed class Rank : Panel
{
    private sealed record Board(string Label, int Type, string[] Titles);

    private static Board[] Boards =>
    [
        new(C.c("战力排名"), RankType.Power, [C.c("玩家"), C.c("战力"), C.c("最强船只"), C.c("最强船长"), C.c("等级")]),
        new(C.c("贸易排名"), RankType.Trade, [C.c("玩家"), C.c("战力"), C.c("累计获利"), C.c("舰队货舱数"), C.c("等级")]),
        new(C.c("战斗排名"), RankType.Battles, [C.c("玩家"), C.c("战力"), C.c("公海PK次数"), C.c("救援次数"), C.c("胜率")]),
        new(C.c("船只排名"), RankType.Ships, [C.c("船只"), C.c("战力"), C.c("所属玩家"), C.c("船长"), C.c("等级")]),
        new(C.c("船长排名"), RankType.Captains, [C.c("船长"), C.c("战力"), C.c("所属玩家"), C.c("技能"), C.c("等级")]),
    ];

    public static void Show(int initTab) => InitPanel<Rank>("rank", LayerDistance.Lv1).initTab = initTab;

    private readonly RankModel pm = new();
    private List<RankItemUI> rankList;
    private TabGroup tab;
    private PageUI page;
    private int initTab, currType;
    private int myPage;   // 0: the player isn't on this board

    protected override void InitFace()
    {
        SetTitle(C.c("排名", "title"));
        pm.rankDone = RankDone;
        tab = new TabGroup(Find("tab"), SelectTab, Find("tabTxt"));
        tab.SetData([.. Boards.Select(static board => board.Label)], 224);
        rankList = [.. Find("txtListG").Children.Select(static row => new RankItemUI(row))];
        page = new PageUI(Find("page"), () => pm.RankList(currType, page.pagenum - 1), () => pm.RankList(currType, page.pagenum + 1));
        _ = new XButton(Find("myBtn"), null, ClickMy);
    }

    protected override void OnLive() => tab.Select(initTab >= 0 && initTab < tab.labelList.Count ? initTab : 0, must: true);

    private void SelectTab(int index)
    {
        var board = Boards[index];
        currType = board.Type;
        pm.RankList(currType, 1);
        string[] titles = [C.c("排名"), .. board.Titles, C.c("势力"), C.c("操作")];
        foreach (var (label, title) in Find("titleG").Children.Zip(titles)) label.Get<Text>()!.Value = title;
    }

    private void RankDone(down.RankList data)
    {
        myPage = data.userorder > 0 ? (data.userorder - 1) / rankList.Count + 1 : 0;
        page.UpdatePage(data.pagenum, data.pagecount);
        rankList.Show(data.ranklist, (row, info) => row.ShowData(info, data.type));
        SetVisible(true);
    }

    private void ClickMy()
    {
        if (myPage > 0) pm.RankList(currType, myPage);
        else Alert.ShowNotice(C.c("你暂未进入排名"));
    }
}

public sealed class RankModel : Model
{
    public Action<down.RankList>? rankDone;

    public void RankList(int type, int pagenum) =>
        conn.Ask<down.RankList>(new up.RankList { type = type, pagenum = pagenum }, ResultRankList);

    private void ResultRankList(down.RankList answer) => rankDone?.Invoke(answer);
}
