using Client.shipyard.building;

namespace Client.shipyard.legends;

/// <summary>Asks the yard of the two legendary ships. "change" chooses between them: true is the Dutchman, false the Dragon.</summary>
public sealed class Factory21Model : Model
{
    // Null: nobody waits.
    public Action<down.BoatyardYY>? doneFunc;
    public Action<down.ComposeProgressYY>? progressDone;

    public static int ShipId(bool change) => change ? ShipData.GRADE_9_SHIP : ShipData.GRADE_10_SHIP;

    /// <summary>The ship's name in its own letters.</summary>
    public static Picture? NameOf(bool change) => Proxies.lang.GetSprite("0", change ? "飞翔的荷兰人号" : "沧海神龙号");

    public void BoatyardYY(bool change) => conn.Fetch(CMD.BoatyardYY, recv =>
    {
        if (Errors.CheckOk(recv)) doneFunc?.Invoke((down.BoatyardYY)recv.param);
    }, new up.BoatyardYY { id = ShipId(change) });

    public void ComposeProgressYY(int page, bool change) => conn.Fetch(CMD.ComposeProgressYY, recv =>
    {
        if (Errors.CheckOk(recv)) progressDone?.Invoke((down.ComposeProgressYY)recv.param);
    }, new up.ComposeProgressYY { id = ShipId(change), pagenum = page });

    public void ComposeYY(int shipsn, List<int> myMaterialShiplist, List<up.IdNum> myMaterialItemList) =>
        conn.Fetch(CMD.ComposeYY, recv => FactoryModel.ResultCompose(recv, shipsn),
            new up.ComposeYY { id = shipsn, shiplist = myMaterialShiplist, stocklist = myMaterialItemList });
}
