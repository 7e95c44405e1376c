using Harbour.mail;
using Harbour.time;

namespace Harbour.shop.pay;

/// <summary>Hands over what was paid for, and each morning the gold of the cards.</summary>
public sealed class Deliveries(Products products, Letters letters, Calendar calendar) : IHears<Morning>
{
    /// <summary>A pack without gold counts as the gold that its price would have bought.</summary>
    private const int FeeOfACoin = 10;

    /// <param name="week">The mark of the week in which it was paid.</param>
    public void Deliver(Captain captain, Product product, int count, int week)
    {
        var bought = captain.Keeps<Purchases>();
        bought.hasBought = true;
        switch (product.kind)
        {
            case Product.Gold:
                bought.today[product.id] = bought.today.GetValueOrDefault(product.id) + count;
                captain.Grant(new Award { BoughtGold = product.tongbao * count, VipPoints = product.tongbao * count });
                break;
            case Product.Card:
                bought.cards[product.id] = product.day == Product.ForEver ? int.MaxValue
                    : calendar.Today.DayNumber + products.DaysLeft(captain, product) + product.day * count;
                captain.Grant(new Award { BoughtGold = product.tongbao * count, VipPoints = (product.vipExp + product.feiqian) * count });
                break;
            case Product.Gift:
                bought.giftWeek = Math.Max(bought.giftWeek, week);
                SendPack(captain, product, LetterDoc.TimedPack);
                break;
            default:
                bought.hasNewbiePack = true;
                SendPack(captain, product, LetterDoc.NewcomersPack);
                break;
        }

        products.Show(captain);
        var stage = captain.State.firstRecharge;
        // Whoever pays in another program may have lost the link.
        captain.TellForSure(product.kind switch
        {
            Product.Gold => new down.PurchaseOK { firstRecharge = stage },
            Product.Card => new down.PurchaseCardOK { firstRecharge = stage },
            Product.Gift => new down.PurchaseGiftOK { firstRecharge = stage },
            _ => (object)new down.PurchaseNewbieOK { firstRecharge = stage },
        });
    }

    public void Hear(Morning deed)
    {
        var captain = deed.Captain;
        var cards = Purchases.Seen(captain).cards;
        var paying = products.OfKind(Product.Card).FindAll(card => cards.GetValueOrDefault(card.id) >= deed.Day.DayNumber);
        if (paying.Count == 0) return;
        letters.Send(captain, new Letter(LetterDoc.DailyGold)
        {
            Award = new() { Gold = paying.Sum(static card => card.feiqian) },
            Param = new() { ext = paying.ConvertAll(card => new down.SIdNumNum { id = card.name, num = card.feiqian, num2 = products.DaysLeft(captain, card) }) },
        });
    }

    private void SendPack(Captain captain, Product pack, int letter)
    {
        letters.Send(captain, new Letter(letter) { Award = pack.Contents });
        captain.Did(new GoldBought(captain, pack.fee / FeeOfACoin));
    }
}
