using Harbour.world;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Simulation;

/// <summary>
/// A captain of the north who trades with sense and without luck: three visits a day as long as the permits last, always the cargo
/// that earns most in a minute; the silver goes into goods and ships as soon as they pay. He fights nobody and buys no gold.
/// </summary>
public sealed class Merchant(GameData data, TradeTables numbers, DateTimeOffset birthday)
{
    private static readonly int[] Visits = [8, 13, 20];     // hours of the day
    private static readonly TimeSpan Patience = TimeSpan.FromMinutes(45), InPort = TimeSpan.FromSeconds(20);
    private const int Berths = 5, VoyagesForAStep = 5;

    private readonly Trade trade = new(data, numbers);
    private readonly HashSet<int> goods = [.. data.goods.Where(row => row is { unlock_cost: 0, unlock_formula: 0, id: <= 60 }).Select(row => row.id)];
    private readonly HashSet<int> ports = [.. Ports.AtFirst(data)];
    private readonly Dictionary<(int Port, int Goods), (int Taken, DateTimeOffset At)> sold = [];

    private readonly DateTime firstDay = birthday.UtcDateTime.Date;
    private DateTimeOffset now = birthday;
    private Param.Task? task = data.main_task[0];   // null: the story is told
    private int experience, permits = data.Setting("snum_max");

    public int Port { get; private set; } = 2;
    public long Silver { get; private set; } = 2000;
    public int Level => trade.Level(experience);
    public int Trades { get; private set; }
    public List<Param.Ship> Fleet { get; } = [data.ship[0]];

    /// <summary>What the last trade earned.</summary>
    public long Profit { get; private set; }

    /// <summary>What all of them earned.</summary>
    public long Earned { get; private set; }

    public void Day(int day)
    {
        foreach (var hour in Visits)
        {
            var begin = new DateTimeOffset(firstDay.AddDays(day - 1).AddHours(hour), TimeSpan.Zero);
            permits = Math.Min(data.Setting("snum_max"), permits + (int)Math.Max(0, (begin - now).TotalHours) * data.Setting("snum_points"));
            now = begin;
            while (permits > 0 && now < begin + Patience) Sail();
        }
    }

    private void Sail()
    {
        FollowStory();
        Invest();
        var (to, cargo, cost) = Best();
        var from = Port;
        now += InPort + Time(from, to);
        Port = to;
        Silver -= cost;
        var earned = 0L;
        foreach (var load in cargo.GroupBy(load => load.Goods))
        {
            var amount = load.Sum(one => one.Amount);
            var key = (to, load.Key);
            var taken = Taken(to, load.Key);
            earned += (long)amount * trade.Sale(load.Key, from, to, now, taken);
            sold[key] = (taken + amount, now);
        }
        Silver += earned;
        Profit = earned - cost;
        Earned += Profit;
        permits--;
        Trades++;
        experience += trade.Experience(Level);
    }

    /// <summary>The port and the cargo that earn most in a minute.</summary>
    private (int To, List<(int Goods, int Amount)> Cargo, long Cost) Best()
    {
        var best = (To: 0, Cargo: new List<(int, int)>(), Cost: 0L, Worth: -1.0);
        foreach (var to in ports.Where(port => data.city.Find(port)!.campid != data.city.Find(Port)!.campid))
        {
            var cargo = new List<(int, int)>();
            var cost = 0L;
            var gain = 0.0;
            var choice = Market(Port).Where(goods.Contains).OrderByDescending(id => Gain(id, to)).ToArray();
            foreach (var ship in Fleet.OrderByDescending(ship => ship.volume))
                foreach (var id in choice)
                {
                    var price = trade.Price(id, Port, now);
                    var amount = (int)Math.Min(ship.volume, (Silver - cost) / price);
                    if (amount == 0) continue;
                    cargo.Add((id, amount));
                    cost += (long)amount * price;
                    gain += amount * Gain(id, to);
                    break;
                }
            var worth = gain / (InPort + Time(Port, to)).TotalMinutes;
            if (worth > best.Worth) best = (to, cargo, cost, worth);
        }
        return (best.To, best.Cargo, best.Cost);
    }

    private double Gain(int id, int to) => trade.Sale(id, Port, to, now, Taken(to, id)) - trade.Price(id, Port, now);

    private int Taken(int port, int id) => sold.TryGetValue((port, id), out var known) ? trade.Taken(id, known.Taken, now - known.At) : 0;

    private int[] Market(int port) => data.gcity.Find(port) is { } market ? [market.goods1, market.goods2, market.goods3, market.goods4, market.goods5] : [];

    /// <summary>The opening takes a voyage for each step, and the rest of the story some more, as long as the captain is up to it.</summary>
    private void FollowStory()
    {
        if (task == null || Level >= data.Setting("newbie_level") && (task.require_level.FirstOrDefault() > Level || Trades % VoyagesForAStep != 0)) return;
        experience += task.honor;
        Silver += task.money;
        task = data.main_task.Find(task.next_id);
        if (task != null) ports.UnionWith(Ports.OpenedBy(data, task));
    }

    private void Invest()
    {
        // Goods are unlocked one after the other; the cards for the finest cost about as much as five good voyages.
        foreach (var id in Market(Port).SkipWhile(goods.Contains).Take(1))
        {
            var row = data.goods.Find(id)!;
            var formula = data.formula.Find(row.unlock_formula);
            var cost = formula is null ? row.unlock_cost : 5 * Profit;
            if (id > 60 || Level < row.unlock_level || goods.Count < formula?.goods_num || Silver < cost * 1.5) continue;
            Silver -= cost;
            goods.Add(id);
        }
        var weakest = Fleet.Count < Berths ? null : Fleet.MinBy(ship => ship.volume);
        var next = data.ship.Where(ship => ship.volume > (weakest?.volume ?? 0) && data.compose.Find(ship.id) is { } yard && ship.grade < 9 && yard.require_level <= Level && Silver > 1.5 * Price(ship.id)).MaxBy(ship => ship.volume);
        if (next == null) return;
        Silver -= Price(next.id);
        if (weakest != null) Fleet.Remove(weakest);
        Fleet.Add(next);
    }

    /// <summary>A ship takes two of the type before it, and these two each.</summary>
    private long Price(int ship) => data.compose.Find(ship) is { } yard ? yard.price + 2 * Price(yard.shipsn) : 0;

    private TimeSpan Time(int from, int to) => trade.SailingTime(from, to, (int)Fleet.Average(ship => ship.speed));
}
