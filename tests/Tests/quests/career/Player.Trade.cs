using Harbour.world.market;
using Protocol.codes;

namespace Tests.quests.career;

public sealed partial class Player
{
    /// <summary>Goods that no task asks for are unlocked by who has their price so many times.</summary>
    private const int Comfortable = 4;

    private bool HasCargo => Queue.Exists(IsLoaded);

    private static bool IsLoaded(down.ShipDetail ship) => ship.cargo is { num: > 0 };

    /// <summary>One load, to where the trade guide says that it pays best.</summary>
    private void Trades()
    {
        // Goods of both camps together would never let the holds be empty, and the yard takes no loaded ship.
        if (!HasCargo) Loads();
        if (HasCargo) Sells();
        else SailsTo(Me.openCities[(Me.openCities.IndexOf(lastPort) + 1) % Me.openCities.Count]);
    }

    private void Loads()
    {
        var offers = Offers();
        if (offers.Find(static row => !row.isOpen) is { } next && tables.goods.Find(next.goodsid)!.unlock_cost * Comfortable < Me.money) Unlocks(next.goodsid);
        foreach (var offer in offers.Where(static row => row.isOpen).OrderByDescending(static row => row.price))
            while (!Queue.TrueForAll(IsLoaded) && Tries(new up.ExBuy { goodsid = offer.goodsid })) { }
    }

    private void Sells()
    {
        SailsTo(Asks<down.EgEnter>(new up.EgEnter()).datalist[0].cityid);
        Does(new up.ExSell());
    }

    private List<down.BuyInfo> Offers() => Asks<down.ExEnter>(new up.ExEnter { cityid = lastPort }).buyList;

    private bool Unlocks(int goods) => Tries(new up.ExUnlock { goodsid = goods, currency = CurrencyType.TYPE_MONEY });

    /// <summary>A port's goods are unlocked in their order: these are left, up to the one wanted.</summary>
    private List<int> LockedUpTo(int goods, int port) =>
        [.. harbour.Get<Stalls>().GoodsOf(port).TakeWhile(other => other != goods).Append(goods).Except(Me.openGoods)];

    /// <summary>Sails to the open port where they are the cheapest to unlock, if level and silver allow it.</summary>
    private bool GetsAt(int goods)
    {
        long Cost(int port) => Me.openGoods.Contains(goods) ? 0 : LockedUpTo(goods, port).Sum(id => (long)tables.goods.Find(id)!.unlock_cost);
        var port = Me.openCities.Where(port => harbour.Get<Stalls>().GoodsOf(port).Contains(goods)).OrderBy(Cost).FirstOrDefault();
        if (port == 0 || tables.goods.Find(goods)!.unlock_level > Me.roleLevel || Cost(port) > Me.money / 2) return false;
        SailsTo(port);
        return Me.openGoods.Contains(goods) || LockedUpTo(goods, port).TrueForAll(Unlocks);
    }

    private void Fetches(int goods)
    {
        if (!HasCargo && GetsAt(goods)) Tries(new up.ExBuy { goodsid = goods });
    }

    private void UnlocksTheCheapest()
    {
        foreach (var goods in tables.goods.Where(row => row.unlock_cost > 0 && !Me.openGoods.Contains(row.id)).OrderBy(static row => row.unlock_cost))
            if (GetsAt(goods.id)) return;
    }
}
