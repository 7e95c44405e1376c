using Client.channels.reports;
using static Client.boot.plat.PlatPlugins;
using static Client.channels.Logged;

namespace Client.channels;

/// <summary>One row for each channel.</summary>
public static class Channels
{
    // Stores and social apps
    public static readonly Channel
        Google = Social("Google", GOOGLE_SIGN) with { PayKey = PayPlugins.GOOGLE_PLAY, IsStore = true, PaidLine = "Google Pay Success" },
        Facebook = Social("Facebook", FACEBOOK_SIGN),
        QQ = Social("QQ", QQ_SIGN),
        WeiXin = Social("WeiXin", WX_SIGN, word: "WX", prefix: "微信") with { PayKey = PayPlugins.WX_PAY, PassesOn = PayAnswers.All },
        Yyb = Social("Yyb", YYB_SIGN) with
        {
            PayKey = PayPlugins.Yyb,
            IsMadeToPay = true,
            HasAccountInfo = true,
            HandsOverPurchase = true,
            PaidLine = "Yyb Pay Success",
        },
        Alipay = Social("Alipay", null) with { PayKey = PayPlugins.ALIPAY, App = "Alipay", PassesOn = PayAnswers.All },
        WelkorKey = Social("WelkorKey", WELKORKEY_SIGN, word: "Thask") with
        {
            PayKey = PayPlugins.WELKORKEY,
            TellsAwake = true,
            StartsWithChannel = true,
            App = "Welkorkey",
            SignsOut = false,
            PaidLine = "Welkorkey Pay Success",
        };

    // Those that bring the game to Android phones
    public static readonly Channel
        YiJie = Broker("YiJie", YIJIE_SIGN, word: "Yj") with { OrderNo = Plain },
        Yidu = Broker("Yidu", YIDU_SIGN) with { OrderNo = Prefixed },
        Qihoo = Row("Qihoo", QIHOO_SIGN),
        Oppo = Row("Oppo", OPPO_SIGN),
        Xiaomi = Row("Xiaomi", XIAOMI_SIGN, prefix: "xiaomi"),
        Vivo = Row("Vivo", VIVO_SIGN) with { SignInLine = "The client asks for a sign-in" },
        YueWen = Row("YueWen", YUEWEN_SIGN, word: "Yuewen") with { ChannelId = Twice, PaidLine = null, OrderNo = Plain, PassesOn = PayAnswers.Paid },
        Guaimao = Row("Guaimao", GUAIMAP_SIGN) with { ChannelId = Never },
        Haima = Row("Haima", HAIMAWAN_SIGN) with { ChannelId = Never, ExitOk = Prefixed, ExitCancel = Prefixed },
        Huawei = Row("Huawei", HUAWEI_SIGN, word: "Hw") with { className = Channel.Package + "HuaweiHelpers", ChannelId = Twice, App = "Huawei" },
        Meizu = Row("Meizu", MEIZU_SIGN) with { TellsAwake = true },
        Aligames = Talkative("Aligames", ALIGAME_SIGN),
        Anzhi = Talkative("Anzhi", ANZHI_SIGN),
        Baidu = Talkative("Baidu", BAIDU_SIGN),
        Gionee = Talkative("Gionee", GIONEE_SIGN),
        Lenovo = Talkative("Lenovo", LENOVO_SIGN),
        Nubia = Talkative("Nubia", NUBIA_SIGN),
        Samsung = Talkative("Samsung", SAMSUNG_SIGN);

    // Those of the other kind of phone
    public static readonly Channel
        Apple = Social("Apple", APPLE_SIGN) with
        {
            IsShell = true,
            PayKey = PayPlugins.APPLE_PLAY,
            SignsOut = false,
            IsStore = true,
            PaidLine = "Apple Pay Success",
        },
        Leyou = Shell("Leyou", LEYOU_SIGN),
        Leshu = Shell("Leshu", LESHU_SIGN),
        Weilaihudong = Shell("Weilaihudong", WEILAI_SIGN, word: "Weilai", prefix: "Weilai"),
        Qiangwan = Shell("Qiangwan", QIANGWAN_SIGN) with { TellsAwake = true, Ordered = Reports.OrderedAtQiangwan },
        Haiwan = Shell("Haiwan", HIWAN_SIGN, word: "Higame", prefix: "haiwan") with { TellsAwake = true, ExitSignsOut = false };

    /// <summary>In the order in which their kits are started.</summary>
    public static readonly IReadOnlyList<Channel> All =
    [
        Google, Facebook, Yyb, QQ, WeiXin, YiJie, Yidu, YueWen, Guaimao, Haima, WelkorKey, Huawei, Xiaomi, Vivo, Oppo, Qihoo, Meizu, Aligames,
        Lenovo, Samsung, Nubia, Anzhi, Baidu, Alipay, Apple, Leyou, Leshu, Weilaihudong, Qiangwan, Haiwan, Gionee,
    ];

    /// <summary>The first of these that the edition has asks the player before the game ends.</summary>
    public static readonly IReadOnlyList<Channel> AskBeforeExit = [Haima, YiJie, Yidu, Oppo, Baidu, Aligames, Samsung, Anzhi];

    private static Channel Row(string name, string? key, string? word = null, string? prefix = null) =>
        new(name, word ?? name, (prefix ?? name) + ":") { SignKey = key };

    private static Channel Talkative(string name, string key) => Row(name, key) with { TellsAwake = true, ChannelId = Twice };

    private static Channel Social(string name, string? key, string? word = null, string? prefix = null) => Row(name, key, word, prefix) with
    {
        ChannelId = Never,
        TellsFailedSignIn = true,
        HasAccountInfo = false,
        TellsSignOut = false,
        PaidLine = null,
        OrderNo = Never,
    };

    /// <summary>One kit for many small channels.</summary>
    private static Channel Broker(string name, string key, string? word = null) => Row(name, key, word) with
    {
        TellsFailedSignIn = true,
        ConfirmsSignOut = true,
        PaidLine = null,
        NamesFailedOrders = true,
        ExitOk = Prefixed,
        ExitCancel = Never,
        PassesOn = PayAnswers.All,
    };

    private static Channel Shell(string name, string key, string? word = null, string? prefix = null) => Row(name, key, word, prefix) with
    {
        IsShell = true,
        ChannelId = Never,
        TellsFailedSignIn = true,
        PaidLine = $"{word ?? name} Pay Success",
        ExitCancel = Never,
        ExitSignsOut = true,
    };
}
