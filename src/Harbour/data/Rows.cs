using protobufdata;
using Protocol.data;

namespace Harbour.data;

/// <summary>Look-ups that every room needs.</summary>
public static class Rows
{
    /// <summary>The row that a client has named. An id that the table lacks is refused.</summary>
    public static TRow Named<TRow>(this Table<TRow> table, int id, ushort refusal = Status.BadRequest) where TRow : class =>
        table.Find(id) ?? throw new Refusal(refusal);

    /// <summary>Items and cards share the depot and their numbers. Null: neither.</summary>
    public static Param.Item? Thing(this GameData tables, int itemsn) => tables.item.Find(itemsn) ?? tables.card.Find(itemsn);
}
