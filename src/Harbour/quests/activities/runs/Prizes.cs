using protobufdata;

namespace Harbour.quests.activities.runs;

/// <summary>The awards of a run, and how they are written into the rows of its window.</summary>
internal static class Prizes
{
    public static List<ActivityTables.Prize> PrizesOf(this ActivityTables tables, Run run) =>
        tables.Prizes.FindAll(prize => prize.type == run.Type && prize.newbie == run.IsNewbie);

    /// <param name="prize">Null: the row has none.</param>
    public static T With<T>(this T row, ActivityTables.Prize? prize) where T : down.IActPrize
    {
        if (prize is null) return row;
        row.money = prize.money;
        row.feiqian = prize.feiqian;
        row.starfish = prize.starfish;
        row.item = Listed(prize.item);
        return row;
    }

    public static List<down.IdNum> Listed(List<Param.ItemCount> items) => items.ConvertAll(static item => new down.IdNum { id = item.itemsn, num = item.count });
}
