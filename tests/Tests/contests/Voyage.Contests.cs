namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>From now to that hour of a day. Days count from the first Monday, which is 0.</summary>
    public TimeSpan TimeTo(int day, double hour) => new DateTimeOffset(2026, 5, 4, 0, 0, 0, TimeSpan.Zero).AddDays(day).AddHours(hour) - Time.GetUtcNow();

    /// <summary>Quits, and is on Havana's quay again at that hour without the crossing.</summary>
    public Voyage ComesBackToHavana(int day, double hour) => AtHarbour(captain =>
    {
        captain.State.zone = new() { type = Protocol.codes.ZoneType.ZONE_TYPE_CITY, sceneid = Harbour.state.Berth.CaribbeanMap, cityid = 43 };
        Harbour.caribbean.Visits.BeginThere(captain);
    }).LogsInAgain(TimeTo(day, hour));

    /// <summary>With the game open, in leaps that are too short for the client to give its connection up.</summary>
    public Voyage StaysUntil(int day, double hour)
    {
        while (TimeTo(day, hour) is var left && left > TimeSpan.Zero)
        {
            Time.Advance(TimeSpan.FromHours(Math.Min(1, left.TotalHours)) + TimeSpan.FromMilliseconds(1));
            Plays(2 * Moment);
        }
        return this;
    }
}
