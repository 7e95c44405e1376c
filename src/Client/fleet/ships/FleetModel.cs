namespace Client.fleet.ships;

/// <summary>Asks for another queue. The player's own list changes only with the answer.</summary>
[Patchable]
public sealed class FleetModel : Model
{
    /// <summary>After every change. Null: nobody asks.</summary>
    public Action? replaceDone;

    public void ReplaceShip(List<int> masterList) => conn.Fetch(CMD.ReplaceShip, ResultReplaceShip, new up.ReplaceShip { masterList = masterList });

    private void ResultReplaceShip(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        Proxies.ship.UpdateMaster(((down.ReplaceShip)recv.param).masterList);
        replaceDone?.Invoke();
    }
}
