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

    /// <summary>How far a ship's sails and plate reach, in world units.</summary>
    private const float Reach = 2;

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

    public down.EnterInfo info { get; private set; }

    /// <summary>It lies at the end of its last voyage, and its ships vanish one by one.</summary>
    public bool isGoingIn { get; private set; }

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

    /// <summary>The ships behind the leader sail up to where it lies, and are seen no more there.</summary>
    public void ComeIn()
    {
        if (posList.Count < 2) return;
        foreach (var ship in muscles)
        {
            for (var i = Math.Min(ship.delayPointNum - 1, posList.Count) - 1; i >= 0; i--) ship.AddPos(posList[i]);
            ship.AddPos(GetPos());
        }
        posList.Clear();
        posList.Add(GetPos());
    }

    /// <summary>
    /// Once a frame, when the server tells nothing more of it but players may still see it: it sails its line to the end, and vanishes
    /// there ship by ship.
    /// </summary>
    /// <returns>Whether nothing of it can be seen any more.</returns>
    public bool Leave(Area view)
    {
        if (!leader.isMove && !isGoingIn)
        {
            isGoingIn = true;
            ComeIn();
            leader.FadeAway();
        }
        var around = new Area(view.X - Reach, view.Y - Reach, view.Width + 2 * Reach, view.Height + 2 * Reach);
        return leader.HasFaded && !Array.Exists(muscles, static ship => ship.isMove) || !HasShipIn(around);
    }

    // Without LINQ, which would leave garbage in every frame.
    private bool HasShipIn(Area area)
    {
        foreach (var ship in muscles)
            if (area.Contains(ship.GetPos())) return true;
        return area.Contains(leader.GetPos());
    }

    /// <summary>The server tells of it again, maybe because it has begun a battle.</summary>
    /// <returns>False: it is somewhere else now, or has other ships.</returns>
    public bool ComesBack(down.EnterInfo news)
    {
        var isNear = Vector2.Distance(GetPos(), MapUtils.GetPoint(news.x, news.y)) <= 2 * MapConst.GRID_SIZE;
        if (!isNear || !ShipsOf(news).SequenceEqual(ShipsOf(info))) return false;
        info = news;
        leader.ShowState(news);
        leader.Halt();   // a line follows if it sails on
        foreach (var ship in Ships) ship.speed = news.speed;
        return true;
    }

    private static IEnumerable<(int, int)> ShipsOf(down.EnterInfo fleet) => fleet.teamres.Select(static ship => (ship.id, ship.shipid));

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
