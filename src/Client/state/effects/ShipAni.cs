namespace Client.state.effects;

/// <summary>A new ship slides into the water. Nothing can be touched until it floats.</summary>
public static class ShipAni
{
    private static int launches;

    public static void Show(int shipsn)
    {
        var ani = Proxies.ani.GetAni("Prefabs/ani/makeship/makeshipani", Core.aniCanvas.gameObject);
        var ship = ani.Find("ship")!;
        new ShipFace(ship.Get<Image>()!).Show(shipsn);
        ani.Write("shipname/name", ShipData.GetShipById(shipsn)?.name ?? "");
        _ = new LiteAni(ani, ship.Get<AniEventBehaviour>()!);

        // Each launch holds a block of its own, and gives it back however the effect goes.
        var holder = "launch " + ++launches;
        TouchUtils.SetInteractive(false, holder);
        ani.Add<MonoEventObject>().AddEventListener(MonoEvent.DESTROY, _ => TouchUtils.SetInteractive(true, holder));
    }
}
