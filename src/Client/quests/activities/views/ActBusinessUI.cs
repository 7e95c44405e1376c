namespace Client.quests.activities.views;

/// <summary>The two goods that are in demand, where they are bought, and what they bring.</summary>
public sealed class ActBusinessUI(SceneObject node) : ActView(node)
{
    private const int FaceSize = 164, FactorSize = 60;

    private readonly Icon[] icons = [new(node.Find("icon0")!, FaceSize, FaceSize), new(node.Find("icon1")!, FaceSize, FaceSize)];

    public void Show(down.ActInfo info)
    {
        if ((GoodsData.GetGoodsById(info.goodsid1), GoodsData.GetGoodsById(info.goodsid2)) is not ({ } first, { } second))
        {
            Refuse($"the goods {info.goodsid1} and {info.goodsid2}");
            return;
        }
        ShowGoods(0, first, info.factor1);
        ShowGoods(1, second, info.factor2);
        SetActive(true);
    }

    private void ShowGoods(int i, Param.Goods goods, float factor)
    {
        Write($"name{i}", DisStyle.GetQualityName(goods.name, goods.quality));
        Write($"city{i}", CityData.GetCityById(CityData.GetCityByGoods(goods.id))?.name);
        Write($"p{i}", Txt.Format(C.c("{0} 倍利润"), Style.SetBord(Style.SetSize(Txt.Format("{0:0.0}", factor), FactorSize))));
        icons[i].ShowData(goods);
    }
}
