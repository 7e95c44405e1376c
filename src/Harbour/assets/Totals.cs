using System.Collections.Concurrent;
using System.Reflection;
using messages.down;

namespace Harbour.assets;

/// <summary>
/// Fills the balances and counters of a record. The client takes each one that the record has as the new total,
/// so one left out would read as 0.
/// </summary>
internal static class Totals
{
    private static readonly string[] Balances = ["money", "shell", "starfish", "pearl", "feiqian", "tongbao", "glory"];

    private static readonly string[] Counters =
    [
        "arrivenowTongbao", "freeArrivenum", "arrivenowCardnum", "cmpfbCardnum", "freeAddsnum", "snum", "snumTongbao", "fbnum", "fbnumTongbao",
        "captainMax", "stockNum", "fuliIapGift", "fuliIapNewbie", "showNewbieAct", "newbieLoginStatus", "vtb",
        "pubnum", "pubnumMax", "pubnumTongbao", "freeAddpubnum",
    ];

    /// <summary>Cards, ranks and chat lines tell these of other people. They are the receiver's own only beside a balance or counter.</summary>
    private static readonly string[] Standing = ["honor", "roleLevel", "vipLevel", "isWendrake", "roleid", "horn"];

    private static readonly ConcurrentDictionary<Type, (PropertyInfo Field, PropertyInfo Total)[]> ByRecord = [];

    public static void Fill(object record, PlayGame state)
    {
        foreach (var (field, total) in ByRecord.GetOrAdd(record.GetType(), Of)) field.SetValue(record, total.GetValue(state));
    }

    private static (PropertyInfo, PropertyInfo)[] Of(Type record)
    {
        (PropertyInfo Field, PropertyInfo Total)[] Among(string[] names) =>
            [.. from name in names let field = record.GetProperty(name) where field != null select (field, typeof(PlayGame).GetProperty(name)!)];

        var own = Among([.. Balances, .. Counters]);
        // A letter tells under the same names what lies in it. Only totals are 64 bits wide.
        if (own.Length == 0 || own.Any(static pair => pair.Field.PropertyType != pair.Total.PropertyType)) return [];
        return [.. own, .. Among(Standing).Where(static pair => pair.Field.PropertyType == pair.Total.PropertyType)];
    }
}
