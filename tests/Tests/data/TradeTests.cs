using Harbour.world;
using Protocol.codes;
using Tables;
using Tests.harbour;

namespace Tests.data;

public class TradeTests
{
    private const int Bremen = 2, Petersburg = 11, London = 13, Famagusta = 22, Ale = 15;
    private static readonly DateTimeOffset Noon = new(1720, 5, 1, 12, 0, 0, TimeSpan.Zero);
    private static readonly TradeTables Numbers = new(Path.Combine(Packing.Source, "harbour"));
    private static readonly Trade Trade = new(TestTables.Real, Numbers);

    [Fact]
    public void Goods_pay_better_the_farther_they_sail()
    {
        double Sale(int port) => Hours(72).Average(time => Trade.Sale(Ale, Bremen, port, time));
        var cost = Hours(72).Average(time => Trade.Price(Ale, Bremen, time));
        Assert.InRange(Sale(London) / cost, 1.25, 1.55);
        Assert.InRange(Sale(Famagusta) / cost, 1.6, 2.2);
    }

    [Fact]
    public void Prices_hold_for_a_while_and_then_move_a_little()
    {
        Assert.Equal(Trade.Price(1, 6, Noon), Trade.Price(1, 6, Trade.NextPrices(Noon).AddSeconds(-1)));
        var prices = Hours(200).Select(time => Trade.Price(1, 6, time)).ToArray();
        Assert.True(prices.Distinct().Count() > 50);
        Assert.InRange(prices.Max() / (double)prices.Min(), 1.1, 1.3);
    }

    [Fact]
    public void A_flooded_port_pays_less_until_it_forgets()
    {
        var stock = Numbers.Goods.Find(Ale)!.stock;
        Assert.True(Trade.Sale(Ale, Bremen, London, Noon, stock) < .65 * Trade.Sale(Ale, Bremen, London, Noon));
        Assert.Equal(0, Trade.Taken(Ale, stock, TimeSpan.FromHours(4)));
        Assert.Equal(stock, Trade.Stock(Ale, 0, TimeSpan.FromDays(1)));
    }

    [Fact]
    public void Who_still_learns_gets_no_experience_from_trade()
    {
        Assert.Equal(0, Trade.Experience(9));
        Assert.True(Trade.Experience(10) > 0);
        Assert.Equal(1, Trade.Level(0));
    }

    [Fact]
    public void The_Caribbean_asks_for_one_thing_after_the_other()
    {
        var wishes = Enumerable.Range(0, 30).Select(turn => Trade.Demand(43, Noon.AddHours(4 * turn))).ToArray();
        Assert.All(wishes, wish => Assert.True(wish is { Amount: > 0, Extra: > 0, Goods: > 0 } && !GoodsType.NeedsGovernor(wish.Goods)));
        Assert.True(wishes.Select(wish => wish.Goods).Distinct().Count() > 15);
        Assert.Equal(wishes[0], Trade.Demand(43, wishes[0].Until.AddSeconds(-1)));
    }

    [Fact]
    public void Every_voyage_has_a_length()
    {
        var ports = TestTables.Real.city.Where(city => city.is_entry == 1).Select(city => city.id).ToArray();
        Assert.All(ports.SelectMany(from => ports, (from, to) => (from, to)).Where(way => way.from != way.to), way => Assert.InRange(Trade.Distance(way.from, way.to), 1, 1000));
        Assert.True(Trade.Distance(Petersburg, Famagusta) > Trade.Distance(Bremen, London));
    }

    [Fact]
    public void A_sensible_captain_has_a_month_without_walls_and_leaps()
    {
        var captain = new Simulation.Merchant(TestTables.Real, Numbers, Noon);
        var levels = new List<int> { 1 };
        var profits = new List<double>();
        for (var day = 1; day <= 30; day++)
        {
            captain.Day(day);
            levels.Add(captain.Level);
            profits.Add(captain.Earned / (double)captain.Trades);
        }
        Assert.InRange(levels[1], 12, 22);
        Assert.InRange(levels[30], 70, 100);
        Assert.All(Enumerable.Range(3, 27), day => Assert.InRange(levels[day] - levels[day - 2], 1, 22));
        Assert.All(profits.Zip(profits.Skip(1)), days => Assert.InRange(days.Second / days.First, .98, 3));
    }

    private static IEnumerable<DateTimeOffset> Hours(int count) => Enumerable.Range(0, count).Select(hour => Noon.AddHours(hour));
}
