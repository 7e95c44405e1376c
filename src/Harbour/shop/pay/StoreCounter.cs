namespace Harbour.shop.pay;

/// <summary>The commands of the store whose receipts the client brings.</summary>
public sealed class StoreCounter(Orders orders) : IRoom
{
    public down.OrderGoogle OrderGoogle(Captain captain, up.OrderGoogle ask) => new() { msg = orders.Place(captain, ask.id, 1, Crediting.ByReceipt) };

    public down.PurchaseGoogle PurchaseGoogle(Captain captain, up.PurchaseGoogle ask)
    {
        orders.Redeem(ask.purchaseData);
        return new() { msg = ask.purchaseData };
    }

    public down.ConsumeGoogle ConsumeGoogle(Captain captain, up.ConsumeGoogle ask) => new();
}
