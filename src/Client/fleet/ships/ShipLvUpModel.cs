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
        conn.Claim<down.Upgrade>(new up.Upgrade { shipid = shipid }, ResultUpgrade);
    }

    public void UseShipExp(up.UseShipExp msg) => conn.Claim<down.UseShipExp>(msg, ResultAct);

    public void UseCaptainExp(up.UseCaptainExp msg) => conn.Claim<down.UseCaptainExp>(msg, ResultAct);

    private void ResultUpgrade(down.Upgrade _) => DoneAction.Take(ref lvDone)?.Invoke();

    private void ResultAct(object _) => useDone?.Invoke();
}
