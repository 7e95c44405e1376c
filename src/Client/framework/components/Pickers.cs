namespace Client.framework.components;

/// <summary>A colour that a layout gives to the code, such as that of a chosen tab.</summary>
public sealed class ColorPicker : Behaviour
{
    public Color color { get; set; } = Color.White;
}

/// <summary>A picture that a layout gives to the code.</summary>
public sealed class SpritePicker : Behaviour
{
    /// <summary>Null: the layout gives none.</summary>
    public Picture? sprite { get; set; }
}
