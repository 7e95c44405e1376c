namespace Client.caribbean.promotion;

/// <summary>The name that a captain would have as a true legend, and how many players have got there.</summary>
public sealed class LegendTrueIntroUI : UIItem
{
    private Param.Upcapacity? legendTrue;   // null: the captain can't become one

    public LegendTrueIntroUI(SceneObject node) : base(node) => _ = new XButton(Find("helpBtn")!, null, () => CaribcapacityRank.Show(legendTrue!.id));

    public void Show(down.CaptainInfo captain)
    {
        legendTrue = CaptainData.GetCapacity(captain.id, CapacityType.LEGEND_TRUE);
        SetActive(legendTrue is not null);
        if (legendTrue is null) return;
        Write("nameTxt", DisStyle.GetQualityName(legendTrue.up_name, legendTrue.up_quality));
        Write("tipsTxt", Proxies.carib.GetCaptainMaster(legendTrue.id) is { } holders
            ? Txt.Format(C.c("已有{0}人获得，升阶材料增加{1}"), holders.num, CapacityModel.Surcharge(legendTrue))
            : C.c("目前尚未有玩家获得"));
    }
}
