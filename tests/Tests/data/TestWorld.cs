using Protocol.data;
using Tables;

namespace Tests.data;

/// <summary>The game's real tables, packed once for all tests.</summary>
public static class TestWorld
{
    private static readonly Lazy<Dictionary<string, byte[]>> Files = new(() => Packing.Files(Packing.Source));

    public static byte[] Packed(string name) => [.. Files.Value[name]];

    /// <summary>What the check says to tables of which one was changed.</summary>
    public static List<TableMistake> CheckWith(string table, Func<string, string> change)
    {
        var assets = Directory.CreateTempSubdirectory();
        try
        {
            foreach (var file in Directory.EnumerateFiles(Packing.Source, "*.tsv", SearchOption.AllDirectories).Concat(Directory.EnumerateFiles(Path.Combine(Packing.Source, "../art/map"), "*.txt")))
            {
                var copy = Path.Combine(assets.FullName, "tables", Path.GetRelativePath(Packing.Source, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                File.Copy(file, copy);
            }
            var changed = Path.Combine(assets.FullName, "tables", table + ".tsv");
            File.WriteAllText(changed, change(File.ReadAllText(changed)));
            return Packing.Check(Path.Combine(assets.FullName, "tables")).Mistakes;
        }
        finally { assets.Delete(recursive: true); }
    }
}
