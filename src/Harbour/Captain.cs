using System.Reflection;
using Harbour.net;
using Harbour.saves;
using messages.down;

namespace Harbour;

/// <summary>One player's captain, as long as one command is served.</summary>
public sealed class Captain(string roleid, Saves saves, Post post)
{
    /// <summary>
    /// Whoever has it plays this captain, so it goes to nobody else: records about other captains (chat, ranks, fleets in sight)
    /// must name them by something that gives no orders.
    /// </summary>
    public string RoleId => roleid;

    /// <summary>What the player owns and has reached, in the form in which the client gets it at log-in.</summary>
    public PlayGame State => saves.Open<PlayGame>(roleid);

    /// <summary>What a room remembers of this captain beside that.</summary>
    public T Keeps<T>() where T : class, new() => saves.Open<T>(roleid);

    /// <summary>Told after the answer to the command, and only if it isn't refused.</summary>
    public void Tell(object record) => post.To(roleid, record);

    /// <summary>
    /// Fills the balances and counters of an answer. The client takes each one that the answer's record has as the
    /// new total, so one left out would read as 0.
    /// </summary>
    public T WithTotals<T>(T answer) where T : notnull
    {
        var fields = Totals.Select(total => (total, field: typeof(T).GetProperty(total.Name))).Where(pair => pair.field != null).ToList();
        // A letter tells under the same names what lies in it. Only totals are 64 bits wide.
        if (fields.Exists(pair => pair.field!.PropertyType != pair.total.PropertyType)) return answer;
        foreach (var (total, field) in fields) field!.SetValue(answer, total.GetValue(State));
        return answer;
    }

    private static readonly PropertyInfo[] Totals = new[]
    {
        "honor", "roleLevel", "money", "shell", "starfish", "pearl", "feiqian", "tongbao", "glory", "horn",
        "arrivenowTongbao", "freeArrivenum", "arrivenowCardnum", "cmpfbCardnum", "freeAddsnum", "snum", "snumTongbao",
        "fbnum", "fbnumTongbao", "captainMax", "isWendrake", "vipLevel", "vtb", "fuliIapGift", "fuliIapNewbie", "roleid",
        "showNewbieAct", "newbieLoginStatus",
    }.Select(name => typeof(PlayGame).GetProperty(name)!).ToArray();
}
