namespace Client.caribbean.crafting;

/// <summary>A recipe as cards: what it makes, and how much the player has of each thing that it takes.</summary>
public sealed class JewelDepot(SceneObject node) : UIItem(node)
{
    private readonly JewelDepotItem product = new(node.Find("product")!);
    private readonly JewelDepotItem[] itemList = [.. node.Find("materials")!.Children.Select(static card => new JewelDepotItem(card))];

    public void Show(int productId, List<Param.ItemCount> materials)
    {
        product.Show(productId, "1");
        foreach (var (i, card) in itemList.Index())
        {
            card.SetActive(i < materials.Count);
            if (i >= materials.Count) continue;
            var owned = Proxies.item.GetItemCount(materials[i].itemsn);
            card.Show(materials[i].itemsn, Style.SetColor(Txt.Format("{0}", owned), owned < materials[i].count ? Style.less : Style.normal));
        }
    }
}

public sealed class JewelDepotItem(SceneObject node) : UIItem(node)
{
    public void Show(int itemsn, string number)
    {
        var item = ItemData.Shown(itemsn);
        GetChild<Text>("nameTxt")!.ShowName(item.name);
        Write("numTxt", number);
        GetChild<Image>("qualityBg0")!.Tint = Color.Parse(Style.GetQualityColor(item.quality));
        GetChild<Image>("qualityBg1")!.Picture = Proxies.res.LoadSprite(ResidData.cardFaceBg, "k" + item.quality);
        GetChild<Image>("img")!.Picture = Proxies.res.GetRes(item.resid);
    }
}
