/*
 * Builds the source text of the command names and of the record classes, and returns it without
 * touching the disk. Records starts with the names that have no dot, and Class calls itself for
 * the records inside each, with Property writing one line per field. The classes are partial:
 * CodecWriter adds their reading and writing, and takes Heading and Name from here so that both
 * halves agree.
 */
using System.Text;

namespace RecordTool;

/// <summary>Writes records as C# classes for protobuf-net.</summary>
public static class Writer
{
    internal const string Heading = "// Written by tools/Records from its catalogue. Change the catalogue, not this file.\n#nullable enable\n";

    public static string Commands(IReadOnlyList<Command> commands)
    {
        var text = new StringBuilder(Heading).Append("namespace Protocol;\n\n");
        text.Append("/// <summary>The names of all commands. A name's place in ALL is its id on the wire.</summary>\npublic static partial class CMD\n{\n");
        // Constants and ALL follow the order of the list, which Catalogue has checked against the
        // ids. Sorting either input or rows would change what goes over the wire.
        foreach (var command in commands) text.Append($"    public const string {command.Name} = \"{command.Name}\";\n");
        text.Append("\n    public static readonly string[] ALL =\n    [\n");
        // Six names to a row is only layout: 14 commands give rows of 6, 6 and 2.
        foreach (var row in commands.Chunk(6)) text.Append($"        {string.Join(", ", row.Select(c => c.Name))},\n");
        return text.Append("    ];\n}\n").ToString();
    }

    /// <summary>Records of one namespace. "Outer.Inner" becomes a class inside Outer.</summary>
    public static string Records(string space, IReadOnlyList<Record> records)
    {
        var text = new StringBuilder(Heading).Append($"using System.ComponentModel;\nusing ProtoBuf;\nusing Protocol;\n\nnamespace {space};\n");
        foreach (var record in records.Where(r => !r.Name.Contains('.'))) Class(text, record, records, "");
        return text.ToString();
    }

    private static void Class(StringBuilder text, Record record, IReadOnlyList<Record> all, string indent)
    {
        // Without a dot LastIndexOf gives -1, so the name is taken from 0, whole.
        var name = record.Name[(record.Name.LastIndexOf('.') + 1)..];
        // Only direct children: for "Param", the last dot of "Param.Ship" is at 5, the length of
        // "Param". That of "Param.Ship.Part" is at 10, so it waits for the call for "Param.Ship".
        var nested = all.Where(r => r.Name.StartsWith(record.Name + '.') && r.Name.LastIndexOf('.') == record.Name.Length).ToList();
        text.Append($"\n{indent}[ProtoContract]\n{indent}public partial class {name} : Record");
        // A record with neither fields nor children becomes a declaration that ends in a
        // semicolon. CodecWriter skips those without fields as well.
        if (record.Fields.Count + nested.Count == 0) { text.Append(";\n"); return; }

        text.Append($"\n{indent}{{\n");
        foreach (var field in record.Fields) text.Append($"{indent}    {Property(field)}\n");
        foreach (var inner in nested) Class(text, inner, all, indent + "    ");
        text.Append($"{indent}}}\n");
    }

    private static string Property(Field field)
    {
        var type = field.Type switch { "int32" => "int", "int64" => "long", var other => other };
        var name = Name(field);
        // The first match counts, so lists must come before single values, and lists of whole
        // numbers before other lists. A single record may be null; lists and strings begin empty
        // instead.
        return field switch
        {
            { IsList: true, Type: "int32" or "int64" } =>
                $"[ProtoMember({field.Tag}, IsPacked = true)] public List<{type}> {name} {{ get; set; }} = [];",
            { IsList: true } => $"[ProtoMember({field.Tag})] public List<{type}> {name} {{ get; set; }} = [];",
            { Type: "string" } => $"[ProtoMember({field.Tag}), DefaultValue(\"\")] public string {name} {{ get; set; }} = \"\";",
            { Type: "int32" or "int64" or "bool" or "float" } => $"[ProtoMember({field.Tag})] public {type} {name} {{ get; set; }}",
            _ => $"[ProtoMember({field.Tag})] public {type}? {name} {{ get; set; }}",
        };
    }

    /// <summary>
    /// The word is a C# keyword and needs the @. Any other keyword used as a field name would need
    /// the same here.
    /// </summary>
    internal static string Name(Field field) => field.Name == "event" ? "@event" : field.Name;
}
