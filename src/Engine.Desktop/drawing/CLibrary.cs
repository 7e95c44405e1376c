using System.Runtime.InteropServices;

namespace Engine.Desktop.drawing;

/// <summary>The one of Linux holds on to memory that nobody needs, unless it is told otherwise. Other systems do without such words.</summary>
internal static unsafe class CLibrary
{
    // The numbers of M_MMAP_THRESHOLD and MADV_DONTNEED.
    private const int MapFrom = -3, NotNeeded = 4;
    private const int PictureBytes = 256 * 1024;

    private static readonly nint Library = NativeLibrary.TryLoad("libc.so.6", out var library) ? library : 0;   // 0: this system has another
    private static readonly nint MallocTrim = Find("malloc_trim"), MallOpt = Find("mallopt"), MAdvise = Find("madvise");   // 0: it has none

    /// <summary>
    /// From now on each piece as large as a picture gets memory of its own, which goes when the piece goes. Otherwise the pictures that
    /// drivers copy soon lie among small things that outlive them, and leave holes, scene after scene.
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

    /// <summary>Lets go of what was read of a mapped file. It is read again when somebody looks there.</summary>
    public static void Unread(byte* start, nuint length)
    {
        if (MAdvise != 0) ((delegate* unmanaged<byte*, nuint, int, int>)MAdvise)(start, length, NotNeeded);
    }

    private static nint Find(string name) => Library != 0 && NativeLibrary.TryGetExport(Library, name, out var function) ? function : 0;
}
