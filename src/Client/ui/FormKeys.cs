using Engine.input;

namespace Client.ui;

/// <summary>The keys that a form has on every desktop: Tab goes from field to field, Enter on to what is still empty, and then it sends.</summary>
public sealed class FormKeys : Behaviour
{
    private TextField[] fields = [];
    private Action? send;
    private bool wasHeld;

    public void Use(Action send, params TextField[] fields)
    {
        (this.send, this.fields) = (send, fields);
        foreach (var field in fields) field.Entered = _ => Enter();
    }

    // A key that was pressed for the last form, and is still held, says nothing about this one.
    protected override void OnEnabled() => wasHeld = true;

    protected override void OnUpdate()
    {
        var isFresh = Keys.IsPressed(Key.Enter) && !wasHeld;
        wasHeld = Keys.IsHeld(Key.Enter);
        if (!isFresh && !Keys.IsPressed(Key.Tab)) return;
        if (!TouchUtils.isInteractive || Panel.GetLivePanels().Count > 0) return;
        if (Keys.IsPressed(Key.Tab) && fields.Length > 0) Step(Keys.IsHeld(Key.Shift) ? -1 : 1);
        else if (isFresh && !TextField.TakesKeys) Enter();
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
        else send?.Invoke();
    }
}
