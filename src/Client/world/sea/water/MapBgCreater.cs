using System.Numerics;
using Engine.input;

namespace Client.world.sea.water;

/// <summary>Columns x up to i and rows y up to j of the tiles, the last of each not included.</summary>
public readonly record struct RR(int x, int y, int i, int j)
{
    private const int MostColumns = 300, MostRows = 240;

    /// <summary>With one more tile on every side.</summary>
    public RR WithRing => new(x - 1, y - 1, i + 1, j + 1);

    public bool Contains((int Column, int Row) tile) => tile.Column >= x && tile.Column < i && tile.Row >= y && tile.Row < j;

    public IEnumerable<(int Column, int Row)> Tiles()
    {
        for (var column = Math.Max(0, x); column < Math.Min(MostColumns, i); column++)
            for (var row = Math.Max(0, y); row < Math.Min(MostRows, j); row++)
                yield return (column, row);
    }
}

/// <summary>
/// The painted sea: shows the tiles that the camera sees, has the ring around them read ahead and lets go of all others. A press on it
/// is an order to sail there.
/// </summary>
public sealed class MapBgCreater(MapAb ab, MapCamera mapCamera, Action<Vector2> moveFunc) : Behaviour, IPointerDown
{
    private const float Side = MapConst.IMAGE_SIZE / Screen.UnitsPerWorldUnit;
    private const float Endless = 2000;

    private readonly Dictionary<(int, int), Sprite> mapItemList = [];
    private readonly Queue<Sprite> pool = new();
    private readonly Dictionary<(int, int), Picture?> atHand = [];   // null: the map has no such tile
    private RR mapRect;

    /// <summary>How many tiles are in memory, or on their way there.</summary>
    public int TilesAtHand => atHand.Values.Count(static tile => tile is not null);

    protected override void OnAwake() => Object.Add(new TapBox { Size = new Vector2(Endless) });

    // After the camera has moved.
    protected override void OnLateUpdate() => UpdateMap();

    public void PointerDown(PointerEvent e) => moveFunc(mapCamera.cameraItem.ScreenToWorld(e.Position));

    public void UpdateMap()
    {
        var view = mapCamera.cameraItem.View;
        var seen = new RR(Before(view.X), Before(-view.Top), Behind(view.Right), Behind(-view.Y));
        if (seen == mapRect) return;
        mapRect = seen;
        ReadAhead(seen.WithRing);
        createItem(seen);
    }

    // Those that leave the view go first, so that their sprites serve those that come.
    private void createItem(RR seen)
    {
        foreach (var (tile, sprite) in mapItemList)
        {
            if (seen.Contains(tile)) continue;
            mapItemList.Remove(tile);
            returnItem(sprite);
        }
        foreach (var tile in seen.Tiles())
            if (!mapItemList.ContainsKey(tile)) mapItemList[tile] = getItem(tile);
    }

    private static int Before(float at) => (int)MathF.Floor(at / Side);
    private static int Behind(float at) => (int)MathF.Ceiling(at / Side);
    private static string NameOf((int Column, int Row) tile) => $"{tile.Column:00}x{tile.Row:00}";

    private void ReadAhead(RR near)
    {
        foreach (var (tile, picture) in atHand)
        {
            if (near.Contains(tile)) continue;
            atHand.Remove(tile);
            if (picture is not null) Pictures.Release(picture.Sheet);
        }
        foreach (var tile in near.Tiles())
        {
            if (atHand.ContainsKey(tile)) continue;
            var picture = atHand[tile] = ab.LoadMapBg(NameOf(tile));
            if (picture is not null) Pictures.Foresee([picture.Sheet]);
        }
    }

    private void returnItem(Sprite sprite)
    {
        sprite.Picture = null;
        pool.Enqueue(sprite);
    }

    private Sprite getItem((int Column, int Row) tile)
    {
        if (!pool.TryDequeue(out var sprite)) sprite = new SceneObject("tile", Object).Add(new Sprite { Layer = SeaLayer.Water });
        sprite.Picture = atHand[tile] is { } picture ? picture with { Pivot = Vector2.UnitY } : null;
        sprite.Object.Name = NameOf(tile);
        sprite.Object.Position = new Vector3(tile.Column * Side, -tile.Row * Side, 0);
        return sprite;
    }
}
