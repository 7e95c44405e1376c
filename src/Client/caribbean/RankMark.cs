namespace Client.caribbean;

/// <summary>A place in a ranking. The first three wear a rosette in place of their number.</summary>
public sealed class RankMark(SceneObject number, SceneObject rosette)
{
    private const int Rosettes = 3;

    /// <summary>0 shows nothing.</summary>
    public void Show(int rank)
    {
        rosette.Active = rank is >= 1 and <= Rosettes;
        number.Get<Text>()!.Value = rank > Rosettes ? Txt.Format("{0}", rank) : "";
        if (rosette.Active) rosette.Get<Image>()!.Picture = Pictures.Get("honour/place" + rank);
    }

    /// <summary>Of a row that has both as its children "rankTxt" and "medal".</summary>
    public static RankMark In(SceneObject row) => new(row.Find("rankTxt")!, row.Find("medal")!);
}
