namespace Dravenholt.developing;

/// <summary>A clock that a developer has set or hastened. Timers keep their real pace.</summary>
/// <param name="start">In the real clock's zone. Null: the real time.</param>
internal sealed class SetClock(TimeProvider real, DateTime? start, double haste) : TimeProvider
{
    private readonly long began = real.GetTimestamp();
    private readonly DateTimeOffset first = start is { } set
        ? new DateTimeOffset(set.Ticks, real.LocalTimeZone.GetUtcOffset(set)).ToUniversalTime()
        : real.GetUtcNow();

    public override DateTimeOffset GetUtcNow() => first + real.GetElapsedTime(began) * Math.Max(0, haste);
    public override long GetTimestamp() => GetUtcNow().UtcTicks;
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;
    public override TimeZoneInfo LocalTimeZone => real.LocalTimeZone;
}
