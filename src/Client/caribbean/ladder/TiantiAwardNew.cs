namespace Client.caribbean.ladder;

/// <summary>What the week brings: to each rank of diamond, and to each other dan.</summary>
public sealed class TiantiAwardNew : Panel
{
    public static void Show() => InitPanel<TiantiAwardNew>("carib/tiantiAwardNew", LayerDistance.Lv1);

    private TiantiAwardModel pm = null!;
    private TabGroup tab = null!;
    private TiantiTopGroup topGroup = null!;
    private TiantiOtherGroup otherGroup = null!;

    protected override void InitFace()
    {
        pm = new TiantiAwardModel(RefreshTopRank);
        new ScrollText(Find("introTxt")).SetText(TextData.GetTxt(TextData.TIANTI_RULE));
        topGroup = new(Find("topGroup"));
        otherGroup = new(Find("otherGroup"));
        tab = new TabGroup(Find("mainTab"), SelectTab);
        tab.SetData([C.c("钻石"), C.c("白金"), C.c("黄金"), C.c("白银"), C.c("青铜")]);
    }

    protected override void OnLive() => pm.TiantiWatch();

    private void RefreshTopRank(down.TiantiWatch data)
    {
        SetVisible(true);
        new TiantiRankFace(Find("myDanFace")).ShowRank(data.dan);
        Write("myPointTxt", data.point);
        topGroup.RefreshTopRank(data);
        otherGroup.RefreshData(data);
        tab.Select(0, must: true);
    }

    private void SelectTab(int idx)
    {
        topGroup.SetActive(idx == 0);
        otherGroup.SetActive(idx > 0);
        if (idx > 0) otherGroup.ShowDan(TiantiRankFace.Diamond - idx);
    }
}

/// <summary>The page of a dan below diamond.</summary>
public sealed class TiantiOtherGroup(SceneObject node) : UIItem(node)
{
    private readonly TiantiRankFace danFace = new(node.Find("danIcon")!);
    private readonly PrizeRow prize = new(node.Find("iconG")!);
    private List<down.IdNum> people = [];

    public void RefreshData(down.TiantiWatch data) => people = data.people;

    public void ShowDan(int dan)
    {
        var row = YuanyangData.GetTT(dan);
        danFace.ShowRank(dan);
        Write("danTitleTxt", Txt.Format(C.c(dan == TiantiRankFace.Bronze ? "{0}段位没有奖励" : "{0}段位奖励"), row?.name ?? ""));
        Write("pointTxt", row?.point is [var lowest, var highest] ? Txt.Format(C.c("{0}~{1}"), lowest, highest) : "");
        Write("numTxt", Txt.Format(C.c("共有{0}人在此段位"), people.FindLast(count => count.id == dan)?.num ?? 0));
        prize.Show(row?.season_item);
    }
}
