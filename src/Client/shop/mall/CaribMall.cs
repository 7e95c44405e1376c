namespace Client.shop.mall;

/// <summary>The Caribbean's own shop, and the VIP privileges.</summary>
public sealed class CaribMall : MallPanel
{
    public static void Show(int tab, int sTab)
    {
        var window = InitPanel<CaribMall>("carib/caribmall", LayerDistance.Lv1);
        (window.initTab, window.sTabId) = (tab, sTab);
    }

    protected override void InitFace() => InitFace(new CaribMallUI(Find("mall")), C.c("商城"), C.c("VIP特权"));
}

public sealed class CaribMallUI(SceneObject view) : MallUI(view)
{
    protected override void Enter() => pm.ShopEnterYY();
    protected override void Buy(int shopid, int count) => pm.ShopBuyYY(shopid, count);
}
