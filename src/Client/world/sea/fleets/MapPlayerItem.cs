namespace Client.world.sea.fleets;

/// <summary>The player's leading ship, which keeps the route manager told of its cell.</summary>
public sealed class MapPlayerItem(MapAb ab, down.EnterInfo.TeamRes res, string name, Action mouseDown, SceneObject? parent = null)
    : MapRoleItem(ab, res, name, mouseDown, parent)
{
    public override void SetPos(int xl, int yl)
    {
        base.SetPos(xl, yl);
        Proxies.map.SetCurrPos(xl, yl);
    }

    // Listeners write texts, and most frames end on the cell where they began.
    protected override void MoveHandler()
    {
        if ((lx, -ly) != (Proxies.map.lx, Proxies.map.ly)) Proxies.map.SetCurrPos(lx, -ly);
    }
}
