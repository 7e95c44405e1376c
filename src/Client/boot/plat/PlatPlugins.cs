namespace Client.boot.plat;

/// <summary>Ways to sign in. The blanks at the end of some keys belong to them: channels are told by the exact text.</summary>
public static class PlatPlugins
{
    public const string
        APPLE_SIGN = "苹果",
        WELKORKEY_SIGN = "welkorkey登录",
        GOOGLE_SIGN = "谷歌",
        FACEBOOK_SIGN = "facebook",
        WX_SIGN = "微信登录",
        QQ_SIGN = "QQ登录",
        YYB_SIGN = "应用宝",
        YIJIE_SIGN = "易接",
        YIDU_SIGN = "亦度",
        YUEWEN_SIGN = "阅文",
        GUAIMAP_SIGN = "怪猫",
        HAIMAWAN_SIGN = "海马玩",
        HUAWEI_SIGN = "华为",
        XIAOMI_SIGN = "小米",
        VIVO_SIGN = "vivo",
        OPPO_SIGN = "oppo ",
        QIHOO_SIGN = "qihoo ",
        MEIZU_SIGN = "Meizu",
        SAMSUNG_SIGN = "samsung",
        NUBIA_SIGN = "nubia",
        LENOVO_SIGN = "lenovo",
        BAIDU_SIGN = "baidu",
        ALIGAME_SIGN = "aligames ",
        ANZHI_SIGN = "anzhi ",
        GIONEE_SIGN = "gionee",
        SELF_SIGN = "自有服",
        GUEST_SIGN = "游客",
        LEYOU_SIGN = "ios乐游",
        QIANGWAN_SIGN = "ios抢玩",
        LESHU_SIGN = "ios乐蜀",
        HIWAN_SIGN = "ios_haiwan",
        WEILAI_SIGN = "ios_未来互动";

    /// <summary>Editions with one of these have windows to invite friends, and to name who has invited oneself.</summary>
    public static readonly string[] OfFriends = [QQ_SIGN, WX_SIGN];
}
