namespace Client.framework.components;

/// <summary>What widgets and small behaviours tell.</summary>
public sealed class ComponentEvent(string type) : Event(type)
{
    public const string
        ON_MOUSE_DOWN = "on_mouse_down",
        ON_MOUSE_UP = "on_mouse_up",
        ON_MOUSE_ENTER = "on_mouse_enter",
        ON_MOUSE_EXIT = "on_mouse_exit",
        EXPAND = "EXPAND",
        SELECTED = "SELECTED";

    public bool isExpand;
    public int index;
}
