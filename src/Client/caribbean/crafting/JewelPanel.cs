namespace Client.caribbean.crafting;

/// <summary>The six pieces of one stone on their tray. A shadow, called after its item, lies over each that is missing.</summary>
public sealed class JewelPanel : UIItem
{
    public Param.FormulaJewel data { get; }

    public JewelPanel(SceneObject node, Param.FormulaJewel data) : base(node)
    {
        this.data = data;
        GetChild<Image>("casket")!.Picture = Proxies.res.GetRes(ItemData.Shown(data.product).resid);
    }

    public void Show()
    {
        foreach (var piece in data.material) Find(Txt.Format("{0:0}", piece.itemsn))?.Active = Proxies.item.GetItemCount(piece.itemsn) == 0;
        Find("shine")!.Active = data.material.TrueForAll(static piece => Proxies.item.GetItemCount(piece.itemsn) >= piece.count);
    }
}

/// <summary>A badge on its banner, grey until it is unlocked, and what it does.</summary>
public sealed class BadgePanel(SceneObject node) : UIItem(node)
{
    private readonly TitleFace face = new(node.Find("nameImg")!, node.Find("titleImg")!, node.Find("badgeImg"));
    private readonly ScrollText txt = new(node.Find("txt")!);
    private int idx;

    public List<Param.FormulaBadge> badgeList { get; } = YuanyangData.GetCaribBadge();
    public Param.FormulaBadge currBadge => badgeList[idx];

    public void Show(int position)
    {
        idx = position;
        var isOpen = Proxies.carib.IsBadgeOpen(currBadge.id);
        face.Show(currBadge.id, isOpen);
        Find("shine")!.Active = isOpen;
        txt.SetText(currBadge.intro);
    }
}
