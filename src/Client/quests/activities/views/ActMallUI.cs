namespace Client.quests.activities.views;

/// <summary>What starfish buy, and the way to the mall that sells it.</summary>
public sealed class ActMallUI : ActView
{
    private readonly ActIcons icons;
    private readonly MoneyLabel m;

    public ActMallUI(SceneObject node) : base(node)
    {
        icons = new(Find("iconGroup")!, 104, Find("iconTxtG"));
        m = new(Find("money")!);
        _ = new XButton(Find("btn")!, null, ClickGoto);
    }

    public void ShowAct(down.TimedStarfishWatch data)
    {
        var items = data.goodslist.ConvertAll(static goods => goods.itemsn);
        if (!Knows(items)) return;
        icons.Show(items);
        m.ShowStarfish(Proxies.player.vo.starfish);
        SetActive(true);
    }

    private static void ClickGoto() => Proxies.menu.ShowMall(0, ShopTabId.Starfish);
}
