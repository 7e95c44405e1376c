using Protocol.data;

namespace Client.data;

/// <summary>Dungeon voyages, and whom captains meet who are no players.</summary>
public static class FubenData
{
    public static Table<Param.Fuben> fuben { get; private set; } = Table<Param.Fuben>.Empty;

    /// <summary>In the order in which they are shown.</summary>
    public static Table<Param.FubenTab> fubenTab { get; private set; } = Table<Param.FubenTab>.Empty;
    public static Table<Param.Name> npcName { get; private set; } = Table<Param.Name>.Empty;

    public static void InitData(IReadOnlyList<Param.Fuben> fuben, IReadOnlyList<Param.FubenTab> fubenTab, IReadOnlyList<Param.Name> npcName)
    {
        FubenData.fuben = new(fuben, row => row.id);
        FubenData.fubenTab = new(fubenTab.OrderBy(row => row.order));
        FubenData.npcName = new(npcName, row => row.id);
    }

    public static Param.Fuben? GetFuben(int id) => fuben.Find(id);

    public static Param.Name? GetNpcName(int id) => npcName.Find(id);

    public static int GetFubenBossNum(Param.Fuben fuben, int passNum) => Protocol.rules.RareBosses.After(fuben, passNum);
}
