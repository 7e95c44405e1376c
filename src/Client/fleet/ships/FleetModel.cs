namespace Client.fleet.ships;

/// <summary>Asks for another queue. The player's own list changes only with the answer.</summary>
[Patchable]
public sealed class FleetModel : Model
{
    /// <summary>After every change. Null: nobody asks.</summary>
    public Action? replaceDone;

    public void ReplaceShip(List<int> masterList) => conn.Ask<down.ReplaceShip>(new up.ReplaceShip { masterList = masterList }, ResultReplaceShip);

    private void ResultReplaceShip(down.ReplaceShip answer)
    {
        Proxies.ship.UpdateMaster(answer.masterList);
        replaceDone?.Invoke();
    }
}
