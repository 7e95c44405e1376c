using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;

namespace Harbour.world.war;

/// <summary>What one captain has earned on a day.</summary>
public sealed record WarStanding(Mariner Trader, long Profit);

/// <summary>The books of the trade war: who has earned what, today and a week back.</summary>
public sealed class WarDays(FolkTraders folk, CaptainDirectory directory, Players players, Saves saves, Calendar calendar)
{
    /// <summary>All of the day, in their order, also those that are still to come.</summary>
    public IReadOnlyList<FolkSale> FolkSales(string realm, DateOnly day) => folk.Sales(realm, day, Page(realm, day).level);

    /// <summary>Of both camps, the best first, as it stands now.</summary>
    public List<WarStanding> Standings(string realm, DateOnly day)
    {
        var now = calendar.Now;
        var theirs = FolkSales(realm, day).Where(sale => sale.At <= now)
            .GroupBy(static sale => sale.Trader.PublicId, static (_, sales) => new WarStanding(sales.First().Trader, sales.Sum(static sale => sale.Profit)));
        var ours = from earned in Page(realm, day).profits
                   let captain = players.Find(earned.Key)
                   where captain != null
                   select new WarStanding(directory.Of(captain), earned.Value);
        return [.. ours.Concat(theirs).OrderByDescending(static standing => standing.Profit)];
    }

    public bool PlayersTraded(string realm, DateOnly day) => saves.Peek<Book>(realm)?.days.GetValueOrDefault(day.DayNumber) is { profits.Count: > 0 };

    public void Enter(Captain captain, long profit)
    {
        var profits = OpenPage(captain.Realm, calendar.Today).profits;
        profits[captain.RoleId] = profits.GetValueOrDefault(captain.RoleId) + profit;
    }

    private Day Page(string realm, DateOnly day) => saves.Peek<Book>(realm)?.days.GetValueOrDefault(day.DayNumber) ?? OpenPage(realm, day);

    /// <summary>A day's folk are chosen when it is first looked at, and stay however the players rise.</summary>
    private Day OpenPage(string realm, DateOnly day)
    {
        var days = saves.Open<Book>(realm).days;
        if (days.TryGetValue(day.DayNumber, out var known)) return known;
        foreach (var old in days.Keys.Where(number => number < day.DayNumber - Rules.WarDaysBack).ToList()) days.Remove(old);
        return days[day.DayNumber] = new() { level = players.All(realm).Select(static captain => captain.Level).DefaultIfEmpty(1).Max() };
    }

    [ProtoContract, SavedAs("trade war")]
    private sealed class Book
    {
        [ProtoMember(1)] public Dictionary<int, Day> days = [];
    }

    [ProtoContract]
    private sealed class Day
    {
        /// <summary>Of the realm's best player.</summary>
        [ProtoMember(1)] public int level;

        /// <summary>By role id.</summary>
        [ProtoMember(2)] public Dictionary<string, long> profits = [];
    }
}
