using System.Text.Json;

namespace Client.boot.plat;

/// <summary>A channel's short answer.</summary>
public sealed class SharedInfo
{
    /// <summary>0: done. Anything else is the channel's own.</summary>
    public int status { get; set; }
    public string message { get; set; } = "";

    /// <summary>A text that is no such answer counts as a failure.</summary>
    public static SharedInfo CreateFromJSON(string jsonString)
    {
        try
        {
            return JsonSerializer.Deserialize<SharedInfo>(jsonString) ?? new SharedInfo { status = -1 };
        }
        catch (JsonException e)
        {
            return new SharedInfo { status = -1, message = e.Message };
        }
    }

    /// <summary>Milliseconds since 1970.</summary>
    public static long GetTimeStamp() => Clock.UtcNow.ToUnixTimeMilliseconds();
}
