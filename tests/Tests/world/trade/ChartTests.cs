using System.Numerics;
using Client.boot;
using Client.framework;
using Client.framework.gui;
using Client.world.minimap;
using Client.world.permits;
using Client.world.sea;
using Engine.input;
using Engine.ui;
using Engine.view;
using Harbour.net;
using Harbour.ready;
using Protocol;
using Tests.voyage;

namespace Tests.world.trade;

/// <summary>The mini-map and the permits, played against the harbour.</summary>
public sealed class ChartTests : VoyageTest
{
    /// <summary>The fleet is kept at the quay, so that its order can be read.</summary>
    private static Voyage AtTheChart()
    {
        var game = Voyage.As(Ready.Trader);
        game.Faults.Next(CMD.LeavePort, Faults.Kind.Refused, Status.Busy);
        Proxies.menu.ShowMap();
        return game.Sees("点击城市自动前往").Plays(.3);
    }

    private static IEnumerable<int> Route => Proxies.map.targetCitys.Select(static city => city.id);

    private static Vector2 OnChart(float x, float y) => Core.uiCamera.WorldToScreen(Panel.Front!.Find("minimapbg").ToWorld(new Vector2(x, y)));

    [Theory]
    [InlineData(330, -300, 77, 70, false)]
    [InlineData(150, -300, 35, 70, true)]
    [InlineData(520, -470, 121, 110, true)]
    [InlineData(200, -200, 46, 46, true)]     // land
    [InlineData(339, -390, 79, 91, false)]    // land, too, at the northern sea's shore
    public void A_tap_on_the_chart_orders_the_fleet_to_that_cell(float x, float y, int column, int row, bool byThePassage)
    {
        var game = AtTheChart();
        game.TapsAt(OnChart(x, y));
        Assert.Equal([column, row], Proxies.map.targetPoint);
        Assert.Equal(byThePassage ? [1] : [], Route);
        Assert.IsType<MiniMap>(Panel.Front);
    }

    [Fact]
    public void Who_pulls_at_the_chart_sails_nowhere()
    {
        var game = AtTheChart();
        Touches.Down(Touches.Mouse, OnChart(330, -300));
        Touches.Up(Touches.Mouse, OnChart(400, -300));
        game.Plays(.2);
        Assert.Null(Proxies.map.targetPoint);
    }

    [Fact]
    public void The_marker_stands_in_the_port_and_follows_the_fleet()
    {
        AtTheChart();
        var marker = Panel.Front!.Find("ship/ship");
        Assert.Equal(Panel.Front.Find("items/city2").WorldPosition, marker.WorldPosition);
        Proxies.map.SetCurrPos(125, 83);
        Proxies.map.SetCurrPos(0, 0);
        Assert.Equal(Panel.Front.Find("items/city4").WorldPosition, marker.WorldPosition);
    }

    [Fact]
    public void A_ports_card_sails_there_or_arrives_at_once()
    {
        var game = AtTheChart().Taps("items/city4").Sees("商人的港").Sees("交易价格将变动").Taps("航行前往");
        Assert.Equal([4], Route);
        Assert.Null(Panel.Front);

        Proxies.menu.ShowMap();
        game.Taps("伦敦").Sees("今日免费次数:3").Taps("立即到达").Until("the fleet lies in London", static () => Proxies.player.vo.zone!.cityid == 13);
        Assert.Null(Panel.Front);
    }

    [Fact]
    public void A_closed_ports_card_is_refused_at_once_and_under_sail()
    {
        var game = Voyage.As(Ready.Newcomer);
        Proxies.menu.ShowMap();
        game.Taps("卑尔根").Taps("立即到达").Sees("该城市尚未开放").SeesNoMore("该城市尚未开放").Taps("航行前往").Sees("该城市尚未开放");
        Assert.Empty(Route);
    }

    [Fact]
    public void The_fleets_near_by_are_those_that_the_sea_shows_and_none_after_an_instant_arrival()
    {
        var game = Voyage.As(Ready.Trader).PutsToSea();
        int Listed() => Panel.Front!.Find("ship/view/content").Children.Count(static row => row.Active);
        game.Until("a fleet is in sight", static () => Map._instance!.roleList.Count > 0, within: 120);
        Proxies.menu.ShowNearBy();
        game.Sees("选择");
        var atFirst = Listed();
        Assert.Equal(Map._instance!.roleList.Count, atFirst);
        Assert.All(Panel.Front!.Find("ship/view/content").Children.Where(static row => row.Active), static row => Assert.True(row.Find("icon/face")!.Active));
        game.Until("one has come or gone", () => Listed() != atFirst, within: 300);
        Assert.Equal(Map._instance.roleList.Count, Listed());

        game.ArrivesAt("伦敦").Moors("伦敦");
        Proxies.menu.ShowNearBy();
        game.Sees("附近没有其他船只");
    }

    [Fact]
    public void Permits_come_with_the_full_hour_up_to_the_maximum_and_beyond_it_for_gold()
    {
        var game = Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.snum = 25);
        var gold = game.Gold;
        SnumAddPanel.Show();
        game.Sees("25/30").Sees("剩余00:59:5").Waits(TimeSpan.FromMinutes(61)).Sees("28/30").Sees("剩余00:58:5").Waits(TimeSpan.FromHours(2)).Sees("30/30");
        game.Taps("购买").Sees("31/30").Waits(TimeSpan.FromHours(1)).Sees("31/30").AgreesWithHarbour();
        Assert.Equal(gold - 5, game.Gold);
    }

    [Fact]
    public void A_vips_permits_fill_up_beyond_everybodys_maximum()
    {
        const int Admiral = 10;
        var game = Voyage.As(Ready.Newcomer, prepare: static captain => (captain.State.vipLevel, captain.State.snum) = (Admiral, 30));
        SnumAddPanel.Show();
        game.Sees("30/35").Waits(TimeSpan.FromHours(9)).Sees("35/35").AgreesWithHarbour();
    }
}
