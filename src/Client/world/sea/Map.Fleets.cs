using Client.world.sea.fleets;
using Engine.device;

namespace Client.world.sea;

// The player's fleet, and those that the server says are in view.
public sealed partial class Map
{
    private SceneObject fleets;

    /// <summary>Null: the server hasn't said yet where it is.</summary>
    public MapRoleGroup? player { get; private set; }

    /// <summary>The others, in the order in which they came.</summary>
    public List<MapRoleGroup> roleList { get; } = [];

    public void ListenAllPlayer() => pm.AddEventListener(AoiEvent.SCENE_AOI, AOIHandler);

    public void RemoveAllPlayer()
    {
        pm.RemoveEventListener(AoiEvent.SCENE_AOI, AOIHandler);
        DeleteShips([.. roleList.Select(static fleet => fleet.info.id)]);
    }

    private void InitPlayer()
    {
        var vo = Proxies.player.vo;
        var (x, y) = StartCell();
        var at = MapUtils.GetPoint(x, y);
        mapCamera.LookPos(at.X, at.Y);
        player = Launch(isPlayer: true, new down.EnterInfo
        {
            id = pm.teamid, x = x, y = y, speed = Core.useDebug ? Rules.DebugSpeed : pm.speed,
            name = vo.name, campid = vo.campid, isWendrake = vo.isWendrake, plat = vo.plat, server = vo.server, titleId = vo.titleId,
            power = Proxies.player.GetPower(),
            teamres = [.. Proxies.ship.GetMasterList().Select(static ship => new down.EnterInfo.TeamRes { id = ship.id, shipid = ship.shipid })],
        });
        player?.AddEventListener(ShipViewEvent.STOP, PlayerStopHandler);
        mapCamera.target = player?.leader.transform;
    }

    private (int X, int Y) StartCell()
    {
        if (pm.zone.pos is [var x, var y, ..] && finder.GetNode(x, y) is { isWalkable: true } water) return (water.x, water.y);
        return CityData.GetCamp(pm.zone.sceneid)?.init_scene_pos is [var column, var row, ..] ? (column, row) : default;
    }

    /// <summary>Ships of a type without a picture are left out. Null: none is left.</summary>
    private MapRoleGroup? Launch(bool isPlayer, down.EnterInfo info)
    {
        var unknown = info.teamres.RemoveAll(ship => !ab.HasShip(ship.id));
        if (unknown > 0 || info.teamres.Count == 0) EngineLog.Warning($"Fleet {info.id} has {info.teamres.Count} ships that can be shown, and {unknown} that can't.");
        return info.teamres.Count == 0 ? null : new MapRoleGroup(ab, info, mainCamera, isPlayer, fleets);
    }

    private MapRoleGroup? Fleet(int id) => roleList.Find(fleet => fleet.info.id == id);

    private void AOIHandler(Event e)
    {
        if (((AoiEvent)e).aoiData is not { } aoi) return;
        foreach (var info in aoi.enter)
            if (Fleet(info.id) is null) EnterShip(info);
        DeleteShips(aoi.leave);
    }

    private void EnterShip(down.EnterInfo info)
    {
        if (Launch(isPlayer: false, info) is { } fleet) roleList.Add(fleet);
    }

    private void DeleteShips(List<int> leave)
    {
        foreach (var fleet in roleList.FindAll(fleet => leave.Contains(fleet.info.id)))
        {
            roleList.Remove(fleet);
            fleet.Destory();
        }
    }

    private void LineUpdateHandler(Event e)
    {
        foreach (var line in ((AoiEvent)e).lineData?.linelist ?? [])
        {
            if (Fleet(line.id) is { } fleet) fleet.UpdateLine(line.line);
            else Log.C($"A line for fleet {line.id}, which isn't in view.");
        }
    }
}
