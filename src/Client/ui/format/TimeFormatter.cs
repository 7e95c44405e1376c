namespace Client.ui.format;

/// <summary>Durations and dates as players read them.</summary>
public static class TimeFormatter
{
    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    /// <summary>Hours go beyond 24.</summary>
    public static string hhmm(int second) => $"{Two(Floor(second, Hour))}:{Two(Floor(second, Minute) - Floor(second, Hour) * 60)}";

    /// <summary>Minutes go beyond 60.</summary>
    public static string mmss(int second) => $"{Two(Floor(second, Minute))}:{Two(second % Minute)}";

    public static string hhmmss(int second) => $"{hhmm(second)}:{Two(second - Floor(second, Minute) * Minute)}";

    /// <summary>Whole days from two days on.</summary>
    public static string DayOrHM(int second) => second >= 2 * Day ? Txt.Format("{0}", second / Day) : hhmm(second);

    public static DateTime ConvertIntDateTime(double d) => Epoch.AddMilliseconds(d);
    public static double ConvertDateTimeInt(DateTime time) => (time - Epoch).TotalMilliseconds;

    /// <summary>Local time.</summary>
    private static DateTime Epoch => TimeZoneInfo.ConvertTimeFromUtc(DateTime.UnixEpoch, Clock.Source.LocalTimeZone);

    private static int Floor(int second, int unit) => (int)Math.Floor((double)second / unit);
    private static string Two(int number) => Txt.Format("{0:00}", number);
}
