using System.Security.Cryptography;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.shop;

namespace Harbour.shop.pay;

public enum Crediting
{
    /// <summary>The channel tells the harbour of the payment.</summary>
    AtOnce,

    /// <summary>The client brings the store's receipt.</summary>
    ByReceipt,

    /// <summary>The client brings a receipt, but only once: it never looks for one that it has dropped. So nothing waits for it.</summary>
    BeforeReceipt,
}

/// <summary>An order is placed by a client, paid by the pretend store, and credited once, to the captain who placed it.</summary>
public sealed class Orders(Products products, Deliveries deliveries, Players players, Saves saves, Turns turns, Calendar calendar)
{
    public const int MostUnits = 100;

    /// <summary>Most orders are cancelled, and nobody tells us.</summary>
    private const int MostUnpaid = 10;

    private const int Digits = 32;

    /// <returns>The text that the client hands to the channel.</returns>
    public string Place(Captain captain, string id, int count, Crediting crediting)
    {
        var product = products.Named(id);
        if (count is < 1 or > MostUnits) throw new Refusal(Status.BadRequest);
        products.MustBeOnSale(captain, product, count);

        var slip = new OrderSlip(Unguessable(), count > 1 ? $"{product.name}×{count}" : product.name, Pricing.Fee(products.Currency, (long)product.fee * count));
        var order = saves.Open<Order>(slip.id);
        order.roleid = captain.RoleId;
        order.product = id;
        order.count = count;
        order.crediting = crediting;

        var unpaid = captain.Keeps<Purchases>().unpaid;
        unpaid.Add(slip.id);
        for (; unpaid.Count > MostUnpaid; unpaid.RemoveAt(0)) saves.Drop<Order>(unpaid[0]);
        return slip.Write();
    }

    /// <summary>For the store. Paying twice gives the same receipt.</summary>
    public Payment Pay(string id)
    {
        try
        {
            turns.Take(() => CreditTheOneBefore(id));   // a turn of its own: it stands even if this payment is refused
            return turns.Take(() => new Payment(Status.OK, MarkPaid(id)));
        }
        catch (Refusal refusal)
        {
            return new Payment(refusal.Status);
        }
    }

    /// <summary>A receipt that was credited before is accepted again, so that the store can let go of it.</summary>
    public void Redeem(string receipt)
    {
        if (receipt.Length != 2 * Digits || saves.Find<Order>(receipt[..Digits]) is not { } order || order.receipt != receipt) throw new Refusal(Status.BadRequest);
        Credit(order);
    }

    /// <summary>Limits count what was credited, so no order whose receipt is still out may be left behind a new one.</summary>
    private void CreditTheOneBefore(string id)
    {
        if (saves.Peek<Order>(id) is not { receipt: "" } order || players.Find(order.roleid) is not { } captain) return;
        if (saves.Find<Order>(Purchases.Seen(captain).lastPaid) is { } before) Credit(before);
    }

    private string MarkPaid(string id)
    {
        if (saves.Find<Order>(id) is not { } order || players.Find(order.roleid) is not { } captain) throw new Refusal(Status.BadRequest);
        if (order.receipt == "")
        {
            // Another order of the same may have been paid meanwhile.
            calendar.CatchUp(captain);
            products.MustBeOnSale(captain, products.Named(order.product), order.count);
            var bought = captain.Keeps<Purchases>();
            bought.unpaid.Remove(id);
            bought.lastPaid = id;
            // Saved, not signed: the signing key is new at each start, and a receipt must outlive that.
            order.receipt = id + Unguessable();
            order.week = calendar.WeekMark;
        }
        if (order.crediting != Crediting.ByReceipt) Credit(order);
        return order.crediting == Crediting.AtOnce ? "" : order.receipt;
    }

    private void Credit(Order order)
    {
        if (order.isCredited || players.Find(order.roleid) is not { } captain) return;
        order.isCredited = true;
        calendar.CatchUp(captain);   // whoever brings the receipt, the buyer's morning comes before the goods
        deliveries.Deliver(captain, products.Named(order.product), order.count, order.week);
    }

    private static string Unguessable() => RandomNumberGenerator.GetHexString(Digits);

    [ProtoContract, SavedAs("order")]
    private sealed class Order
    {
        [ProtoMember(1)] public string roleid = "";
        [ProtoMember(2)] public string product = "";
        [ProtoMember(3)] public int count;
        [ProtoMember(4)] public Crediting crediting;
        [ProtoMember(5)] public string receipt = "";   // "": not paid
        [ProtoMember(6)] public int week;              // the mark of the one in which it was paid
        [ProtoMember(7)] public bool isCredited;
    }
}
