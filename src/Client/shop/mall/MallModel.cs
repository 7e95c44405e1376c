namespace Client.shop.mall;

/// <summary>Enters the shop, buys and refreshes, at home and in the Caribbean.</summary>
public sealed class MallModel(Action<down.ShopEnter> shopEnterCall, Action<down.ShopGoods?> shopBuyCall, Action shopRefreshCall) : Model
{
    /// <summary>The goods have been asked for, and haven't come yet.</summary>
    public bool isEntering { get; private set; }

    public void ShopEnter() => Enter(CMD.ShopEnter, new up.ShopEnter());
    public void ShopEnterYY() => Enter(CMD.ShopEnterYY, new up.ShopEnterYY());

    public void ShopBuy(int shopid, int count) => Buy<down.ShopBuy>(new up.ShopBuy { id = shopid, count = count }, static answer => answer.updateGoods);
    public void ShopBuyYY(int shopid, int count) => Buy<down.ShopBuyYY>(new up.ShopBuyYY { id = shopid, count = count }, static answer => answer.updateGoods);

    public void RefreshShop(int stockId) => conn.Claim<down.RefreshShop>(new up.RefreshShop { stockId = stockId }, _ => shopRefreshCall());

    private void Buy<TAnswer>(object request, Func<TAnswer, down.ShopGoods?> goodsOf) where TAnswer : class => conn.Fetch(request.GetType().Name, recv =>
    {
        // The shelf has been filled anew since the player chose.
        if (recv.status == Status.NoGoods) shopRefreshCall();
        if (!Errors.CheckOk(recv)) return;
        var answer = (TAnswer)recv.param;
        Proxies.player.TakeAssets(answer);
        shopBuyCall(goodsOf(answer));
    }, request);

    private void Enter(string command, object request)
    {
        isEntering = true;
        conn.Fetch(command, ResultShopEnter, request);
    }

    private void ResultShopEnter(RecvEvent recv)
    {
        isEntering = false;
        if (!Errors.CheckOk(recv)) return;
        shopEnterCall(recv.param is down.ShopEnterYY far ? new() { tablist = far.tablist, goodslist = far.goodslist } : (down.ShopEnter)recv.param);
    }
}
