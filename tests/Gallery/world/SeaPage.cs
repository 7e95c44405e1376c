using Client.boot;
using Client.data;
using Client.framework;
using Client.net;
using Client.state.events;
using Client.world.sea;
using Client.world.sea.places;
using Gallery.harbour;
using Harbour.battle.sea;
using Harbour.ready;
using Harbour.world.sea;
using Protocol;
using Protocol.codes;

namespace Gallery.world;

/// <summary>The three seas, with the harbour's own fleets on them. Everything can be tapped.</summary>
public sealed class SeaPage : HarbourPage
{
    [Case] public void The_north_off_Copenhagen() => Sail(Ready.Trader, CampType.CAMP_N, (113, 64), to: "但泽");
    [Case] public void The_west_off_Constantinople() => Sail(Ready.Veteran, CampType.CAMP_W, (236, 140), to: "君士坦丁堡");
    [Case] public void At_the_gate_of_the_Caribbean() => Sail(Ready.Veteran, CampType.CAMP_W, (26, 90));
    [Case] public void Before_the_strait_in_the_north() => Sail(Ready.Trader, CampType.CAMP_N, (70, 86));
    [Case] public void Before_the_strait_in_the_west() => Sail(Ready.Trader, CampType.CAMP_W, (20, 20));

    [Case]
    public void A_first_boat_leaves_Bremen() =>
        Sail(Ready.Newcomer, CampType.CAMP_N, (69, 77), horizon: 0, then: static () => Proxies.map.GoTargetPoint(84, 72, CampType.CAMP_N));

    [Case]
    public void The_Caribbean_off_Port_Royal() => Sail(Ready.Veteran, CampType.CAMP_W, (16, 100), then: () =>
    {
        foreach (var (port, status) in ((int, int)[])[(44, ColonyStatus.Founded), (51, ColonyStatus.Besieged)])
            (Proxies.carib.data ??= new()).updateCity.Add(new down.YuanyangCity { cityid = port, status = status });
        // No log-in begins there.
        var zone = Proxies.player.vo.zone = At(CampType.CAMP_CARIB, (156, 116));
        Home.With(Proxies.conf.roleid, captain => captain.State.zone = zone);
        Scenes.Load(SceneName.Map);
        Proxies.map.GoTargetPoint(190, 130, CampType.CAMP_CARIB);
    });

    [Case]
    public void States_and_honours() => Sail(Ready.Trader, CampType.CAMP_W, (30, 80), then: () => Meet(
        Fleet(0, 14, 74, it => (it.type, it.sos) = (AOIType.TYPE_FIGHT, SosType.SOSING)),
        Fleet(1, 28, 69, it => (it.type, it.titleId) = (AOIType.TYPE_WATCH, 7)),
        Fleet(2, 18, 90, it => (it.type, it.isWendrake, it.titleId) = (AOIType.TYPE_DIAOBAO, WendrakeType.WENDRAKE, 3)),
        Fleet(3, 40, 90, it => (it.name, it.teamres[0].id) = ("菲歐娜·斯威夫特·馮·霍恩海姆", 30))));

    /// <summary>As soon as two of the harbour's own folk are on the screen.</summary>
    [Case]
    public void A_friend_is_attacked() => Sail(Ready.Trader, CampType.CAMP_N, (72, 80), then: AttackAFriend);

    [Case]
    public void Booty_waits_to_be_landed() => Sail(Ready.Trader, CampType.CAMP_N, (72, 82), then: () =>
    {
        Proxies.player.vo.treasure.Add(new down.Booty());
        _ = new TreasureTips();
    });

    /// <summary>Sign and hint of the sea lie below the yard, and the news keep off what there is to read.</summary>
    [Case]
    public void The_yard_is_open() => Sail(Ready.Trader, CampType.CAMP_N, (72, 82), then: static () =>
    {
        Proxies.player.vo.treasure.Add(new down.Booty());
        _ = new TreasureTips();
        Proxies.map.GoTargetPoint(60, 60, CampType.CAMP_N);
        Proxies.menu.ShowFactory();
        Proxies.notice.DispatchEvent(new NoticeEvent(NoticeEvent.NOTICE) { notice = "菲歐娜·斯威夫特在君士坦丁堡賣出了滿滿五船琥珀，全城的鐘都響了。" });
    });

    /// <summary>The bench measures this one.</summary>
    [Case]
    public void Twelve_fleets_of_five() => Sail(Ready.Trader, CampType.CAMP_W, (30, 80), then: () =>
    {
        Map._instance!.RemoveAllPlayer();
        Map._instance.ListenAllPlayer();
        down.EnterInfo[] fleets = [.. Enumerable.Range(0, 12).Select(static i => Fleet(i, 6 + i % 4 * 11, 68 + i / 4 * 9))];
        Meet(fleets);
        Push(new down.SceneLineUp { linelist = [.. fleets.Select(static it => new down.SceneLineUp.LineInfo { id = it.id, line = Rounds(it) })] });
    });

    private void Sail(Ready ready, int sea, (int X, int Y) cell, string? to = null, int horizon = 100, Action? then = null)
    {
        var roleid = Home.NewCaptain(ready, camp: sea);
        Home.With(roleid, captain => captain.State.zone = At(sea, cell));
        LogIn(roleid, () => Afloat(() =>
        {
            Proxies.save.horizon = horizon;
            Proxies.map.UpdateHorizon(horizon / 100f);
            if (to is not null) Proxies.map.GoTargetCity(CityData.GetCityById(Home.Port(to).id)!);
            then?.Invoke();
        }));
    }

    private void AttackAFriend() => Home.With(Proxies.conf.roleid, captain =>
    {
        var folk = Home.Get<OpenSea>().PassingBy(captain).ConvertAll(static fleet => fleet.Who);
        if (folk.Find(one => one.Camp == captain.Camp) is not { } friend || folk.Find(one => one.Camp != captain.Camp) is not { } foe) Core.CallLater(AttackAFriend);
        else Home.Get<Skirmishes>().Begin(foe, friend);
    });

    private static void Afloat(Action then)
    {
        if (Map._instance?.player is null) Core.CallLater(() => Afloat(then));
        else then();
    }

    private static down.Zone At(int sea, (int X, int Y) cell) => new() { type = ZoneType.ZONE_TYPE_SEA, sceneid = sea, pos = [cell.X, cell.Y] };

    private static down.EnterInfo Fleet(int number, int x, int y, Action<down.EnterInfo>? change = null)
    {
        string[] names = ["席爾瓦", "林海生", "卡塔琳娜·索托", "漢斯·莫爾"];
        var info = new down.EnterInfo
        {
            id = 5000 + number, name = names[number % names.Length], campid = 1 + number % 2, power = 2400 + 1370 * number, x = x, y = y, speed = 140,
            teamres = [.. Enumerable.Range(0, 5).Select(ship => new down.EnterInfo.TeamRes { id = 1 + (number * 5 + ship) % 29, shipid = ship })],
        };
        change?.Invoke(info);
        return info;
    }

    private static List<down.Pos> Rounds(down.EnterInfo from) =>
        [.. Enumerable.Range(1, 200).Select(i => new down.Pos { x = from.x + (i % 4 is 1 or 2 ? 14 : 0), y = from.y + (i % 4 >= 2 ? 6 : 0) })];

    private static void Meet(params down.EnterInfo[] fleets) => Push(new down.SceneAoi { enter = [.. fleets] });
    private static void Push(object record) => Model.conn.DispatchEvent(new RecvEvent(new ServerFrame(record.GetType().Name, record, Status.OK, 0)));
}
