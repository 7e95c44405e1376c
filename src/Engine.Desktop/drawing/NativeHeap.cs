using System.Runtime.InteropServices;

namespace Engine.Desktop.drawing;

/// <summary>Drivers copy pictures into the heap of the C library. The one of Linux keeps what they free, scene after scene, until it is asked.</summary>
internal static unsafe class NativeHeap
{
    private static readonly nint MallocTrim =   // 0: this system has none
        NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "malloc_trim", out var function) ? function : 0;

    public static void Trim()
    {
        if (MallocTrim != 0) ((delegate* unmanaged<nuint, int>)MallocTrim)(0);
    }
}
