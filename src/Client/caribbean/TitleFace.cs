namespace Client.caribbean;

/// <summary>A Caribbean title by its number: name, band, and where there is room its arms. One that isn't owned is grey.</summary>
/// <param name="badege">Null: no arms.</param>
public sealed class TitleFace(SceneObject name, SceneObject bg, SceneObject? badege = null)
{
    private const string Bands = "ui/lang/加勒比爵位", Arms = "ui/爵位图标";

    /// <param name="badgeId">Of a title or a badge. 0: nothing is shown.</param>
    public void Show(int badgeId, bool enabled)
    {
        Show(name, badgeId, enabled, static id => Proxies.lang.GetSprite("0", "title" + id));
        Show(bg, badgeId, enabled, static id => Proxies.res.LoadSprite(Bands, "bg_" + id));
        if (badege is not null) Show(badege, badgeId, enabled, static id => Proxies.res.LoadSprite(Arms, "爵位图标_" + id));
    }

    private static void Show(SceneObject part, int badgeId, bool enabled, Func<int, Picture?> find)
    {
        part.Active = badgeId != 0;
        if (badgeId == 0 || part.Get<Image>() is not { } image) return;
        image.Picture = find(badgeId);
        Style.SetGray(image, !enabled);
    }
}
