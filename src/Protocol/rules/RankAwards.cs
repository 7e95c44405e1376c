using protobufdata;

namespace Protocol.rules;

/// <summary>The daily awards of the ranking match.</summary>
public static class RankAwards
{
    /// <summary>The table's last row is never given.</summary>
    public static IEnumerable<Param.DareAward> Given(IEnumerable<Param.DareAward> table) => table.SkipLast(1);

    /// <summary>Null: there is none for that rank and level.</summary>
    public static Param.DareAward? Of(IEnumerable<Param.DareAward> table, int rank, int level) => Given(table).FirstOrDefault(row => IsFor(row, rank, level));

    public static bool IsFor(Param.DareAward row, int rank, int level) => Holds(row.rank, rank) && Holds(row.level, level);

    /// <summary>Both ends count.</summary>
    public static bool Holds(List<int> range, int value) => range is [var first, var last, ..] && first <= value && value <= last;
}
