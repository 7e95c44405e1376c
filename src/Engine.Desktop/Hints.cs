using Engine.Desktop.listening;

namespace Engine.Desktop;

/// <summary>What the window library would do by itself on people's desktops, and is told to do otherwise.</summary>
internal static class Hints
{
    private static readonly (string Name, string Value)[] All =
    [
        ("SDL_WINDOWS_DPI_AWARENESS", "permonitorv2"),     // on a scaled display, Windows would blow up a small picture
        ("SDL_IME_SHOW_UI", "1"),                          // Windows would hide the list from which Chinese players choose each character
        ("SDL_IME_SUPPORT_EXTENDED_TEXT", "1"),            // a long sentence in Pinyin would lose its beginning while it is composed
        ("SDL_VIDEO_X11_NET_WM_BYPASS_COMPOSITOR", "0"),   // KDE would turn off all effects of the desktop
        // Nobody plays with a game controller, and Windows can take a minute to look for one.
        ("SDL_DIRECTINPUT_ENABLED", "0"), ("SDL_XINPUT_ENABLED", "0"), ("SDL_JOYSTICK_HIDAPI", "0"), ("SDL_JOYSTICK_WGI", "0"),
    ];

    /// <summary>Before the library opens.</summary>
    public static void Give()
    {
        foreach (var (name, value) in All) Sdl.SDL_SetHint(name, value);
        // Linux desktops would call the game "dotnet", under Wayland as well, and say that "My SDL application" keeps the screen awake.
        Sdl.SDL_setenv("SDL_VIDEO_X11_WMCLASS", AppDomain.CurrentDomain.FriendlyName, 0);
        Sdl.SDL_SetHint("SDL_APP_NAME", AppDomain.CurrentDomain.FriendlyName);
        // PipeWire doesn't tell the sound library that it was restarted, and the sound would be gone. It is heard through PulseAudio's door, too.
        Sdl.SDL_setenv("ALSOFT_DRIVERS", "pulse,", 0);
        // Whoever has asked for Wayland may have logged in to X11 today, and no window would open.
        if (Environment.GetEnvironmentVariable("SDL_VIDEODRIVER") == "wayland") Sdl.SDL_setenv("SDL_VIDEODRIVER", "wayland,x11", 1);
    }
}
