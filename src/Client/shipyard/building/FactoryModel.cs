using Engine.device;

namespace Client.shipyard.building;

/// <summary>Asks the yard, and takes its new ships into the fleet.</summary>
public sealed class FactoryModel : Model
{
    private const int TooMany = 35;   // a status whose text has a gap

    /// <summary>Null: nobody shows the tree.</summary>
    public Action<down.UpgradeTree>? resultTreeFunc;

    private Action<down.Boatyard>? boatyardDone;   // null: nobody waits

    public void UpgradeTree(bool isBirth) => conn.Fetch(CMD.UpgradeTree, ResultUpgradeTree, new up.UpgradeTree { isBirth = isBirth });

    public void Boatyard(int id, Action<down.Boatyard> doneFunc)
    {
        boatyardDone = doneFunc;
        conn.Fetch(CMD.Boatyard, ResultBoatyard, new up.Boatyard { id = id });
    }

    public void Compose(int shipsn, int makeNum, List<int> myMaterialShiplist, List<up.IdNum> myMaterialItemList) =>
        conn.Fetch(CMD.Compose, recv => ResultCompose(recv, shipsn),
            new up.Compose { id = shipsn, count = makeNum, shiplist = myMaterialShiplist, stocklist = myMaterialItemList });

    private void ResultUpgradeTree(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) resultTreeFunc?.Invoke((down.UpgradeTree)recv.param);
    }

    private void ResultBoatyard(RecvEvent recv)
    {
        if (Errors.CheckOk(recv)) boatyardDone?.Invoke((down.Boatyard)recv.param);
        else
        {
            boatyardDone = null;
            Panel.CloseLv(LayerDistance.Lv1);
        }
    }

    /// <summary>Of both yards, whose answers say the same.</summary>
    internal static void ResultCompose(RecvEvent recv, int shipsn)
    {
        if (recv.status == TooMany) Alert.ShowNotice(Txt.Format(Errors.ReadError(TooMany), ShipData.GetShipById(shipsn)?.compose_max));
        if (!Errors.CheckOk(recv, alert: recv.status != TooMany)) return;

        Proxies.player.UpdateAssets(recv.param);
        Launch(recv.param is down.ComposeYY legend ? AsOrdinary(legend) : (down.Compose)recv.param);
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private static void Launch(down.Compose answer)
    {
        answer.removeShiplist.ForEach(Proxies.ship.RemoveShip);
        foreach (var ship in answer.newShiplist)
        {
            Proxies.ship.AddShip(ship);
            Proxies.captain.GetCaptain(ship.captain)?.shipid = ship.shipid;
        }
        Proxies.ship.UpdateMaster(answer.masterList);
        foreach (var stockId in answer.idleEquiplist) Proxies.item.GetItemByStock(stockId)?.shipid = 0;
        foreach (var captainid in answer.idleCaptainlist) Proxies.captain.GetCaptain(captainid)?.shipid = 0;

        if (answer.newShiplist is [var first, ..]) ShipAni.Show(first.id);
        else EngineLog.Warning("Nothing is launched: the yard's answer has no new ship.");
        answer.updateShiplist.ForEach(Proxies.ship.ReplaceShip);
    }

    private static down.Compose AsOrdinary(down.ComposeYY it) => new()
    {
        newShiplist = it.newShiplist, removeShiplist = it.removeShiplist, updateShiplist = it.updateShiplist, masterList = it.masterList,
        idleCaptainlist = it.idleCaptainlist, idleEquiplist = it.idleEquiplist,
    };
}
