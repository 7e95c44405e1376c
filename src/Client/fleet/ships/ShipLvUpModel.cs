namespace Client.fleet.ships;

/// <summary>Asks for levels: of one ship for gold, of all ships or all captains for cards.</summary>
public sealed class ShipLvUpModel : Model
{
    private Action? lvDone;

    /// <summary>After every use of cards. Null: nobody asks.</summary>
    public Action? useDone;

    /// <summary>To the ship's cap.</summary>
    public void Upgrade(int shipid, Action? done)
    {
        lvDone = done;
        conn.Fetch(CMD.Upgrade, ResultUpgrade, new up.Upgrade { shipid = shipid });
    }

    public void UseShipExp(up.UseShipExp msg) => conn.Fetch(CMD.UseShipExp, ResultAct, msg);

    public void UseCaptainExp(up.UseCaptainExp msg) => conn.Fetch(CMD.UseCaptainExp, ResultAct, msg);

    private void ResultUpgrade(RecvEvent recv)
    {
        if (Awarded(recv)) DoneAction.Take(ref lvDone)?.Invoke();
    }

    private void ResultAct(RecvEvent recv)
    {
        if (Awarded(recv)) useDone?.Invoke();
    }

    private static bool Awarded(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return false;
        Proxies.player.TakeAssets(recv.param);
        return true;
    }
}
