/*
 * Checks what each port sells against the goods, then each good against the ports and the
 * harbour's price list, and finally the treasures. Run builds dictionaries of goods, ports and
 * markets once and passes the last two on to CheckTreasures; they throw on a repeated key, so ids
 * and the city column of gcity must be unique. Ports are only the cities with is_entry 1.
 */
using protobufdata;
using Protocol.codes;
using Protocol.data;

namespace Tables.checks;

/// <summary>Every port has goods to sell, a captain can unlock them one after the other, and the other camp wants them.</summary>
public sealed class TradeCheck : Check
{
    /// <summary>How many ports of the Caribbean may unlock one treasure.</summary>
    private const int MostPorts = 3;

    private sealed class Price
    {
        public int id { get; set; }
        public int price { get; set; }
        public int stock { get; set; }
    }

    public override void Run(Param tables, Written written)
    {
        var goods = tables.goods.ToDictionary(row => row.id);
        var ports = tables.city.Where(city => city.is_entry == 1).ToDictionary(city => city.id);
        var markets = tables.gcity.ToDictionary(row => row.city, row => (int[])[row.goods1, row.goods2, row.goods3, row.goods4, row.goods5]);

        foreach (var market in tables.gcity)
        {
            if (!ports.TryGetValue(market.city, out var port)) { written.Report(market, "city", $"{market.city} is no port"); continue; }
            // The highest level met so far from goods1 to goods5; it may stay or rise but not
            // fall. Levels 1, 5, 5, 12 pass; in 1, 5, 3 the third is reported and the level stays
            // 5.
            var level = 0;
            foreach (var id in markets[market.city])
            {
                if (!goods.TryGetValue(id, out var good)) written.Report(market, "", $"there is no good {id}");
                else if (good.campid != port.campid) written.Report(market, "", $"{port.name} can't sell {good.name}: it is at home in the other camp, where it could never be sold then");
                else if (good.unlock_formula != 0) continue;    // cards ask for no level
                else if (good.unlock_level < level) written.Report(market, "", $"{good.name} is open to captains of level {good.unlock_level}, but only after goods of level {level}");
                else level = good.unlock_level;
            }
            // The first good must cost nothing and need no cards, or a newcomer to the port would
            // have nothing to trade. An unknown id was already reported in the loop above.
            if (goods.TryGetValue(markets[market.city][0], out var first) && first is not { unlock_cost: 0, unlock_formula: 0 })
                written.Report(market, "goods1", $"nobody can buy anything in {port.name} before {first.name} is paid for");
        }
        // Ports of camp 3 may go without a market; CheckTreasures asks for their treasure instead.
        foreach (var port in ports.Values.Where(port => port.campid != 3 && !markets.ContainsKey(port.id))) written.Report("gcity", $"{port.name} sells nothing");

        var prices = TableText.Read<Price>(Path.Combine(written.Folder, "harbour/goods.tsv")).ToDictionary(row => row.id);
        foreach (var good in tables.goods)
        {
            if (good.id == 0) written.Report(good, "id", "0 means no good");
            if (good.campid is not (1 or 2)) written.Report(good, "campid", "only the two camps of Europe sell goods");
            if (!markets.Values.Any(market => market.Contains(good.id))) written.Report(good, "", $"no port sells {good.name}");
            // A good that the file doesn't list gives null, which fails the pattern just as a
            // price or stock of 0 does.
            if (prices.GetValueOrDefault(good.id) is not { price: > 0, stock: > 0 }) written.Report(good, "", $"harbour/goods.tsv has no price or no stock for {good.name}");
        }
        CheckTreasures(tables, written, ports, markets);
    }

    /// <summary>
    /// A row of yuanyang_gcity ties a port of camp 3, its id, to a good and to the market that
    /// sells it, its gcity. All three are tested: each port has a row, the market really has the
    /// good, and each good that needs a governor stands in one to three rows.
    /// </summary>
    private static void CheckTreasures(Param tables, Written written, Dictionary<int, Param.City> ports, Dictionary<int, int[]> markets)
    {
        foreach (var port in ports.Values.Where(port => port.campid == 3 && tables.yuanyang_gcity.All(row => row.id != port.id))) written.Report("yuanyang_gcity", $"{port.name} has no treasure");
        foreach (var row in tables.yuanyang_gcity)
            if (!markets.TryGetValue(row.gcity, out var market) || !market.Contains(row.goods)) written.Report(row, "gcity", $"place {row.gcity} doesn't sell good {row.goods}");
        foreach (var good in tables.goods.Where(good => GoodsType.NeedsGovernor(good.id)))
            if (tables.yuanyang_gcity.Count(row => row.goods == good.id) is 0 or > MostPorts) written.Report(good, "", $"one to {MostPorts} ports of the Caribbean must unlock {good.name}");
    }
}
