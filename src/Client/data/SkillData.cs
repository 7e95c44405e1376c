using Protocol.data;

namespace Client.data;

/// <summary>What captains can do.</summary>
public static class SkillData
{
    public const int KUNGFU_TYPE_DIRECT_DAMAGE = 1, KUNGFU_TYPE_OBJ_LIFE_DAMAGE = 2, KUNGFU_TYPE_RESTORE = 3, KUNGFU_TYPE_HIT = 4, KUNGFU_TYPE_HIT_MULTI = 5,
        KUNGFU_TYPE_SHIELD = 6, KUNGFU_TYPE_BUY = 7, KUNGFU_TYPE_SELL = 8, KUNGFU_TYPE_SCATTER = 9, KUNGFU_TYPE_TAUNT = 10, KUNGFU_TYPE_COUNTER = 11,
        KUNGFU_TYPE_COMBO = 12, KUNGFU_TYPE_CARGO = 13, KUNGFU_TYPE_SNIPE = 23, KUNGFU_TYPE_TRUMP = 24, KUNGFU_TYPE_ATKUP = 25, KUNGFU_TYPE_BIGSHILED = 26,
        KUNGFU_TYPE_GUARD = 27;

    /// <summary>A row for each level of a skill.</summary>
    public static Table<Param.Kungfu> skillList { get; private set; } = Table<Param.Kungfu>.Empty;
    public static Table<Param.KungfuGuide> skillGuideList { get; private set; } = Table<Param.KungfuGuide>.Empty;
    public static Table<Param.KungfuType> skillTypeList { get; private set; } = Table<Param.KungfuType>.Empty;

    private static Dictionary<int, Param.KungfuGuide> guideOfSkill = [];

    public static void InitData(IReadOnlyList<Param.Kungfu> kungfu, IReadOnlyList<Param.KungfuGuide> kungfuGuide, IReadOnlyList<Param.KungfuType> kungfuType)
    {
        skillList = new(kungfu, row => row.id);
        skillGuideList = new(kungfuGuide);
        skillTypeList = new(kungfuType, row => row.id);
        guideOfSkill = [];
        foreach (var guide in kungfuGuide)
            foreach (var skill in guide.kungfu.Where(skill => skill != 0)) guideOfSkill.TryAdd(skill, guide);
    }

    public static Param.Kungfu? GetSkill(int id) => skillList.Find(id);

    public static Param.KungfuGuide? GetGuide(int kunfuid) => guideOfSkill.GetValueOrDefault(kunfuid);
}
