using Engine.device;
using Protocol.rules;

namespace Client.quests;

/// <summary>Which activities there are and which are on: the week's, the timed ones and those of a new server. Their details are asked for by the window.</summary>
[Patchable]
public sealed class ActProxy : Model
{
    public const string WEEKACT_STATUS_CHANGED = "活动状态变换", LIMITACT_STATUS_CHANGED = "限时活动状态变换", NEWBIEACT_STATUS_CHANGED = "新服活动状态变换",
        WELFARE_UPDATE = LIMITACT_STATUS_CHANGED, CARIBACT_UPDATE = "加勒比活动状态变换";

    private const int Sunday = 7;

    /// <summary>Null, as the next: the log-in hasn't fetched it yet.</summary>
    public down.TimedActUI? timedActData;
    public down.NewbieActUI? newbieActData;

    /// <summary>The draw that was announced last. Null: none.</summary>
    public down.TimedWelfareUpdate? welfareData;

    /// <summary>When it is drawn, by XTimer.GetTimer.</summary>
    public long lefttime;

    /// <summary>The state of the week's activities.</summary>
    public List<down.ActInfo> actlist { get; private set; } = [];

    /// <summary>From 1, Monday, to 7. It is the server's day that opens an activity, wherever the player is.</summary>
    public static int Today
    {
        get
        {
            var day = Proxies.date.GetServerNow().DayOfWeek;
            return day == DayOfWeek.Sunday ? Sunday : (int)day;
        }
    }

    public void Init(List<down.ActInfo> actlist)
    {
        conn.AddEventListener(CMD.ActWeekUpdate, ResultActWeekUpdate);
        conn.AddEventListener(CMD.ActUpdate, ResultActUpdate);
        conn.AddEventListener(CMD.TimedActUpdate, ResultTimedActUpdate);
        conn.AddEventListener(CMD.NewbieActUpdate, ResultNewbieActUpdate);
        conn.AddEventListener(CMD.TimedWelfareUpdate, ResultTimedWelfareUpdate);
        timedActData = null;
        newbieActData = null;
        welfareData = null;
        lefttime = 0;
        Keep(actlist);
    }

    public down.ActInfo? GetInfo(int id) => actlist.Find(info => info.id == id);

    public bool IsOpen(Param.Activity act) => GetInfo(act.id)?.status == ActStatus.Open;

    public bool IsEnd(Param.Activity act) => GetInfo(act.id)?.status == ActStatus.Ended;

    public bool HasOpenAct() => actlist.Exists(static act => act.status == ActStatus.Open);

    public bool HasLimitOpenAct() => timedActData?.actlist.Exists(static act => act.status == ActStatus.Open) ?? false;

    public bool HasNewbieOpenAct() => Proxies.player.vo.showNewbieAct;

    public List<Param.Activity> GetActToday() => GetActByWeekday(Today);

    public List<Param.Activity> GetActByWeekday(int weekday) =>
        [.. actlist.Select(static info => ActData.GetAct(info.id)).OfType<Param.Activity>().Where(act => act.weekday == weekday)];

    private void Keep(List<down.ActInfo> list)
    {
        actlist = list;
        foreach (var info in list.Where(static info => ActData.GetAct(info.id) is null)) EngineLog.Warning($"The activity {info.id} has no row.");
    }

    private void ResultActWeekUpdate(Event e)
    {
        if (!Errors.CheckOk((RecvEvent)e)) return;
        Keep(Read<down.ActWeekUpdate>(e).actlist);
        DispatchEvent(WEEKACT_STATUS_CHANGED);
    }

    private void ResultActUpdate(Event e)
    {
        var push = Read<down.ActUpdate>(e);
        GetInfo(push.id)?.status = push.status;
        DispatchEvent(WEEKACT_STATUS_CHANGED);
    }

    private void ResultTimedActUpdate(Event e)
    {
        if (timedActData is null) return;
        var push = Read<down.TimedActUpdate>(e);
        Change(timedActData.actlist, push.id, push.status, isNewbie: false);
        DispatchEvent(LIMITACT_STATUS_CHANGED);
    }

    private void ResultNewbieActUpdate(Event e)
    {
        if (newbieActData is null) return;
        var push = Read<down.NewbieActUpdate>(e);
        Change(newbieActData.actlist, push.id, push.status, isNewbie: true);
        // No push carries that flag, and the button would lead to nothing.
        if (newbieActData.actlist.TrueForAll(static act => act.status == ActStatus.Ended)) Proxies.player.vo.showNewbieAct = false;
        DispatchEvent(NEWBIEACT_STATUS_CHANGED);
    }

    private static void Change(IEnumerable<down.IActEntry> list, int id, int status, bool isNewbie)
    {
        if (list.FirstOrDefault(act => act.id == id) is not { } entry) return;
        entry.status = status;
        // The server only lights dots, and the tab that could put this one out is gone.
        if (status == ActStatus.Ended) ActDots.Light(Proxies.player.hint, entry.type, isNewbie, on: false);
        // What was left has become pearls, and lies in a letter.
        if (status == ActStatus.Ended && entry.type == ActType.Starfish) Proxies.player.UpdateStarfish(0);
    }

    private void ResultTimedWelfareUpdate(Event e)
    {
        if (!Errors.CheckOk((RecvEvent)e, false)) return;
        welfareData = Read<down.TimedWelfareUpdate>(e);
        lefttime = XTimer.GetTimer() + 1000L * welfareData.lefttime;
        DispatchEvent(WELFARE_UPDATE);
    }

    private static T Read<T>(Event e) => (T)((RecvEvent)e).param;
}
