namespace Client.world.port;

/// <summary>Asks to put to sea.</summary>
public sealed class CityModel : Model
{
    public void LeavePort() => conn.Ask<down.LeavePort>(new up.LeavePort(), static answer =>
    {
        if (answer.zone is { } zone) Proxies.player.ChangeZone(zone);
    });
}
