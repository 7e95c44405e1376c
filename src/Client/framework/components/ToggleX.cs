namespace Client.framework.components;

/// <summary>A toggle that tells one listener what the player did, and is silent when code sets it. In a layout: class="ToggleX".</summary>
public sealed class ToggleX : Toggle
{
    private Action<ToggleX, bool>? changedFunc;   // null: nobody asks

    public bool isOn => IsChosen;

    public void SetAction(Action<ToggleX, bool>? action)
    {
        changedFunc = action;
        Changed = on => changedFunc?.Invoke(this, on);
    }

    public void Select(bool bl) => Set(bl);

    protected override void OnDestroyed() => changedFunc = null;
}
