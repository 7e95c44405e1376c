using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace Protocol;

/// <summary>The stamp on web requests that tells the account service that they are ours and recent.</summary>
public static partial class BinaryCodec
{
    private const string addUrl = "&time={0}&auth={1}";

    /// <summary>Shared with the account service. Comes from the settings at start and never travels.</summary>
    public static string key = "";

    /// <summary>The clock behind the stamp; a test may put its own here.</summary>
    public static TimeProvider clock = TimeProvider.System;

    public static string ProcessUrl(string url, string ma)
    {
        var time = clock.GetUtcNow().ToUnixTimeSeconds();
        return url + string.Format(CultureInfo.InvariantCulture, addUrl, time, Auth(time, key, ma));
    }

    /// <summary>MD5, because the account service checks nothing else.</summary>
    public static string Auth(long time, string key, string ma) =>
        Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes($"{time}+{key}+{ma}".Trim())));

    /// <summary>Unix seconds of a local time.</summary>
    public static double ConvertDateTimeInt(DateTime time) =>
        (new DateTimeOffset(time, clock.LocalTimeZone.GetUtcOffset(time)) - DateTimeOffset.UnixEpoch).TotalSeconds;

    /// <summary>Local time of Unix seconds. The text formatter's function of this name takes milliseconds.</summary>
    public static DateTime ConvertIntDateTime(double seconds) =>
        TimeZoneInfo.ConvertTime(DateTimeOffset.UnixEpoch.AddSeconds(seconds), clock.LocalTimeZone).DateTime;
}
