using Engine.input;

namespace Client.ui;

/// <summary>The keys that a form has on every desktop: Tab goes from field to field, Enter on to what is still empty, and then it sends.</summary>
public sealed class FormKeys : Behaviour
{
    private TextField[] fields = [];
    private Action? send;

    public void Use(Action send, params TextField[] fields)
    {
        (this.send, this.fields) = (send, fields);
        foreach (var field in fields) field.Entered = _ => Enter();
    }

    protected override void OnUpdate()
    {
        if (Keys.IsPressed(Key.Tab)) Step(Keys.IsHeld(Key.Shift) ? -1 : 1);
        else if (Keys.IsPressed(Key.Enter) && !TextField.TakesKeys && TouchUtils.isInteractive && Panel.GetLivePanels().Count == 0) Enter();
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
