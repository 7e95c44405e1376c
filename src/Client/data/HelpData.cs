using Protocol.data;

namespace Client.data;

/// <summary>The help's topics and their entries, and the hints that pop up now and then.</summary>
public static class HelpData
{
    /// <summary>Topics that other windows open.</summary>
    public const int GET_MONEY = 1, STRENGTH = 7, SHIP_UP = 8, CAPTAIN_UP = 9, SKILL = 10;

    /// <summary>Kinds of hints.</summary>
    public const int TIPS_BUY = 1, TIPS_LV = 2, TIPS_FACTORY = 3, TIPS_RANDOM = 4, TIPS_TIMES = 5;

    public static Table<Param.GuideType> guideType { get; private set; } = Table<Param.GuideType>.Empty;
    public static Table<Param.GuideTable> guideTable { get; private set; } = Table<Param.GuideTable>.Empty;
    public static Table<Param.TipsTable> tipsTable { get; private set; } = Table<Param.TipsTable>.Empty;

    public static void InitData(IReadOnlyList<Param.GuideType> guideType, IReadOnlyList<Param.GuideTable> guideTable, IReadOnlyList<Param.TipsTable> tipsTable)
    {
        HelpData.guideType = new(guideType, row => row.id);
        HelpData.guideTable = new(guideTable, row => row.id);
        HelpData.tipsTable = new(tipsTable, row => row.id);
    }

    public static Param.GuideType? GetTypeById(int id) => guideType.Find(id);

    /// <summary>The entries of a topic in their order.</summary>
    public static List<Param.GuideTable> GetTables(int typeId) => [.. guideTable.Where(entry => entry.type == typeId).OrderBy(entry => entry.order)];

    /// <summary>Any hint of a kind that holds where the player is; nothing to say gives an empty text.</summary>
    public static string GetRandomTips(int type, int sceneid)
    {
        var camp = sceneid == CampType.CAMP_CARIB ? sceneid : 0;
        Param.TipsTable[] tips = [.. tipsTable.Where(tip => tip.type == type && tip.campid == camp)];
        return tips.Length == 0 ? "" : tips[Chance.Source.Next(tips.Length)].text;
    }
}
