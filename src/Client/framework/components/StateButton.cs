namespace Client.framework.components;

/// <summary>A button that tells how it looks.</summary>
public sealed class StateButton : Button
{
    public Action? onPress, onNotPress, onNormal, onHighlighted;

    protected override void StateChanged(ControlState state)
    {
        switch (state)
        {
            case ControlState.Pressed:
                onPress?.Invoke();
                break;
            case ControlState.Highlighted:
                onHighlighted?.Invoke();
                onNotPress?.Invoke();
                break;
            case ControlState.Normal when onNormal is not null:
                onNormal();
                onNotPress?.Invoke();
                break;
        }
    }
}
