namespace Client.state.events;

/// <summary>The fleet changed.</summary>
public sealed class ShipEvent(string type) : Event(type)
{
    public const string SHIP_ADDED = "船只增加了";
    public const string SHIP_PROP_UPDATE = "船只属性变化";
    public const string SHIP_CHANGE = "船只更新变化";
}
