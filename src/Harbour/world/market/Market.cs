using protobufdata;
using Protocol.data;

namespace Harbour.world.market;

/// <summary>A load for one hold is about to be paid. Skills put what they save into the answer, and the market takes that off.</summary>
public sealed record Buying(Captain Captain, down.ShipDetail Ship, Load Load, long Cost, down.ExBuy Answer) : CaptainsDeed(Captain);

/// <summary>
/// A sale is about to be paid. Skills, badges and the like put their bonus into its field of the answer, and the market pays them all.
/// </summary>
public sealed record Selling(Captain Captain, IReadOnlyList<Load> Loads, long Profit, down.ExSell Answer) : CaptainsDeed(Captain)
{
    /// <summary>The ship of each load, and what the load fetches.</summary>
    public IReadOnlyList<(down.ShipDetail Ship, long Sale)> Holds { get; init; } = [];

    /// <summary>Else it took gold.</summary>
    public bool HasTakenPermit { get; init; }
}

/// <summary>Buying, unlocking and selling in the ports of Europe.</summary>
public sealed class Market(GameData tables, Trade trade, Stalls stalls, Manifests manifests) : IRoom
{
    public down.ExEnter ExEnter(Captain captain, up.ExEnter ask)
    {
        var port = Docked(captain);
        if (ask.cityid != port) throw new Refusal(Status.WrongPlace);
        return new() { buyList = stalls.Rows(captain, port), shipList = manifests.Rows(captain, port), lefttime = stalls.SecondsLeft };
    }

    /// <summary>Fills one hold, as far as stock and silver reach.</summary>
    public down.ExBuy ExBuy(Captain captain, up.ExBuy ask)
    {
        var port = Docked(captain);
        var row = Offered(captain, port, ask.goodsid);
        if (!row.isOpen) throw new Refusal(Status.GoodsLocked);
        if (row.num == 0) throw new Refusal(Status.SoldOut);
        var ship = manifests.WithRoomFor(captain, row.goodsid, port) ?? throw new Refusal(Status.HoldFull);
        var count = (int)Math.Min(Math.Min(row.num, ship.volume - (ship.cargo?.num ?? 0)), captain.State.money / row.price);
        if (count == 0) throw new Refusal(Status.SilverShort);

        var load = new Load(row.goodsid, count, port);
        var answer = new down.ExBuy();
        var cost = (long)row.price * count;
        captain.Did(new Buying(captain, ship, load, cost, answer));
        cost -= answer.saving;
        captain.Pay(Price.Silver(cost));
        stalls.HandOut(captain, port, load.Goods, count);
        manifests.Stow(captain, ship, load, cost);
        captain.Did(new Bought(captain, port, load.Goods, count));
        answer.updateShip = [manifests.Row(captain, ship, port)];
        answer.updateBuy = [Offered(captain, port, load.Goods)];
        return answer;
    }

    public down.ExUnlock ExUnlock(Captain captain, up.ExUnlock ask)
    {
        var port = Docked(captain);
        if (Offered(captain, port, ask.goodsid).isOpen) throw new Refusal(Status.GoodsUnlocked);
        var goods = tables.goods.Find(ask.goodsid)!;
        if (captain.Level < goods.unlock_level) throw new Refusal(Status.LevelTooLow);
        if (goods.unlock_formula != 0) throw new Refusal(Status.NeedsFormula);
        var next = stalls.Rows(captain, port).First(static row => !row.isOpen);
        if (GoodsType.NeedsGovernor(goods.id) || next.goodsid != goods.id) throw new Refusal(Status.BadRequest);

        captain.Pay(UnlockPrice(goods, ask.currency));
        captain.State.openGoods.Add(goods.id);
        captain.Did(new GoodsUnlocked(captain, goods.id));
        return new() { openGoods = [.. captain.State.openGoods], updateBuy = [Offered(captain, port, goods.id)] };
    }

    /// <summary>Empties every hold that sells here, for one permit. Goods of the port's own camp stay aboard.</summary>
    public down.ExSell ExSell(Captain captain, up.ExSell ask) => Sell(captain, Docked(captain));

    /// <summary>Empties every hold that sells in a port, wherever the captain is.</summary>
    /// <param name="premium">What the Caribbean pays on top.</param>
    internal down.ExSell Sell(Captain captain, int port, int premium = 0)
    {
        var aboard = manifests.Aboard(captain);
        if (aboard.Count == 0) throw new Refusal(Status.NoGoods);
        var lots = aboard.FindAll(lot => trade.Takes(port, lot.Load.Goods));
        if (lots.Count == 0) throw new Refusal(Status.SellsOnlyAbroad);
        var hasPermit = captain.State.snum > 0;
        if (hasPermit) captain.State.snum--;
        else captain.Pay(Price.Gold(captain.State.snumTongbao));

        // All holds are priced before the first is unloaded, so that each fetches what the window showed.
        var holds = lots.ConvertAll(lot => (lot.Ship, Sale: manifests.Brings(captain, port, lot)));
        var sale = holds.Sum(static hold => hold.Sale);
        var profit = sale - lots.Sum(static lot => lot.Paid);
        List<Load> loads = [.. lots.Select(static lot => lot.Load)];
        foreach (var lot in lots)
        {
            stalls.TakeIn(captain.Realm, port, lot.Load);
            lot.Ship.cargo = null;
        }

        var answer = new down.ExSell { yyProfit = premium, vipProfit = int.CreateSaturating(Math.Max(0, profit) * captain.Vip.profit / 100) };
        captain.Did(new Selling(captain, loads, profit, answer) { Holds = holds, HasTakenPermit = hasPermit });
        var bonuses = (long)answer.kungfuProfit + answer.vipProfit + answer.yyProfit + answer.badgeProfit;
        captain.Grant(new Award { Silver = sale + bonuses, Honor = trade.Experience(captain.Level) });
        captain.Did(new Sold(captain, port, loads, profit + bonuses));
        answer.updateShip = manifests.Rows(captain, port);
        return answer;
    }

    private int Docked(Captain captain) =>
        captain.Seen.zone is { type: ZoneType.ZONE_TYPE_CITY } zone && stalls.HasMarket(zone.cityid) ? zone.cityid : throw new Refusal(Status.WrongPlace);

    private down.BuyInfo Offered(Captain captain, int port, int goods) =>
        stalls.Rows(captain, port).Find(row => row.goodsid == goods) ?? throw new Refusal(Status.NoGoods);

    private Price UnlockPrice(Param.Goods goods, int currency) => currency switch
    {
        CurrencyType.TYPE_MONEY => Price.Silver(goods.unlock_cost),
        CurrencyType.TYPE_TONGBAO => Price.Gold((long)Math.Ceiling(goods.unlock_cost / (double)tables.Setting("tongbao_money"))),
        _ => throw new Refusal(Status.BadRequest),
    };
}
