namespace Client.shop.mall;

/// <summary>A grid of goods, one of them chosen or none.</summary>
public sealed class MallContent : UIItem
{
    private const float Gap = 8;
    private const int Columns = 3;

    private readonly RowList<MallGoodsItem> itemList;
    private readonly Action<MallGoodsItem> selectFunc;

    public MallContent(SceneObject scroll, Action<MallGoodsItem> selectFunc) : base(scroll)
    {
        this.selectFunc = selectFunc;
        var cell = Find("view/content/row")!.Rect!;
        itemList = new(Find("view/content")!, cell.Height + Gap, row => new MallGoodsItem(row, Select)) { Columns = Columns, Across = cell.Width + Gap };
    }

    public void Show(List<down.ShopGoods> goods)
    {
        SetActive(true);
        itemList.Show(goods, static (cell, it) => cell.Show(it));
        itemList.ToStart();
        Shine(null);
    }

    /// <summary>After a purchase.</summary>
    public void Renew(down.ShopGoods goods) => itemList.Shown.FirstOrDefault(cell => cell.shopGoods.id == goods.id)?.Show(goods);

    private void Select(MallGoodsItem chosen)
    {
        Shine(chosen);
        selectFunc(chosen);
    }

    private void Shine(MallGoodsItem? chosen)
    {
        foreach (var cell in itemList.Shown) cell.Find("shineIcon")!.Active = cell == chosen;
    }
}
