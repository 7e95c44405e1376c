using Client.boot;
using Client.caribbean;
using Client.caribbean.bars;
using Client.framework;
using Client.framework.time;
using Client.net;
using Engine.scene;
using Harbour.caribbean.crafting;
using Harbour.folk;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.caribbean;

/// <summary>What the region's server may tell, and what manager, bars and chart make of it.</summary>
public sealed class CaribStateTests : VoyageTest
{
    private static CaribProxy Carib => Proxies.carib;

    private static SceneObject Bar(string path) => Core.mainUI!.Find(path);

    private static void Push(object record, ushort status = 0) => Model.conn.DispatchEvent(new RecvEvent(new ServerFrame(record.GetType().Name, record, status, 0)));

    [Fact]
    public void Pushes_without_a_snapshot_or_with_unknown_ports_do_no_harm()
    {
        var game = Voyage.As(Ready.Veteran);
        object[] pushes =
        [
            new down.CityOpened { updateCity = [new() { cityid = 99, status = 2 }, new() { cityid = 45, status = 2 }] }, new down.ActUpdateYY(),
            new down.TaskUpdateYY(), new down.SiegeEnd { cityid = 45, isOpened = true }, new down.YuanyangOpenUpdate { campid = 1 },
        ];
        foreach (var push in pushes) Push(push);
        Assert.True(Proxies.player.vo.caribIsOpen);

        game.LogsOut().LogsIn(game.Home.NewCaptain(Ready.Veteran, "哈瓦那"));
        Push(pushes[0], status: 1);
        Assert.Equal((ColonyStatus.Besieged, ColonyStatus.Wild), (Carib.GetCityStatus(45), Carib.GetCityStatus(46)));
        Push(pushes[0]);
        Assert.Equal((ColonyStatus.Founded, null), (Carib.GetCityStatus(45), Carib.GetCity(99)));
    }

    [Fact]
    public void Teams_supplies_and_holders_are_kept_current()
    {
        Voyage.As(Ready.Veteran, at: "哈瓦那");
        var team = new down.YuanyangTeam { id = 7, lefttime = 30 * 24 * 3600 };
        Carib.AddHelper(team, [1, 7]);
        Assert.Equal(30 * 24 * 3_600_000L, Carib.GetDeadline(team) - XTimer.GetTimer());
        Carib.RemoveHelper(8, Carib.data!.masterList2);
        Assert.Equal([1, 7], Carib.data.masterList2);

        foreach (var holders in (int[])[1, 2]) Carib.UpdateCaptainMaster(new() { upId = 3173, num = holders });
        Assert.Equal(2, Carib.GetCaptainMaster(3173)!.num);

        Carib.UpdateWuzi(30);
        Assert.Equal((-20, true, 30f), (Carib.UpdateWuzi(10), Bar("wuziui/bar").Active, Bar("wuziui/bar").Rect!.Width));
        Carib.UpdateWuzi(5);
        Assert.False(Bar("wuziui/bar").Active);
    }

    [Fact]
    public void The_bosss_drops_count_once_however_often_the_screen_comes_back()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那");
        down.ActUpdateYY Attack() => new() { id = 1, status = 1, lefttime = 100, showAct4BossUI = true, damage = long.MaxValue, attackAward = [new() { id = 2201, num = 3 }] };
        Push(Attack());
        game.Sees("活动正在进行").Sees("*3").Sees("剩余时间:00:01:3");

        game.Taps("爵位");
        Push(Attack());
        for (var i = 0; i < 2; i++) game.Taps("closeBtn").Sees("*6").Sees("剩余时间:00:01:3").Taps("爵位");
        game.Taps("closeBtn");
        CaribMainAwardShow.instance!.ClearShowItem();
        game.SeesNoMore("*6");

        Push(new down.ActUpdateYY { id = 1, status = 2 });
        game.SeesNoMore("活动正在进行", within: 2).SeesNoMore("伤害奖励");
    }

    [Fact]
    public void A_folded_bar_is_folded_at_the_next_visit()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那").Taps("expandBtn").SeesNoMore("佣兵");
        game.LogsOut().LogsIn(game.Home.NewCaptain(Ready.Veteran, "哈瓦那")).Sees("物资");
        var wasFolded = !game.Shows("佣兵");
        game.Taps("expandBtn").Plays(1);
        Assert.Equal((true, true, true), (wasFolded, game.CanTap("armyBtn"), game.CanTap("fishBtn")));
    }

    [Fact]
    public void The_chart_knows_founded_ports_follows_the_boss_and_sails_at_a_tap()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那").PutsToSea().Taps("地图").Sees("未知区域").Sees("布里奇顿").SeesNoMore("驱逐海盗");
        var boss = game.Element("minimapbg").Parent!.Find("boss/boss")!;
        foreach (var x in (int[])[70, 0])
        {
            Push(new down.Act4BossPosUpdate { x = x, y = x });
            Assert.Equal(x != 0, boss.Active);
        }
        game.Taps("items/road");
        Assert.Equal(42, Proxies.map.GetTargetCity()!.id);
        game.Taps("items/city3").Moors("皇家港");
        Assert.Contains(game.Told, static told => told.param is down.SceneAoi { enter.Count: > 0 });
    }
}
