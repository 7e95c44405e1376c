using System.Diagnostics;
using Engine.Desktop.letters;
using Engine.Desktop.listening;
using Engine.device;
using Engine.scene;
using Engine.view;

namespace Engine.Desktop;

/// <summary>The player's own machine.</summary>
public sealed class DesktopDevice : Device
{
    private Area? typingAt;   // null: nobody types

    public DesktopDevice()
    {
        DataFolder = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), "Dravenholt");
        Language = Sdl.Language is { Length: > 0 } name ? name : Language;
        Ruler = new FontRuler();
    }

    public override string Clipboard
    {
        get => Sdl.Clipboard;
        set => Sdl.SDL_SetClipboardText(value);
    }

    public override void ClearGarbage() => GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);

    public override void SweepGarbage() => GC.Collect(2, GCCollectionMode.Forced, blocking: false);

    // A field says in every frame where it stands. Beginning anew each time would cost the input method half-typed letters.
    public override void TypingAt(Area? place)
    {
        if (place == typingAt) return;
        var begins = typingAt is null;
        typingAt = place;
        if (place is not { } area)
        {
            Sdl.SDL_StopTextInput();
            return;
        }
        if (begins) Sdl.SDL_StartTextInput();   // on Windows and macOS a place that is told earlier is lost
        Sdl.SDL_SetTextInputRect(new Sdl.Rect
        {
            X = (int)area.X, Y = (int)(Screen.Height - area.Top), Width = (int)area.Width, Height = (int)area.Height,
        });
    }

    public override bool OpenAddress(string address)
    {
        // Anything else could start a program.
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || (uri.Scheme != Uri.UriSchemeHttps && uri.Scheme != Uri.UriSchemeHttp)) return false;
        try
        {
            using var browser = Process.Start(new ProcessStartInfo(uri.AbsoluteUri) { UseShellExecute = true });
            return true;
        }
        catch (Exception e) when (e is System.ComponentModel.Win32Exception or PlatformNotSupportedException)
        {
            EngineLog.Warning($"No browser could open {uri.Host}: {e.Message}");
            return false;
        }
    }
}
