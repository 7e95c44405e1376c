namespace Client.world.permits;

/// <summary>Buys a permit. The window hears of it from the player's state.</summary>
public sealed class SnumAddModel : Model
{
    public void ExAddSnum() => conn.Fetch(CMD.ExAddSnum, ResultExAddSnum, new up.ExAddSnum());

    private static void ResultExAddSnum(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) Proxies.player.TakeAssets(recv.param);
    }
}
