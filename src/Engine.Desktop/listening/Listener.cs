using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Engine.device;
using Engine.frames;
using Engine.input;
using Engine.view;

namespace Engine.Desktop.listening;

/// <summary>
/// Hears every event the moment it happens. MonoGame asks once a frame how keys and buttons stand, and misses the tap that
/// begins and ends between two frames.
/// </summary>
internal static unsafe class Listener
{
    private const uint WindowEvent = 0x200, KeyDown = 0x300, KeyUp = 0x301, TextEditing = 0x302, TextInput = 0x303, LongTextEditing = 0x305,
        MouseMotion = 0x400, MouseDown = 0x401, MouseUp = 0x402, MouseWheel = 0x403,
        FingerDown = 0x700, FingerUp = 0x701, FingerMotion = 0x702;

    private const byte Shown = 1, Minimized = 7, Restored = 9, MouseLeft = 11, FocusGained = 12, FocusLost = 13;
    private const uint MouseOfTouch = uint.MaxValue;   // the library plays a mouse for each finger
    private const byte LeftButton = 1;
    private const ushort Control = 0xCC0;      // both keys of that name and both command keys, among those that are held
    private static readonly Vector2 Nowhere = new(-10_000);

    // Fingers have long names of their own, and null is a free seat; the engine counts the seats from 1, and 0 is the mouse.
    private static readonly List<long?> Fingers = [];

    /// <summary>The letter of the last key, if it went down with control: that isn't to be written, but some layouts do. 0: it went down alone.</summary>
    private static int commanded;

    /// <summary>The window's size in the units in which the mouse is told, which on some screens aren't pixels.</summary>
    public static Func<(int Width, int Height)> WindowSize { get; set; } = static () => (Screen.Width, Screen.Height);

    /// <summary>The window has been put away: nobody sees what is drawn.</summary>
    public static bool IsMinimized { get; private set; }

    public static void Begin()
    {
        Sdl.SDL_AddEventWatch(&Happened, null);
        Sdl.SDL_StopTextInput();   // an input method would swallow the game's keys
    }

    public static void End() => Sdl.SDL_DelEventWatch(&Happened, null);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int Happened(void* data, byte* e)
    {
        try { Hear(*(uint*)e, e); }
        catch (Exception failure) { EngineLog.Failure(failure); }   // it must not fall through the library's frames
        return 1;
    }

    private static void Hear(uint kind, byte* e)
    {
        switch (kind)
        {
            case MouseMotion when *(uint*)(e + 12) != MouseOfTouch:
                Touches.Move(Touches.Mouse, MouseAt(e));
                break;
            case MouseDown when *(uint*)(e + 12) != MouseOfTouch && e[16] == LeftButton:
                Touches.Down(Touches.Mouse, MouseAt(e));
                break;
            case MouseUp when *(uint*)(e + 12) != MouseOfTouch && e[16] == LeftButton:
                Touches.Up(Touches.Mouse, MouseAt(e));
                break;
            case MouseWheel:
                Pointer.Scroll(new Vector2(*(float*)(e + 28), *(float*)(e + 32)));
                break;
            case FingerDown or FingerUp or FingerMotion:
                Touched(kind, *(long*)(e + 16), new Vector2(*(float*)(e + 24) * Screen.Width, (1 - *(float*)(e + 28)) * Screen.Height));
                break;
            case KeyDown:
                var key = KeyNames.Of(*(int*)(e + 20), *(int*)(e + 16));
                commanded = (*(ushort*)(e + 24) & Control) != 0 ? *(int*)(e + 20) : 0;
                if (e[13] == 0 || KeyNames.Repeats(key)) Keys.Down(key);
                break;
            case KeyUp:
                Keys.Up(KeyNames.Of(*(int*)(e + 20), *(int*)(e + 16)));
                break;
            case TextInput:
                var text = Marshal.PtrToStringUTF8((nint)(e + 12)) ?? "";
                if (text.Length == 1 && char.ToLowerInvariant(text[0]) == commanded) break;
                Keys.Compose("");
                Keys.Type(text);
                break;
            case TextEditing:
                Keys.Compose(Marshal.PtrToStringUTF8((nint)(e + 12)) ?? "");
                break;
            case LongTextEditing:
                Keys.Compose(Sdl.Take(*(nint*)(e + 16)));
                break;
            case WindowEvent:
                Changed(e[12]);
                break;
        }
    }

    private static void Changed(byte what)
    {
        // The scene belongs to the next frame, not to the moment of the event.
        if (what is FocusGained or FocusLost) MainThread.Post(() => Loop.Focus(what == FocusGained));
        if (what == FocusLost) Keys.Compose("");   // the library turns the input method off, and on a Mac that doesn't say so
        if (what == MouseLeft && Touches.Current.Count == 0) Touches.Move(Touches.Mouse, Nowhere);   // nothing stays lit behind it
        // Of a window that comes back from a Mac's Dock, the library says only that it is shown.
        if (what is not (Minimized or Restored or Shown) || IsMinimized == (what == Minimized)) return;
        IsMinimized = what == Minimized;
        MainThread.Post(() => Loop.Pause(what == Minimized));
    }

    private static Vector2 MouseAt(byte* e)
    {
        var (width, height) = WindowSize();
        return new Vector2(*(int*)(e + 20) * (float)Screen.Width / width, Screen.Height - *(int*)(e + 24) * (float)Screen.Height / height);
    }

    private static void Touched(uint kind, long finger, Vector2 at)
    {
        var seat = Fingers.IndexOf(finger);
        if (seat < 0 && kind == FingerDown)
        {
            seat = Fingers.IndexOf(null);
            if (seat < 0)
            {
                seat = Fingers.Count;
                Fingers.Add(null);
            }
            Fingers[seat] = finger;
        }
        if (seat < 0) return;
        if (kind == FingerDown) Touches.Down(seat + 1, at);
        else if (kind == FingerMotion) Touches.Move(seat + 1, at);
        else
        {
            Touches.Up(seat + 1, at);
            Fingers[seat] = null;
        }
    }
}
