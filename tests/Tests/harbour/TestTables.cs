using protobufdata;
using Protocol.data;
using Tables;

namespace Tests.harbour;

/// <summary>The game's own tables, as they are written, for harbours that players can begin in.</summary>
public static class TestTables
{
    private static readonly Param Tables = new Written(Packing.Source).Tables;

    public static GameData Real { get; } = new(Tables);

    public static IReadOnlyList<string> BadWords => Tables.badwords_grelt;

    /// <summary>As the build lays them beside the program.</summary>
    public static void Pack(string assets)
    {
        var folder = Directory.CreateDirectory(Path.Combine(assets, "harbour")).FullName;
        File.WriteAllBytes(Path.Combine(folder, "data"), DataFile.Pack(Tables));
        File.WriteAllBytes(Path.Combine(folder, "badwords"), DataFile.Pack(new Param { badwords_grelt = Tables.badwords_grelt }));
        foreach (var own in Directory.EnumerateFiles(new Harbour.HarbourSettings().OwnTables))
            if (Path.Combine(folder, Path.GetFileName(own)) is var copy && !File.Exists(copy)) File.Copy(own, copy);
    }
}
