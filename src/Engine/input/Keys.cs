namespace Engine.input;

/// <summary>Keys that the game asks for. Text arrives as text, never as keys.</summary>
public enum Key
{
    Back, Enter, Tab, Space, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown,
    Shift, Control, Alt, A, C, V, X, Z, F1, F2, F3, F4, F5, F6, F7, F8, F9, F10, F11, F12, Other,
}

/// <summary>Which keys are down. Escape is the back key.</summary>
public static class Keys
{
    private static readonly HashSet<Key> Held = [];
    private static readonly HashSet<Key> Fresh = [];
    private static readonly HashSet<Key> Released = [];
    private static readonly List<(Key Key, bool Down)> Reported = [];

    /// <summary>Text typed by the player since the last frame, finished by the input method.</summary>
    public static string Typed { get; private set; } = "";

    /// <summary>What the input method is still composing; "" when nothing.</summary>
    public static string Composing { get; private set; } = "";

    private static string typing = "", composing = "";

    /// <summary>At any moment of this frame: whoever lets go of Ctrl+A at once means it, too.</summary>
    public static bool IsHeld(Key key) => Held.Contains(key);

    /// <summary>Went down in this frame, or repeats because it is held.</summary>
    public static bool IsPressed(Key key) => Fresh.Contains(key);

    /// <summary>Any key, button or finger went down in this frame.</summary>
    public static bool AnyPressed => Fresh.Count > 0 || Touches.AnyBegan;

    /// <summary>Any key, button or finger is down in this frame.</summary>
    public static bool AnyInput => Held.Count > 0 || Touches.Current.Count > 0;

    public static void Down(Key key)
    {
        if (composing.Length == 0) Reported.Add((key, true));   // the keys that compose a word, or give it up, belong to the input method
    }

    public static void Up(Key key) => Reported.Add((key, false));
    public static void Type(string text) => typing += text;
    public static void Compose(string text) => composing = text;

    internal static void NextFrame()
    {
        Fresh.Clear();
        Held.ExceptWith(Released);
        Released.Clear();
        foreach (var (key, down) in Reported)
        {
            if (!down) Released.Add(key);
            else
            {
                Released.Remove(key);
                Held.Add(key);
                Fresh.Add(key);
            }
        }
        Reported.Clear();
        Typed = typing;
        typing = "";
        Composing = composing;
    }

    internal static void Reset()
    {
        Held.Clear();
        Fresh.Clear();
        Released.Clear();
        Reported.Clear();
        Typed = Composing = typing = composing = "";
    }
}
