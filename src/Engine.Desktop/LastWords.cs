using System.Runtime.InteropServices;
using Engine.Desktop.listening;

namespace Engine.Desktop;

/// <summary>Why the game can't open its window, or not as its settings say: told in the terminal, and where nobody reads one, in the system's message box.</summary>
public static partial class LastWords
{
    private const uint Error = 0x10;

    /// <returns>The program's exit code.</returns>
    public static int Say(string text)
    {
        Console.Error.WriteLine(text);
        if (!IsRead()) _ = Sdl.SDL_ShowSimpleMessageBox(Error, "Dravenholt", text.Replace(". ", ".\n"), 0);   // it breaks no lines by itself
        return 1;
    }

    private static bool IsRead()
    {
        const int errorStream = -12;
        if (OperatingSystem.IsWindows()) return GetStdHandle(errorStream) is not (0 or -1);
        if (!OperatingSystem.IsLinux()) return !Console.IsErrorRedirected;
        // A desktop that starts a program sends what it says to the system's log, or nowhere.
        return new FileInfo("/proc/self/fd/2").LinkTarget is { } reader && reader != "/dev/null" && !reader.StartsWith("socket:", StringComparison.Ordinal);
    }

    [LibraryImport("kernel32")]
    private static partial nint GetStdHandle(int stream);
}
