using Client.boot;
using Client.data;
using Client.framework.gui;
using Client.world.business;
using Client.world.market;
using Client.world.minimap;
using Client.world.nearby;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Protocol;
using Protocol.codes;

namespace Tests.world.trade;

/// <summary>The windows of trade before a server that says what the harbour never would, or says it late.</summary>
public sealed class OddAnswersTests : PortTest
{
    public OddAnswersTests() => Enter(17);

    private static SceneObject Part(string path) => Panel.Front!.Find(path);
    private static string Says(string path) => Part(path).Get<Text>()!.Value;

    private void Open(Action show, object? answer = null)
    {
        if (answer is not null) Server.With(answer);
        show();
        Play(.3);
    }

    private static down.BuyInfo Goods(int id, int stock = 9, string opens = "") => new()
    {
        goodsid = id, num = stock, isOpen = true, currency = CurrencyType.TYPE_MONEY, hightype = opens.Length > 0 ? 1 : 0, opentime = opens, starttime = "20:00",
    };

    [Theory]
    [InlineData("2026-01-07", 9, "6日後有貨")]
    [InlineData("2026-01-01", 0, "20:00有貨")]
    [InlineData("2026-01-01", 9, null)]
    [InlineData("soon", 9, null)]
    public void Goods_that_come_at_a_set_time_say_when(string opens, int stock, string? says)
    {
        Open(Exchange.Show, new down.ExEnter { buyList = [Goods(37, stock, opens)] });
        Assert.Equal(says is null, Part("btnG/0").Active);
        Assert.Equal(says ?? "買入", Says("btnTxt/0"));
        Assert.False(Part("btnG/1").Active);
    }

    [Fact]
    public void Goods_come_at_the_servers_hour_and_say_so_by_the_players_clock()
    {
        var now = Proxies.date.GetServerNow();
        Proxies.date.Init((now - DateTime.UnixEpoch).Ticks * 100, 8);    // 13:00 here, 21:00 there
        Open(Exchange.Show, new down.ExEnter { buyList = [Goods(37, 0, $"{now:yyyy-MM-dd}"), Goods(33, 0, $"{now.AddDays(2):yyyy-MM-dd}")] });
        Assert.Equal(("12:00有貨", "12:00有貨"), (Says("btnTxt/0"), Says("btnTxt/1")));
    }

    [Fact]
    public void The_governors_line_stays_at_its_row_among_unknown_goods_and_too_many_rows()
    {
        var governed = Goods(61);
        governed.governor = new() { name = "Soto" };
        Open(Exchange.Show, new down.ExEnter { buyList = [Goods(999), governed, .. Enumerable.Repeat(Goods(37), 7)], shipList = [new() { shipid = 77 }] });
        Assert.Contains("Soto", Says("governorTxt"));
        Assert.Equal(Part("iconG/1").WorldPosition.Y, Part("governorTxt").WorldPosition.Y, .01);
        Assert.Equal("", Says("nameTxt/0"));
    }

    [Fact]
    public void A_late_answer_about_one_port_is_not_shown_under_the_name_of_the_next()
    {
        Open(Business.Show);
        Server.Answer(new down.EpCity());
        Play(.1);
        Pointer.Click(Part("ep/cityTabGroup/1"));
        Play(.1);
        var late = Server.Asked.Last(static packet => packet.cmd == CMD.EpCity);
        Pointer.Click(Part("ep/cityTabGroup/3"));
        Play(.1);
        Server.Answer(new down.EpCity { buyList = [Goods(26)] });
        Server.Answer(new down.EpCity { buyList = [Goods(60), Goods(33)] }, late);
        Play(.1);
        Assert.Equal(CityData.GetCityById(16)!.name, Says("ep/cityTitle"));
        Assert.Contains(GoodsData.GetGoodsById(26)!.name, Says("ep/names/0"));
        Assert.False(Part("ep/icon/1").Active || Part("ep/moneyIcon/0").Active);
    }

    [Fact]
    public void The_sell_guide_asks_once_a_second_when_no_time_is_left_and_reckons_with_the_present_fleet()
    {
        Proxies.ship.Init([new() { shipid = 1, speed = 600, cargo = new() { goodsid = 37, num = 1 } }], [1]);
        List<down.EpData> ports = [new() { cityid = 2, sum = -5 }, new() { cityid = 999 }];
        Server.With(new down.EgUpdate { datalist = ports });
        Open(Business.Show, new down.EgEnter { datalist = ports });
        var slow = Says("eg/txtListG/0/timeTxt");
        Proxies.ship.GetShip(1)!.speed *= 2;
        Play(3.2);
        Assert.Equal(3, Asked.Count(static cmd => cmd == CMD.EgUpdate));
        Assert.True(string.CompareOrdinal(Says("eg/txtListG/0/timeTxt"), slow) < 0);
        Assert.False(Part("eg/txtListG/1").Active);
    }

    [Fact]
    public void A_ports_card_stays_in_sight_when_no_time_is_left_and_closes_when_refused()
    {
        Open(MiniMap.Show);
        Open(static () => MinimapCityIntro.Init().Show(CityData.GetCityById(2)!), new down.EpCity { buyList = [Goods(15)] });
        Play(2.2);
        Assert.IsType<MinimapCityIntro>(Panel.Front);
        Assert.Equal(3, Asked.Count(static cmd => cmd == CMD.EpCity));
        Server.With(new down.EpCity(), Status.NoGoods);
        Play(1.2);
        Assert.IsType<MiniMap>(Panel.Front);
    }

    [Fact]
    public void Fleets_near_by_come_and_go_with_the_pushes()
    {
        static down.EnterInfo Fleet(int id, string name = "") => new() { id = id, name = name + id, campid = CampType.CAMP_N };
        string Listed() => string.Join(' ', Part("ship/view/content").Children.Where(static row => row.Active).Select(static row => row.Find("name")!.Get<Text>()!.Value));
        Open(NearBy.Show);
        Assert.Equal(("", 0), (Listed(), Part("ship/view/content").Rect!.Height));

        Server.Push(new down.SceneAoi { enter = [Fleet(1), Fleet(2), Fleet(3)] });
        Server.Push(new down.SceneAoi { enter = [Fleet(3, "renamed"), Fleet(4)], leave = [1, 2, 9] });
        Play(.1);
        Assert.Equal("<color=#FF0000>3</color> <color=#FF0000>4</color>", Listed());

        // The first leaves while a finger is down on it.
        var button = Part("ship/view/content").Children.First(static row => row.Active).Find("btn")!;
        foreach (var pressed in button.Behaviours.OfType<IPointerDown>()) pressed.PointerDown(default);
        Server.Push(new down.SceneAoi { leave = [3] });
        Play(.1);
        button.Get<Button>()!.PointerClick(default);
        Assert.Equal(3, Server.Asked.Select(static packet => packet.msg).OfType<up.SceneWatch>().Last().id);
    }
}
