using Client.world.sea.fleets;
using Client.world.sea.routes;
using Engine.resources;

namespace Client.world.sea;

/// <summary>The pictures of the ships, and the water of the map on which the player is when it is made.</summary>
public sealed class MapAb
{
    public const int Headings = 8;

    private const int FlyingShip = 15;

    // Null: the bundle is missing, which the resource service has said.
    private readonly Bundle? shipAb = Proxies.res.GetAb(ABNAME.SHIPS);
    private Bundle? bgAb = Proxies.res.GetAb(Proxies.player.InCarib() ? ABNAME.CARIB : ABNAME.EUROPE);

    private readonly Dictionary<int, ShipFaceData> shipFaceData;

    public MapAb() => shipFaceData = ShipFaceDataWapper.Read(shipAb?.Text("shipdata"));

    /// <summary>On which cells fleets sail. Empty: the bundle doesn't say.</summary>
    public byte[] LoadMapPath() => bgAb?.Bytes("path") ?? [];

    public PaintedWater LoadMapWater() => new(bgAb);

    /// <summary>Null: there is no such tile.</summary>
    public Picture? LoadMapBg(string name) => bgAb?.FindPicture(name);

    /// <summary>Ask before showing a type that the server has named.</summary>
    public bool HasShip(int shipid) => shipFaceData.ContainsKey(shipid);

    public ShipFaceData GetFaceData(int shipid) =>
        shipFaceData.GetValueOrDefault(shipid) ?? throw new KeyNotFoundException($"\"shipdata\" lacks the ship type {shipid}.");

    /// <summary>A new view of a ship type: a child "0" to "7" for each heading and, unless it flies, its "wave". All are hidden.</summary>
    public SceneObject LoadShip(int shipid, SceneObject? parent = null)
    {
        var ship = new SceneObject("ship" + shipid, parent);
        for (var heading = 0; heading < Headings; heading++)
        {
            var picture = shipAb?.FindPicture($"ship{shipid}_{heading}") ?? Pictures.Missing;
            new SceneObject(heading.ToString(), ship) { Active = false }.Add(new Sprite { Picture = picture, Layer = SeaLayer.Ships });
            Pictures.Foresee([picture.Sheet]);   // fleets come into view before they come on the screen
        }
        if (shipid == FlyingShip) return ship;
        Picture[] foam = [.. Enumerable.Range(0, Wake.Stages).Select(stage => shipAb?.FindPicture("wake_" + stage) ?? Pictures.Missing)];
        new SceneObject("wave", ship) { Active = false }.Add(new Wake(foam));
        return ship;
    }

    /// <summary>The bundle itself stays with the resource service.</summary>
    public void Destroy() => bgAb = null;
}
