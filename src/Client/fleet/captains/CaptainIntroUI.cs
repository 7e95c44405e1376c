namespace Client.fleet.captains;

/// <summary>A captain in brief, over a &lt;captainIntro&gt;: face, stars and ship, and the way to the next star.</summary>
/// <param name="upFunc">The player wants that star.</param>
public sealed class CaptainIntroUI(SceneObject node, Action upFunc) : UIItem(node)
{
    private readonly Icon icon = node.IconAt("icon");
    private readonly XButton btn = node.OnTap("btn", upFunc);

    public void Show(down.CaptainInfo captain)
    {
        // The template's plain name, even of a captain who has been promoted.
        var name = captain.capacity == CapacityType.MASTER ? Markup.Plain(captain.name) : CaptainData.GetCommando(captain.id)?.name ?? "";
        icon.Fill(captain);
        Write("nameTxt", DisStyle.GetQualityName(name, captain.quality));
        Write("qualityTxt", Wording.GradeOf(captain.quality));
        Write("shipTxt", Wording.ShipOf(captain));
        btn.SetActive(captain.quality < QualityType.QUALITY5);
    }
}
