using Client.world.sea.fleets;

namespace Client.world.passage;

/// <summary>An opponent's name and power. It is the plate of a fleet that belongs to no camp, and so hostile to all.</summary>
public sealed class BossNameUI(down.EventInfo info, string name, Action onMouseDown)
    : UIItem(new ShipNameUI(new down.EnterInfo { name = name, power = info.power }, onMouseDown, null).transform);
