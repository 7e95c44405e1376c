namespace Client.caribbean.ladder;

/// <summary>The week's awards on one sheet, from the tables alone. No button leads here.</summary>
public sealed class TiantiAward : Panel
{
    public static void Show() => InitPanel<TiantiAward>("carib/tiantiAward", LayerDistance.Lv1);

    private static readonly int[] qualitys = [5, 4, 3, 2];

    /// <summary>A band that ends beyond this is for everybody else.</summary>
    private const int Countless = 9999;

    protected override void InitFace()
    {
        new ScrollText(Find("introTxt")).SetText(TextData.GetTxt(TextData.TIANTI_RULE));
        foreach (var (row, dan) in Find("dans").Children.Zip(qualitys.Select(YuanyangData.GetDanByQuality)))
        {
            row.Active = dan is not null;
            if (dan is not null) Fill(row, dan.id, dan.name, dan.season_item);
        }
        foreach (var (i, row) in Find("top").Children.Index())
        {
            var band = YuanyangData.ttDiamond.ElementAtOrDefault(i);
            row.Active = band is not null;
            if (band is not null) Fill(row, TiantiRankFace.Diamond, Ranks(band.rank), band.season_item);
        }
        SetVisible(true);
    }

    private static void Fill(SceneObject row, int dan, string caption, List<Param.ItemCount> items)
    {
        new TiantiRankFace(row.Find("badge")!).ShowRank(dan);
        row.Write("txt", caption);
        new PrizeRow(row.Find("icons")!).Show(items);
        row.Find("noneTxt")!.Active = items.Count == 0;
    }

    private static string Ranks(List<int> band) => Txt.Format(band[0] == band[1] ? "{0}" : band[1] > Countless ? "{0}+" : C.c("{0}~{1}"), band[0], band[1]);
}
