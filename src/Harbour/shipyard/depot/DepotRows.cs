using Protocol.data;

namespace Harbour.shipyard.depot;

/// <summary>Sells places in the depot.</summary>
public sealed class DepotRows(GameData tables) : IRoom
{
    /// <summary>The client counts purchases, each of a row of places.</summary>
    public down.StockUnlock StockUnlock(Captain captain, up.StockUnlock ask)
    {
        var room = tables.Setting("stock_max") - captain.Seen.stockNum;
        var places = (long)ask.num * tables.Setting("num_stock");
        if (ask.num <= 0) throw new Refusal(Status.BadRequest);
        if (room <= 0) throw new Refusal(Status.DepotAtItsLargest);
        if (places > room) throw new Refusal(Status.DepotBeyondItsLargest);
        captain.Pay(Price.Gold(tables.Setting("cost_stock")) * ask.num);
        captain.State.stockNum += (int)places;
        return new();
    }

    /// <summary>Places as a gift, as far as the depot can grow.</summary>
    public void Widen(Captain captain, int places)
    {
        var most = tables.Setting("stock_max");
        if (captain.Seen.stockNum >= most) throw new Refusal(Status.DepotAtItsLargest);
        captain.State.stockNum = Math.Min(most, captain.State.stockNum + places);
    }
}
