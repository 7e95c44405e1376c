using Protocol.data;
using Tables;

namespace Tests.harbour;

/// <summary>The game's own tables, as they are written, for harbours that players can begin in.</summary>
public static class TestTables
{
    public static GameData Real { get; } = new(new Written(Packing.Source).Tables);
}
