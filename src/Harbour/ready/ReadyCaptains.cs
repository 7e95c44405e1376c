using Harbour.caribbean;
using Harbour.data;
using Harbour.folk;
using Harbour.shop;
using Harbour.state;
using messages.down;
using protobufdata;
using Protocol.data;
using Protocol.rules;

namespace Harbour.ready;

/// <summary>Makes a trader or a veteran of a captain who has just begun. They are the same each time.</summary>
public sealed class ReadyCaptains(GameData tables, Texts texts)
{
    private const int UnderWay = 1;

    /// <summary>The kind of what the guide says after a step of the story. Who has heard none of it is woken as a beginner.</summary>
    private const int HandedIn = 10;

    private sealed record Means(int Level, int Vip, long Silver, long Gold, long Shells, int Places, int Ashore);

    private static readonly Dictionary<Ready, Means> Of = new()
    {
        [Ready.Trader] = new(Level: 20, Vip: 1, Silver: 300_000, Gold: 2_000, Shells: 100, Places: 60, Ashore: 2),
        [Ready.Veteran] = new(Level: 60, Vip: 5, Silver: 80_000_000, Gold: 50_000, Shells: 5_000, Places: 250, Ashore: 4),
    };

    /// <summary>A cannon and a sail to swap, oil, and experience for ships and captains.</summary>
    private static readonly (int Item, int Count)[] TradersThings = [(203, 1), (1002, 1), (2201, 10), (6501, 10), (6601, 10)];

    public void Begin(Captain captain, Beginning how)
    {
        captain.State.gamemaster = how.IsStaff;
        if (how.At != "") Moor(captain.State, Port(how.At));
        if (Berth.IsInCaribbean(captain.State.zone)) Visits.BeginThere(captain);
        if (!Of.TryGetValue(how.Ready, out var means)) return;
        Make(captain.State, how.Ready, means);
        captain.Did(new MadeReady(captain, how.Ready));
        if (!how.HasBought) ReadyCustomer.HasBoughtNothing(captain);
    }

    /// <summary>By its name in the game, or in simplified characters.</summary>
    public Param.City Port(string name) =>
        tables.city.FirstOrDefault(city => city.name == name || city.name == texts.Of(name)) ?? throw new ArgumentException($"No port is called {name}.");

    private static void Moor(PlayGame state, Param.City port)
    {
        state.zone = Berth.In(port);
        if (port.campid != CampType.CAMP_CARIB && !state.openCities.Contains(port.id)) state.openCities.Add(port.id);
    }

    private void Make(PlayGame state, Ready ready, Means means)
    {
        var vip = tables.vip.Find(means.Vip)!;
        state.roleLevel = means.Level;
        state.money = means.Silver;
        state.tongbao = means.Gold;
        state.stockNum = means.Places;
        state.shell = state.pearl = state.starfish = state.glory = means.Shells;
        state.vipLevel = vip.level;
        state.captainMax = vip.captain_max;
        state.treasureNum += vip.treasure;
        state.snum = tables.Setting("snum_max");

        var outfitter = Refit(state, ready);
        for (var i = 0; i < means.Ashore; i++) outfitter.Hire(stars: i + 1);
        foreach (var (item, count) in ready == Ready.Trader ? TradersThings : SomeOfEverything())
            if (state.itemlist.Find(stack => stack.itemsn == item && count > 1) is { } stack) stack.count += count;
            else outfitter.Stow(item, count);
        TellStory(state);
    }

    private Outfitter Refit(PlayGame state, Ready ready)
    {
        state.shiplist.Clear();
        state.masterList.Clear();
        foreach (var stack in state.itemlist) stack.shipid = 0;
        var outfitter = new Outfitter(tables, state, new Random((int)ready)) { KeepsHistory = true };
        outfitter.Fit();
        return outfitter;
    }

    /// <summary>The first two items of each type; of equipment, pieces worth fitting.</summary>
    private IEnumerable<(int Item, int Count)> SomeOfEverything() => tables.item.GroupBy(static item => item.type)
        .SelectMany(static type => type.Skip(ItemType.IsEquip(type.Key) ? 3 : 0).Take(2))
        .Select(static item => (item.id, item.overlap ? 20 : 1));

    /// <summary>Up to the first task that is due at their level, with the ports, goods and words of the guide that they would have met on the way.</summary>
    private void TellStory(PlayGame state)
    {
        var task = tables.main_task.First(task => task.campid == state.campid);
        for (; ; task = tables.main_task.Find(task.next_id)!)
        {
            state.openCities = [.. state.openCities.Union(Ports.OpenedBy(tables, task))];
            if (task.require_level[0] >= state.roleLevel || tables.main_task.Find(task.next_id) == null) break;
            state.data2 = [.. state.data2.Union(tables.dialogset.Where(set => set.type == HandedIn && set.param[0] == task.id).SelectMany(static set => set.data))];
        }
        state.mainTask = new TaskInfo { id = task.id, status = UnderWay };
        state.openGoods = [.. state.openGoods.Union(tables.goods.Where(goods => WasUnlocked(goods, state.roleLevel)).Select(static goods => goods.id))];
    }

    /// <summary>The goods of the last levels are left for them to unlock.</summary>
    private static bool WasUnlocked(Param.Goods goods, int level) =>
        goods.unlock_formula == 0 && !GoodsType.NeedsGovernor(goods.id) && goods.unlock_level <= level * 3 / 4;
}
