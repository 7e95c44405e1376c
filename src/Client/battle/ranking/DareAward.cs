using Protocol.rules;

namespace Client.battle.ranking;

/// <summary>The daily awards of all ranks, with a tab for each band of levels.</summary>
public sealed class DareAward : Panel
{
    private const int spY = 170;

    public static void Show(int rank) => InitPanel<DareAward>("dareaward", LayerDistance.Lv2).rank = rank;

    private List<List<Param.DareAward>> bands;
    private RowList<DareAwardItem> itemList;
    private TabGroup tab;
    private int rank;

    private static int Level => Proxies.player.vo.roleLevel;

    protected override void InitFace()
    {
        var byLabel = RankAwards.Given(CampFightData.dareAward).GroupBy(static row => Txt.Format(C.c("{0}-{1}级"), row.level[0], row.level[1])).ToList();
        bands = byLabel.ConvertAll(static band => band.ToList());
        tab = new TabGroup(Find("tabGroup"), SelectHandler, Find("tabTxtG"));
        tab.SetData(byLabel.ConvertAll(static band => band.Key), 208);
        itemList = new(Find("body/view/content"), spY, static row => new DareAwardItem(row));
    }

    protected override void OnLive()
    {
        SetVisible(true);
        tab.Select(Math.Max(0, bands.FindIndex(static band => RankAwards.Holds(band[0].level, Level))), must: true);
    }

    private void SelectHandler(int idx)
    {
        var rows = bands.ElementAtOrDefault(idx) ?? [];
        itemList.Show(rows, (item, award) => item.Show(award, rank, Level));
        itemList.ToStart();
    }
}

public sealed class DareAwardItem(SceneObject row) : UIItem(row)
{
    private const int FaceSize = 100;

    private readonly List<Icon> iconList = [.. row.Find("iconG")!.Children.Select(static frame => new Icon(frame, FaceSize, FaceSize))];

    public void Show(Param.DareAward award, int rank, int lv)
    {
        var items = award.item.ConvertAll(static it => new down.UpdateItem { itemsn = it.itemsn, count = it.count });
        DisStyle.ShowAwardIcons(new AwardIconVo { iconList = iconList, items = items });
        var (first, last) = (award.rank[0], award.rank[1]);
        Write("txt", Txt.Format(C.c("第{0}名"), first == last ? first : Txt.Format("{0}-{1}", first, last)));
        Find("txt1")!.Active = Find("own")!.Active = RankAwards.IsFor(award, rank, lv);
    }
}
