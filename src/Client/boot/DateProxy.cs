namespace Client.boot;

/// <summary>
/// The game's clock. From the log-in on it is the server's, carried on by a timer that nobody can turn back; before, it is
/// the device's. It reads two ways: what the server does at a time of day, on a date or at the full hour is counted to on
/// <see cref="GetServerNow"/>; what the player reads beside the clock on the wall is <see cref="GetNow"/>.
/// </summary>
public sealed class DateProxy
{
    private sealed record Login(DateTime date, long beginTime, TimeSpan serverZone, TimeSpan localZone);

    private Login? login;   // null: nobody has logged in yet. One reference, since log lines of other threads ask for the time too

    public bool isInit => login is not null;

    /// <summary>The server's time in nanoseconds since 1970 and its hours east of UTC.</summary>
    public void Init(long serverTimestamp, int serverTimezone)
    {
        login = new Login(ConvertIntDateTime(serverTimestamp / 1_000_000), XTimer.GetTimer(), TimeSpan.FromHours(serverTimezone), Clock.Now.Offset);
        Log.C($"server time {login.date:yyyy-MM-dd HH:mm:ss}, server zone {login.serverZone}, local zone {login.localZone}");
    }

    /// <summary>In the device's zone. That of the server may be hours away, or half an hour.</summary>
    public DateTime GetNow() => login is { } it ? Utc(it) + it.localZone : Clock.Now.DateTime;

    /// <summary>In the server's zone, where its days begin and its hours are full.</summary>
    public DateTime GetServerNow() => login is { } it ? Utc(it) + it.serverZone : Clock.Now.DateTime;

    /// <summary>A time of day at the server, on the day of the log-in.</summary>
    public DateTime ConvertToLocalTime(int hour, int minute, int second) =>
        ConvertToLocalTime((login?.date ?? Clock.UtcNow.UtcDateTime).Date + new TimeSpan(hour, minute, second));

    /// <summary>The server's time as the player's clock shows it.</summary>
    public DateTime ConvertToLocalTime(DateTime dateTime) => login is { } it ? dateTime - it.serverZone + it.localZone : dateTime;

    public static DateTime ConvertIntDateTime(long milliseconds) => DateTime.UnixEpoch.AddMilliseconds(milliseconds);

    private static DateTime Utc(Login it) => it.date.AddMilliseconds(XTimer.GetTimer() - it.beginTime);
}
