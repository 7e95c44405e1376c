using System.Runtime.CompilerServices;
using Client.boot;
using Client.boot.plat;
using Client.framework.text;
using Protocol.texts;

namespace Gallery;

/// <summary>Tests and pages call things by the simplified Chinese texts of the code, whatever language the player reads.</summary>
public static class Wording
{
    private static readonly Lazy<Wordbook> English = new(static () =>
        Wordbook.Read(Directory.EnumerateFiles(Path.Combine(Here(), "../../assets/texts/en"), "*.tsv", SearchOption.AllDirectories).Order()));

    /// <summary>All that may stand on the screen for a text.</summary>
    public static string[] Forms(string text) =>
        [.. new[] { C.c(text), Proxies.lang.lang == LangType.en ? English.Value.Find(text) ?? text : Traditional.Of(text), text }.Distinct()];

    /// <summary>For whoever watches a game from outside.</summary>
    public static string[] InAnyLanguage(string text) => [.. new[] { text, Traditional.Of(text), English.Value.Find(text) ?? text }.Where(static form => !string.IsNullOrWhiteSpace(form)).Distinct()];

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
