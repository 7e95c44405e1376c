namespace Client.state;

// Putting items and captains aboard, and taking them off. An action waits for the next successful answer of its kind.
public sealed partial class ShipProxy
{
    private const int CaptainBoarded = 2;   // the trigger of guide dialogs

    private Action? equipDone, unequipDone;

    /// <summary>A stack or a captain; the other is 0.</summary>
    public void Equip(int shipid, Action? doneFunc, int stockid, int captainid)
    {
        equipDone = doneFunc;
        conn.Fetch(CMD.Equip, ResultEquip, new up.Equip { shipid = shipid, stockId = stockid, captainid = captainid });
    }

    /// <inheritdoc cref="Equip"/>
    public void Unequip(int shipid, Action? doneFunc, int stockid, int captainid)
    {
        unequipDone = doneFunc;
        FetchUnequip(shipid, stockid, captainid);
    }

    /// <summary>One stack for another; done when the new one is aboard.</summary>
    public void EquipChange(int shipid, Action? doneFunc, int stockid, int newid)
    {
        FetchUnequip(shipid, stockid, 0);
        Equip(shipid, doneFunc, newid, 0);
    }

    /// <summary>The server chooses the equipment.</summary>
    public void EquipAll(int shipid, Action? doneFunc)
    {
        equipDone = doneFunc;
        conn.Fetch(CMD.EquipAll, ResultEquipAll, new up.EquipAll { shipid = shipid });
    }

    /// <summary>The server chooses the captains.</summary>
    public void EquipAllCaptain(int shipid, Action? doneFunc)
    {
        equipDone = doneFunc;
        conn.Fetch(CMD.EquipAllCaptain, ResultEquipAllCaptain, new up.EquipAllCaptain { shipid = shipid });
    }

    public void UnequipAll(int shipid, Action? doneFunc)
    {
        unequipDone = doneFunc;
        conn.Fetch(CMD.UnequipAll, ResultUnEquipAll, new up.UnequipAll { shipid = shipid });
    }

    private void FetchUnequip(int shipid, int stockid, int captainid) =>
        conn.Fetch(CMD.Unequip, ResultUnEquip, new up.Unequip { shipid = shipid, stockId = stockid, captainid = captainid });

    private void ResultEquip(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.Equip)recv.param;
        Proxies.player.TakeAssets(answer);
        Board(answer.updateShip);
        DoneAction.Take(ref equipDone)?.Invoke();
    }

    private void ResultEquipAll(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.EquipAll)recv.param;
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

    private void ResultEquipAllCaptain(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.EquipAllCaptain)recv.param;
        Proxies.player.TakeAssets(answer);
        Assign(answer.idleCaptainlist, 0);
        Board(answer.updateShip);
        Greet(answer.updateShip);
        DoneAction.Take(ref equipDone)?.Invoke();
    }

    private void ResultUnEquip(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) TakenOff(recv.param, [((down.Unequip)recv.param).idleCaptain]);
    }

    private void ResultUnEquipAll(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) TakenOff(recv.param, ((down.UnequipAll)recv.param).idleCaptainlist);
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
        if (Proxies.captain.GetCaptain(ship?.captain ?? 0) is { } captain) Proxies.dialog.TouchEvent(CaptainBoarded, [captain.id]);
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
