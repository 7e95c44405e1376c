using System.Runtime.CompilerServices;
using protobufdata;
using Protocol;
using Protocol.data;
using Tables.checks;
using Tables.texts;

namespace Tables;

/// <summary>Turns the readable tables into the files that client and harbour load.</summary>
public static class Packing
{
    public static string Source => Path.GetFullPath(Path.Combine(Here(), "../../assets/tables"));

    public static Written Check(string source)
    {
        var written = new Written(source);
        // Checks look things up everywhere. Tables that can't be read would only add noise.
        if (written.Mistakes.Count > 0) return written;
        foreach (var type in typeof(Check).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Check))))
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
            ["datachs"] = DataFile.Pack(tables),
            ["datacht"] = DataFile.Pack(Edition.Of(tables, static (text, _) => Protocol.texts.Traditional.Of(text))),
            ["dataen"] = DataFile.Pack(English.Tables(tables, English.Read())),
        };
    }

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
