using static Client.boot.plat.PayPlugins;

namespace Client.shop.pay;

/// <summary>How an order reaches its channel, and how the game server learns that it is paid.</summary>
public enum PayRoad
{
    /// <summary>The answer brings the order; the channel tells the server.</summary>
    Order,

    /// <summary>A push brings the order; the channel tells the server.</summary>
    Pushed,

    /// <summary>The client reports the channel's purchase data.</summary>
    Reported,

    /// <summary>The client reports the store's receipt, and has it consumed once the server has accepted it.</summary>
    Store,
}

/// <summary>One way to pay.</summary>
/// <param name="Command">Asks for the order.</param>
/// <param name="Adapter">The name of the channel's row.</param>
/// <param name="HasQuantity">False: one unit at a time.</param>
public sealed record PayWay(string Key, string Command, string Adapter, PayRoad Road = PayRoad.Order, bool HasQuantity = true)
{
    /// <summary>A store's commands for its receipt and for the news that it is consumed.</summary>
    public string Report { get; init; } = "";
    public string Consume { get; init; } = "";

    public static readonly PayWay
        Apple = new(APPLE_PLAY, CMD.OrderApple, "Apple", PayRoad.Store, false) { Report = CMD.PurchaseApple, Consume = CMD.ConsumeApple },
        Google = new(GOOGLE_PLAY, CMD.OrderGoogle, "Google", PayRoad.Store, false) { Report = CMD.PurchaseGoogle, Consume = CMD.ConsumeGoogle },
        Weixin = new(WX_PAY, CMD.PurchaseWeixin, "WeiXin", PayRoad.Pushed),
        Alipay = new(ALIPAY, CMD.PurchaseAlipay, "Alipay"),
        Welkorkey = new(WELKORKEY, CMD.PurchaseWelkorkey, "WelkorKey");

    /// <summary>A channel that has its own way to pay allows no other. Of two, the first counts.</summary>
    public static readonly IReadOnlyList<PayWay> Exclusive =
    [
        Apple,
        new(Haimawan, CMD.PurchaseHaima, "Haima"),
        new(Guaimao, CMD.PurchaseGuaimao, "Guaimao"),
        new(Yuewen, CMD.PurchaseYuewen, "YueWen"),
        new(Yijie, CMD.PurchaseYijie, "YiJie"),
        new(Yidu, CMD.PurchaseYidu, "Yidu"),
        new(Yyb, CMD.OrderYyb, "Yyb", PayRoad.Reported) { Report = CMD.PurchaseYyb },
        new(Huawei, CMD.PurchaseHuawei, "Huawei"),
        new(Xiaomi, CMD.PurchaseXiaomi, "Xiaomi"),
        new(Vivo, CMD.PurchaseVivo, "Vivo"),
        new(Oppo, CMD.PurchaseOppo, "Oppo"),
        new(Qihoo, CMD.PurchaseQihoo, "Qihoo"),
        new(Meizu, CMD.PurchaseMeizu, "Meizu"),
        new(Lenovo, CMD.PurchaseLenovo, "Lenovo"),
        new(Samsung, CMD.PurchaseSamsung, "Samsung"),
        new(Nubia, CMD.PurchaseNubia, "Nubia"),
        new(Aligames, CMD.PurchaseAligames, "Aligames"),
        new(Baidu, CMD.PurchaseBaidu, "Baidu"),
        Google,
        new(Leyou, CMD.PurchaseLeyou, "Leyou", HasQuantity: false),
        new(Anzhi, CMD.PurchaseAnzhi, "Anzhi"),
        new(Gionee, CMD.PurchaseGionee, "Gionee"),
        new(Qiangwan, CMD.PurchaseQiangwan, "Qiangwan", HasQuantity: false),
        new(Leshu, CMD.PurchaseLeshu, "Leshu", HasQuantity: false),
        new(Weilai, CMD.PurchaseWeilaihudong, "Weilaihudong", HasQuantity: false),
        new(Hiwan, CMD.PurchaseHigame, "Haiwan", HasQuantity: false),
    ];

    public static readonly IReadOnlyList<PayWay> All = [.. Exclusive, Weixin, Alipay, Welkorkey];

    public bool IsConfigured => Proxies.plat.HasPay(Key);
}
