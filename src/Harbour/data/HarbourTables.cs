using protobufdata;
using Protocol.data;

namespace Harbour.data;

/// <summary>The tables of assets/tables/harbour, which no client gets. Each call reads the file, so a room keeps what it has read.</summary>
public sealed class HarbourTables(HarbourSettings settings)
{
    /// <summary>Columns are the row's properties. Texts come in the language of the game; names of pictures have no other.</summary>
    public List<TRow> Read<TRow>(string name) where TRow : new()
    {
        var rows = TableText.Read<TRow>(Path.Combine(settings.OwnTables, name + ".tsv"));
        foreach (var column in typeof(TRow).GetProperties().Where(column => column.PropertyType == typeof(string) && column.CanWrite))
            foreach (var row in rows)
                if (column.GetValue(row) is string text) column.SetValue(row, settings.Texts.Of(text));
        return rows;
    }

    /// <summary>A table with the columns "name" and "value".</summary>
    public IReadOnlyDictionary<string, float> Numbers(string name) => GameData.Settings(Read<Param.Variable>(name));
}
