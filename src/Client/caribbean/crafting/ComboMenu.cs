namespace Client.caribbean.crafting;

/// <summary>The three crafts of the Caribbean.</summary>
public sealed class ComboMenu : Panel
{
    public static void Show() => InitPanel<ComboMenu>("comboMenu", LayerDistance.Lv1);

    protected override void InitFace()
    {
        _ = new XButton(Find("btn0"), null, static () => Proxies.menu.ShowCaribCompose(0));
        _ = new XButton(Find("btn1"), null, static () => Proxies.menu.ShowJewellery(null));
        _ = new XButton(Find("btn2"), null, static () => Proxies.menu.ShowCaribCompose(1));
        SetVisible(true);
    }
}
