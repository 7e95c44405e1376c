using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;
using protobufdata;
using Protocol.data;
using Tables.checks;
using Tables.texts;

namespace Tables;

/// <summary>Turns the readable tables into the files that client and harbour load.</summary>
public static partial class Packing
{
    public static string Source => Path.GetFullPath(Path.Combine(Here(), "../../assets/tables"));

    public static Written Check(string source)
    {
        var written = new Written(source);
        // Checks look things up everywhere. Tables that can't be read, or give an id twice, would only add noise.
        if (written.Mistakes.Count == 0) new IdCheck().Run(written.Tables, written);
        if (written.Mistakes.Count > 0) return written;
        foreach (var type in typeof(Check).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Check)) && type != typeof(IdCheck)))
            ((Check)Activator.CreateInstance(type)!).Run(written.Tables, written);
        return written;
    }

    /// <summary>All packed files by name. Wrong tables give none: the exception lists what is wrong, and where.</summary>
    public static Dictionary<string, byte[]> Files(string source)
    {
        var written = Check(source);
        if (written.Mistakes.Count > 0) throw new FormatException(string.Join('\n', ["The tables can't be played:", .. written.Mistakes]));
        var tables = written.Tables;
        // Bad words are the same in all languages: players write as they like.
        var words = new Param { badwords_grelt = [.. tables.badwords_grelt.Concat(tables.badwords_grelt.Select(Protocol.texts.Traditional.Of)).Distinct()] };
        tables.badwords_grelt = [];
        return new()
        {
            ["badwords"] = DataFile.Pack(words),
            ["datachs"] = Pack(tables),
            ["datacht"] = Pack(Edition.Of(tables, static (text, _) => Protocol.texts.Traditional.Of(text))),
            ["dataen"] = Pack(English.Tables(tables, English.Read())),
        };
    }

    /// <summary>A text may name a setting, as {newbie_level}, so that a changed number leaves no false texts.</summary>
    private static byte[] Pack(Param edition)
    {
        var settings = GameData.Settings(edition.variable);
        return DataFile.Pack(Edition.Of(edition, (text, _) => Named.Replace(text, name => settings.TryGetValue(name.Groups[1].Value, out var value) ? value.ToString(CultureInfo.InvariantCulture) : name.Value)));
    }

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Named { get; }

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
