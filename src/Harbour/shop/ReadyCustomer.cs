using Harbour.ready;
using Harbour.shop.pay;

namespace Harbour.shop;

/// <summary>Trader and veteran once had a month card and have taken their gifts, so no offer covers what they came for.</summary>
public sealed class ReadyCustomer(Products products) : IHears<MadeReady>
{
    public void Hear(MadeReady deed)
    {
        var bought = deed.Captain.Keeps<Purchases>();
        bought.hasBought = bought.hasFirstGift = true;
        bought.cards[products.OfKind(Product.Card)[0].id] = 0;
        deed.Captain.State.fuliVip = OfferStage.Claimed;
    }

    /// <summary>For those who want to see the offers.</summary>
    public static void HasBoughtNothing(Captain captain)
    {
        var state = captain.State;
        var bought = captain.Keeps<Purchases>();
        bought.hasBought = bought.hasFirstGift = false;
        bought.cards.Clear();
        state.vipLevel = 0;
        state.vtb = 0;
        state.fuliVip = OfferStage.NotYet;
        state.treasureNum = captain.Vip.treasure + Rules.FreeTreasures;
        state.captainMax = captain.Vip.captain_max;
    }
}
