using System.Text.RegularExpressions;
using Client.boot;
using Client.data;
using Client.world.sea;
using Client.world.sea.routes;
using Engine.scene;
using Harbour.ready;
using Harbour.world;
using Protocol.codes;
using Protocol.sea;
using Tests.voyage;

namespace Tests.world.sea;

public sealed class OrderTests : VoyageTest
{
    [Theory]
    [InlineData(1, 4, "")]
    [InlineData(1, 13, "1")]
    [InlineData(1, 43, "41 1")]
    [InlineData(2, 43, "41")]
    [InlineData(3, 13, "42")]
    [InlineData(3, 2, "12 42")]
    public void Ports_and_points_of_another_sea_are_reached_by_the_same_waypoints(int sea, int port, string waypoints)
    {
        Voyage.As(Ready.Veteran);
        var (map, city) = (Proxies.map, CityData.GetCityById(port)!);
        Proxies.player.vo.zone = new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = sea };
        map.GoTargetPoint(9, 9, city.campid);
        Assert.Equal((waypoints, "9 9"), (string.Join(' ', map.targetCitys.Select(static it => it.id)), string.Join(' ', map.targetPoint!)));
        map.GoTargetCity(city);
        Assert.Equal($"{port} {waypoints}".Trim(), string.Join(' ', map.targetCitys.Select(static it => it.id)));
        Assert.Null(map.targetPoint);
    }

    [Fact]
    public void A_point_on_the_other_seas_land_leads_through_the_passage_and_on_to_that_coast()
    {
        var game = Voyage.As(Ready.Veteran);
        Proxies.map.GoTargetPoint(90, 100, CampType.CAMP_W);   // the water next to it is the Baltic's
        game.Until("the fleet is in the west", static () => Proxies.player.vo.zone is { sceneid: CampType.CAMP_W, type: ZoneType.ZONE_TYPE_SEA }, within: 90);
        game.IsAfloat().ComesToRest();
        Assert.InRange(game.Cell.X, 40, 50);
    }

    [Fact]
    public void What_is_ordered_in_the_passage_is_sailed_at_its_end()
    {
        var game = Voyage.As(Ready.Veteran).EntersPassage();
        Proxies.map.GoTargetPoint(12, 26, CampType.CAMP_W);
        game.Until("the fleet is there", () => Scenes.ActiveName == SceneName.Map && game.Cell == (12, 26), within: 90);
        game.EntersPassage(westward: false).SailsTo("伦敦");
    }

    [Fact]
    public void What_is_ordered_during_a_battle_is_sailed_after_it()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.Fleet.Queue.First().cargo = new() { goodsid = 5, num = 20 },
            settings: static harbour => harbour with { Raid = 200 }).PutsToSea();
        game.SetsCourse("但泽").EntersBattle().Plays(3).SetsCourse("哥本哈根").FightsItOut().Sees("目的地:哥本哈根").Moors("哥本哈根");
    }

    [Fact]
    public void What_is_given_up_during_a_battle_takes_nobody_out_to_sea()
    {
        var game = Voyage.As(Ready.Veteran, at: "但泽").Taps("campFightBtn").Taps("排名赛").Taps("dareTopBtn").FightsItOut().Taps("watchBtn");
        game.EntersBattle().SetsCourse("不来梅").ArrivesAt("哥本哈根").FightsItOut().Plays(5);
        Assert.Equal(ZoneType.ZONE_TYPE_CITY, Proxies.player.vo.zone!.type);
    }

    [Fact]
    public void The_own_port_and_a_closed_one_give_no_order_and_a_log_out_drops_one()
    {
        var game = Voyage.As(Ready.Newcomer);
        Proxies.player.vo.openCities.Remove(11);
        Proxies.map.GoTargetCity(CityData.GetCityById(2)!);
        game.Sees("你已经位于该城市了");
        Proxies.map.GoTargetCity(CityData.GetCityById(11)!);
        game.Sees("该城市尚未开放");
        Assert.Empty(Proxies.map.targetCitys);

        Proxies.map.GoTargetPoint(80, 60, CampType.CAMP_N);
        game.LogsOut();
        Assert.Null(Proxies.map.targetPoint);
    }

    [Theory]
    [InlineData("但泽", "不来梅 特隆赫姆 斯德哥尔摩 圣彼得堡 哥本哈根")]
    [InlineData("里斯本", "那不勒斯 君士坦丁堡 法马古斯塔 巴塞罗那 伦敦")]
    [InlineData("伦敦", "里加 威尼斯 卑尔根 里斯本 赫尔辛基 马赛 雷瓦尔 里窝那 不来梅 伦敦")]   // through the passage
    public void A_voyage_takes_as_long_as_was_announced(string from, string ports)
    {
        var game = Voyage.As(Ready.Veteran, at: from);
        foreach (var port in ports.Split(' '))
        {
            var city = CityData.GetCityById(game.Home.Port(port).id)!;
            int Announced() => Proxies.map.GetCityDistanceTime(city, Proxies.ship.GetSpeed());
            var (whole, began) = (Announced(), game.Time.GetUtcNow());
            Proxies.map.GoTargetCity(city);
            // Asked on the way, it is what is left.
            game.IsAfloat().Plays(2);
            var (rest, asked) = (Announced(), game.Time.GetUtcNow());
            game.Moors(port);
            Assert.InRange((game.Time.GetUtcNow() - began).TotalSeconds / whole, .9, 1.1);
            Assert.InRange((game.Time.GetUtcNow() - asked).TotalSeconds / rest, .9, 1.1);
        }
    }

    [Fact]
    public void A_way_to_the_Caribbean_is_measured_through_its_gates()
    {
        Voyage.As(Ready.Trader);
        int Time(int city, int speed = 1200) => Proxies.map.GetCityDistanceTime(CityData.GetCityById(city)!, speed);
        Assert.True(Time(43) > Time(41) && Time(41) > Time(12));
        Assert.Equal(0, Time(43, speed: 0));
    }

    [Fact]
    public void FindCityPaths_measures_what_the_harbour_reckons_with()
    {
        var game = Voyage.As(Ready.Newcomer);
        var finder = new MapPathFinder();
        finder.SetPath(new MapAb().LoadMapPath(), Grid.Columns, Grid.Rows);
        var printed = new FindCityPaths(finder).str;
        var measured = Regex.Matches(printed, @"CITY_(\d+)=(\d+);").ToDictionary(static it => int.Parse(it.Groups[1].Value), static it => int.Parse(it.Groups[2].Value));
        Assert.All(game.Get<TradeTables>().Voyages.Where(static port => CityData.GetCityById(port.city)!.campid != CampType.CAMP_CARIB),
            port => Assert.True(Math.Abs(measured[port.city] - port.steps) <= 3, printed));
    }
}
