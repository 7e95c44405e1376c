namespace Client.boot.plat;

/// <summary>Ways to pay. The blanks at the end of some keys belong to them.</summary>
public static class PayPlugins
{
    public const string
        APPLE_PLAY = "苹果",
        GOOGLE_PLAY = "谷歌",
        WX_PAY = "微信支付",
        ALIPAY = "支付宝",
        WELKORKEY = "welkorkey支付",
        Yyb = "应用宝",
        Yijie = "易接",
        Yidu = "亦度",
        Yuewen = "阅文",
        Guaimao = "怪猫",
        Haimawan = "海马玩",
        Huawei = "华为",
        Xiaomi = "小米",
        Vivo = "vivo",
        Oppo = "oppo ",
        Qihoo = "qihoo",
        Meizu = "Meizu",
        Lenovo = "lenovo",
        Baidu = "baidu",
        Aligames = "aligames ",
        Anzhi = "anzhi ",
        Leyou = "leyou ",
        Qiangwan = "qiangwan ",
        Leshu = "leshu",
        Weilai = "weilai",
        Hiwan = "hiwan",
        Samsung = "samsung",
        Nubia = "nubia",
        Gionee = "gionee";
}
