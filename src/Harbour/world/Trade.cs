using Protocol.data;

namespace Harbour.world;

/// <summary>
/// The rules of trade that only the operator knows. Goods cost what they cost at home, and sell for more the farther
/// they have sailed. Prices move with the hour; whoever floods a port with one good spoils its price for a while.
/// All of it is arithmetic: what a port has left and has taken is kept by whoever asks.
/// </summary>
public sealed class Trade(GameData data, TradeTables numbers)
{
    /// <summary>Goods sell only in the ports of the other camp.</summary>
    public bool Takes(int port, int goods) => data.city.Find(port)!.campid != data.goods.Find(goods)!.campid;

    /// <summary>What one piece costs in a port.</summary>
    public int Price(int goods, int port, DateTimeOffset time) =>
        (int)Math.Round(Base(goods) * (1 + numbers["buy_swing"] * Mood.Of(goods, port, Period(time))));

    /// <summary>What one piece fetches in a port.</summary>
    /// <param name="from">The port where it was bought.</param>
    /// <param name="taken">How many pieces the port has taken lately.</param>
    public int Sale(int goods, int from, int port, DateTimeOffset time, int taken = 0)
    {
        var gain = 1 + numbers["gain"] + numbers["gain_step"] * Distance(from, port);
        var glut = 1 - numbers["glut"] * Math.Min(1, taken / (double)numbers.Goods.Find(goods)!.stock);
        return (int)Math.Round(Base(goods) * gain * (1 + Swing(goods, port, time)) * glut);
    }

    /// <summary>What a port of the Caribbean wants at this hour. The dearer the good, the fewer of it and the more for it.</summary>
    public Demand Demand(int port, DateTimeOffset time)
    {
        var length = TimeSpan.FromSeconds(numbers["demand_period"]);
        var step = time.UtcTicks / length.Ticks;
        int[] goods = [.. data.gcity.SelectMany(static market => market.Goods).Where(static id => !GoodsType.NeedsGovernor(id)).Distinct().Order()];
        var wanted = goods[(int)(Mood.Chance(port, step) * goods.Length)];
        var luck = Mood.Chance(-port, step);
        var amount = (int)(numbers.Goods.Find(wanted)!.stock * numbers["demand_amount"] * (.5 + luck));
        var extra = (int)(numbers["demand_extra"] * (1.5 - luck));
        return new(wanted, amount, extra, Until: new((step + 1) * length.Ticks, TimeSpan.Zero));
    }

    /// <summary>
    /// Whether the port has just begun to pay more for everything than it ever does otherwise. That lasts for two periods: who hears of it
    /// in the first has a whole one left.
    /// </summary>
    public bool BeginsToFlourish(int port, DateTimeOffset time) => Mood.Chance(port, time.UtcTicks / PricePeriod.Ticks) < numbers["flourish_chance"];

    /// <summary>Above 0 where the price for a good rises, below 0 where it falls.</summary>
    public int Trend(int goods, int port, DateTimeOffset time) => Math.Sign(Swing(goods, port, time) - Swing(goods, port, time - PricePeriod));

    /// <summary>When all prices move next.</summary>
    public DateTimeOffset NextPrices(DateTimeOffset time) => Period(time) + PricePeriod;

    /// <summary>What a port offers of a good after some time, if this much was left.</summary>
    public int Stock(int goods, int left, TimeSpan since)
    {
        var full = numbers.Goods.Find(goods)!.stock;
        return (int)Math.Min(full, left + full * numbers["renewal"] * Math.Max(0, since.TotalHours));
    }

    /// <summary>How much of what a port has taken still weighs on its price after some time.</summary>
    public int Taken(int goods, int taken, TimeSpan since) =>
        (int)Math.Max(0, taken - numbers.Goods.Find(goods)!.stock * numbers["renewal"] * Math.Max(0, since.TotalHours));

    /// <summary>Experience of one trade. Who still learns the trade gets it from tasks alone.</summary>
    public int Experience(int level) => level < data.Setting("newbie_level") ? 0 : data.level.Find(level)?.ex_honor ?? 0;

    /// <summary>The level that a captain has after earning this much trade experience.</summary>
    public int Level(int experience) => Levels.Climb(1, experience, data.level.Count, level => data.level.Find(level)!.honor).Level;

    /// <summary>Steps on the sea from port to port, as the client reckons them.</summary>
    public int Distance(int from, int to)
    {
        var (start, end) = (Steps(from), Steps(to));
        var (here, there) = (data.city.Find(from)!.campid, data.city.Find(to)!.campid);
        if (here == there) return Math.Abs(start - end);
        // The way to the Caribbean begins in the western sea, so ships from the north sail the passage first.
        var passage = here == CampType.CAMP_N || there == CampType.CAMP_N ? (int)(data.road[0].length / 1000 / .32) : 0;
        return start + end + passage + (here == CampType.CAMP_CARIB || there == CampType.CAMP_CARIB ? (int)numbers["ocean"] : 0);
    }

    /// <summary>
    /// How long a fleet is under way. On the sea it makes a tenth of its ships' speed in hundredths of a unit a second,
    /// on the narrow passage a quarter.
    /// </summary>
    public TimeSpan SailingTime(int from, int to, int speed)
    {
        if (speed <= 0) throw new ArgumentOutOfRangeException(nameof(speed));
        var crosses = data.city.Find(from)!.campid != data.city.Find(to)!.campid;
        var (steps, passage) = crosses ? (Steps(from) + Steps(to), data.road[0].length * 4.0) : (Distance(from, to), 0);
        return TimeSpan.FromSeconds((steps * 320 + passage) / speed);
    }

    /// <summary>
    /// By which part a port pays more than the middle now. What flourishing adds is missing at other times, so that trade as a whole earns
    /// the same.
    /// </summary>
    private double Swing(int goods, int port, DateTimeOffset time)
    {
        if (BeginsToFlourish(port, time) || BeginsToFlourish(port, time - PricePeriod)) return numbers["flourish"];
        var part = 2 * numbers["flourish_chance"];
        return numbers["sell_swing"] * Mood.Of(goods, port, Period(time)) - numbers["flourish"] * part / (1 - part);
    }

    private int Steps(int port) => numbers.Voyages.Find(port)?.steps ?? throw new ArgumentException($"{port} is no port.");

    private int Base(int goods) => (numbers.Goods.Find(goods) ?? throw new ArgumentException($"There is no good {goods}.")).price;

    private TimeSpan PricePeriod => TimeSpan.FromSeconds(numbers["price_period"]);

    private DateTimeOffset Period(DateTimeOffset time) => new(time.UtcTicks - time.UtcTicks % PricePeriod.Ticks, TimeSpan.Zero);
}
