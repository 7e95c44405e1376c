using Engine.input;

namespace Engine.Desktop.listening;

/// <summary>From the library's key codes to the keys that the game knows.</summary>
internal static class KeyNames
{
    private const int Named = 1 << 30;   // keys without a character carry this bit and their place on the keyboard

    private static readonly Dictionary<int, Key> Keys = new()
    {
        [27] = Key.Back, [Named | 270] = Key.Back,   // escape, and the back key of some keyboards
        [13] = Key.Enter, [Named | 88] = Key.Enter,
        [9] = Key.Tab, [' '] = Key.Space, [8] = Key.Backspace, [127] = Key.Delete,
        [Named | 80] = Key.Left, [Named | 79] = Key.Right, [Named | 82] = Key.Up, [Named | 81] = Key.Down,
        [Named | 74] = Key.Home, [Named | 77] = Key.End, [Named | 75] = Key.PageUp, [Named | 78] = Key.PageDown,
        [Named | 224] = Key.Control, [Named | 228] = Key.Control,
        [Named | 225] = Key.Shift, [Named | 229] = Key.Shift,
        [Named | 226] = Key.Alt, [Named | 230] = Key.Alt,
        [Named | 227] = Key.Control, [Named | 231] = Key.Control,   // the command key does on a Mac what control does elsewhere
        ['a'] = Key.A, ['c'] = Key.C, ['v'] = Key.V, ['x'] = Key.X, ['z'] = Key.Z,
        [Named | 58] = Key.F1, [Named | 59] = Key.F2, [Named | 60] = Key.F3, [Named | 61] = Key.F4,
        [Named | 62] = Key.F5, [Named | 63] = Key.F6, [Named | 64] = Key.F7, [Named | 65] = Key.F8,
        [Named | 66] = Key.F9, [Named | 67] = Key.F10, [Named | 68] = Key.F11, [Named | 69] = Key.F12,
    };

    private const int LatinEnds = 0x250;      // characters from here on are Greek, Russian, Hebrew…
    private const int PlaceOfA = 4, PlaceOfZ = 29;

    /// <param name="code">What the layout writes there.</param>
    /// <param name="place">Where the key lies on the keyboard. It names those that write letters of other alphabets: everybody has the same shortcuts.</param>
    public static Key Of(int code, int place)
    {
        if (code is >= LatinEnds and < Named && place is >= PlaceOfA and <= PlaceOfZ) code = 'a' + place - PlaceOfA;
        return Keys.GetValueOrDefault(code, Key.Other);
    }

    /// <summary>Held, it moves on or deletes more. All others count once: nobody wants to be asked twice whether to leave.</summary>
    public static bool Repeats(Key key) => key is Key.Backspace or Key.Delete or Key.Left or Key.Right or Key.Up or Key.Down;
}
