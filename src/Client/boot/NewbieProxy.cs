namespace Client.boot;

/// <summary>Knows how far a new captain has come.</summary>
public sealed class NewbieProxy : Model
{
    public void Init() { }

    /// <summary>Old enough to have equipment, and too young to fit it alone.</summary>
    public bool AutoEquip() => Proxies.player.vo.roleLevel is var level && level >= VariableData.NewbieLevel() && level <= VariableData.AutoEquipLevel();
}
