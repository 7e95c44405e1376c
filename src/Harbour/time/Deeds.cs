namespace Harbour.time;

// The harbour runs only while somebody plays. Whatever passed meanwhile is told when it next opens: once, in order,
// and with Calendar.Now at its own time. A month brings 720 hours at once, so hear them cheaply.

public sealed record NewHour(string Realm, DateTimeOffset At) : Deed;

/// <summary>Midnight, after its <see cref="NewHour"/>. Day is the one that begins.</summary>
public sealed record NewDay(string Realm, DateOnly Day) : Deed;

/// <summary>After Monday's <see cref="NewDay"/>.</summary>
public sealed record NewWeek(string Realm, DateOnly Monday) : Deed;

/// <summary>The time has come that a room gave to <see cref="Calendar.Plan"/>.</summary>
public sealed record Due<TJob>(string Realm, TJob Job) : Deed;

/// <summary>For realms in which somebody plays. Beats may be late or left out: move things by the time, not by counting beats.</summary>
public sealed record Beat(string Realm, IReadOnlyList<Captain> Here) : Deed
{
    public static readonly TimeSpan Pause = TimeSpan.FromMilliseconds(200);
}

/// <summary>
/// A captain's first moment of a day: at midnight, at the next log-in, or before the first one. Told once, however many days
/// were missed. Last is the day of the morning before; null: there was none.
/// </summary>
public sealed record Morning(Captain Captain, DateOnly Day, DateOnly? Last) : CaptainsDeed(Captain);

/// <summary>After each <see cref="Morning"/>, when all rooms have settled the last day: what happens to the captain now belongs to the new one.</summary>
public sealed record DayOpened(Captain Captain) : CaptainsDeed(Captain);

/// <summary>So many full hours have struck since the captain last heard of one.</summary>
public sealed record HoursPassed(Captain Captain, int Hours) : CaptainsDeed(Captain);
