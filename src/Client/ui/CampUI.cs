namespace Client.ui;

/// <summary>The flag and the name of a camp.</summary>
public sealed class CampUI(SceneObject flag, SceneObject name)
{
    private readonly Image? img = flag.Get<Image>();
    private readonly Text? txt = name.Get<Text>();

    public void ShowCamp(int camp) => Show(camp switch
    {
        CampType.CAMP_N => ResidData.camp1,
        CampType.CAMP_W => ResidData.camp2,
        _ => ResidData.campOther,
    }, CampType.GetCampName(camp));

    /// <summary>A guest from another server sails under a flag of its own.</summary>
    public void ShowServer(string name) => Show(ResidData.campOther, name);

    private void Show(string sprite, string name)
    {
        if (img is not null) img.Picture = Proxies.res.LoadSprite(ResidData.fightui, sprite);
        if (txt is not null) txt.Value = name;
    }
}
