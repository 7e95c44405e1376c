using System.Numerics;
using Client.world.sea.routes;
using Engine.input;

namespace Client.world.minimap;

/// <summary>
/// The chart's picture, whose pivot is the map's top left corner. A tap that no button took sends the fleet there. People also
/// pull at charts, to see more; it takes these drags, so that they end as no tap.
/// </summary>
public class MiniMapBg : Behaviour, IPointerClick, IPointerDrag
{
    /// <summary>World units for a hundred of the picture.</summary>
    public const float GRID_SCALE = 7.5f;

    private const float Cell = .32f;

    /// <summary>The northern sea lies to the right of this column and above this row.</summary>
    private const int NorthLeft = 56, NorthBottom = 90;

    public static Vector2 PointOf(int x, int y) => new Vector2(x, -y) * (Cell / GRID_SCALE * 100);

    public static Vector2 PointOf(Param.City city) => city.pos is [var x, var y] ? PointOf(x, y) : default;

    public static (int X, int Y) ChangeIntoMapL(float x, float y) => ((int)(x * GRID_SCALE / Cell / 100), (int)(y * -GRID_SCALE / Cell / 100));

    public void PointerClick(PointerEvent e)
    {
        var point = Object.ToLocal(Core.uiCamera.ScreenToWorld(e.Position));
        var (x, y) = ChangeIntoMapL(point.X, point.Y);
        var water = new PaintedWater(Proxies.res.GetAb(SeaAt(x, y) == CampType.CAMP_CARIB ? ABNAME.CARIB : ABNAME.EUROPE)).Near(x, y);
        Proxies.map.GoTargetPoint(x, y, SeaAt(water.X, water.Y));   // the land under a coast belongs to the sea before it
    }

    protected virtual int SeaAt(int x, int y) => x >= NorthLeft && y <= NorthBottom ? CampType.CAMP_N : CampType.CAMP_W;
}
