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

    public void BoatyardYY(bool change) =>
        conn.Ask<down.BoatyardYY>(new up.BoatyardYY { id = ShipId(change) }, answer => doneFunc?.Invoke(answer));

    public void ComposeProgressYY(int page, bool change) =>
        conn.Ask<down.ComposeProgressYY>(new up.ComposeProgressYY { id = ShipId(change), pagenum = page }, answer => progressDone?.Invoke(answer));

    public void ComposeYY(int shipsn, List<int> myMaterialShiplist, List<up.IdNum> myMaterialItemList) => conn.AskQuietly<down.ComposeYY>(
        new up.ComposeYY { id = shipsn, shiplist = myMaterialShiplist, stocklist = myMaterialItemList },
        FactoryModel.ResultCompose, refusal => FactoryModel.ComposeRefused(refusal.status, shipsn));
}
