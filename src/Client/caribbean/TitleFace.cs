namespace Client.caribbean;

/// <summary>A Caribbean title by its number: name, band, and where there is room its arms. One that isn't owned is grey.</summary>
/// <param name="badge">Null: no arms.</param>
public sealed class TitleFace(SceneObject name, SceneObject bg, SceneObject? badge = null)
{
    private const string Bands = "ui/lang/加勒比爵位", Arms = "ui/爵位图标";

    /// <param name="titleId">0: no title, nothing is shown.</param>
    public void Show(int titleId, bool enabled)
    {
        Show(name, titleId, enabled, static id => Proxies.lang.GetSprite("0", "title" + id));
        Show(bg, titleId, enabled, static id => Proxies.res.LoadSprite(Bands, "bg_" + id));
        if (badge is not null) Show(badge, titleId, enabled, static id => Proxies.res.LoadSprite(Arms, "爵位图标_" + id));
    }

    private static void Show(SceneObject part, int titleId, bool enabled, Func<int, Picture?> find)
    {
        part.Active = titleId != 0;
        if (titleId == 0 || part.Get<Image>() is not { } image) return;
        image.Picture = find(titleId);
        Style.SetGray(image, !enabled);
    }
}
