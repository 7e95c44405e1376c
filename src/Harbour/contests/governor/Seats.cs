using Harbour.caribbean;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using Protocol.data;

namespace Harbour.contests.governor;

/// <summary>Finds a founded port's seat, and fills in what the folk have done about it.</summary>
public sealed class Seats(Colonies colonies, Settlers settlers, CaptainDirectory directory, GameData tables, Saves saves, Calendar calendar)
{
    private const int FolkWhoBid = 3, FolkWhoMight = 12, LongestPast = 9;

    /// <summary>In percent: what a well-armed port adds to its governor's teams in the hunt.</summary>
    public float AdvantageOf(Captain captain, int port) =>
        colonies.GovernorOf(captain.Realm, port)?.Player == captain ? Math.Max(0, Open(captain.Realm, port).ArmPercent) : 0;

    /// <summary>The seat that a command names.</summary>
    internal Seat Asked(Captain captain, int port)
    {
        Region.MustBeIn(captain);
        colonies.MustBeFounded(captain.Realm, port);
        return Open(captain.Realm, port);
    }

    internal Seat Open(string realm, int port)
    {
        var seat = saves.Open<Seat>($"{realm}:{port}");
        if (seat.founded != 0) return seat;

        var first = colonies.GovernorOf(realm, port)!;
        var days = first.IsFolk ? first.Chance("days in office", port).Next(2, LongestPast) : 1;
        seat.founded = first.IsFolk ? settlers.DaysAgo(realm, days) : calendar.Stamp;
        while (seat.run < days) seat.AddDay(first.Number);
        return seat;
    }

    /// <summary>The contest that is being fought, or else the coming one.</summary>
    /// <param name="hour">When that begins. Null: the next time that the port's hour strikes.</param>
    internal Contest Next(string realm, int port, DateTimeOffset? hour = null)
    {
        var seat = Open(realm, port);
        if (seat.next is { } known) return known;

        var dice = directory.Chance(realm, $"bids in {port}", calendar.DayOf(hour ?? NextHour(port)).DayNumber);
        var governor = colonies.GovernorOf(realm, port);
        Mariner[] folk = [.. directory.FolkNear(realm, colonies.LevelOf(port), FolkWhoMight).Where(one => one != governor)];
        int[] places = [.. Enumerable.Range(1, Seat.Places)];
        dice.Shuffle(folk);
        dice.Shuffle(places);
        return seat.next = new() { bids = [.. places.Take(FolkWhoBid).Zip(folk, (place, who) => new Bid { place = place, captain = who.Number, silver = CostOf(place) })] };
    }

    internal int CostOf(int place) => tables.compete_cost.Find(place)?.cost ?? 0;

    internal DateTimeOffset HourOf(int port, DateOnly day)
    {
        var time = tables.yuanyang_compete.Find(port)!.starttime;
        return calendar.At(day, new TimeOnly(time[0], time.ElementAtOrDefault(1)));
    }

    internal DateTimeOffset NextHour(int port)
    {
        var today = HourOf(port, calendar.Today);
        return today > calendar.Now ? today : HourOf(port, calendar.Today.AddDays(1));
    }
}
