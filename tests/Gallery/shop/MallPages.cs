using Client.boot;
using Client.framework.gui;
using Client.shop.charge;
using Client.shop.mall;
using Client.shop.pay;
using Gallery.harbour;
using Harbour.ready;
using Harbour.shop.pay;

namespace Gallery.shop;

public sealed class MallPage : ShopStage
{
    [Case] public void Random_shop() => Open(static () => Mall.Show(0, 0));
    [Case] public void A_discount_is_chosen() => Open(Tapping(static () => Mall.Show(0, 1), "mall/items/view/content/row0"));
    [Case] public void A_lot_is_bought() => Open(Tapping(static () => Mall.Show(0, 99), "mall/itemsBig/view/content/row4", "mall/info/btn"));
    [Case] public void Pearl_shop() => Open(static () => Mall.Show(0, 98));
    [Case] public void Gold_packs() => Open(static () => Mall.Show(Mall.PackTab, 0));
    [Case] public void Cards() => Open(static () => Mall.Show(Mall.CardTab, 0), null, "month");
    [Case] public void First_vip_level() => Open(static () => Proxies.menu.ShowVip(), null, "gold60");
    [Case] public void High_vip_level() => LogIn(Ready.Veteran, static () => Proxies.menu.ShowVip());
}

public sealed class CaribMallPage : HarbourPage
{
    [Case] public void For_glory() => LogIn(Ready.Veteran, static () => CaribMall.Show(0, 0), at: "哈瓦那");
    [Case] public void For_pearls() => LogIn(Ready.Veteran, static () => CaribMall.Show(0, 2), at: "哈瓦那");
}

public sealed class PayPage : ShopStage
{
    [Case] public void One_way() => Open(Choose);
    [Case] public void The_pretend_store_asks() => Open(Tapping(Choose, "ways/btnWx"));

    [Case]
    public void Two_ways_and_a_quantity() => Open(() =>
    {
        Proxies.conf.plat = Proxies.conf.plat with { payPlugins = [PayWay.Weixin.Key, PayWay.Alipay.Key] };
        Choose();
    });

    private void Choose() => PayChooseCn.Show("gold980", Home.Get<Products>().Currency, 9800, 980, 3, canChangeNum: true);
}

public sealed class FirstRechargePage : ShopStage
{
    [Case] public void Nothing_bought() => Open(static () => FirstRecharge.Show(LayerDistance.Lv1));
    [Case] public void To_be_claimed() => Open(static () => FirstRecharge.Show(LayerDistance.Lv1), null, "gold60");
}
