using Protocol.codes;

namespace Protocol.sea;

/// <summary>Both camps' seas lie on one map.</summary>
public static class Waters
{
    private const int NorthFromColumn = 66, NorthToRow = 99;

    /// <summary>Whose sea a cell of Europe's map belongs to.</summary>
    public static int SceneAt(int x, int y) => y <= NorthToRow && x >= NorthFromColumn ? CampType.CAMP_N : CampType.CAMP_W;
}
