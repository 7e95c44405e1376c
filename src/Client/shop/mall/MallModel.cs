namespace Client.shop.mall;

/// <summary>Enters the shop, buys and refreshes, at home and in the Caribbean.</summary>
public sealed class MallModel(Action<down.ShopEnter> shopEnterCall, Action<down.ShopGoods?> shopBuyCall, Action shopRefreshCall) : Model
{
    /// <summary>The goods have been asked for, and haven't come yet.</summary>
    public bool isEntering { get; private set; }

    public void ShopEnter() => Enter(new up.ShopEnter(), shopEnterCall);
    public void ShopEnterYY() => Enter<down.ShopEnterYY>(new up.ShopEnterYY(), far => shopEnterCall(new() { tablist = far.tablist, goodslist = far.goodslist }));

    public void ShopBuy(int shopid, int count) =>
        conn.Claim<down.ShopBuy>(new up.ShopBuy { id = shopid, count = count }, answer => shopBuyCall(answer.updateGoods));

    public void ShopBuyYY(int shopid, int count) =>
        conn.Claim<down.ShopBuyYY>(new up.ShopBuyYY { id = shopid, count = count }, answer => shopBuyCall(answer.updateGoods));

    public void RefreshShop(int stockId) => conn.Claim<down.RefreshShop>(new up.RefreshShop { stockId = stockId }, _ => shopRefreshCall());

    private void Enter<TAnswer>(object request, Action<TAnswer> entered)
    {
        isEntering = true;
        conn.Ask<TAnswer>(request, answer =>
        {
            isEntering = false;
            entered(answer);
        }, () => isEntering = false);
    }
}
