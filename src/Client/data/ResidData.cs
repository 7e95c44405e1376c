namespace Client.data;

/// <summary>Pictures that code names. Those with a folder are sheets, the others single pictures or pictures of a sheet.</summary>
public static class ResidData
{
    public const string BODY_MALE = "captain_lead13", BODY_FEMALE = "captain_lead14";

    public const string mainui = "UI/lang/主界面UI", fightui = "UI/lang/战斗UI", camp1 = "战斗UI_11", camp2 = "战斗UI_12", campOther = "战斗UI_13", camp = "主界面UI_0";

    public const string VIPEXP = "item_vip_exp.psd", UNKOWN = "item_noone.psd", MONEY = "item_money.psd", TB_OR_FQ = "item_gold.psd", HONOR = "item_exp.psd",
        SHELLY = "item_shelly.psd", WUZI = "item_wuzika2.jpg", FBNUM = "item_fbnum", SNUM = "item_snum", PEARL = "item_zhenzhu.psd", STARFISH = "item_haixing.psd",
        GLORY = "item_glory.psd", CZFULI1 = "item_czfuli1.psd", CZFULI2 = "item_czfuli2.psd", XUNBAO = "item_xunbaotequan.psd";

    public const string faceBg = "UI/图标品质框", cardFaceBg = "UI/卡品质框", iconBg = "图标品质框_7", caidai = "UI/彩带", caidai4 = "彩带_4", caidai5 = "彩带_5";

    public const string btnBody = "UI/lang/按钮", btnHightTab = "按钮_41", btnHightTabNormal = "按钮_40", btnTab = "按钮_19", btnTabNormal = "按钮_18",
        btnRank1 = "按钮_44", btnRank2 = "按钮_45", btnRank3 = "按钮_46", btnRank4 = "按钮_58", btnYellow = "按钮_25", btnRed = "按钮_27";

    private const string HeadOfMan = "captain_128tx13.psd", HeadOfWoman = "captain_128tx14.psd";

    public static string GetLead(int sex) => sex == SexType.MALE ? BODY_MALE : BODY_FEMALE;

    public static string GetLeadBody(string headResid) => headResid == HeadOfMan ? BODY_MALE : BODY_FEMALE;

    /// <summary>Null: it is no player's face.</summary>
    public static string? GetPlayerBody(string resid) => resid switch
    {
        BODY_MALE or HeadOfMan => BODY_MALE,
        BODY_FEMALE or HeadOfWoman => BODY_FEMALE,
        _ => null,
    };

    /// <summary>The frame around a picture of this quality.</summary>
    public static string GetIconQ(int q) => $"图标品质框_{(q is >= 1 and <= 6 ? q - 1 : 6)}";

    public static string GetCardQ(int q) => $"q{q}";

    public static string GetCardLevel(int level) => $"+{level}";

    public static string GetCardLevelQ(int q) => $"q{q}Hero";
}
