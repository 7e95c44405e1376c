using Protocol.data;

namespace Client.data;

/// <summary>Long texts by number: rules, agreements, what a currency is good for. They are in the player's language already.</summary>
public static class TextData
{
    public const int PROTOCOL1 = 3, PROTOCOL2 = 4, PROTOCOL3 = 5, TONGBAO = 6, MONEY = 7, SELL_NUM = 8, FB_NUM = 9, SHELLY = 10, HONOR = 11, PEARL = 12, FREE_COMBO = 13,
        VIPEXP = 14, FREE_COMBO2 = 15, Army = 17, Army_Rule2 = 18, CARIB_COMBO = 19, CARIB_COMBO2 = 20, LIMET_BOSS = 22, STARFISH = 23, WELFARE = 25, GOVERNOR_RULE = 26,
        CAPACITY_COMBO = 27, CAPACITY_COMBO2 = 28, TIANTI_RULE = 29, XUNBAO_RULE = 31, DIAOBAO_RULE = 32, XUNBAO = 33, DIAOBAO = 34, GLORY = 35, ZHENGBA = 36, CARIBBOSS = 37,
        ATTACKAWARD = 38, DAMAGEAWARD = 39, LUCKYDRAW = 40;

    public static Table<Param.Text> text { get; private set; } = Table<Param.Text>.Empty;

    public static void InitData(IReadOnlyList<Param.Text> text) => TextData.text = new(text, row => row.id);

    public static string GetTxt(int id) => text.Find(id)?.text ?? "";

    /// <summary>The three pages of the user agreement.</summary>
    public static string[] GetProtocol() => [GetTxt(PROTOCOL1), GetTxt(PROTOCOL2), GetTxt(PROTOCOL3)];
}
