using Engine.device;

namespace Client.shipyard.building;

/// <summary>Asks the yard, and takes its new ships into the fleet.</summary>
public sealed class FactoryModel : Model
{
    /// <summary>Null: nobody shows the tree.</summary>
    public Action<down.UpgradeTree>? resultTreeFunc;

    private Action<down.Boatyard>? boatyardDone;   // null: nobody waits

    public void UpgradeTree(bool isBirth) => conn.Ask<down.UpgradeTree>(new up.UpgradeTree { isBirth = isBirth }, ResultUpgradeTree);

    public void Boatyard(int id, Action<down.Boatyard> doneFunc)
    {
        boatyardDone = doneFunc;
        conn.Ask<down.Boatyard>(new up.Boatyard { id = id }, ResultBoatyard, BoatyardRefused);
    }

    public void Compose(int shipsn, int makeNum, List<int> myMaterialShiplist, List<up.IdNum> myMaterialItemList) => conn.AskQuietly<down.Compose>(
        new up.Compose { id = shipsn, count = makeNum, shiplist = myMaterialShiplist, stocklist = myMaterialItemList },
        ResultCompose, refusal => ComposeRefused(refusal.status, shipsn));

    private void ResultUpgradeTree(down.UpgradeTree answer) => resultTreeFunc?.Invoke(answer);

    private void ResultBoatyard(down.Boatyard answer) => boatyardDone?.Invoke(answer);

    private void BoatyardRefused()
    {
        boatyardDone = null;
        Panel.CloseLv(LayerDistance.Lv1);
    }

    /// <summary>Of both yards, whose answers say the same.</summary>
    internal static void ResultCompose(object answer)
    {
        Proxies.player.UpdateAssets(answer);
        Launch(answer is down.ComposeYY legend ? AsOrdinary(legend) : (down.Compose)answer);
        Panel.CloseLv(LayerDistance.Lv1);
    }

    internal static void ComposeRefused(int status, int shipsn)
    {
        if (status == Status.TooManyOfAKind) Alert.ShowNotice(Txt.Format(Errors.ReadError(Status.TooManyOfAKind), ShipData.GetShipById(shipsn)?.compose_max));
        else Errors.ShowGameError(status);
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
