using Engine.input;

namespace Engine.ui;

/// <summary>Something to tap.</summary>
public class Button : Control, IPointerClick
{
    /// <summary>What a tap does. Assign it to replace what it did before. Null: nothing.</summary>
    public Action? Clicked { get; set; }

    public virtual void PointerClick(PointerEvent e)
    {
        if (IsUsable) Clicked?.Invoke();
    }
}
