using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using Harbour.world;
using ProtoBuf;
using Protocol.data;

namespace Harbour.caribbean.market;

public sealed record Taking(Mariner Who, long Profit);

/// <summary>What was earned in the Caribbean's ports, day by day. The players' is kept for a week; the folk's follows from the seed.</summary>
public sealed class Takings(
    GameData tables, Trade trade, CaptainDirectory directory, Settlers settlers, Colonies colonies, Saves saves, Calendar calendar)
{
    public const int DaysBack = 6;

    /// <summary>One place of the first ten is always left to a player.</summary>
    private const int FolkEachDay = 9, MostSales = 3;

    /// <summary>The most first; of today, what has been earned until now.</summary>
    public List<Taking> On(string realm, int port, DateOnly day) => Ranked(FolkOn(realm, port, day).Concat(
        from entry in saves.Peek<Kept>(realm)?.entries ?? []
        where entry.port == port && entry.day == day.DayNumber
        select new Taking(directory.Numbered(realm, entry.captain)!, entry.profit)));

    /// <summary>In all ports together.</summary>
    public List<Taking> On(string realm, DateOnly day) => Ranked(colonies.Founded(realm).SelectMany(port => On(realm, port.id, day)));

    public void Enter(Mariner player, int port, long profit)
    {
        var entries = saves.Open<Kept>(player.Realm).entries;
        var today = calendar.Today.DayNumber;
        entries.RemoveAll(entry => entry.day < today - DaysBack);
        if (entries.Find(entry => (entry.day, entry.port, entry.captain) == (today, port, player.Number)) is { } known) known.profit += profit;
        else entries.Add(new Entry { day = today, port = port, captain = player.Number, profit = profit });
    }

    /// <summary>What a piece of the wanted good earns, from the port that sells it, with what is paid on top.</summary>
    public int GainOf(Demand demand, int port, DateTimeOffset time)
    {
        var from = tables.gcity.First(home => home.Goods.Contains(demand.Goods));
        return Math.Max(0, trade.Sale(demand.Goods, from.city, port, time) - trade.Price(demand.Goods, from.city, time)) * (100 + demand.Extra) / 100;
    }

    /// <summary>They bring what is wanted, in holds that are seldom full.</summary>
    private IEnumerable<Taking> FolkOn(string realm, int port, DateOnly day)
    {
        var chance = directory.Chance(realm, $"takings in {port}", day.DayNumber);
        var folk = settlers.Folk(realm).ToArray();
        var founded = colonies.FoundedAt(realm, port);
        chance.Shuffle(folk);
        foreach (var trader in folk.Take(FolkEachDay))
            for (var left = chance.Next(1, MostSales + 1); left > 0; left--)
            {
                // Most come early, so that a morning's ranking isn't empty.
                var at = calendar.At(day) + TimeSpan.FromDays(Math.Pow(chance.NextDouble(), 3));
                var load = .3 + .7 * chance.NextDouble();
                if (at > calendar.Now || calendar.MarkOf(at) < founded) continue;
                var pieces = (long)(load * trader.Fleet.Sum(static ship => ship.volume));
                yield return new(trader, pieces * GainOf(trade.Demand(port, at), port, at));
            }
    }

    private static List<Taking> Ranked(IEnumerable<Taking> takings) =>
    [
        .. from taking in takings
           group taking.Profit by taking.Who into own
           let sum = own.Sum()
           where sum > 0
           orderby sum descending, own.Key.Number
           select new Taking(own.Key, sum),
    ];

    [ProtoContract, SavedAs("takings in the Caribbean")]
    private sealed class Kept
    {
        [ProtoMember(1)] public List<Entry> entries = [];
    }

    [ProtoContract]
    private sealed class Entry
    {
        [ProtoMember(1)] public int day;
        [ProtoMember(2)] public int port;
        [ProtoMember(3)] public int captain;    // the number
        [ProtoMember(4)] public long profit;
    }
}
