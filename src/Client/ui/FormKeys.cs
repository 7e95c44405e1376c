using Engine.input;

namespace Client.ui;

/// <summary>
/// The keys that a form or a question has on every desktop: Tab goes from field to field, Enter on to what is still empty, and
/// then it sends; Escape ends the typing, and what was there only to be typed into goes with it.
/// </summary>
public sealed class FormKeys : Behaviour
{
    /// <summary>Seconds, as for a second click: whoever pressed Enter twice at the last form hasn't seen this one yet.</summary>
    public const float Unread = .35f;

    private const int Opening = 2;      // frames until a window that brings the answer stands

    private TextField[] fields = [];
    private Action? send, leave;
    private bool wasHeld, wasTyping, hasSent;
    private long busyAt;                // the last frame in which an answer or a window was in the way
    private double readAt;              // until then, the key that has brought this up was only pressed once more

    /// <param name="leave">Null: the form stays when the player has enough of typing.</param>
    public void Use(Action send, TextField[]? fields = null, Action? leave = null)
    {
        this.send = send;
        this.fields = fields ?? [];
        this.leave = leave;
        foreach (var field in this.fields) field.Entered = _ => Enter();
    }

    // A key that was pressed for the last form, and is still held, says nothing about this one.
    protected override void OnEnabled()
    {
        wasHeld = true;
        wasTyping = false;
        hasSent = false;
        readAt = Keys.IsHeld(Key.Enter) ? Clock.RealTime + Unread : 0;
    }

    protected override void OnUpdate()
    {
        var isFresh = Keys.IsPressed(Key.Enter) && !wasHeld;
        wasHeld = Keys.IsHeld(Key.Enter);
        var ownsKeys = wasTyping;
        wasTyping = Array.Exists(fields, static field => field.IsFocused);
        if (TouchBlocks.Stops(Object) || IsCovered)
        {
            busyAt = Clock.Frame;
            return;
        }
        if (hasSent && Clock.Frame - busyAt > Opening) Return();
        if (Keys.IsPressed(Key.Back) && (ownsKeys || wasTyping)) leave?.Invoke();
        else if (Keys.IsPressed(Key.Tab) && fields.Length > 0) Step(Keys.IsHeld(Key.Shift) ? -1 : 1);
        // The key that has just answered a question doesn't also send what lay below it.
        else if (isFresh && !TextField.TakesKeys && Clock.Frame - busyAt > 1)
        {
            if (Clock.RealTime >= readAt) Enter();
            else readAt = Clock.RealTime + Unread;   // some press it three times
        }
    }

    /// <summary>By a window that it isn't part of.</summary>
    private bool IsCovered => Panel.Front != Object.GetAbove<Panel>();

    /// <summary>The answer was no: the player goes on where they stopped.</summary>
    private void Return()
    {
        hasSent = false;
        if (fields is not [.., var last] || TextField.Focused is not null) return;
        last.Focus();
        last.SelectAll();
    }

    private void Step(int way)
    {
        var at = Array.FindIndex(fields, static field => field.IsFocused);
        var next = fields[at < 0 ? 0 : (at + way + fields.Length) % fields.Length];
        next.Focus();
        next.SelectAll();
    }

    private void Enter()
    {
        if (Array.Find(fields, static field => field.Value.Length == 0) is { } empty) empty.Focus();
        else
        {
            hasSent = true;
            busyAt = Clock.Frame;
            send?.Invoke();
        }
    }
}
