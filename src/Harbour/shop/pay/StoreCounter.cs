/*
 * Turns the client's store commands into calls on Orders, which does the work. Google and Apple
 * orders are for one piece and credited by receipt, while a Yyb order brings its own count and is
 * credited before the receipt.
 */
namespace Harbour.shop.pay;

/// <summary>The commands of the stores whose receipts the client brings.</summary>
public sealed class StoreCounter(Orders orders) : IRoom
{
    public down.OrderGoogle OrderGoogle(Captain captain, up.OrderGoogle ask) => new() { msg = Place(captain, ask.id) };
    public down.PurchaseGoogle PurchaseGoogle(Captain captain, up.PurchaseGoogle ask) => new() { msg = Redeemed(ask.purchaseData) };
    /// <summary>
    /// Nothing is left to do here, as the receipt was already redeemed by the purchase command.
    /// </summary>
    public down.ConsumeGoogle ConsumeGoogle(Captain captain, up.ConsumeGoogle ask) => new();

    public down.OrderApple OrderApple(Captain captain, up.OrderApple ask) => new() { msg = Place(captain, ask.id) };
    public down.PurchaseApple PurchaseApple(Captain captain, up.PurchaseApple ask) => new() { msg = Redeemed(ask.purchaseData) };
    public down.ConsumeApple ConsumeApple(Captain captain, up.ConsumeApple ask) => new();

    public down.OrderYyb OrderYyb(Captain captain, up.OrderYyb ask) => new() { msg = orders.Place(captain, ask.id, ask.num, Crediting.BeforeReceipt) };

    public down.PurchaseYyb PurchaseYyb(Captain captain, up.PurchaseYyb ask)
    {
        orders.Redeem(ask.purchaseData);
        return new();
    }

    private string Place(Captain captain, string id) => orders.Place(captain, id, 1, Crediting.ByReceipt);

    /// <summary>
    /// The receipt is echoed only after Redeem has returned, so a receipt that makes it throw is
    /// not sent back.
    /// </summary>
    private string Redeemed(string receipt)
    {
        orders.Redeem(receipt);
        return receipt;
    }
}
