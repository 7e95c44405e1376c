namespace Client.fleet.pub;

/// <summary>Orders many refreshes of the pub at once, until a captain of the wanted stars comes.</summary>
public sealed class HireAutoRefresh : Panel
{
    private static readonly int[] qualityList = [QualityType.QUALITY3, QualityType.QUALITY4, QualityType.QUALITY5];
    private static readonly int[] numList = [30, 50, 100, 500, 1000, 2000, 5000, 10000];

    public static void Show(HireModel pm) => InitPanel<HireAutoRefresh>("hireAutoRefresh", LayerDistance.Lv2).pm = pm;

    private HireModel pm = new();
    private PageUI page;
    private ToggleX[] tgList;

    private int Num => numList[page.pagenum - 1];

    protected override void InitFace()
    {
        SetTitle(C.c("自动刷新"));
        tgList = [.. qualityList.Select((_, i) => GetChild<ToggleX>("group/" + i))];
        foreach (var (toggle, quality) in tgList.Zip(qualityList))
        {
            toggle.Object.Write("txt", DisStyle.GetQualityName(Txt.Format(C.c("刷出{0}船长为止"), QualityType.GetQualityStr(quality, true)), quality));
            toggle.Object.Write("starsTxt", Wording.Stars(quality));
            toggle.SetAction((tapped, _) => Choose(tapped));
        }
        Choose(tgList[0]);
        Write("tipsTxt", string.Join("\n",
            Txt.Format(C.c("每次刷新消耗{0}金币"), VariableData.PubNumCost()),
            C.c("刷出目标船长后自动停止"),
            Txt.Format(C.c("选择{0}次时,必出{1}船长"), Wording.Judged(numList[^1], isMet: true), DisStyle.GetQualityStr(QualityType.QUALITY5, true))));
        page = new PageUI(Find("page"), fastFunc: PageHandler);
        page.UpdatePage(1, numList.Length);
        PageHandler();
        Object.OnTap("btn", ClickRefresh);
        SetVisible(true);
    }

    protected override void OnLive() => Write("freeTxt", Txt.Format(C.c("今日免费次数:{0}"), HireModel.Free));

    protected override void OnNewDay() => OnLive();

    /// <summary>One of them is always on.</summary>
    private void Choose(ToggleX chosen)
    {
        foreach (var toggle in tgList) toggle.Select(toggle == chosen);
    }

    private void PageHandler()
    {
        Write("numTxt", Num);
        Find("ani").Active = Num == numList[^1];
    }

    private void ClickRefresh()
    {
        if (Proxies.player.Tongbao < (long)VariableData.PubNumCost() * (Num - HireModel.Free)) Alert.ShowNotice(C.c("金币不足"));
        else pm.AutoRefreshPub(qualityList[Array.FindIndex(tgList, static toggle => toggle.isOn)], Num);
    }
}
