using Engine.input;
using Engine.scene;
using Engine.view;

namespace Engine.ui;

/// <summary>On or off. Below a ToggleGroup, turning one on turns the others off.</summary>
public class Toggle : Control, IPointerClick
{
    private bool isChosen;

    /// <summary>Pictures of both states. Null: the child "mark" is shown while it is on.</summary>
    public Picture? On { get; set; }
    public Picture? Off { get; set; }

    /// <summary>On a change by the player or by code, but not by <see cref="Set"/>.</summary>
    public Action<bool>? Changed { get; set; }

    public bool IsChosen
    {
        get => isChosen;
        set
        {
            if (isChosen == value) return;
            Set(value);
            Changed?.Invoke(value);
        }
    }

    /// <summary>Without telling anybody.</summary>
    public void Set(bool chosen)
    {
        isChosen = chosen;
        Show();
        if (chosen) Object.GetAbove<ToggleGroup>()?.Chose(this);
    }

    public virtual void PointerClick(PointerEvent e)
    {
        if (IsUsable && !(isChosen && Object.GetAbove<ToggleGroup>() is { MayBeEmpty: false })) IsChosen = !isChosen;
    }

    protected override void OnAwake() => Show();

    private void Show()
    {
        if (On is not null && (Face ?? Object.Get<Image>()) is { } face) face.Picture = isChosen ? On : Off;
        if (Object.Find("mark") is { } mark) mark.Active = isChosen;
    }
}

/// <summary>Of the toggles below it, one is on.</summary>
public sealed class ToggleGroup : Behaviour
{
    /// <summary>A second tap turns the chosen one off again.</summary>
    public bool MayBeEmpty { get; set; }

    internal void Chose(Toggle chosen)
    {
        foreach (var toggle in Object.GetBelow<Toggle>())
            if (toggle != chosen) toggle.IsChosen = false;
    }
}
