namespace Client.state;

/// <summary>What players read for the shared codes, in their language.</summary>
public static class CodeNames
{
    private static readonly string[] currencies = ["银币", "金币", "金币", "贝壳", "珍珠", "海星", "VIP点数", "贸易经验", "副本入场券", "荣耀"];
    private static readonly string[] colours = ["白", "绿", "蓝", "紫", "橙", "金", "红"];
    private static readonly string[] qualities = ["白色", "绿色", "蓝色", "紫色", "橙色", "金色", "红色"];
    private static readonly string[] stars = ["一星", "二星", "三星", "四星", "五星", "六星", "七星"];
    private static readonly string[] tasks = ["主线任务", "日常任务", "悬赏任务"];

    extension(CampType)
    {
        public static string GetCampName(int campid) => C.c(campid switch
        {
            CampType.CAMP_N => "北欧",
            CampType.CAMP_W => "西欧",
            CampType.CAMP_CARIB => "加勒比",
            _ => "中立",
        });
    }

    extension(CurrencyType)
    {
        public static string GetName(int currency) => At(currencies, currency);
    }

    extension(QualityType)
    {
        public static string GetQualityStr(int q, bool useStar) => At(useStar ? stars : qualities, q);
        public static string GetSimpleQualityStr(int q) => At(colours, q);
    }

    extension(TaskType)
    {
        public static string GetModelStr(int model) => At(tasks, model);
    }

    extension(ItemType)
    {
        public static string GetTypeName(int type) => ItemData.itemType.GetValueOrDefault(type, "");

        /// <summary>Of a skill's kind, not of an item's.</summary>
        public static string GetKunfuTypeName(int type) => C.c(type is >= 1 and <= 5 ? "主动技能" : "被动技能");
    }

    /// <summary>The codes count from 1. Nothing for one that isn't known.</summary>
    private static string At(string[] names, int code) => code >= 1 && code <= names.Length ? C.c(names[code - 1]) : "";
}
