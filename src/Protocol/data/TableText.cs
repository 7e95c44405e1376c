using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Text;
using ProtoBuf;

namespace Protocol.data;

/// <summary>What is wrong in a table that people write, and where.</summary>
public sealed record TableMistake(string File, int Line, string Column, string What)
{
    // Editors and the build make this form a link to the place.
    public override string ToString() => $"{File}({Line}): error TABLE: {(Column == "" ? "" : Column + ": ")}{What}";
}

/// <summary>A row and the line where it is written.</summary>
public readonly record struct WrittenRow(object Row, int Line);

/// <summary>Reads the tables that people write. Their form is told in assets/tables/README.md.</summary>
public static class TableText
{
    /// <summary>All rows of a table that must be right.</summary>
    public static List<TRow> Read<TRow>(string file) where TRow : new() =>
        [.. Read(typeof(TRow), file, mistake => throw new FormatException(mistake.ToString())).Select(written => (TRow)written.Row)];

    /// <summary>All rows that can be read; what can't is reported and skipped.</summary>
    public static List<WrittenRow> Read(Type record, string file, Action<TableMistake> report)
    {
        var rows = new List<WrittenRow>();
        PropertyInfo?[]? columns = null;
        var number = 0;
        foreach (var line in File.ReadLines(file))
        {
            number++;
            if (line.Length == 0 || line[0] == '#') continue;
            var cells = line.Split('\t');
            if (columns == null) columns = Columns(record, cells, name => report(new(file, number, name, $"no column of {record.Name}")));
            else rows.Add(new(Row(record, columns, cells, (column, what) => report(new(file, number, column, what))), number));
        }
        if (columns == null) report(new(file, 1, "", "the line with the column names is missing"));
        return rows;
    }

    private static PropertyInfo?[] Columns(Type record, string[] names, Action<string> unknown)
    {
        var known = Fields(record).ToDictionary(field => field.Name);
        var columns = new PropertyInfo?[names.Length];
        for (var i = 0; i < names.Length; i++)
            if (!known.Remove(names[i], out columns[i])) unknown(names[i]);
        return columns;
    }

    private static object Row(Type record, PropertyInfo?[] columns, string[] cells, Action<string, string> report)
    {
        var row = Activator.CreateInstance(record)!;
        if (cells.Length > columns.Length) report("", $"{cells.Length} cells under {columns.Length} columns");
        for (var i = 0; i < Math.Min(cells.Length, columns.Length); i++)
        {
            if (cells[i] == "" || columns[i] is not { } column) continue;
            try { column.SetValue(row, Value(column.PropertyType, cells[i])); }
            catch (Exception e) when (e is FormatException or OverflowException) { report(column.Name, $"“{cells[i]}”: {e.Message}"); }
        }
        return row;
    }

    private static object Value(Type type, string cell)
    {
        if (type == typeof(string)) return Plain(cell);
        if (type == typeof(bool)) return cell switch { "1" => true, "0" => false, _ => throw new FormatException("1 or 0 is expected") };
        if (type.IsPrimitive) return Convert.ChangeType(cell, type, CultureInfo.InvariantCulture);
        if (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(List<>))
        {
            var list = (IList)Activator.CreateInstance(type)!;
            foreach (var entry in Split(cell, ';')) list.Add(Value(type.GenericTypeArguments[0], entry));
            return list;
        }
        var record = Activator.CreateInstance(type)!;
        var fields = Fields(type);
        var parts = Split(cell, ':');
        if (parts.Count > fields.Length) throw new FormatException($"{type.Name} has {fields.Length} fields");
        for (var i = 0; i < parts.Count; i++)
            if (parts[i] != "") fields[i].SetValue(record, Value(fields[i].PropertyType, parts[i]));
        return record;
    }

    /// <summary>A record's columns in the order of their tags, or as they are declared where they have none.</summary>
    public static PropertyInfo[] Fields(Type record) =>
    [
        .. record.GetProperties(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly).Where(field => field.CanWrite)
            .OrderBy(field => field.GetCustomAttribute<ProtoMemberAttribute>()?.Tag ?? field.MetadataToken)
    ];

    private static List<string> Split(string cell, char between)
    {
        var parts = new List<string>();
        var from = 0;
        for (var i = 0; i < cell.Length; i++)
        {
            if (cell[i] == '\\') i++;
            else if (cell[i] == between)
            {
                parts.Add(cell[from..i]);
                from = i + 1;
            }
        }
        parts.Add(cell[from..]);
        return parts;
    }

    /// <summary>The text that a cell stands for.</summary>
    public static string Plain(string cell)
    {
        if (!cell.Contains('\\')) return cell;
        var text = new StringBuilder();
        for (var i = 0; i < cell.Length; i++)
            text.Append(cell[i] != '\\' || i + 1 == cell.Length ? cell[i] : cell[++i] == 'n' ? '\n' : cell[i]);
        return text.ToString();
    }
}
