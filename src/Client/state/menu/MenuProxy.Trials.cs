namespace Client.state;

// For developers, who call these from a debugger or a patch script. No button leads here.
public sealed partial class MenuProxy
{
    public void ShowTestF1() => ShowXunbao(PortId.Havana);

    /// <summary>A won ladder match that leads into the next dan.</summary>
    public void ShowTestF2() => ShowTiantiResult(new down.TiantiDareEnd { win = 1, prevPoint = 1980, addPoint = 50, point = 2030, dan = 3 });

    /// <param name="id">A fleet's on the map.</param>
    public void ShowTestF3(int id) => Proxies.fight.RobQuick(id);

    /// <inheritdoc cref="ShowTestF3"/>
    public void ShowTestF4(int id) => Proxies.fight.RobQuickYY(id);
}
