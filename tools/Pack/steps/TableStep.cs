using System.Text;
using protobufdata;
using Protocol.data;
using Tables;
using Tables.seas;
using Tables.texts;

namespace Pack.steps;

/// <summary>What comes from the game's tables, seas and texts: the client's data files, and the harbour's own.</summary>
/// <param name="entry">The name inside the bundle; null: it is the whole file.</param>
public sealed class TableStep(string bundle, string? entry, Func<byte[]> make) : IPackStep
{
    private static readonly string Tables = Packing.Source, Assets = Path.GetFullPath(Path.Combine(Tables, "..")), Client = Path.GetFullPath(Path.Combine(Assets, "../src/Client")), Effects = Path.Combine(Assets, "effects");

    /// <summary>Several files come from one reading.</summary>
    private static readonly Lazy<Dictionary<string, byte[]>> Files = new(() => Packing.Files(Tables));
    private static readonly Lazy<IReadOnlyList<string>> Texts = new(() => ClientTexts.In(Client, Effects));
    private static readonly Lazy<Seas> Seas = new(() => new Seas(Assets));
    private static readonly Lazy<byte[]> Europe = new(() => Fairway(1)), Caribbean = new(() => Fairway(3));

    public string Bundle => bundle;

    public static IEnumerable<IPackStep> All() =>
    [
        Packed("ab/datachs", "datachs"),
        Packed("ab/datacht", "datacht"),
        Packed("ab/dataen", "dataen"),
        Packed("app/badwords", "badwords"),
        new TableStep("lang/cht.assetbundle", "lang", () => Encoding.UTF8.GetBytes(Translation.Traditional(Texts.Value))),
        new TableStep("lang/en.assetbundle", "lang", () => Encoding.UTF8.GetBytes(Translation.English(Texts.Value, English.Read()))),
        new TableStep("ab/europe", "path", () => Europe.Value),
        new TableStep("ab/europe", "water", () => Seas.Value.Europe.Cells),
        new TableStep("ab/carib", "path", () => Caribbean.Value),
        new TableStep("ab/carib", "water", () => Seas.Value.Caribbean.Cells),

        // The harbour stands on its own, as it would on another machine.
        Packed("harbour/datacht", "datacht"),
        Packed("harbour/dataen", "dataen"),
        new TableStep("harbour/en.tsv", null, English.ForHarbour),
        Packed("harbour/badwords", "badwords"),
        new TableStep("harbour/europe.path", null, () => Europe.Value),
        new TableStep("harbour/carib.path", null, () => Caribbean.Value),
        .. Directory.EnumerateFiles(Path.Combine(Tables, "harbour"), "*.tsv").Select(table => new TableStep("harbour/" + Path.GetFileName(table), null, () => File.ReadAllBytes(table))),
    ];

    public void Inputs(Fingerprint inputs)
    {
        inputs.AddTool("Tables");
        inputs.AddFolder(Path.Combine(Assets, "../src/Protocol"), "*.cs");
        inputs.AddFolder(Path.Combine(Assets, "../src/Protocol/catalogue"), "*.txt");
        inputs.AddFolder(Path.Combine(Assets, "texts"));
        inputs.AddFolder(Tables);
        inputs.AddFolder(Path.Combine(Assets, "art/map"), "*.txt");
        if (!bundle.StartsWith("lang/", StringComparison.Ordinal)) return;
        foreach (var text in Texts.Value) inputs.Add(text);
    }

    /// <summary>Quickly made, unlike the pictures that it may share a file with.</summary>
    public bool Foresee(Fingerprint contents)
    {
        contents.Add(make());
        return true;
    }

    public void Pack(BundleWriter bundle)
    {
        if (entry is null) bundle.Whole(make());
        else bundle.Add(entry, make());
    }

    private static byte[] Fairway(int camp) => Seas.Value.Fairway(camp, TableText.Read<Param.City>(Path.Combine(Tables, "city.tsv"))).Cells;

    private static TableStep Packed(string bundle, string name) => new(bundle, null, () => Files.Value[name]);
}
