using System.Globalization;
using Engine.device;

namespace Client.framework.log;

public static class Log
{
    /// <summary>The game's clock once it is there; the device's until then.</summary>
    public static Func<DateTime> Time { get; set; } = DeviceTime;

    public static DateTime DeviceTime() => Clock.Now.DateTime;

    /// <summary>One line with the game's time behind it, from any thread.</summary>
    public static void C(string v) => EngineLog.Info(v + " " + Time().ToString("(HH:mm:ss fff)", CultureInfo.InvariantCulture));
}
