namespace Client.world.port;

/// <summary>
/// The picture of a port, which is put together from the town and from all that moves in it. Each part is asked for as it looks
/// in the light of the server's hour; while that changes, one picture fades into the other.
/// </summary>
public sealed class Townscape : Behaviour
{
    private const float BetweenLooks = 2;   // seconds

    private CityAb? ab;         // null: no port is shown yet
    private Param.City? city;   // null: nobody knows which
    private Lit[] parts = [];
    private Daylight light;
    private int flagship;       // the kind of ship that lies at the quay
    private float wait;

    /// <summary>Whose towns these are.</summary>
    public int Sea { get; set; }

    public void Show(CityAb pictures, Param.City? port)
    {
        (ab, city) = (pictures, port);
        if (parts.Length == 0) parts = [.. Object.GetBelow<Lit>()];
        Paint(Now);
    }

    protected override void OnUpdate()
    {
        if ((wait -= Clock.Delta) > 0) return;
        wait = BetweenLooks;
        if (Now != light || Flagship != flagship) Paint(Now);
    }

    private static int Flagship => Proxies.ship.masterList is [var first, ..] && Proxies.ship.GetShip(first) is { } ship ? ship.id : ShipId.Boat;

    private static Daylight Now => Daylight.At(Proxies.date.GetServerNow().TimeOfDay);

    private void Paint(Daylight now)
    {
        (light, flagship) = (now, Flagship);
        // The flag of the house flies from her main top, which is the pivot of her picture.
        if (Find("ship", now.Hour) is { Size: var size, Pivot: var top })
            Object.Find("view/berth/own/ship/mainTop")!.Rect!.AnchoredPosition = new(size.X * top.X, size.Y * (top.Y - 1));
        foreach (var part in parts)
        {
            var then = now.Share == 0 ? null : Find(part.Part, now.Next);
            part.Show(now, Find(part.Part, now.Hour), then);
        }
    }

    private Picture? Find(string part, string hour)
    {
        var player = Proxies.player.vo;
        var camp = player.campid == CampType.CAMP_N ? CampType.CAMP_N : CampType.CAMP_W;
        return part switch
        {
            "" => null,
            "town" => ab?.Town(Sea, city?.bgresid ?? "", hour),
            "ship" => ab?.Part($"moored_{flagship}"),
            "house" => PlayerFace.FlagOf(player.name),
            "captain" => ab?.Part($"{hour}_captain{camp}{(player.sex == SexType.MALE ? "m" : "f")}"),
            _ => ab?.Part($"{hour}_{part}"),
        };
    }
}
