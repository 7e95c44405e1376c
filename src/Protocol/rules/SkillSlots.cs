using messages.down;
using protobufdata;
using Protocol.data;

namespace Protocol.rules;

/// <summary>A captain's two sets of skills. Requests name a set by its tab.</summary>
public static class SkillSlots
{
    public const int MainTab = 0, ViceTab = 1;
    private const int Most = 5, EitherTab = 0;

    /// <summary>In each set, one for each star.</summary>
    public static int Count(CaptainInfo captain) => Math.Min(captain.quality, Most);

    /// <summary>The first of the main skills is everybody's, and takes no slot.</summary>
    public static List<int> Learnt(CaptainInfo captain, int tab) => tab == MainTab ? [.. captain.kungfulist.Skip(1)] : [.. captain.kungfulist2];

    public static bool Fits(Param.KungfuGuide guide, int tab) => guide.tab == EitherTab || guide.tab == tab + 1;

    /// <summary>The books that giving a skill up returns: a part of those that its last grade took. Null: the tables name none.</summary>
    public static Param.ItemCount? Refund(Param.Kungfu skill, Table<Param.Kungfu> skills, Func<int, Param.Item?> items, float divisor)
    {
        if ((skill.grade > 1 ? skills.Find(skill.id - 1) : skill)?.book is not [var book, ..]) return null;
        var used = skill.grade > 1 ? book.count : items(book.itemsn)?.require_kungfu ?? 0;
        return new() { itemsn = book.itemsn, count = (int)MathF.Ceiling(used / divisor) };
    }
}
