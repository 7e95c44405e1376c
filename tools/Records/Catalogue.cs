/*
 * Turns the text of a catalogue into records and commands, from which the writers make C#.
 * Statement.Read delivers the joined lines; ReadMessages groups them by command, while ReadRecords
 * takes each as a record of its own. Types are checked by Resolve only when all records are known,
 * so a field may name a record that comes later. Every rule broken here ends in a CatalogueFault
 * made by the statement at fault.
 */
namespace RecordTool;

/// <summary>
/// Type stands without its brackets: "3 items Item[]" becomes tag 3, name items, type Item and
/// IsList true.
/// </summary>
public sealed record Field(int Tag, string Name, string Type, bool IsList);

/// <summary>
/// At is kept so that a fault found after reading can still point to the line.
/// </summary>
public sealed record Record(string Name, IReadOnlyList<Field> Fields, Statement At);

/// <summary>One command of the wire. Up is null when the client never sends it.</summary>
public sealed record Command(string Name, Record? Up, Record Down, IReadOnlyList<Record> Nested);

/// <summary>Reads the catalogue files. A mistake in them stops the build with the line that holds it.</summary>
public static class Catalogue
{
    /// <summary>
    /// Writer.Property and CodecWriter.Kind tell the same names apart. One added only here would be
    /// written there as a record.
    /// </summary>
    private static readonly string[] PlainTypes = ["int32", "int64", "bool", "string", "float"];

    public static IReadOnlyList<Command> ReadMessages(string path)
    {
        var commands = new List<Command>();
        // The count so far is the id that the next command must carry, so ids begin at 0 and have
        // no gaps.
        foreach (var group in ByCommand(Statement.Read(path))) commands.Add(ReadCommand(group, commands.Count));
        Resolve(commands.Select(c => c.Down).Concat(commands.SelectMany(c => c.Nested)));
        // The two directions are checked apart because they end up in different namespaces. A
        // field of an up record can't use a nested record, as those belong to down.
        Resolve(commands.Select(c => c.Up).OfType<Record>());
        return commands;
    }

    public static IReadOnlyList<Record> ReadRecords(string path)
    {
        var records = Statement.Read(path).Select(ReadRecord).ToList();
        Resolve(records);
        return records;
    }

    /// <summary>The line with a command's id and name, and those of its records.</summary>
    private static IEnumerable<List<Statement>> ByCommand(IEnumerable<Statement> statements)
    {
        var group = new List<Statement>();
        foreach (var statement in statements)
        {
            // A line without a colon opens a command; "up: ..." and "down: ..." stay with the one
            // before.
            if (group.Count > 0 && !statement.Text.Contains(':'))
            {
                yield return group;
                group = [];
            }
            group.Add(statement);
        }
        yield return group;
    }

    private static Command ReadCommand(List<Statement> group, int id)
    {
        var head = group[0];
        // The id is compared as text, so "07" is refused where 7 is due.
        if (head.Text.Split(' ') is not [var number, var name] || number != id.ToString()) throw head.Fault($"Expected \"{id}\" and the name of a command.");

        var records = group.Skip(1).Select(ReadRecord).ToList();
        if (records.GroupBy(r => r.Name).FirstOrDefault(same => same.Count() > 1) is { } twice) throw twice.Last().At.Fault($"{name} has \"{twice.Key}\" twice.");
        var nested = records.Where(r => r.Name.StartsWith(name + '.')).ToList();
        if (records.Except(nested).FirstOrDefault(r => r.Name is not ("up" or "down")) is { } odd) throw odd.At.Fault($"\"{odd.Name}\" is neither up, nor down, nor {name}.Something.");

        var up = records.Find(r => r.Name == "up");
        var down = records.Find(r => r.Name == "down") ?? throw head.Fault($"{name} has no \"down:\".");
        // Both take the command's name in place of up and down, so a nested "Login.Item" finds its
        // outer class Login.
        return new Command(name, up == null ? null : up with { Name = name }, down with { Name = name }, nested);
    }

    private static Record ReadRecord(Statement statement)
    {
        if (statement.Text.Split(':') is not [var name, var body]) throw statement.Fault("Expected a name, a colon and fields.");
        // Empty entries are dropped, so "down:" alone is a valid record without fields.
        var fields = body.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries).Select(text => ReadField(text, statement)).ToList();
        // Each tag is compared with its neighbour: 1, 4, 9 passes, while 1, 2, 2 fails at the last
        // pair, which also rules out doubles.
        if (fields.Zip(fields.Skip(1)).Any(pair => pair.First.Tag >= pair.Second.Tag)) throw statement.Fault($"The tags of {name} must rise.");
        return new Record(name, fields, statement);
    }

    private static Field ReadField(string text, Statement statement) => text.Split(' ') is [var number, var name, var type] && int.TryParse(number, out var tag)
        ? new Field(tag, name, type.Replace("[]", ""), type.EndsWith("[]"))
        : throw statement.Fault($"\"{text}\" is no tag, name and type.");

    /// <summary>
    /// A nested record must be named in full, as in "Login.Item", since whole names are compared.
    /// </summary>
    private static void Resolve(IEnumerable<Record> side)
    {
        var records = side.ToList();
        var known = records.Select(r => r.Name).Concat(PlainTypes).ToHashSet();
        foreach (var record in records)
            if (record.Fields.FirstOrDefault(f => !known.Contains(f.Type)) is { } field)
                throw record.At.Fault($"There is no record {field.Type} for {field.Name}.");
    }
}
