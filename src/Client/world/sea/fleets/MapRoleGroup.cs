using System.Numerics;
using Protocol.sea;

namespace Client.world.sea.fleets;

public static class ShipViewEvent
{
    /// <summary>A fleet's leader has stopped.</summary>
    public const string STOP = "stop";
}

/// <summary>A fleet on the map: the leader sails its line, and the other ships retrace its wake in a column.</summary>
public sealed class MapRoleGroup : EventDispatcher
{
    private const int East = 2;

    /// <summary>The leader's wake, the newest point first, as far back as the last ship sails.</summary>
    private readonly List<Vector2> posList = [];

    /// <param name="enterInfo">With at least one ship, and only types that the loader has.</param>
    public MapRoleGroup(MapAb mapAb, down.EnterInfo enterInfo, MainCamera mainCamera, bool isPlayer, SceneObject? parent = null)
    {
        info = enterInfo;
        var ships = info.teamres;
        var name = isPlayer ? "player_" : $"role_{info.id}_";
        leader = isPlayer
            ? new MapPlayerItem(mapAb, ships[0], name + "leader", ShowCard, parent)
            : new MapRoleItem(mapAb, ships[0], name + "leader", ShowCard, parent);
        leader.SetLeader(info, UpdateMoveLp, StopHandler, mainCamera);
        muscles = [.. ships.Skip(1).Select(res => new MapRoleItem(mapAb, res, name + res.shipid, ShowCard, parent))];

        var behind = 0f;
        var ahead = leader;
        foreach (var (i, ship) in muscles.Index())
        {
            var (other, own) = (ahead.view.faceData, ship.view.faceData);
            behind += (other.width + own.width + other.height + own.height) * .125f;
            ship.SetMuscle(i + 1, MapUtils.GetL(behind), ahead);
            ahead = ship;
        }
        foreach (var ship in Ships)
        {
            ship.speed = info.speed;
            ship.view.SetDir(East);
        }
        SetPos(info.x, info.y);
    }

    public down.EnterInfo info { get; }
    public MapRoleItem leader { get; }
    public MapRoleItem[] muscles { get; }

    /// <summary>The leader's column, and its row with the sign flipped.</summary>
    public int lx => leader.lx;
    public int ly => leader.ly;

    private IEnumerable<MapRoleItem> Ships => muscles.Prepend(leader);

    public Vector2 GetPos() => leader.GetPos();

    /// <summary>The whole column stands on this cell. Its old wake is gone, or the followers would sail back to it.</summary>
    public void SetPos(int xl, int yl)
    {
        foreach (var ship in Ships) ship.SetPos(xl, yl);
        posList.Clear();
        posList.Add(GetPos());
    }

    public void UpdateLine(IEnumerable<down.Pos> poses) => leader.UpdateLine(poses.Select(static pos => (pos.x, pos.y)));
    public void UpdataPath(IEnumerable<NodeO> nodes) => leader.UpdateLine(nodes.Select(static node => (node.x, node.y)));
    public void Stop() => leader.Stop();

    public void Destory()
    {
        foreach (var ship in Ships) ship.Destory();
    }

    private void ShowCard() => Proxies.menu.ShowRoleInfo(info.id);
    private void StopHandler() => DispatchEvent(ShipViewEvent.STOP);

    private void UpdateMoveLp()
    {
        if (muscles.Length == 0) return;
        if (posList.Count >= muscles[^1].delayPointNum) posList.RemoveAt(posList.Count - 1);
        posList.Insert(0, GetPos());
        foreach (var ship in muscles)
            if (posList.Count >= ship.delayPointNum) ship.AddPos(posList[ship.delayPointNum - 1]);
    }
}
