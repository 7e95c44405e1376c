namespace Gallery;

/// <summary>A clock that stands still until a test moves it.</summary>
public sealed class ManualTime : TimeProvider
{
    private long ticks = new DateTime(2026, 5, 4, 9, 0, 0, DateTimeKind.Utc).Ticks;

    /// <summary>By how much somebody has set the computer's clock, while time itself ran on.</summary>
    public TimeSpan Shift { get; set; }

    public override DateTimeOffset GetUtcNow() => new DateTimeOffset(Interlocked.Read(ref ticks), TimeSpan.Zero) + Shift;
    public override long GetTimestamp() => Interlocked.Read(ref ticks);
    public override long TimestampFrequency => TimeSpan.TicksPerSecond;

    /// <summary>Where the computer stands.</summary>
    public TimeZoneInfo Zone { get; set; } = TimeZoneInfo.Utc;

    public override TimeZoneInfo LocalTimeZone => Zone;

    public void Advance(TimeSpan time) => Interlocked.Add(ref ticks, time.Ticks);
}
