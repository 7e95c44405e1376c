namespace Client.fleet.captains;

/// <summary>One material of a star. What is lacking can be bought on the spot.</summary>
public sealed class CaptainUpStarItem : UIItem
{
    private readonly Icon icon;
    private readonly XButton btn;
    private Param.ItemCount needed = new();

    public CaptainUpStarItem(SceneObject node) : base(node) => (icon, btn) = (node.IconAt("icon"), node.OnTap("btn", ClickGetItem));

    /// <summary>Only the first stack counts: that is the one which the request names.</summary>
    public static int Lacking(Param.ItemCount material) => material.count - (Proxies.item.GetItemBySn(material.itemsn)?.count ?? 0);

    /// <param name="material">Null hides the row.</param>
    public void Show(Param.ItemCount? material)
    {
        SetActive(material is not null);
        if (material is null) return;
        needed = material;
        icon.Fill(new down.UpdateItem { itemsn = material.itemsn });
        transform.Write("nameTxt", ProtobufUtils.GetName(ItemData.Shown(material.itemsn)));
        transform.Write("numTxt", Wording.OfNeeded(material.count - Lacking(material), material.count));
        btn.SetActive(Lacking(material) > 0);
    }

    public void ClickGetItem()
    {
        var (item, lackCount) = (ItemData.Shown(needed.itemsn), Lacking(needed));
        if (lackCount <= 0) return;
        MoneyAlert.Show(Txt.Format(C.c("获得{0}×{1}"), ProtobufUtils.GetName(item), lackCount), () => Proxies.item.BuyDirect(item.id, lackCount), null,
            C.c("购买道具"), item.price_tongbao * lackCount, CurrencyType.TYPE_TONGBAO);
    }
}
