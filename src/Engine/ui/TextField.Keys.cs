using System.Numerics;
using Engine.device;
using Engine.frames;
using Engine.input;

namespace Engine.ui;

// The keys that every desk has for a text.
public partial class TextField
{
    private const float LineEnd = 100_000;   // farther than any line reaches

    private float? column;   // where the caret goes up and down, past shorter lines, too. Null: where it stands

    private void ReadKeys()
    {
        var selects = Keys.IsHeld(Key.Shift);
        if (Keys.IsHeld(Key.Control) && !Keys.IsHeld(Key.Alt)) ReadCommands(selects);   // on Windows the two together write letters, as AltGr does
        else if (Keys.IsPressed(Key.Backspace)) Erase(caret == anchor ? Step(caret, -1) : caret);
        else if (Keys.IsPressed(Key.Delete)) Erase(caret == anchor ? Step(caret, 1) : caret);
        else if (Keys.IsPressed(Key.Left)) Move(new(caret == anchor || selects ? Step(caret, -1) : Selection.From), selects);
        else if (Keys.IsPressed(Key.Right)) Move(new(caret == anchor || selects ? Step(caret, 1) : Selection.To), selects);
        else if (Keys.IsPressed(Key.Up)) MoveByLine(-1, selects);
        else if (Keys.IsPressed(Key.Down)) MoveByLine(1, selects);
        else if (Keys.IsPressed(Key.Home)) MoveOnLine(-LineEnd, 0, selects);
        else if (Keys.IsPressed(Key.End)) MoveOnLine(LineEnd, 0, selects);
        else if (Keys.IsPressed(Key.Enter)) Enter();
        else if (Keys.IsPressed(Key.Back)) Release();
    }

    private void ReadCommands(bool selects)
    {
        var (from, to) = Selection;
        if (Keys.IsPressed(Key.A)) SelectAll();
        else if (Keys.IsPressed(Key.V)) Insert(Device.Current.Clipboard);
        else if (Keys.IsPressed(Key.Home)) Move(new(0), selects);
        else if (Keys.IsPressed(Key.End)) Move(new(value.Length), selects);
        else if (from < to && Takes != Letters.Password && (Keys.IsPressed(Key.C) || Keys.IsPressed(Key.X)))
        {
            Device.Current.Clipboard = value[from..to];
            if (Keys.IsPressed(Key.X)) Erase(caret);
        }
    }

    private void Enter()
    {
        if (HasLines)
        {
            Insert("\n");
            return;
        }
        Release();
        Entered?.Invoke(value);
    }

    private void Move(LetterPlace to, bool selects = false)
    {
        (caret, isBehindLine) = (to.At, to.IsBehindLine);
        if (!selects) anchor = caret;
        column = null;
        shownSince = Clock.RealTime;
    }

    private void MoveByLine(int down, bool selects)
    {
        if (Part<Text>("txt") is not { } text) return;
        var x = column ?? text.CornerOf(new(caret, isBehindLine)).X;
        MoveOnLine(x, down, selects);
        column = x;
    }

    /// <summary>On the line that lies so many below the caret's.</summary>
    private void MoveOnLine(float x, int down, bool selects)
    {
        if (Part<Text>("txt") is not { } text) return;
        var middle = text.CornerOf(new(caret, isBehindLine)).Y + text.LineHeight * (.5f - down);
        Move(text.PlaceAt(new Vector2(x, middle)), selects);
    }

    /// <summary>A letter beyond the first 65,536 is two characters and stays whole.</summary>
    private int Step(int from, int way)
    {
        var to = Math.Clamp(from + way, 0, value.Length);
        return to > 0 && to < value.Length && char.IsLowSurrogate(value[to]) ? to + way : to;
    }
}
