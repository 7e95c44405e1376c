using System.Runtime.CompilerServices;
using protobufdata;
using Protocol.data;
using Tables.checks;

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

    /// <returns>What is wrong; nothing is written then.</returns>
    public static List<TableMistake> Pack(string source, string folder)
    {
        var written = Check(source);
        if (written.Mistakes.Count > 0) return written.Mistakes;
        Directory.CreateDirectory(folder);
        var tables = written.Tables;
        var words = new Param { badwords_grelt = tables.badwords_grelt };
        tables.badwords_grelt = [];
        DataFile.Write(words, Path.Combine(folder, "badwords"));
        DataFile.Write(tables, Path.Combine(folder, "datachs"));
        return [];
    }

    private static string Here([CallerFilePath] string file = "") => Path.GetDirectoryName(file)!;
}
