using Gallery.harbour;
using Harbour;
using Harbour.net;
using Harbour.ready;
using Harbour.state;
using Harbour.world;
using protobufdata;
using Protocol;
using Protocol.codes;
using Protocol.data;

namespace Tests.quests.career;

/// <summary>
/// A sensible player without a client, who sends a client's requests and is given nothing. The one short cut is the water: the clock
/// moves by the sailing time and the fleet is put before its goal, so nobody waylays it. Gold is only what play has earned.
/// </summary>
public sealed partial class Player : IDisposable
{
    private static readonly TimeSpan BattleTime = TimeSpan.FromSeconds(30);

    private readonly ManualTime clock = new();
    private readonly ReadyHarbour harbour;
    private readonly GameData tables;
    private readonly string roleid;
    private readonly Action<string> diary;
    private int lastPort;

    /// <param name="diary">Hears how things stand at the end of each step.</param>
    public Player(int camp, Action<string> diary)
    {
        this.diary = diary;
        harbour = new ReadyHarbour(clock);
        tables = harbour.Get<GameData>();
        roleid = harbour.NewCaptain(Ready.Newcomer, camp: camp);
        Does(new up.PlayGame());
        lastPort = Me.zone!.cityid;
    }

    /// <summary>To be read only.</summary>
    public down.PlayGame Me { get; private set; } = null!;

    public int Day { get; private set; } = 1;

    /// <summary>Under way and in battles, over all days.</summary>
    public TimeSpan Played { get; private set; }

    public int Power => ShipValues.Power(Queue);

    private List<down.ShipDetail> Queue => Me.masterList.ConvertAll(id => Me.shiplist.Find(ship => ship.shipid == id)!);
    private bool IsNewcomer => Me.roleLevel < tables.Setting("newbie_level");
    private int HomePort => Berth.AtHome(tables, Me.campid).cityid;

    public void Dispose() => harbour.Dispose();

    /// <summary>Until nine in the morning.</summary>
    public void Sleeps()
    {
        var now = clock.GetUtcNow();
        clock.Advance(now.Date.AddDays(1).AddHours(9) - now.DateTime);
        Day++;
        Does(new up.PlayGame());
    }

    private T Asks<T>(object request) => (T)Does(request)!;

    private object? Does(object request)
    {
        var answer = Send(request);
        if (answer.Status != Status.OK) Assert.Fail($"{request.GetType().Name} was refused with {answer.Status}. {this}");
        return answer.Record;
    }

    /// <summary>For what may be too dear, or not there yet.</summary>
    private bool Tries(object request) => Send(request).Status == Status.OK;

    private Answer Send(object request)
    {
        var answer = harbour.Get<GameServer>().Ask(roleid, request);
        if (answer.Status == Status.ServerFailed) Assert.Fail(harbour.Log[^1]);
        Me = Looks(static captain => captain.Seen);
        return answer;
    }

    private T Looks<T>(Func<Captain, T> look) => harbour.Get<Turns>().Take(() => look(harbour.Get<Players>().Find(roleid)!));

    private int Has(int item) => Me.itemlist.Where(stack => stack.itemsn == item && stack.shipid == 0).Sum(static stack => stack.count);

    private List<down.UpdateItem> Stored(Func<Param.Item, bool> isMeant) =>
        Me.itemlist.FindAll(stack => stack.shipid == 0 && tables.item.Find(stack.itemsn) is { } item && isMeant(item));

    private void Spends(TimeSpan time)
    {
        clock.Advance(time);
        Played += time;
    }

    /// <summary>To a port of Europe, through the passage if it lies in the other sea.</summary>
    private void SailsTo(int port)
    {
        if (Me.zone is { type: ZoneType.ZONE_TYPE_CITY } here && here.cityid == port) return;
        Spends(harbour.Get<Trade>().SailingTime(lastPort, port, (int)Queue.Average(static ship => ship.speed)));
        if (tables.city.Find(port)!.campid != Me.zone!.sceneid && IsAskedFor(TaskType.TYPE_12)) HuntsPirates();
        Enters(lastPort = port);
    }

    private void Enters(int place)
    {
        LiesAt(Berth.Off(tables.city.Find(place)!));
        Does(new up.ArrivePort { cityid = place });
    }

    private void LiesAt(down.Zone water) => harbour.With(roleid, captain => captain.State.zone = water);

    private void HuntsPirates()
    {
        Enters(Me.zone!.sceneid == CampType.CAMP_N ? tables.road[0].startid : tables.road[0].endid);
        FightsAllOnTheRoute();
    }

    private void FightsAllOnTheRoute()
    {
        foreach (var opponent in Asks<down.SceneDone>(new up.SceneDone()).events)
        {
            Does(new up.Rob { id = opponent.id });
            WatchesTheBattle();
        }
    }

    private void WatchesTheBattle()
    {
        Spends(BattleTime);
        Does(new up.PkAniEnd());
        Does(new up.ShowExpEnd());
    }

    public override string ToString() =>
        $"Day {Day}, {Played.TotalHours:0} hours played: step {Me.mainTask!.id}, level {Me.roleLevel}, power {Power}, {Me.money:N0} silver, {Me.feiqian} gold, "
        + $"ships {string.Join(' ', Me.shiplist.CountBy(static ship => (ship.id, ship.level)).Select(static it => $"{it.Value}×{it.Key}"))}";
}
