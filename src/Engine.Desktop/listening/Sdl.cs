using System.Runtime.InteropServices;

namespace Engine.Desktop.listening;

/// <summary>What the window's library can do beyond what MonoGame passes on. It is the copy that MonoGame brings.</summary>
internal static unsafe partial class Sdl
{
    private const string Library = "SDL2";

    // One name in code; the files are called differently on each system.
    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, static (name, assembly, path) =>
    {
        if (name != Library) return 0;
        var file = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        return NativeLibrary.Load(file, assembly, path);
    });

    [StructLayout(LayoutKind.Sequential)]
    public struct Rect { public int X, Y, Width, Height; }

    [StructLayout(LayoutKind.Sequential)]
    public struct DisplayMode { public uint Format; public int Width, Height, RefreshRate; public nint Data; }

    [LibraryImport(Library)] public static partial void SDL_AddEventWatch(delegate* unmanaged[Cdecl]<void*, byte*, int> watch, void* data);
    [LibraryImport(Library)] public static partial void SDL_DelEventWatch(delegate* unmanaged[Cdecl]<void*, byte*, int> watch, void* data);
    [LibraryImport(Library)] public static partial void SDL_StartTextInput();
    [LibraryImport(Library)] public static partial void SDL_StopTextInput();
    [LibraryImport(Library)] public static partial void SDL_SetTextInputRect(in Rect place);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] public static partial int SDL_SetClipboardText(string text);
    [LibraryImport(Library)] public static partial nint SDL_CreateRGBSurfaceFrom(void* pixels, int width, int height, int depth, int pitch, uint red, uint green, uint blue, uint opacity);
    [LibraryImport(Library)] public static partial void SDL_FreeSurface(nint surface);
    [LibraryImport(Library)] public static partial void SDL_SetWindowIcon(nint window, nint surface);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] public static partial int SDL_SetHint(string name, string value);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] public static partial int SDL_ShowSimpleMessageBox(uint flags, string title, string message, nint window);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] public static partial nint SDL_GL_GetProcAddress(string function);
    [LibraryImport(Library, StringMarshalling = StringMarshalling.Utf8)] public static partial int SDL_setenv(string name, string value, int overwrite);
    [LibraryImport(Library)] public static partial void SDL_EnableScreenSaver();
    [LibraryImport(Library)] public static partial void SDL_DisableScreenSaver();
    [LibraryImport(Library)] private static partial nint SDL_GetCurrentVideoDriver();
    [LibraryImport(Library)] private static partial byte** SDL_GetPreferredLocales();
    [LibraryImport(Library)] private static partial nint SDL_GetClipboardText();
    [LibraryImport(Library)] private static partial void SDL_free(nint memory);
    [LibraryImport(Library)] private static partial int SDL_GetCurrentDisplayMode(int display, out DisplayMode mode);

    public static string Clipboard => Take(SDL_GetClipboardText());

    /// <summary>Reads a text that is the reader's to free, and frees it.</summary>
    public static string Take(nint text)
    {
        try { return Marshal.PtrToStringUTF8(text) ?? ""; }
        finally { SDL_free(text); }
    }

    /// <summary>How windows come to the screen, such as "x11".</summary>
    public static string VideoDriver => Marshal.PtrToStringUTF8(SDL_GetCurrentVideoDriver()) ?? "";

    /// <summary>The player's first language as the system names it, such as "zh-TW" or "en". "": it doesn't say.</summary>
    public static string Language
    {
        get
        {
            var locales = SDL_GetPreferredLocales();   // pairs of language and country, the country may be missing
            if (locales is null) return "";
            var (language, country) = (Marshal.PtrToStringUTF8((nint)locales[0]), Marshal.PtrToStringUTF8((nint)locales[1]));
            SDL_free((nint)locales);
            return string.IsNullOrEmpty(country) ? language ?? "" : language + "-" + country;
        }
    }

    /// <summary>
    /// Pictures a second that the first screen shows, but at least 60: those of remote desktops name as few as 10, and a slow monitor
    /// holds the frames back by itself.
    /// </summary>
    public static int RefreshRate => SDL_GetCurrentDisplayMode(0, out var mode) == 0 ? Math.Max(60, mode.RefreshRate) : 60;
}
