using Protocol.texts;
using Tables;
using Tables.seas;
using Tables.texts;

namespace Pack.steps;

/// <summary>What comes from the game's tables, seas and texts: the client's data files, and the harbour's own.</summary>
public sealed class TableStep(string bundle, Action<BundleWriter> pack) : IPackStep
{
    private static readonly string Tables = Packing.Source, Assets = Path.GetFullPath(Path.Combine(Tables, "..")), Client = Path.GetFullPath(Path.Combine(Assets, "../src/Client"));

    /// <summary>Several files come from one reading.</summary>
    private static readonly Lazy<Dictionary<string, byte[]>> Files = new(() => Packing.Files(Tables));
    private static readonly Lazy<Seas> Seas = new(() => new Seas(Assets));

    public string Bundle => bundle;

    public static IEnumerable<IPackStep> All() =>
    [
        Packed("ab/datachs", "datachs"),
        Packed("ab/datacht", "datacht"),
        Packed("app/badwords", "badwords"),
        new TableStep("lang/cht.assetbundle", file => file.Add("lang", Translation.Traditional(ClientTexts.In(Client)))),
        new TableStep("ab/europe", file => file.Add("path", Seas.Value.Europe.Cells)),
        new TableStep("ab/carib", file => file.Add("path", Seas.Value.Caribbean.Cells)),

        // The harbour stands on its own, as it would on another machine.
        Packed("harbour/data", "datacht"),
        Packed("harbour/badwords", "badwords"),
        .. Directory.EnumerateFiles(Path.Combine(Tables, "harbour"), "*.tsv").Select(table => new TableStep("harbour/" + Path.GetFileName(table), file => file.Whole(File.ReadAllBytes(table)))),
    ];

    public void Inputs(Fingerprint inputs)
    {
        inputs.Add(typeof(Packing));
        inputs.Add(typeof(Traditional));
        inputs.AddFolder(Tables);
        inputs.AddFolder(Path.Combine(Assets, "art/map"), "*.txt");
        if (!bundle.StartsWith("lang/", StringComparison.Ordinal)) return;
        foreach (var text in ClientTexts.In(Client)) inputs.Add(text);
    }

    public void Pack(BundleWriter bundle) => pack(bundle);

    private static TableStep Packed(string bundle, string name) => new(bundle, file => file.Whole(Files.Value[name]));
}
