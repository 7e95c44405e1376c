namespace Client.caribbean;

/// <summary>The state of the Caribbean: its snapshot for as long as a visit lasts, and what its server tells unasked.</summary>
[Patchable]
public sealed class CaribProxy : Model
{
    /// <summary>The region's snapshot is there; the region is being left; its sea has come up for the first time.</summary>
    public const string READY_ENTER_EVENT = "准备进入", READY_EXIT_EVENT = "准备退出", ENTER_CARIB = "第一次进入加勒比";
    public const string WUZI_UPDATE = "物资更新", ARMY_QUEUE_CHANGED = "佣兵变化", CITY_UPDATE = "城市状态变化", ACT_UPDATE = "活动状态变化";

    /// <summary>A newer snapshot has come, with the day's counters.</summary>
    public const string RENEWED = "快照更新";

    /// <summary>As the player last left the region's bottom bar, for as long as the program runs.</summary>
    internal bool isBarFolded;

    /// <summary>Told on the activity manager by whoever has written <see cref="actPointAct"/>.</summary>
    public const string ACT_POINT_UPDATE = quests.ActProxy.CARIBACT_UPDATE;

    /// <summary>Others change its fields in place. Null: the player isn't in the region.</summary>
    public down.PlayYuanyang? data { get; set; }

    /// <summary>The region's server expects the player.</summary>
    public bool isServerOk { get; private set; }

    /// <summary>The crossing has handed over to the sea, which hasn't come up yet.</summary>
    public bool isEnter;

    /// <summary>The latest word of the region's activity. Null: there was none.</summary>
    public down.ActUpdateYY? actData { get; private set; }

    /// <summary>The world boss's window has something to claim.</summary>
    public bool actPointAct;

    /// <summary>By team. A record's own field has 32 bits, which the clock outgrows after 24 days.</summary>
    private readonly Dictionary<int, long> deadlines = [];

    private Action? fightWatchYYDone;   // null: nobody waits for a replay

    public void Init()
    {
        conn.AddEventListener(CMD.YuanyangOpenUpdate, ResultOpenUpdate);
        conn.AddEventListener(CMD.ArriveYuanyang, ResultArrive);
        conn.AddEventListener(CMD.SiegeEnd, ResultSiegeEnd);
        conn.AddEventListener(CMD.TiantiDareEnd, ResultTiantiDareEnd);
        conn.AddEventListener(CMD.XunbaoEnd, ShowAward);
        conn.AddEventListener(CMD.CityOpened, ResultCityOpened);
        conn.AddEventListener(CMD.ActUpdateYY, ResultActUpdate);
        conn.AddEventListener(SocketEvent.CONNECTED, LinkIsBack);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, LoggedOut);
    }

    public void PlayYY(down.PlayYuanyang data)
    {
        if (data.tipsAct is [var notice]) actData = notice;
        Take(data);
        Proxies.caribTask.Init(data.mainTask, data.dailyTask, data.rewardTask, data.achievement);
        DispatchEvent(READY_ENTER_EVENT);
    }

    /// <summary>
    /// A new day brings casts, supplies and a change of bounty, and only the snapshot tells of them. The tasks are left alone, since pushes
    /// keep them. Outside the region this does nothing.
    /// </summary>
    public void AskAgain()
    {
        if (data is null) return;
        conn.AskQuietly<down.PlayYuanyang>(new up.PlayYuanyang(), snapshot =>
        {
            if (data is null) return;
            Take(snapshot);
            foreach (var news in (string[])[WUZI_UPDATE, ARMY_QUEUE_CHANGED, CITY_UPDATE, RENEWED]) DispatchEvent(news);
            Proxies.caribTask.DispatchEvent(TaskEvent.TASK_UPDATE);
        });
    }

    /// <summary>Those who listen still find the snapshot.</summary>
    public void Clear()
    {
        DispatchEvent(READY_EXIT_EVENT);
        isServerOk = false;
        data = null;
    }

    /// <summary>The region's sea has come up.</summary>
    public void EnterCarib()
    {
        if (!isEnter) return;
        DispatchEvent(ENTER_CARIB);
        isEnter = false;
    }

    /// <summary>Null: nothing is known of that port.</summary>
    public down.YuanyangCity? GetCity(int cityid) => data?.updateCity.Find(city => city.cityid == cityid);

    /// <summary>See <see cref="ColonyStatus"/>.</summary>
    public int GetCityStatus(int cityid) => GetCity(cityid)?.status ?? ColonyStatus.Wild;

    /// <summary>Ports that the snapshot lacks are passed over.</summary>
    public void UpdateCity(List<down.YuanyangCity> list)
    {
        foreach (var news in list)
        {
            if (GetCity(news.cityid) is not { } city) continue;
            city.status = news.status;
            city.governor = news.governor;
        }
        DispatchEvent(CITY_UPDATE);
    }

    /// <summary>The player's power in the region: that of the fleet, until the region's server tells its own.</summary>
    public int GetMaxPower() => data?.power ?? Proxies.ship.GetPower();

    /// <summary>Null: no such team is hired.</summary>
    public down.YuanyangTeam? GetHelper(int id) => data?.helperlist.Find(team => team.id == id);

    /// <summary>When a hired team's term ends, on the clock of <see cref="XTimer.GetTimer"/>.</summary>
    public long GetDeadline(down.YuanyangTeam team) => deadlines.GetValueOrDefault(team.id);

    public void AddHelper(down.YuanyangTeam newHelper, List<int> masterList)
    {
        StartTerm(newHelper);
        data?.helperlist.Add(newHelper);
        Reorder(masterList);
    }

    public void RemoveHelper(int hId, List<int> masterList)
    {
        if (GetHelper(hId) is { } team) data!.helperlist.Remove(team);
        Reorder(masterList);
    }

    /// <returns>How many supplies have come; below 0, gone.</returns>
    public int UpdateWuzi(int wuzi)
    {
        if (data is null) return 0;
        var change = wuzi - data.wuzi;
        data.wuzi = wuzi;
        DispatchEvent(WUZI_UPDATE);
        return change;
    }

    public void UpdateAct(down.ActUpdateYY data)
    {
        actData = data;
        DispatchEvent(ACT_UPDATE);
    }

    public bool IsBadgeOpen(int id) => data?.openBadge.Contains(id) == true;

    /// <summary>Who first reached a promotion, and how many have. Null: nobody yet.</summary>
    public down.UpCapacityInfo? GetCaptainMaster(int id) => data?.upCapacitylist.Find(info => info.upId == id);

    /// <summary>Takes the place of the older record of that promotion, which would else still be found first.</summary>
    public void UpdateCaptainMaster(down.UpCapacityInfo info)
    {
        data?.upCapacitylist.RemoveAll(old => old.upId == info.upId);
        data?.upCapacitylist.Add(info);
    }

    /// <summary>The battle itself comes as a push to the battle manager.</summary>
    public void FightWatchYY(string fightid, Action? callback)
    {
        fightWatchYYDone = callback;
        conn.Ask<down.FightWatchYY>(new up.FightWatchYY { fightId = fightid }, _ => fightWatchYYDone?.Invoke());
    }

    private void Take(down.PlayYuanyang snapshot)
    {
        data = snapshot;
        deadlines.Clear();
        data.helperlist.ForEach(StartTerm);
    }

    private void StartTerm(down.YuanyangTeam team) => deadlines[team.id] = XTimer.GetTimer() + team.lefttime * 1000L;

    private void Reorder(List<int> masterList)
    {
        int[] order = [.. masterList];   // it may be the snapshot's own list
        data?.masterList2.Clear();
        data?.masterList2.AddRange(order);
        DispatchEvent(ARMY_QUEUE_CHANGED);
    }

    private void ResultArrive(Event e)
    {
        if (Errors.CheckOk((RecvEvent)e)) isServerOk = true;
    }

    private void ResultOpenUpdate(Event e)
    {
        if (Told<down.YuanyangOpenUpdate>(e, showsError: true) is not { campid: CampType.CAMP_CARIB } gate) return;
        Proxies.player.vo.caribIsOpen = gate.isOpen;
        DispatchEvent(YYEvent.YY_OPEN_UPDATE);
    }

    private void ResultCityOpened(Event e)
    {
        if (Told<down.CityOpened>(e, showsError: false) is { } news) UpdateCity(news.updateCity);
    }

    private void ResultSiegeEnd(Event e)
    {
        if (Told<down.SiegeEnd>(e, showsError: false) is not { } end) return;
        ShowAward(e);
        if (data is null) return;
        UpdateCity(end.updateCity);
        if (end.isOpened) Proxies.ani.ShowOpenCity(end.cityid);
        else Proxies.menu.ShowSiege(end.cityid);
    }

    private void ResultTiantiDareEnd(Event e)
    {
        ShowAward(e);
        if (((RecvEvent)e).param is down.TiantiDareEnd end) Proxies.menu.ShowTiantiResult(end);
    }

    private void ResultActUpdate(Event e)
    {
        if (Told<down.ActUpdateYY>(e, showsError: true) is { } notice) UpdateAct(notice);
    }

    /// <summary>Ports may have been founded or have changed hands meanwhile, and a battle may have taken its supplies.</summary>
    private void LinkIsBack(Event _) => AskAgain();

    /// <summary>Nothing of a visit is left for whoever signs in next.</summary>
    private void LoggedOut(Event _)
    {
        if (data is not null) Clear();
        isServerOk = isEnter = actPointAct = false;
        actData = null;
        fightWatchYYDone = null;
    }

    private static void ShowAward(Event e) => Proxies.player.TakeAssets(((RecvEvent)e).param);

    /// <summary>Null: the push has a status.</summary>
    private static T? Told<T>(Event e, bool showsError) where T : class => Errors.CheckOk((RecvEvent)e, showsError) ? ((RecvEvent)e).param as T : null;
}
