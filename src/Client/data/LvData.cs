using Protocol.data;

namespace Client.data;

/// <summary>The ladder of levels that roles, ships and captains climb.</summary>
public static class LvData
{
    public static Table<Param.Level> levelList { get; private set; } = Table<Param.Level>.Empty;
    public static Table<Param.LevelAward> levelAwardList { get; private set; } = Table<Param.LevelAward>.Empty;

    private static Table<Param.LevelAward> awardOfLevel = Table<Param.LevelAward>.Empty;

    public static void InitData(IReadOnlyList<Param.Level> level, IReadOnlyList<Param.LevelAward> levelAward)
    {
        levelList = new(level, row => row.level);
        levelAwardList = new(levelAward, row => row.id);
        awardOfLevel = new(levelAward, row => row.level);
    }

    public static Param.Level? GetLevelByLv(int lv) => levelList.Find(lv);

    public static int GetHonorByLv(int lv) => levelList.Find(lv)?.honor ?? 0;

    public static Param.LevelAward? GetAwardByLv(int lv) => awardOfLevel.Find(lv);

    public static Param.LevelAward? GetAwardById(int id) => levelAwardList.Find(id);
}
