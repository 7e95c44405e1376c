using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.frames;

/// <summary>
/// The computer's time. Its timer runs on while the computer sleeps, as the world outside does. On Linux and macOS that of .NET stands
/// still then, and a game left open overnight would go on in the evening before.
/// </summary>
public sealed class ComputersTime : TimeProvider
{
    private const long NanosecondsPerSecond = 1_000_000_000;

    /// <summary>Linux: CLOCK_BOOTTIME; macOS: CLOCK_MONOTONIC. 0: the timer of .NET runs on anyway, or nothing better is known.</summary>
    private static readonly int clock = OperatingSystem.IsLinux() ? 7 : OperatingSystem.IsMacOS() ? 6 : 0;

    public override long TimestampFrequency => clock == 0 ? Stopwatch.Frequency : NanosecondsPerSecond;

    public override long GetTimestamp()
    {
        if (clock == 0) return Stopwatch.GetTimestamp();
        _ = ReadClock(clock, out var time);
        return time.Seconds * NanosecondsPerSecond + time.Nanoseconds;
    }

    [StructLayout(LayoutKind.Sequential)]
    private readonly struct Reading
    {
        public readonly nint Seconds, Nanoseconds;
    }

    [DllImport("libc", EntryPoint = "clock_gettime")]
    private static extern int ReadClock(int clock, out Reading time);
}
