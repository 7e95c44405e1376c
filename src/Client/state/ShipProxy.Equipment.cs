namespace Client.state;

// Putting items and captains aboard, and taking them off. An action waits for the next successful answer of its kind.
public sealed partial class ShipProxy
{
    private Action? equipDone, unequipDone;

    /// <summary>A stack or a captain; the other is 0.</summary>
    public void Equip(int shipid, Action? doneFunc, int stockid, int captainid)
    {
        equipDone = doneFunc;
        conn.Claim<down.Equip>(new up.Equip { shipid = shipid, stockId = stockid, captainid = captainid }, ResultEquip);
    }

    /// <inheritdoc cref="Equip"/>
    public void Unequip(int shipid, Action? doneFunc, int stockid, int captainid)
    {
        unequipDone = doneFunc;
        AskToUnequip(shipid, stockid, captainid);
    }

    /// <summary>One stack for another; done when the new one is aboard.</summary>
    public void EquipChange(int shipid, Action? doneFunc, int stockid, int newid)
    {
        AskToUnequip(shipid, stockid, 0);
        Equip(shipid, doneFunc, newid, 0);
    }

    /// <summary>The server chooses the equipment.</summary>
    public void EquipAll(int shipid, Action? doneFunc)
    {
        equipDone = doneFunc;
        conn.Ask<down.EquipAll>(new up.EquipAll { shipid = shipid }, ResultEquipAll);
    }

    /// <summary>The server chooses the captains.</summary>
    public void EquipAllCaptain(int shipid, Action? doneFunc)
    {
        equipDone = doneFunc;
        conn.Claim<down.EquipAllCaptain>(new up.EquipAllCaptain { shipid = shipid }, ResultEquipAllCaptain);
    }

    public void UnequipAll(int shipid, Action? doneFunc)
    {
        unequipDone = doneFunc;
        conn.Ask<down.UnequipAll>(new up.UnequipAll { shipid = shipid }, ResultUnEquipAll);
    }

    private void AskToUnequip(int shipid, int stockid, int captainid) =>
        conn.Ask<down.Unequip>(new up.Unequip { shipid = shipid, stockId = stockid, captainid = captainid }, ResultUnEquip);

    private void ResultEquip(down.Equip answer)
    {
        Board(answer.updateShip);
        DoneAction.Take(ref equipDone)?.Invoke();
    }

    private void ResultUnEquip(down.Unequip answer) => TakenOff(answer, [answer.idleCaptain]);
    private void ResultUnEquipAll(down.UnequipAll answer) => TakenOff(answer, answer.idleCaptainlist);

    private void ResultEquipAllCaptain(down.EquipAllCaptain answer)
    {
        Assign(answer.idleCaptainlist, 0);
        Board(answer.updateShip);
        Greet(answer.updateShip);
        DoneAction.Take(ref equipDone)?.Invoke();
    }

    private void ResultEquipAll(down.EquipAll answer)
    {
        var former = GetShip(answer.updateShip?.shipid ?? 0);
        Proxies.player.TakeAssets(answer);
        if (former is not null && answer.updateShip is { captain: not 0 } ship)
        {
            Assign(CrewOf(former), 0);
            Board(ship);
            Greet(ship);
        }
        DoneAction.Take(ref equipDone)?.Invoke();
    }

    // No award: what goes back into the depot is no gain.
    private void TakenOff(object answer, List<int> idleCaptains)
    {
        Assign(idleCaptains, 0);
        Proxies.player.UpdateAssets(answer);
        DoneAction.Take(ref unequipDone)?.Invoke();
    }

    private void Board(down.ShipDetail? ship)
    {
        if (ship is not null && GetShip(ship.shipid) is not null) Assign(CrewOf(ship), ship.shipid);
    }

    private static void Greet(down.ShipDetail? ship)
    {
        if (Proxies.captain.GetCaptain(ship?.captain ?? 0) is { } captain) Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_2, captain.id);
    }

    private static List<int> CrewOf(down.ShipDetail ship) => [ship.captain, .. ship.staff];

    /// <param name="captainids">0 stands for an empty post.</param>
    /// <param name="shipid">0: they go ashore.</param>
    private static void Assign(List<int> captainids, int shipid)
    {
        foreach (var id in captainids)
            if (id != 0 && Proxies.captain.Owned(id) is { } captain) captain.shipid = shipid;
    }
}
