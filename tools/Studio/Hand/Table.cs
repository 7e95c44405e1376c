namespace Dravenholt.Studio.Hand;

/// <summary>Reads the recipes under assets/art: a line is a picture, and lines that start with # are for people.</summary>
public static class Table
{
    /// <summary>The project's own assets/art, wherever the tool was built to.</summary>
    public static string Folder { get; } = Find();

    public static IEnumerable<string> Lines(string file) => File.ReadLines(Path.Combine(Folder, file)).Where(line => line.Length > 0 && line[0] != '#');

    /// <summary>Cells between tabs, or between any number of blanks.</summary>
    public static IEnumerable<string[]> Rows(string file, char between = '\t') =>
        Lines(file).Select(line => line.Split(between, between == ' ' ? StringSplitOptions.RemoveEmptyEntries : StringSplitOptions.None));

    /// <summary>What the lines of a file describe. One that can't be read is named.</summary>
    public static T[] Read<T>(string file, char between, Func<string[], T> read) => [.. Rows(file, between).Select(cells =>
    {
        try
        {
            return read(cells);
        }
        catch (Exception wrong)
        {
            throw new FormatException($"assets/art/{file} can't be read at “{string.Join(between, cells)}”: {wrong.Message}", wrong);
        }
    })];

    private static string Find()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at is not null; at = at.Parent)
            if (Directory.Exists(Path.Combine(at.FullName, "assets", "art"))) return Path.Combine(at.FullName, "assets", "art");
        throw new DirectoryNotFoundException($"There is no assets/art in any folder above {AppContext.BaseDirectory}");
    }
}
