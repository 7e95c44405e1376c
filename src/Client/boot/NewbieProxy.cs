namespace Client.boot;

/// <summary>Knows how far a new captain has come.</summary>
public sealed class NewbieProxy : Model
{
    public void Init() { }

    /// <summary>Old enough to have equipment, and too young to fit it alone.</summary>
    public bool AutoEquip()
    {
        var level = Proxies.player.vo.roleLevel;
        return level >= VariableData.NewbieLevel() && level <= VariableData.AutoEquipLevel();
    }
}
