using System.Globalization;

namespace Client.ui.format;

/// <summary>Durations and dates as players read them.</summary>
public static class TimeFormatter
{
    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;
    private const long LastSecond = 253_402_000_000;   // late in the year 9999

    /// <summary>Hours go beyond 24.</summary>
    public static string hhmm(int second) => $"{Two(Floor(second, Hour))}:{Two(Floor(second, Minute) - Floor(second, Hour) * 60)}";

    /// <summary>Minutes go beyond 60.</summary>
    public static string mmss(int second) => $"{Two(Floor(second, Minute))}:{Two(second % Minute)}";

    public static string hhmmss(int second) => $"{hhmm(second)}:{Two(second - Floor(second, Minute) * Minute)}";

    /// <summary>Whole days from two days on.</summary>
    public static string DayOrHM(int second) => second >= 2 * Day ? Txt.Format("{0}", second / Day) : hhmm(second);

    /// <summary>Between milliseconds since 1970 and local time, as the clocks stood on that day.</summary>
    public static DateTime ConvertIntDateTime(double d) => TimeZoneInfo.ConvertTimeFromUtc(DateTime.UnixEpoch.AddMilliseconds(d), Zone);

    public static double ConvertDateTimeInt(DateTime time) => (time - Zone.GetUtcOffset(time) - DateTime.UnixEpoch).TotalMilliseconds;

    /// <summary>Seconds since 1970, in local time. Nothing for a time that no calendar has.</summary>
    public static string Date(long seconds, string form) =>
        seconds is >= 0 and < LastSecond ? ConvertIntDateTime(seconds * 1000.0).ToString(form, CultureInfo.InvariantCulture) : "";

    private static TimeZoneInfo Zone => Clock.Source.LocalTimeZone;

    private static int Floor(int second, int unit) => (int)Math.Floor((double)second / unit);
    private static string Two(int number) => Txt.Format("{0:00}", number);
}
