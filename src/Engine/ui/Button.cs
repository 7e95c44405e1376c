using Engine.input;

namespace Engine.ui;

/// <summary>Something to tap.</summary>
public class Button : Control, IPointerClick
{
    /// <summary>What a tap does. Assign it to replace what it did before. Null: nothing.</summary>
    public Action? Clicked { get; set; }

    /// <inheritdoc/>
    public object? Offer { get; set; }

    /// <inheritdoc/>
    public bool TakesEveryClick { get; set; }

    public virtual void PointerClick(PointerEvent e)
    {
        if (IsUsable) Clicked?.Invoke();
    }
}
