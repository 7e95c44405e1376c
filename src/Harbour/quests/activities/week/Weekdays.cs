using Harbour.battle.voyages;
using Harbour.data;
using Harbour.folk;
using Harbour.quests.activities.runs;
using Harbour.state;
using Harbour.time;
using Harbour.world.market;
using protobufdata;
using Protocol.data;

namespace Harbour.quests.activities.week;

/// <summary>One of the week's activities has opened or ended, while the captain was there.</summary>
public sealed record ActivityTurned(Captain Captain, down.ActInfo Activity) : CaptainsDeed(Captain);

/// <summary>The activities that come back on their day of the week. A captain's list of them is also where the market finds the goods in demand.</summary>
public sealed class Weekdays(GameData tables, ActivityTables numbers, Schedule schedule, CaptainDirectory directory, Stalls stalls, Calendar calendar)
    : IOpensVoyages, IHears<LoggingIn>, IHears<Morning>, IHears<Beat>
{
    private const int Week = 7;

    /// <summary>Its last second still belongs to it.</summary>
    public int StatusOf(Param.Activity row)
    {
        var time = (int)calendar.Now.TimeOfDay.TotalSeconds;
        return DaysUntil(row) > 0 || time < Calendar.SecondOfDay(row.starttime) ? ActStatus.Coming
            : time <= Calendar.SecondOfDay(row.endtime) ? ActStatus.Open : ActStatus.Ended;
    }

    public bool IsToday(Param.Activity row) => DaysUntil(row) == 0;

    /// <summary>Null: none of that type is open now.</summary>
    public Param.Activity? Open(int type) => tables.activity.FirstOrDefault(row => row.type == type && StatusOf(row) == ActStatus.Open);

    public bool Opens(Captain captain, int voyage) =>
        tables.activity.Any(row => row.type == ActType.Voyage && row.num == voyage && StatusOf(row) == ActStatus.Open)
        || schedule.Now(ActType.Voyage)?.Plan.value == voyage;

    public void Hear(LoggingIn deed)
    {
        var state = deed.Captain.State;
        if (!state.actlist.Select(static info => info.id).SequenceEqual(tables.activity.Select(static row => row.id))) state.actlist = ListFor(deed.Captain);
        foreach (var info in state.actlist) info.status = StatusOf(tables.activity.Find(info.id)!);
    }

    public void Hear(Morning deed)
    {
        var captain = deed.Captain;
        captain.State.actlist = ListFor(captain);
        if (deed.Last != null && captain.IsHere) captain.TellAsItIs(new down.ActWeekUpdate { actlist = captain.State.actlist });
    }

    /// <summary>For rows with shorter hours than the day.</summary>
    public void Hear(Beat beat)
    {
        foreach (var captain in beat.Here)
        {
            if (!captain.Seen.actlist.Exists(IsOutdated)) continue;
            foreach (var info in captain.State.actlist.FindAll(IsOutdated))
            {
                info.status = StatusOf(tables.activity.Find(info.id)!);
                captain.TellAsItIs(new down.ActUpdate { id = info.id, status = info.status });
                captain.Did(new ActivityTurned(captain, info));
            }
            Hints.Push(captain);
        }
    }

    private bool IsOutdated(down.ActInfo info) => tables.activity.Find(info.id) is { } row && info.status != StatusOf(row);

    private List<down.ActInfo> ListFor(Captain captain) => [.. tables.activity.Select(row => InfoOf(captain, row))];

    private down.ActInfo InfoOf(Captain captain, Param.Activity row)
    {
        var info = new down.ActInfo { id = row.id, status = StatusOf(row) };
        if (row.type != ActType.Trade) return info;

        // Drawn for the row's next day, so that a look ahead tells the truth unless more goods or ports open meanwhile.
        var chance = directory.Of(captain).Chance("goods in demand", calendar.Today.DayNumber + DaysUntil(row));
        HashSet<int> known = [.. stalls.Sources(captain).Select(static it => it.Goods)];
        info.goodsid1 = Draw(CampType.CAMP_N);
        info.goodsid2 = Draw(CampType.CAMP_W);
        info.factor1 = info.factor2 = numbers["trade_factor"];
        return info;

        int Draw(int camp)
        {
            var all = tables.goods.Where(goods => goods.campid == camp && !GoodsType.NeedsGovernor(goods.id)).ToList();
            var open = all.FindAll(goods => known.Contains(goods.id));
            return (open.Count > 0 ? chance.OneOf(open) : all.MinBy(static goods => goods.unlock_level)!).id;
        }
    }

    // The table's Sunday is 7.
    private int DaysUntil(Param.Activity row) => (row.weekday - (int)calendar.Today.DayOfWeek + Week) % Week;
}
