namespace RecordTool;

public sealed record Field(int Tag, string Name, string Type, bool IsList);

public sealed record Record(string Name, IReadOnlyList<Field> Fields);

/// <summary>One command of the wire. Up is null when the client never sends it.</summary>
public sealed record Command(string Name, Record? Up, Record Down, IReadOnlyList<Record> Nested);

/// <summary>Reads the catalogue files. A mistake in them stops the build with the line that holds it.</summary>
public static class Catalogue
{
    private static readonly string[] PlainTypes = ["int32", "int64", "bool", "string", "float"];

    public static IReadOnlyList<Command> ReadMessages(string path)
    {
        var commands = new List<Command>();
        foreach (var group in Statements(path).ChunkAt(line => !line.Contains(':')))
        {
            var (id, name) = group[0].Split(' ') is [var number, var word] ? (int.Parse(number), word) : throw Wrong(group[0]);
            if (id != commands.Count) throw Wrong($"{group[0]}: expected id {commands.Count}");

            var records = group.Skip(1).Select(ReadRecord).ToList();
            commands.Add(new Command(
                name,
                records.SingleOrDefault(r => r.Name == "up") is { } up ? up with { Name = name } : null,
                records.Single(r => r.Name == "down") with { Name = name },
                records.Where(r => r.Name.StartsWith(name + '.')).ToList()));
        }
        Resolve(commands.Select(c => c.Down).Concat(commands.SelectMany(c => c.Nested)));
        Resolve(commands.Select(c => c.Up).OfType<Record>());
        return commands;
    }

    public static IReadOnlyList<Record> ReadRecords(string path)
    {
        var records = Statements(path).Select(ReadRecord).ToList();
        Resolve(records);
        return records;
    }

    /// <summary>Lines without comments; an indented line that begins with a tag goes on with the line above.</summary>
    private static IEnumerable<string> Statements(string path)
    {
        string? statement = null;
        foreach (var line in File.ReadLines(path).Where(l => l.Length > 0 && l[0] != '#'))
        {
            if (char.IsWhiteSpace(line[0]) && char.IsDigit(line.TrimStart()[0])) { statement += ' ' + line.Trim(); continue; }
            if (statement != null) yield return statement;
            statement = line.Trim();
        }
        if (statement != null) yield return statement;
    }

    private static Record ReadRecord(string statement)
    {
        var (name, body) = statement.Split(':', 2) is [var left, var right] ? (left, right) : throw Wrong(statement);
        var fields = body.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(ReadField).ToList();
        if (fields.Zip(fields.Skip(1)).Any(pair => pair.First.Tag >= pair.Second.Tag)) throw Wrong($"{name}: tags must rise");
        return new Record(name, fields);
    }

    private static Field ReadField(string text) => text.Split(' ') is [var tag, var name, var type]
        ? new Field(int.Parse(tag), name, type.Replace("[]", ""), type.EndsWith("[]"))
        : throw Wrong(text);

    private static void Resolve(IEnumerable<Record> side)
    {
        var records = side.ToList();
        var known = records.Select(r => r.Name).Concat(PlainTypes).ToHashSet();
        foreach (var record in records)
            if (record.Fields.FirstOrDefault(f => !known.Contains(f.Type)) is { } field)
                throw Wrong($"{record.Name}.{field.Name}: there is no record {field.Type}");
    }

    private static IEnumerable<List<string>> ChunkAt(this IEnumerable<string> lines, Func<string, bool> begins)
    {
        List<string>? chunk = null;
        foreach (var line in lines)
        {
            if (begins(line) || chunk == null)
            {
                if (chunk != null) yield return chunk;
                chunk = [];
            }
            chunk.Add(line);
        }
        if (chunk != null) yield return chunk;
    }

    private static FormatException Wrong(string what) => new($"The catalogue is wrong at: {what}");
}
