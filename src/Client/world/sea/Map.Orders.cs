using System.Numerics;
using Client.world.sea.routes;
using Protocol.sea;

namespace Client.world.sea;

// From a tap or an order to a route, and from the stop at its end into the port. Rows that come from the world have their sign flipped.
public sealed partial class Map
{
    /// <summary>Whether a cell lies in the camp's sea where the player is. None of the Caribbean does.</summary>
    public static bool IsPointAtScene(int sx, int sy) => Waters.SceneAt(sx, sy) == Proxies.player.vo.zone?.sceneid;

    /// <summary>A new order, or one that has waited for the scene.</summary>
    private void GoCity(Event? _)
    {
        if (player is null || (Proxies.map.GetTargetCity()?.pos ?? Proxies.map.targetPoint) is not [var x, var y, ..]) return;
        if (Proxies.map.GetTargetCity() is null) (x, y) = ab.LoadMapWater().Near(x, y);
        if (!PlayerMoveL(x, -y)) pathTips!.Close();
        else if (Proxies.map.targetCitys is [var destination, ..]) pathTips!.Show(destination);
        else pathTips!.Show(x, -y);
    }

    private void PlayerMoveP(Vector2 point)
    {
        if (player is null) return;
        Proxies.map.DispatchEvent(new MapEvent(MapEvent.GO_POINT));
        var (x, y) = (MapUtils.GetL(point.X), MapUtils.GetL(point.Y));
        if (!PlayerMoveL(x, y)) return;
        Proxies.map.ClearOrder();
        pathTips!.Show(x, y);
    }

    /// <returns>Whether there is a way. If not, the fleet does what it did before.</returns>
    private bool PlayerMoveL(int tx, int ty)
    {
        if ((tx, ty) != (player!.lx, player.ly)) return finder.FindPath(player.lx, player.ly, tx, ty).Count > 0;
        CheckTarget();
        return false;
    }

    private void ResultPath(Event e)
    {
        var path = ((PathEvent)e).path;
        if (path.Count == 0)
        {
            CheckTarget();
            return;
        }
        pm.SceneLine(player!.lx, -player.ly, path);
        player.UpdataPath(path);
        maoDian.Show(path[^1].x, -path[^1].y);
        course.Show(player.leader, path);
    }

    private void PlayerStopHandler(Event _)
    {
        pm.SceneStop(player!.lx, -player.ly);
        CheckTarget();
        pathTips!.Close();
        maoDian.Close();
        course.Close();
        CheckPoint();
    }

    private void StopMove(Event _)
    {
        player?.Stop();
        Proxies.map.ClearOrder();
    }

    private void CheckTarget()
    {
        // Also where the point wasn't reached: one on land never is.
        if (Proxies.map.GetTargetCity() is not { } city)
        {
            Proxies.map.ClearTargetPoint();
            return;
        }
        if ((player!.lx, -player.ly) != (city.pos[0], city.pos[1])) return;
        Proxies.map.ClearCurrTargetCity();
        var isBesieged = city.is_entry == CityEntry.CITY && Proxies.player.InCarib() && Proxies.carib.GetCityStatus(city.id) == ColonyStatus.Besieged;
        if (isBesieged) Proxies.menu.ShowSiege(city.id);
        else pm.ArrivePort(city);
    }

    /// <summary>A fleet in the other camp's waters is put back to the entry of its own sea.</summary>
    private void CheckPoint()
    {
        if (player is null || Proxies.player.InCarib() || IsPointAtScene(player.lx, -player.ly)) return;
        if (CityData.GetCity(Proxies.player.vo.zone?.sceneid ?? 0, CityEntry.ROAD)?.pos is not [var x, var y, ..]) return;
        player.SetPos(x, y);
        pm.SceneLine(x, y, []);
    }
}
