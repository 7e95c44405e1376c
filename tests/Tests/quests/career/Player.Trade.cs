using Client.boot;
using Client.ui.format;
using Harbour.world.market;

namespace Tests.quests.career;

public sealed partial class Player
{
    /// <summary>What no task asks for is bought by who has its price so many times.</summary>
    private const int Comfortable = 4;

    /// <summary>Seconds that the business in port takes, beside which a way is long or short.</summary>
    private const int InPort = 120;

    private static bool HasCargo => Proxies.ship.HasCargo();

    /// <summary>One load, to where the trade guide says that it pays best for the time.</summary>
    private void Trades()
    {
        // Goods of both camps together would never let the holds be empty, and the yard takes no loaded ship.
        if (!HasCargo && IsInPort) Loads();
        if (HasCargo) Sells();
        else SailsTo(Me.openCities[(Me.openCities.IndexOf(Port) + 1) % Me.openCities.Count]);
    }

    private void Loads()
    {
        var offers = EntersTheMarket();
        if (offers.Find(static row => !Me.openGoods.Contains(row.goodsid)) is { } next && MayUnlock(next.goodsid) && UnlockCost(next.goodsid) * Comfortable < Me.money - SetAside)
            Unlocks(offers.IndexOf(next), next.goodsid);
        foreach (var (row, _) in offers.Index().Where(static it => Me.openGoods.Contains(it.Item.goodsid)).OrderByDescending(static it => it.Item.price))
            for (var (left, price) = (offers[row].num, offers[row].price); left > 0 && Me.money >= price && !Queue.TrueForAll(ProtobufUtils.HasCargo);)
            {
                Taps($"btnG/{row}");
                left = LastTold<down.ExBuy>().updateBuy[0].num;
            }
    }

    private void Sells()
    {
        Opens("businessBtn");
        var buyers = LastTold<down.EgEnter>().datalist;
        var best = buyers.MaxBy(buyer => buyer.sum / (InPort + Proxies.map.GetCityDistanceTime(tables.city.Find(buyer.cityid)!, Proxies.ship.GetSpeed())))!;
        if (best.cityid != Port)
        {
            // A tap is lost if prices are being asked for anew at that moment.
            while (Window != "cityGoAlert") Taps($"eg/btnG/{buyers.IndexOf(best)}");
            Taps("cityGoAlert/btn0");
        }
        Settles();
        SailsTo(best.cityid);
        EntersTheMarket();
        if (HasCargo) Taps("sellBtn");
    }

    /// <returns>Its rows, as they were when it opened.</returns>
    private List<down.BuyInfo> EntersTheMarket()
    {
        if (Window != "exchange") Opens("btn1Txt");
        return LastTold<down.ExEnter>().buyList;
    }

    private bool MayUnlock(int goods) => tables.goods.Find(goods) is { unlock_formula: 0, unlock_cost: > 0 } row && row.unlock_level <= Me.roleLevel;
    private long UnlockCost(int goods) => tables.goods.Find(goods)!.unlock_cost;

    /// <summary>For gold that has no better use, or else for silver.</summary>
    private void Unlocks(int row, int goods) =>
        Taps($"btnG/{row}", game.Gold - Savings > UnlockCost(goods) / tables.Setting("tongbao_money") ? "MoneyAlert2/btn1" : "MoneyAlert2/btn0");

    /// <summary>A port's goods are unlocked in their order: these are left, up to the one wanted.</summary>
    private List<int> LockedUpTo(int goods, int port) =>
        Me.openGoods.Contains(goods) ? [] : [.. GoodsOf(port).TakeWhile(other => other != goods).Append(goods).Except(Me.openGoods)];

    private List<int> GoodsOf(int port) => [.. game.Get<Stalls>().GoodsOf(port)];

    private long CostAt(int port, int goods) => LockedUpTo(goods, port).Sum(UnlockCost);

    /// <summary>0: no open port has them.</summary>
    private int CheapestFor(int goods) => Me.openCities.Where(port => GoodsOf(port).Contains(goods)).OrderBy(port => CostAt(port, goods)).FirstOrDefault();

    /// <summary>Into the market of the open port where they are the cheapest to unlock, if level and silver allow it.</summary>
    private bool GetsAt(int goods)
    {
        var port = CheapestFor(goods);
        if (port == 0 || !LockedUpTo(goods, port).TrueForAll(MayUnlock) || CostAt(port, goods) > Me.money - Reserve) return false;
        SailsTo(port);
        EntersTheMarket();
        LockedUpTo(goods, port).ForEach(locked => Unlocks(GoodsOf(port).IndexOf(locked), locked));
        return true;
    }

    private void Fetches(int goods)
    {
        if (!HasCargo && GetsAt(goods)) Taps($"btnG/{GoodsOf(Port).IndexOf(goods)}");
    }

    private void UnlocksTheCheapest()
    {
        var locked = tables.goods.Where(static row => row.unlock_cost > 0 && !Me.openGoods.Contains(row.id)).OrderBy(static row => row.unlock_cost).ToList();
        foreach (var goods in locked.TakeWhile(_ => IsAskedFor(Protocol.codes.TaskType.TYPE_17))) GetsAt(goods.id);
    }
}
