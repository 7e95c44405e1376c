namespace Client.fleet;

/// <summary>A captain on a card of their stars, with the name on its plate.</summary>
public sealed class HeroCard(SceneObject node) : UIItem(node)
{
    public void Show(down.CaptainInfo captain) => Show(BodyOf(captain), captain.quality, Wording.NameOf(captain));

    /// <summary>The player's own record names only a head.</summary>
    public static string BodyOf(down.CaptainInfo captain) => captain.capacity == CapacityType.MASTER ? ResidData.GetLeadBody(captain.resid) : captain.resid;

    public void Show(Param.Commando template) =>
        Show(template.bodyresid.Length > 0 ? template.bodyresid : ResidData.GetLead(template.sex), template.quality, Wording.NameOf(template));

    public void Show(string resid, int quality, string name)
    {
        var card = $"card/k{Math.Clamp(quality, QualityType.QUALITY1, QualityType.QUALITY7)}";
        Lay(Pictures.Find(card + "_ground"), Proxies.res.GetRes(resid), Pictures.Find(card + "_frame"), name);
    }

    /// <summary>Face down: a place that nobody has taken.</summary>
    public void ShowBack(string note)
    {
        Lay(Pictures.Find("card/k1_back"), null, null, "");
        Write("noteTxt", note);
    }

    private void Lay(Picture? ground, Picture? body, Picture? frame, string name)
    {
        ImageAt("ground").Picture = ground;
        ImageAt("body").Picture = body;
        ImageAt("frame").Picture = frame;
        Write("nameTxt", name);
        Write("noteTxt", "");
    }

    private Image ImageAt(string path) => transform.At(path).Get<Image>()!;
}
