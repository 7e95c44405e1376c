using Harbour.ready;
using Harbour.shop.pay;
using Protocol.codes;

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
        var (state, bought) = (captain.State, captain.Keeps<Purchases>());
        bought.hasBought = bought.hasFirstGift = false;
        bought.cards.Clear();
        (state.vipLevel, state.vtb, state.fuliVip) = (0, 0, OfferStage.NotYet);
        (state.treasureNum, state.captainMax) = (captain.Vip.treasure + Purse.FreeTreasures, captain.Vip.captain_max);
    }
}
