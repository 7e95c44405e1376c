namespace Client.fleet.captains;

/// <summary>One material of a star. What is lacking can be bought on the spot.</summary>
public sealed class CaptainUpStarItem : UIItem
{
    private readonly Icon icon;
    private readonly XButton btn;
    private down.UpdateItem baseItem = new();   // what is needed

    /// <summary>Only the first stack counts: that is the one which the request names. Null: there is none.</summary>
    public down.UpdateItem? myItem => Proxies.item.GetItemBySn(baseItem.itemsn);

    public int lackCount => baseItem.count - (myItem?.count ?? 0);

    public CaptainUpStarItem(SceneObject node) : base(node)
    {
        icon = node.IconAt("icon");
        btn = node.OnTap("btn", ClickGetItem);
    }

    /// <param name="material">Null hides the row.</param>
    public void Show(Param.ItemCount? material)
    {
        SetActive(material is not null);
        baseItem = new() { itemsn = material?.itemsn ?? 0, count = material?.count ?? 0 };
        if (material is null) return;
        icon.Fill(new down.UpdateItem { itemsn = material.itemsn });
        Write("nameTxt", ProtobufUtils.GetName(ItemData.Shown(material.itemsn)));
        Write("numTxt", Wording.OfNeeded(myItem?.count ?? 0, material.count));
        btn.SetActive(lackCount > 0);
    }

    public void ClickGetItem()
    {
        var item = ItemData.Shown(baseItem.itemsn);
        if (lackCount <= 0) return;
        MoneyAlert.Show(Txt.Format(C.c("获得{0}×{1}"), ProtobufUtils.GetName(item), lackCount), OkGet, null,
            C.c("购买道具"), item.price_tongbao * lackCount, CurrencyType.TYPE_TONGBAO);
    }

    private void OkGet()
    {
        if (lackCount > 0) Proxies.item.BuyDirect(baseItem.itemsn, lackCount);
    }
}
