using System.Collections;
using System.Reflection;
using protobufdata;
using Protocol.data;
using Tables.rules;

namespace Tables;

/// <summary>All tables as people and rules wrote them, and where each row comes from.</summary>
public sealed class Written
{
    private readonly Dictionary<object, (string File, int Line)> origins = new(ReferenceEqualityComparer.Instance);

    public Param Tables { get; } = new();
    public List<TableMistake> Mistakes { get; } = [];
    public string Folder { get; }

    public Written(string folder)
    {
        Folder = folder;
        var tables = TableText.Fields(typeof(Param));
        foreach (var table in tables) Read(table);
        foreach (var file in Directory.GetFiles(folder, "*.tsv"))
            if (tables.All(table => table.Name != Path.GetFileNameWithoutExtension(file))) Mistakes.Add(new(file, 1, "", "there is no table of this name"));

        var rules = typeof(Rule).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Rule)) && !type.IsAbstract)
            .Select(type => (Rule)Activator.CreateInstance(type)!).ToLookup(rule => rule.Table);
        foreach (var table in tables)
            foreach (var rule in rules[table.Name])
                Follow(rule, (IList)table.GetValue(Tables)!);
    }

    /// <summary>Says what is wrong with a row, at the place where it is written.</summary>
    public void Report(object row, string column, string what)
    {
        var (file, line) = origins.GetValueOrDefault(row, (Folder, 1));
        Mistakes.Add(new(file, line, column, what));
    }

    /// <summary>Says what is wrong with a table as a whole.</summary>
    public void Report(string table, string what) => Mistakes.Add(new(FileOf(table), 1, "", what));

    private string FileOf(string table) => Path.Combine(Folder, table + ".tsv");

    private void Read(PropertyInfo table)
    {
        var file = FileOf(table.Name);
        var rows = (IList)table.GetValue(Tables)!;
        if (!File.Exists(file)) Mistakes.Add(new(file, 1, "", "the file is missing; a table without rows has its column names"));
        else if (rows is List<string> words) words.AddRange(File.ReadLines(file).Where(line => line != "" && line[0] != '#'));
        else
            foreach (var (row, line) in TableText.Read(rows.GetType().GenericTypeArguments[0], file, Mistakes.Add))
            {
                origins[row] = (file, line);
                rows.Add(row);
            }
    }

    private void Follow(Rule rule, IList rows)
    {
        var byHand = rows.Cast<object>().ToLookup(rule.Key);
        var ruled = rule.Rows(Tables).ToList();
        var keys = ruled.Select(rule.Key).ToHashSet();
        var rest = rows.Cast<object>().Where(row => !keys.Contains(rule.Key(row))).ToList();
        rows.Clear();
        foreach (var row in ruled)
        {
            if (byHand.Contains(rule.Key(row)))
                foreach (var better in byHand[rule.Key(row)]) rows.Add(better);
            else
            {
                origins[row] = ($"tools/Tables/rules/{rule.GetType().Name}.cs", 1);
                rows.Add(row);
            }
        }
        foreach (var row in rest) rows.Add(row);
    }
}
