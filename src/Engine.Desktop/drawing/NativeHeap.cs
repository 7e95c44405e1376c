using System.Runtime.InteropServices;

namespace Engine.Desktop.drawing;

/// <summary>Drivers copy pictures into the heap of the C library. The one of Linux keeps what they free, scene after scene, until it is asked.</summary>
internal static unsafe class NativeHeap
{
    private const int MmapThreshold = -3, ArenaMax = -8;   // names of the C library's options

    private static readonly nint MallocTrim = Find("malloc_trim"), Mallopt = Find("mallopt");   // 0: this system has none

    /// <summary>From now on pictures go back to the system when they are freed, and threads share their leftovers.</summary>
    public static void KeepSmall()
    {
        if (Mallopt == 0) return;
        var set = (delegate* unmanaged<int, int, int>)Mallopt;
        set(MmapThreshold, 1 << 18);
        set(ArenaMax, 2);
    }

    public static void Trim()
    {
        if (MallocTrim != 0) ((delegate* unmanaged<nuint, int>)MallocTrim)(0);
    }

    private static nint Find(string function) =>
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, function, out var found) ? found : 0;
}
