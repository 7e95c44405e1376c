namespace Harbour.time;

/// <summary>
/// The harbour's time. While it is open time runs on whatever is done to the computer's clock, since fleets are under way. Where that
/// clock is ahead it is followed: the computer may have slept.
/// </summary>
public sealed class SteadyClock(TimeProvider computer) : TimeProvider
{
    private readonly Lock turn = new();
    private readonly long opened = computer.GetTimestamp();
    private DateTimeOffset start = computer.GetUtcNow();    // later than it was by all that has been slept through

    public override DateTimeOffset GetUtcNow()
    {
        lock (turn)
        {
            var (steady, shown) = (start + computer.GetElapsedTime(opened), computer.GetUtcNow());
            if (shown <= steady) return steady;
            start += shown - steady;
            return shown;
        }
    }

    public override long GetTimestamp() => computer.GetTimestamp();
    public override long TimestampFrequency => computer.TimestampFrequency;
    public override TimeZoneInfo LocalTimeZone => computer.LocalTimeZone;
    public override ITimer CreateTimer(TimerCallback callback, object? state, TimeSpan dueTime, TimeSpan period) => computer.CreateTimer(callback, state, dueTime, period);
}
