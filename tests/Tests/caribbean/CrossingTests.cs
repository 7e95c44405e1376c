using Client.boot;
using Client.caribbean;
using Client.net;
using Engine.input;
using Engine.scene;
using Harbour.net;
using Harbour.ready;
using Harbour.state;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class CrossingTests : VoyageTest
{
    private static Voyage AtTheGate(Ready ready, bool overSockets = false, bool apart = true) => Voyage.As(
        ready, prepare: static captain => captain.State.zone = new down.Zone { type = 2, sceneid = 2, pos = [18, 94] },
        settings: it => it with { CaribbeanApart = apart }, overSockets: overSockets).IsAfloat();

    private static void Order(int place) => Proxies.map.GoTargetCity(Client.data.CityData.GetCityById(place)!);

    [Fact]
    public void The_paper_leads_the_veteran_to_a_sale_in_Havana_and_one_order_home()
    {
        var game = Voyage.As(Ready.Veteran, at: "里斯本");
        game.LogsInAgain(after: Wanted.FromLisbon(game.Time.GetUtcNow()) - game.Time.GetUtcNow());
        game.Taps("交易所").Buys(Wanted.Row, holds: 5).Taps("closeBtn");
        game.Taps("日报").Taps("实时需求").Sees("后城市交易信息将变动").Taps("citys/port").Sees("正在进入加勒比海域", within: 60).Moors("哈瓦那");
        game.Sees("佣兵").Sees("哈瓦那城主").SeesNoMore("舰队");
        Assert.Equal([43, 44, 53], Proxies.carib.data!.updateCity.Where(static port => port.status == ColonyStatus.Founded).Select(static port => port.cityid));

        game.Taps("交易所").Taps("卖出").Sees("加勒比额外获利").Taps("获利排名").Sees("今日贸易情况").Sees(Proxies.player.vo.name);
        Assert.True(game.LastTold<down.ExWatchYY>().ranklist.Count > 5);
        game.Presses(Key.Back).Taps("task/day").AgreesWithHarbour();
        Assert.Equal(903, game.LastTold<down.DailyTaskSubmitYY>().updateDailyTask!.id);

        game.PutsToSea().Taps("天梯").SailsTo("里斯本").Sees("舰队").SeesNoMore("佣兵").AgreesWithHarbour();
        Assert.Null(Proxies.carib.data);
        Assert.DoesNotContain(43, game.Harbours(static captain => captain.Seen.openCities));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Over_sockets_each_link_carries_its_own_and_comes_back_when_it_was_cut(bool apart)
    {
        var game = AtTheGate(Ready.Veteran, overSockets: true, apart);
        var (main, region) = (Model.conn.GetSocket()!, apart ? "carib" : "main");
        void Soon(string what, Func<bool> isSo) => game.Until(what, () => SpinWait.SpinUntil(isSo, 10), within: 60);
        void IsToldOver(string link)
        {
            var before = game.Logged(link + " recv: CampProfitUpdate");
            game.AtHarbour(static captain => captain.TellAsItIs(new down.CampProfitUpdate()));
            Soon("the push comes over " + link, () => game.Logged(link + " recv: CampProfitUpdate") > before);
        }
        void Cut(SocketService link)
        {
            game.Faults.Next(CMD.HeartBeat, Faults.Kind.ClosedSocket);
            link.Send(CMD.HeartBeat, new up.HeartBeat());
            Soon("the link is down", () => !link.IsConnected);
            link.Send(CMD.HeartBeat, new up.HeartBeat());
            Soon("the link is up again", () => link.IsConnected);
        }

        game.SailsTo("布里奇顿");
        Assert.Equal((1, 1, region), (game.Logged("main recv: ArriveYuanyang"), game.Logged(region + " recv: PlayYuanyang"), Model.conn.GetSocket()!.name));
        IsToldOver(region);
        foreach (var link in (SocketService[])[Model.conn.GetSocket()!, main])
        {
            Cut(link);
            game.Taps("交易所").Sees("需求货物").Taps("closeBtn");
            IsToldOver(region);
        }

        Order(42);
        game.Sees("正在进入欧洲海域", within: 120).Sees("舰队").IsAfloat();
        Assert.Same(main, Model.conn.GetSocket());
        IsToldOver("main");

        Order(41);
        game.Sees("佣兵").LogsOut().LogsIn().IsAfloat().Sees("舰队");
        IsToldOver("main");
        Assert.Equal(apart, game.Logged("create socket:carib") > 0);
    }

    [Fact]
    public async Task The_regions_port_has_no_web_service()
    {
        await using var harbour = await Harbour.HarbourHost.Start(Tests.harbour.TestPlayer.Harbour);
        using var web = new HttpClient();
        async Task<int> StatusAt(int? port) => (int)(await web.GetAsync($"http://{harbour.Host}:{port}/login")).StatusCode;
        Assert.NotEqual(404, await StatusAt(harbour.Port));
        Assert.Equal(404, await StatusAt(harbour.Get<Harbour.boot.Realms>().CaribbeanPort));
    }

    [Fact]
    public void Without_a_server_beyond_the_gate_nobody_is_let_through()
    {
        var game = AtTheGate(Ready.Veteran);
        (Proxies.player.vo.caribHost, Proxies.player.vo.caribPort) = ("", 0);
        Order(41);
        game.Sees("舰队无法前往").Taps("确定").IsAfloat().Sees("舰队");
    }

    [Fact]
    public void The_gate_turns_away_the_weak_and_at_night_everybody()
    {
        var game = AtTheGate(Ready.Newcomer);
        Order(41);
        game.Sees("造出6阶船或者贸易等级达到30才能进入").Sees("现在还不能出航");
        Assert.Equal(Status.LevelTooLow, game.Asks(new up.ArrivePort { cityid = 41 }).Status);

        game.Time.Advance(TimeSpan.FromHours(9));
        game.LogsOut().LogsIn(game.Home.NewCaptain(Ready.Veteran, at: "哈瓦那"));
        game.Time.Advance(TimeSpan.FromHours(5));
        game.Waits(TimeSpan.FromHours(5.2));
        Assert.False(Proxies.player.vo.caribIsOpen);
        game.Taps("交易所").Sees("需求货物").LogsInAgain().IsAfloat();
        Order(41);
        game.Sees("信风未起").Taps("知道了");
        Assert.Equal(Status.NotOpenNow, game.Asks(new up.ArrivePort { cityid = 41 }).Status);

        game.Waits(TimeSpan.FromHours(1));
        Order(41);
        game.Sees("佣兵");
    }

    [Theory]
    [InlineData(Faults.Kind.Refused)]
    [InlineData(Faults.Kind.NoAnswer)]
    public void An_entry_that_fails_is_asked_for_again(Faults.Kind fault)
    {
        var game = AtTheGate(Ready.Veteran);
        var (loads, greetings) = (0, 0);
        Scenes.Loaded += _ => loads++;
        Proxies.carib.AddEventListener(CaribProxy.ENTER_CARIB, _ => greetings++);
        game.Faults.Next(CMD.PlayYuanyang, fault, Status.Busy);
        Order(41);
        game.Sees("正在进入加勒比海域 100%").IsAfloat().Taps("地图").Sees("加 勒 比 海");
        Assert.Equal((2, 2, 1), (game.Asked.Count(static ask => ask.cmd == CMD.PlayYuanyang), loads, greetings));
    }

    [Fact]
    public void After_half_a_minute_the_way_back_is_offered()
    {
        var game = AtTheGate(Ready.Veteran);
        bool IsOffered()
        {
            game.Faults.Next(CMD.PlayYuanyang, Faults.Kind.NoAnswer);
            return game.Shows("迟迟联系不上");
        }
        Order(41);
        game.Until("it is offered", IsOffered, within: 35).Taps("继续等待").Until("it is offered again", IsOffered, within: 35)
            .Presses(Key.Back).Until("it is offered once more", IsOffered, within: 35).Taps("返回登录");
        game.Until("the sign-in is there", static () => Scenes.ActiveName == SceneName.Signin).SeesNoMore("正在进入");
    }

    [Fact]
    public void Only_a_founded_port_can_be_entered_and_it_lands_the_treasure()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那", prepare: static captain => captain.State.treasure.Add(new() { id = 1, itemsn = 2201, count = 3 }));
        ushort Arrive(string port)
        {
            game.AtHarbour(captain => captain.State.zone = Berth.Off(game.Home.Port(port)));
            return game.Asks(new up.ArrivePort { cityid = game.Home.Port(port).id }).Status;
        }
        Assert.Equal([Status.WrongPlace, Status.WrongPlace], [game.Asks(new up.ArriveNow { cityid = 2 }).Status, game.Asks(new up.ArriveNow { cityid = 44 }).Status]);
        Assert.Equal([159, 159, 0], [Arrive("韦拉克鲁斯"), Arrive("拿骚"), Arrive("皇家港")]);
        Assert.Empty(game.Harbours(static captain => captain.Seen.treasure));
    }

    [Fact]
    public void Who_logs_out_there_comes_back_before_the_gate_under_the_bars_of_Europe()
    {
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那").Sees("佣兵");
        Proxies.carib.UpdateAct(new down.ActUpdateYY { id = 1, status = 1 });
        game.LogsOut();
        Assert.Equal((null, null, false), (Proxies.carib.data, Proxies.carib.actData, Proxies.carib.isServerOk));
        game.LogsIn().IsAfloat().Sees("舰队").SeesNoMore("佣兵");
        Assert.Equal((18, 94), game.Cell);
    }
}
