using System.Runtime.InteropServices;

namespace Engine.Desktop.drawing;

/// <summary>Drivers copy pictures into the heap of the C library. The one of Linux holds on to what they free unless it is told otherwise.</summary>
internal static unsafe class NativeHeap
{
    private const int MapFrom = -3;   // the number of M_MMAP_THRESHOLD
    private const int PictureBytes = 256 * 1024;

    private static readonly nint Library = NativeLibrary.TryLoad("libc.so.6", out var library) ? library : 0;   // 0: this system has another
    private static readonly nint MallocTrim = Find("malloc_trim"), MallOpt = Find("mallopt");   // 0: it has none

    /// <summary>
    /// From now on each piece as large as a picture gets memory of its own, which goes when the piece goes. Otherwise pictures soon lie
    /// among small things that outlive them, and leave holes, scene after scene.
    /// </summary>
    public static void KeepPicturesApart()
    {
        if (MallOpt != 0) ((delegate* unmanaged<int, int, int>)MallOpt)(MapFrom, PictureBytes);
    }

    /// <summary>Gives back what small things have left.</summary>
    public static void Trim()
    {
        if (MallocTrim != 0) ((delegate* unmanaged<nuint, int>)MallocTrim)(0);
    }

    private static nint Find(string name) => Library != 0 && NativeLibrary.TryGetExport(Library, name, out var function) ? function : 0;
}
