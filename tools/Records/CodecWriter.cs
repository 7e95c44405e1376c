using System.Text;

namespace RecordTool;

/// <summary>
/// Writes how each record writes and reads itself. protobuf-net can find that out from the classes, but takes half a second
/// for it at every start.
/// </summary>
public static class CodecWriter
{
    public static string Codecs(string space, IReadOnlyList<Record> records)
    {
        var text = new StringBuilder(Writer.Heading).Append($"using ProtoBuf;\nusing Protocol;\n\nnamespace {space};\n");
        foreach (var record in records.Where(r => r.Fields.Count > 0)) Codec(text, record);
        return text.ToString();
    }

    private static void Codec(StringBuilder text, Record record)
    {
        var (outer, name) = record.Name.LastIndexOf('.') is > 0 and var dot ? (record.Name[..dot].Split('.'), record.Name[(dot + 1)..]) : ([], record.Name);
        text.Append('\n').Append(string.Concat(outer.Select(o => $"partial class {o} {{ "))).Append($"partial class {name}\n");
        text.Append("{\n    internal override void Write(ref ProtoWriter.State to)\n    {\n");
        foreach (var field in record.Fields) text.Append($"        to.{Kind(field)}({field.Tag}, {Writer.Name(field)});\n");
        text.Append("    }\n\n    internal override bool Read(ref ProtoReader.State from, int tag)\n    {\n        switch (tag)\n        {\n");
        foreach (var field in record.Fields) text.Append($"            case {field.Tag}: {Writer.Name(field)} = from.{Kind(field)}({(IsFresh(field) ? "" : Writer.Name(field))}); return true;\n");
        text.Append("            default: return false;\n        }\n    }\n}").Append(string.Concat(outer.Select(_ => " }"))).Append('\n');
    }

    /// <summary>A plain value replaces the old one; lists grow, and a record that comes in parts is merged.</summary>
    private static bool IsFresh(Field field) => !field.IsList && Kind(field) != "Record";

    private static string Kind(Field field) => field.Type switch
    {
        "int32" => "Int32",
        "int64" => "Int64",
        "bool" => "Bool",
        "string" => "Text",
        "float" => "Float",
        _ => "Record",
    } + (field.IsList ? "s" : "");
}
