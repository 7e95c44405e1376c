using System.Numerics;

namespace Client.world.sea.fleets;

/// <summary>What is seen of one ship on the map: its picture at the present heading, and its wake while it sails.</summary>
public sealed class ShipView
{
    private const int Giant = 30;   // drawn twice as large
    private const float Clear = .45f;   // world units
    private static readonly Vector2 Hull = new(1.15f, 1.05f);   // what can be pressed, of a picture with much water around

    private readonly FadeGroup fade;
    private readonly Sprite[] shipDirFace;
    private readonly SceneObject? waveFace;   // null: it flies
    private Sprite? currShipFace;             // null: it has no heading yet
    private int order;

    public ShipView(MapAb ab, int shipid, SceneObject ship, Action mouseDown)
    {
        var face = ab.LoadShip(shipid, ship);
        faceData = ab.GetFaceData(shipid);
        size = shipid == Giant ? 2 : 1;
        face.Scale = new Vector3(size, size, 1);
        fade = face.Add<FadeGroup>();
        waveFace = face.Find("wave");
        shipDirFace = [.. Enumerable.Range(0, MapAb.Headings).Select(heading => face.Find(heading.ToString())!.Get<Sprite>()!)];
        var phase = ship.SiblingIndex * .37f;
        foreach (var heading in shipDirFace)
        {
            SeaTap.Give(heading.Object, Hull, SeaLayer.Ships, mouseDown);
            heading.Object.Add(new Swell { Rise = .018f, Lean = 1.3f, Seconds = 3.1f, Phase = phase });
        }
    }

    public ShipFaceData faceData { get; }

    /// <summary>How much larger than its data it is drawn.</summary>
    public float size { get; }

    /// <summary>0 to 7, clockwise from the north; -1 before the first.</summary>
    public int direction { get; private set; } = -1;

    public bool HasWake => waveFace is { Active: true };

    /// <summary>The heading for an angle that turns clockwise from the east.</summary>
    public static int GetDir(float radians)
    {
        var degrees = radians * 57.29578f + 90;
        return (int)MathF.Round((degrees < 0 ? degrees + 360 : degrees) / 45) % MapAb.Headings;
    }

    public void SetDir(int heading)
    {
        if (heading == direction) return;
        direction = heading;
        ShowShipFace();
        if (waveFace is not null) faceData.PlaceWake(waveFace, heading);
    }

    private void ShowShipFace()
    {
        currShipFace?.Object.Active = false;
        currShipFace = shipDirFace[direction];
        currShipFace.Object.Active = true;
        currShipFace.Order = order;
    }

    public void MoveAct() => waveFace?.Active = true;

    public void StopAct() => waveFace?.Active = false;

    /// <summary>A ship that lies on the one before it isn't seen: their sails would be one tangle.</summary>
    public void KeepClear(float distance) => fade.Opacity = MathF.Min(1, distance / Clear);

    /// <summary>The higher one is drawn in front.</summary>
    public void SetOrder(int value)
    {
        order = value;
        if (currShipFace is not null) currShipFace.Order = value;
    }
}
