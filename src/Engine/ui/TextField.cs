using System.Numerics;
using Engine.device;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Engine.view;

namespace Engine.ui;

/// <summary>What may be typed.</summary>
public enum Letters { Any, Digits, LettersAndDigits, Password }

/// <summary>
/// A place to type in, with input methods, selection and clipboard. Below it lie "view/txt", "view/caret" and "view/placeholder".
/// </summary>
public partial class TextField : Control, IPointerClick, IPointerDrag
{
    /// <summary>The one that takes what is typed now. Null: none.</summary>
    public static TextField? Focused { get; private set; }

    private static long releasedAt = -1;

    /// <summary>Keys belong to a field in this frame, so that the back key ends the typing and no window.</summary>
    public static bool TakesKeys => Focused is not null || releasedAt == Clock.Frame;

    private string value = "";
    private int caret, anchor;   // the selection lies between them
    private bool isBehindLine;   // where a line wraps, the caret stands at its end, and not before the next one
    private double shownSince;

    public string Value
    {
        get => value;
        set
        {
            var goal = Allowed(value ?? "", Limit);
            Move(new(goal.Length));
            Write(goal);
        }
    }

    /// <summary>The most letters; 0: as many as you like.</summary>
    public int Limit { get; set; }
    public Letters Takes { get; set; }
    public bool IsReadOnly { get; set; }

    /// <summary>Enter begins a new line instead of ending the typing.</summary>
    public bool HasLines { get; set; }

    /// <summary>On every change, by the player or by code.</summary>
    public Action<string>? Changed { get; set; }

    /// <summary>The player has finished typing.</summary>
    public Action<string>? Ended { get; set; }

    /// <summary>The player has finished with the enter key: the sign to send.</summary>
    public Action<string>? Entered { get; set; }

    /// <summary>Shown while nothing is typed.</summary>
    public string Placeholder
    {
        get => Part<Text>("placeholder")?.Value ?? "";
        set { if (Part<Text>("placeholder") is { } text) text.Value = value; }
    }

    public bool IsFocused => Focused == this;

    private T? Part<T>(string name) where T : class => Object.Find("view")?.Find(name)?.Get<T>();
    private (int From, int To) Selection => (Math.Min(caret, anchor), Math.Max(caret, anchor));

    public void Focus()
    {
        if (IsFocused || !IsUsable || IsReadOnly) return;
        Focused?.Release();
        Focused = this;
        shownSince = Clock.RealTime;
        Show();
    }

    public void SelectAll()
    {
        Move(new(0));
        Move(new(value.Length), selects: true);
    }

    public void Release()
    {
        if (!IsFocused) return;
        Focused = null;
        releasedAt = Clock.Frame;
        anchor = caret;
        Device.Current.TypingAt(null);
        Keys.Compose("");   // an input method that is turned off doesn't say so
        Show();
        Ended?.Invoke(value);
    }

    /// <summary>A tap begins to type where it was, and a second one marks the word there. A number is marked as soon as it is entered.</summary>
    public virtual void PointerClick(PointerEvent e)
    {
        var enters = !IsFocused;
        Focus();
        if (SecondClick.IsSecond && Keys.Composing.Length == 0) SelectWord();
        else if (enters && Takes == Letters.Digits) SelectAll();
        else MoveTo(e.Position);
    }

    private void SelectWord()
    {
        var (from, to) = (caret, caret);
        while (from > 0 && !char.IsWhiteSpace(value[from - 1])) from--;
        while (to < value.Length && !char.IsWhiteSpace(value[to])) to++;
        Move(new(from));
        Move(new(to), selects: true);
    }

    public override void PointerDown(PointerEvent e)
    {
        base.PointerDown(e);
        if (IsFocused) MoveTo(e.Position);
    }

    public void DragBegin(PointerEvent e)
    {
        Focus();
        MoveTo(e.Position);
    }

    public void Drag(PointerEvent e) => MoveTo(e.Position, selects: true);

    private void MoveTo(Vector2 pixels, bool selects = false)
    {
        // A word that is being composed is shown among the letters, and isn't any of them yet. It ends where it was begun.
        if (Keys.Composing.Length > 0 || Part<Text>("txt") is not { } text || Object.GetAbove<Canvas>() is not { } canvas) return;
        Move(text.PlaceAt(text.Object.ToLocal(canvas.Object.ToWorld(canvas.FromScreen(pixels)))), selects);
    }

    protected override void OnAwake() => Show();

    protected override void OnDisabled()
    {
        Release();
        base.OnDisabled();
    }

    protected override void OnUpdate()
    {
        if (!IsFocused) return;
        var typed = Keys.Typed;
        if (typed.Length > 0) Insert(typed);
        else ReadKeys();
        if (!IsFocused) return;
        if (Touches.AnyBegan && !IsTouched()) Release();
        else Show();
    }

    private bool IsTouched()
    {
        for (var it = Pointer.Over; it is not null; it = it.Parent)
            if (it == Object) return true;
        return false;
    }

    /// <summary>What is selected, or what lies between the caret and another place.</summary>
    private void Erase(int other)
    {
        var (from, to) = caret == anchor ? (Math.Min(caret, other), Math.Max(caret, other)) : Selection;
        if (from == to) return;
        Move(new(from));
        Write(value.Remove(from, to - from));
    }

    private void Insert(string typed)
    {
        var (from, to) = Selection;
        var rest = value.Remove(from, to - from);
        var room = Limit > 0 ? Limit - rest.Length : int.MaxValue;
        var fresh = room <= 0 ? "" : Allowed(typed, room);
        if (fresh.Length == 0) return;
        Move(new(from + fresh.Length));
        Write(rest.Insert(from, fresh));
    }

    private string Allowed(string text, int limit)
    {
        text = text.ReplaceLineEndings("\n");
        if (!HasLines) text = text.Trim('\t', '\n').Replace('\n', ' ');   // a password is often copied with the end of its row
        text = text.Replace('\t', ' ');
        // Chinese and Japanese input methods also write digits and Latin letters as wide as a character.
        if (Takes is Letters.Digits or Letters.LettersAndDigits) text = string.Concat(text.Select(static c => c is >= '０' and <= 'ｚ' ? (char)(c - '０' + '0') : c));
        text = string.Concat(text.Where(c => Takes switch
        {
            Letters.Digits => c is >= '0' and <= '9',
            Letters.LettersAndDigits => char.IsLetterOrDigit(c),
            _ => c == '\n' || !char.IsControl(c),
        }));
        if (limit <= 0 || text.Length <= limit) return text;
        return text[..(char.IsHighSurrogate(text[limit - 1]) ? limit - 1 : limit)];
    }

    private void Write(string text)
    {
        var isNew = text != value;
        value = text;
        shownSince = Clock.RealTime;
        Show();
        if (isNew) Changed?.Invoke(text);
    }

    private void Show()
    {
        if (Object is null || Part<Text>("txt") is not { } text) return;
        var composing = IsFocused ? Keys.Composing : "";
        var letters = Takes == Letters.Password ? new string('•', value.Length) : value;
        var (from, to) = Selection;
        text.Value = composing.Length > 0 ? letters.Remove(from, to - from).Insert(from, composing) : letters;
        text.Marked = IsFocused && composing.Length == 0 ? (from, to) : default;
        if (Part<Text>("placeholder") is { } placeholder) placeholder.Object.Active = text.Value.Length == 0;
        ShowCaret(text, composing.Length > 0 ? new(from + composing.Length) : new(caret, isBehindLine));
    }

    private void ShowCaret(Text text, LetterPlace at)
    {
        if (Part<Image>("caret") is not { } line) return;
        line.Object.Active = IsFocused && (Clock.RealTime - shownSince) % 1 < .55;
        if (!IsFocused) return;

        var view = Object.Find("view")!.Rect!;
        var (place, height) = (text.CornerOf(at), text.LineHeight);
        KeepInSight(text, view, place, height);
        var mark = line.Object.Rect!;
        mark.Pivot = Vector2.Zero;
        mark.Size = new Vector2(2, height);
        mark.AnchoredPosition = place + text.Object.Rect!.AnchoredPosition;
        if (Object.GetAbove<Canvas>() is { } canvas)
            Device.Current.TypingAt(new Area(place.X, place.Y, 2, height).Around(text.Object.WorldMatrix * (canvas.Camera?.ToPixels ?? Matrix3x2.Identity)));
    }

    /// <summary>The text moves so far that the caret lies in the view.</summary>
    private void KeepInSight(Text text, UIRect view, Vector2 caretPlace, float height)
    {
        var rect = text.Object.Rect!;
        var at = rect.AnchoredPosition;
        var (x, y) = (caretPlace.X + at.X, caretPlace.Y + at.Y);
        if (HasLines)
        {
            if (y < view.Area.Y) at.Y += view.Area.Y - y;
            else if (y + height > view.Area.Top) at.Y = MathF.Max(0, at.Y - (y + height - view.Area.Top));
        }
        else if (x > view.Area.Right - 4) at.X -= x - view.Area.Right + 4;
        else if (x < view.Area.X) at.X = MathF.Min(0, at.X + view.Area.X - x);
        // A long word that was composed has become a short one, and what it pushed aside fits in again.
        if (!HasLines) at.X = MathF.Max(at.X, MathF.Min(0, view.Area.Right - 4 - text.CornerOf(new(text.Value.Length)).X));
        if (at != rect.AnchoredPosition) rect.AnchoredPosition = at;
    }

    internal static void Reset()
    {
        Focused = null;
        releasedAt = -1;
    }
}
