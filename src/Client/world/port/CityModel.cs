namespace Client.world.port;

/// <summary>Asks to put to sea.</summary>
public sealed class CityModel : Model
{
    public void LeavePort() => conn.Fetch(CMD.LeavePort, ResultLeavePort, new up.LeavePort());

    public void ResultLeavePort(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        if (((down.LeavePort)recv.param).zone is { } zone) Proxies.player.ChangeZone(zone);
    }
}
