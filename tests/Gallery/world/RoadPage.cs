using Client.boot;
using Client.framework;
using Client.state.events;
using Gallery.harbour;
using Gallery.ui;
using Harbour.ready;
using Protocol.codes;

namespace Gallery.world;

/// <summary>The passage between the seas, and the voyages that are sailed on the same kind of route.</summary>
public sealed class RoadPage : ToolkitPage
{
    private const int Here = 6900, WestEnd = 15000;

    private static readonly string[] Names = ["林海生", "席爾瓦", "艾琳·霍克", "奧拉夫", "瑪爾塔", "迭戈·薩爾瓦", "老湯姆", "卡塔琳娜", "西格麗德"];

    public override void Prepare(TimeProvider? time)
    {
        base.Prepare(time);
        Scenes.Find("scenery")!.DestroyNow();
    }

    [Case] public void On_the_way_west() => Cross(1, Fleets(3));
    [Case] public void On_the_way_home() => Cross(-1, Fleets(3));
    [Case] public void Ten_fleets() => Cross(1, Fleets(9), speed: 1);

    [Case]
    public void With_a_boss()
    {
        var boss = new down.EnterInfo { id = 900, x = Here + 150, dir = 1, speed = 270, power = 98000, isWendrake = WendrakeType.BOSS, foo = 1, fooId = 1 };
        boss.teamres.Add(new() { id = 17 });
        Cross(1, [boss, .. Fleets(2)], Boss(x: 9500, life: 1890));
    }

    [Case] public void Coming_in_from_the_west() => Cross(-1, [], Boss(x: WestEnd - 700, life: 3000), speed: 1, at: WestEnd);
    [Case] public void The_boss_is_away() => Cross(1, Fleets(2), Boss(x: -1, life: 0, lefttime: 48));

    [Case] public void A_voyage_begins() => Voyage([]);
    [Case] public void A_voyage_full_of_treasure() => Voyage(Treasure(10));

    [Case]
    public void Booty_flies_in() => Voyage(Treasure(2), () =>
    {
        Server.With(new down.MoveStart { x = 5000, rawTreasure = Treasure(3) });
        Proxies.fight.fubenBootyItem = Treasure(3)[2..];
        Core.delay.SetTimeOut(static () => Proxies.fight.DispatchEvent(FightEvent.FIGHT_CLOSE), 1.5f);   // when the scene can be seen
    });

    private void Cross(int dir, List<down.EnterInfo> fleets, down.ActBossUpdate? boss = null, int speed = 300, int at = Here)
    {
        var zone = new down.Zone { type = ZoneType.ZONE_TYPE_ROAD, roadid = 1, dir = dir, pos = [at, 300] };
        Enter(new down.SceneDone { zone = zone, id = 1, speed = speed, events = [Opponent(27, 21, 7500), Opponent(27, 10, 11250)] }, () =>
        {
            foreach (var fleet in fleets) fleet.speed = Math.Min(fleet.speed, speed);
            Server.Push(new down.SceneAoi { enter = fleets });
            if (boss is not null) Server.Push(boss);
        });
    }

    private void Voyage(List<down.Booty> treasure, Action? then = null)
    {
        var zone = new down.Zone { type = ZoneType.ZONE_TYPE_FUBTN, fubenid = 1, dir = -1, pos = [5000, 300] };
        Enter(new down.SceneDone { zone = zone, id = 1, speed = 100, events = [Opponent(44, 8, 4500)], rawTreasure = treasure }, then);
    }

    private void Enter(down.SceneDone scene, Action? then)
    {
        var me = ReadyHarbour.Snapshot(Ready.Trader);
        me.zone = new down.Zone { type = scene.zone!.type, roadid = 1, fubenid = 1, dir = scene.zone.dir, pos = [0, 0] };
        Proxies.Init(me);
        Server.With(scene);
        Client.net.Model.conn.AddEventListener(Protocol.CMD.SceneDone, _ => Core.CallLater(() => then?.Invoke()));
        Proxies.scene.GoScene();
    }

    private static down.EventInfo Opponent(int name, int ship, int x) =>
        new() { id = 1_000_000 + name, foo = FooType.TYPE_NPC, fooId = name, shipresid = ship, x = x, power = 96 * name };

    private static List<down.EnterInfo> Fleets(int count) =>
    [
        .. Enumerable.Range(0, count).Select(static i => new down.EnterInfo
        {
            id = 10 + i, name = Names[i], campid = 1 + i % 2, power = 1840 + 1370 * i, dir = i % 2 == 0 ? -1 : 1, speed = 240,
            x = Here + ((int[])[620, -560, -260, 380, 60, -700, 760, -780, 300])[i], y = ((int[])[200, 400, 100, 500, 100, 200, 400, 500, 200])[i],
            teamres = [new() { id = 8 + 5 * i % 22 }],
        }),
    ];

    private static down.ActBossUpdate Boss(int x, int life, int lefttime = 0) => new()
    {
        id = 11, status = 1, fooId = 1, num = 2, life = life, lifemax = 3000, money = 100, currency = CurrencyType.TYPE_FEIQIAN,
        lefttime = lefttime, x = x, dir = 1, speed = 270,
    };

    private static List<down.Booty> Treasure(int kinds) =>
        [.. ((int[])[2101, 2401, 203, 2104, 3101, 2112, 503, 2201, 2115, 1003])[..kinds].Select(static (item, i) => new down.Booty { id = i + 1, itemsn = item, count = 3 - i % 3 })];
}
