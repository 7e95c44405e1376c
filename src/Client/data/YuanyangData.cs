using Protocol.data;

namespace Client.data;

/// <summary>The Caribbean: titles, contests, treasures and crafts.</summary>
public static class YuanyangData
{
    /// <summary>A kind of badge effect.</summary>
    public const int badgeType_5 = 5;

    /// <summary>The settings of treasure fishing. Null: the tables lack them.</summary>
    public static Param.Diaobao? diaobao { get; private set; }

    public static Table<Param.CompeteCost> competeCost { get; private set; } = Table<Param.CompeteCost>.Empty;
    public static Table<Param.FormulaJewel> formulaJewel { get; private set; } = Table<Param.FormulaJewel>.Empty;
    public static Table<Param.FormulaBadge> formulaBadge { get; private set; } = Table<Param.FormulaBadge>.Empty;
    public static Table<Param.Title> title { get; private set; } = Table<Param.Title>.Empty;
    public static Table<Param.TtPoint> ttPoint { get; private set; } = Table<Param.TtPoint>.Empty;
    public static Table<Param.TtDiamond> ttDiamond { get; private set; } = Table<Param.TtDiamond>.Empty;
    public static Table<Param.Task> titleTask { get; private set; } = Table<Param.Task>.Empty;
    public static Table<Param.LostType> lostType { get; private set; } = Table<Param.LostType>.Empty;
    public static Table<Param.ZhengbaGroup> zhengbaGroup { get; private set; } = Table<Param.ZhengbaGroup>.Empty;
    public static Table<Param.ZhengbaFinal> zhengbaFinal { get; private set; } = Table<Param.ZhengbaFinal>.Empty;
    public static Table<Param.YuanyangCompete> yuanyangCompete { get; private set; } = Table<Param.YuanyangCompete>.Empty;
    public static Table<Param.YuanyangOpen> yuanyangOpen { get; private set; } = Table<Param.YuanyangOpen>.Empty;
    public static Table<Param.Activity> yuanyangActivity { get; private set; } = Table<Param.Activity>.Empty;

    /// <summary>From the least damage up.</summary>
    public static Table<Param.Act4DamageAward> act4DamageAward { get; private set; } = Table<Param.Act4DamageAward>.Empty;
    public static Table<Param.Act4DrawPool> act4DrawPool { get; private set; } = Table<Param.Act4DrawPool>.Empty;
    public static Table<Param.Act4AttackAward> act4AttackAward { get; private set; } = Table<Param.Act4AttackAward>.Empty;

    public static void InitData(IReadOnlyList<Param.Diaobao> diaobao, IReadOnlyList<Param.CompeteCost> competeCost, IReadOnlyList<Param.FormulaJewel> formulaJewel,
        IReadOnlyList<Param.FormulaBadge> formulaBadge, IReadOnlyList<Param.Title> title, IReadOnlyList<Param.TtPoint> ttPoint, IReadOnlyList<Param.TtDiamond> ttDiamond,
        IReadOnlyList<Param.Task> titleTask, IReadOnlyList<Param.LostType> lostType, IReadOnlyList<Param.ZhengbaGroup> zhengbaGroups, IReadOnlyList<Param.ZhengbaFinal> zhengbaFinals,
        IReadOnlyList<Param.YuanyangCompete> yuanyang_compete, IReadOnlyList<Param.YuanyangOpen> yuanyang_open, IReadOnlyList<Param.Activity> yuanyang_activity,
        IReadOnlyList<Param.Act4DamageAward> act4_damageAward, IReadOnlyList<Param.Act4DrawPool> act4_drawPool, IReadOnlyList<Param.Act4AttackAward> act4_attackAward)
    {
        YuanyangData.diaobao = diaobao.FirstOrDefault();
        YuanyangData.competeCost = new(competeCost, row => row.id);
        YuanyangData.formulaJewel = new(formulaJewel, row => row.id);
        YuanyangData.formulaBadge = new(formulaBadge, row => row.id);
        YuanyangData.title = new(title, row => row.id);
        YuanyangData.ttPoint = new(ttPoint, row => row.id);
        YuanyangData.ttDiamond = new(ttDiamond);
        YuanyangData.titleTask = new(titleTask, row => row.id);
        YuanyangData.lostType = new(lostType, row => row.id);
        zhengbaGroup = new(zhengbaGroups, row => row.id);
        zhengbaFinal = new(zhengbaFinals, row => row.id);
        yuanyangCompete = new(yuanyang_compete, row => row.id);
        yuanyangOpen = new(yuanyang_open, row => row.id);
        yuanyangActivity = new(yuanyang_activity, row => row.id);
        act4DamageAward = new(act4_damageAward, row => row.id);
        act4DrawPool = new(act4_drawPool, row => row.id);
        act4AttackAward = new(act4_attackAward);
    }

    public static int GetCompeteCost(int pos) => competeCost.Find(pos)?.cost ?? 0;

    public static List<Param.FormulaJewel> GetCaribJewel() => [.. formulaJewel.Where(row => row.campid == CampType.CAMP_CARIB)];

    public static List<Param.FormulaBadge> GetCaribBadge() => [.. formulaBadge.Where(row => row.campid == CampType.CAMP_CARIB)];

    public static Param.FormulaBadge? GetBadge(int bid) => formulaBadge.Find(bid);

    public static Param.Title? GetTitle(int tid) => title.Find(tid);

    /// <returns>Null: there is no such rank, so the one before it is the highest.</returns>
    public static Param.TtPoint? GetTT(int tid) => ttPoint.Find(tid);

    public static Param.TtPoint? GetTTByPoint(int point) => ttPoint.FirstOrDefault(row => Holds(row.point, point));

    public static Param.TtPoint? GetDanByQuality(int quality) => ttPoint.FirstOrDefault(row => row.quality == quality);

    /// <summary>The award of a place on the ladder. The last row is for everybody else.</summary>
    public static Param.TtDiamond? GetTTDiamond(int rank) => ttDiamond.FirstOrDefault(row => Holds(row.rank, rank)) ?? ttDiamond.LastOrDefault();

    public static Param.LostType? GetLostType(int id) => lostType.Find(id);

    public static Param.Task? GetTitleTask(int tid) => titleTask.Find(tid);

    /// <summary>Today's start of a port's governor contest, in local time.</summary>
    public static DateTime GetYuanyangCompeteTime(int cityid) =>
        yuanyangCompete.Find(cityid)?.starttime is [var hour, ..] time ? Proxies.date.ConvertToLocalTime(hour, time.ElementAtOrDefault(1), 0) : default;

    /// <param name="id">A place in the finals.</param>
    public static Param.ZhengbaFinal? GetZhengbaFinal(int id) => zhengbaFinal.FirstOrDefault(row => Holds(row.rank, id));

    /// <returns>Null: there is no higher level of damage.</returns>
    public static Param.Act4DamageAward? GetNextDamageLevel(long damage) => act4DamageAward.FirstOrDefault(row => row.damage > damage);

    /// <returns>Null: no level is reached yet, or the highest is, where there is no way on to show.</returns>
    public static Param.Act4DamageAward? GetNowDamageLevel(long damage) =>
        act4DamageAward.Any(row => row.damage > damage) ? act4DamageAward.TakeWhile(row => row.damage <= damage).LastOrDefault() : null;

    public static Param.Activity? GetYYAct(int id) => yuanyangActivity.Find(id);

    public static Param.Act4DrawPool? GetAwardItem(int id) => act4DrawPool.Find(id);

    private static bool Holds(List<int> range, int value) => range is [var from, var to, ..] && from <= value && value <= to;
}
