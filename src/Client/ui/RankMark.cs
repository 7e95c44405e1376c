namespace Client.ui;

/// <summary>A place in a ranking. The first three wear a medal in place of their number.</summary>
public sealed class RankMark(SceneObject number, SceneObject medal)
{
    private static readonly string[] Medals = [ResidData.btnRank1, ResidData.btnRank2, ResidData.btnRank3];

    /// <summary>Of a row that has both as its children "rankTxt" and "medal".</summary>
    public static RankMark In(SceneObject row) => new(row.Find("rankTxt")!, row.Find("medal")!);

    /// <summary>0 shows nothing.</summary>
    public void Show(int rank)
    {
        var won = Medals.ElementAtOrDefault(rank - 1);
        medal.Active = won is not null;
        number.Active = rank > Medals.Length;
        if (won is not null) medal.Get<Image>()!.Picture = Proxies.res.LoadSprite(ResidData.btnBody, won);
        number.Get<Text>()!.Value = Txt.Format("{0}", rank);
    }
}
