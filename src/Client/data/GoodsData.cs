using Protocol.data;

namespace Client.data;

/// <summary>What ports trade.</summary>
public static class GoodsData
{
    public static Table<Param.Goods> goodsList { get; private set; } = Table<Param.Goods>.Empty;

    public static void InitData(IReadOnlyList<Param.Goods> goods) => goodsList = new(goods, row => row.id);

    public static Param.Goods? GetGoodsById(int goodsid) => goodsList.Find(goodsid);
}
