using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Engine.Desktop.playing;

/// <summary>
/// Opens the system's sound device anew when it is gone, and on Windows and macOS also when the player plugs in a headset: there, no
/// sound comes over by itself.
/// </summary>
internal static unsafe partial class SoundDevice
{
    private const string Library = "openal";
    private const int IsConnected = 0x313, DefaultChanged = 0x19D6, ForPlaying = 0x19D4;
    private static readonly TimeSpan Pause = TimeSpan.FromSeconds(1);

    private static volatile bool hasOther;   // the system has chosen another one since it was opened

    /// <summary>Called once it is open.</summary>
    public static void Watch()
    {
        var news = DefaultChanged;
        if (!OperatingSystem.IsLinux())
        {
            ((delegate* unmanaged[Cdecl]<delegate* unmanaged[Cdecl]<int, int, nint, int, byte*, void*, void>, void*, void>)Find("alcEventCallbackSOFT"))(&Hear, null);
            ((delegate* unmanaged[Cdecl]<int, int*, byte, byte>)Find("alcEventControlSOFT"))(1, &news, 1);
        }
        // A thread of its own: to open a headset, or to learn that no sound server answers, may take seconds.
        new Thread(LookOften) { IsBackground = true, Name = "Sound device" }.Start();
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static void Hear(int news, int use, nint device, int length, byte* message, void* data) => hasOther |= use == ForPlaying;

    private static void LookOften()
    {
        while (true)
        {
            Thread.Sleep(Pause);
            Look();
        }
    }

    private static void Look()
    {
        var (device, connected) = (alcGetContextsDevice(alcGetCurrentContext()), 1);
        alcGetIntegerv(device, IsConnected, 1, &connected);
        if (connected != 0 && !hasOther) return;
        hasOther = false;
        ((delegate* unmanaged[Cdecl]<nint, byte*, int*, byte>)Find("alcReopenDeviceSOFT"))(device, null, null);
    }

    private static nint Find(string function) => alcGetProcAddress(0, function);

    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] private static partial nint alcGetProcAddress(nint device, string function);
    [LibraryImport(Library)] private static partial nint alcGetCurrentContext();
    [LibraryImport(Library)] private static partial nint alcGetContextsDevice(nint context);
    [LibraryImport(Library)] private static partial void alcGetIntegerv(nint device, int what, int count, int* values);
}
