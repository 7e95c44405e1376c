using System.Text.RegularExpressions;
using Client.boot;
using Client.data;
using Client.world;
using Client.world.sea;
using Client.world.sea.routes;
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

    [Fact]
    public void Sailing_times_come_from_the_table_and_from_the_straight_line_where_it_has_none()
    {
        Voyage.As(Ready.Trader);
        int Time(int city, int speed = 1200) => Proxies.map.GetCityDistanceTime(CityData.GetCityById(city)!, speed);
        Assert.Equal((16, 24, 0, 2), (Time(4), Time(13), Time(4, speed: 0), Time(1)));
        Assert.True(Time(43) > Time(41));
    }

    [Fact]
    public void FindCityPaths_measures_what_the_harbour_and_the_estimate_reckon_with()
    {
        var game = Voyage.As(Ready.Newcomer);
        var finder = new MapPathFinder();
        finder.SetPath(new MapAb().LoadMapPath(), Grid.Columns, Grid.Rows);
        var printed = new FindCityPaths(finder).str;
        var measured = Regex.Matches(printed, @"CITY_(\d+)=(\d+);").ToDictionary(static it => int.Parse(it.Groups[1].Value), static it => int.Parse(it.Groups[2].Value));
        foreach (var (port, steps) in CityDistance.distanceDict)
            Assert.True(Math.Abs(measured[port] - steps) <= 3 && steps == game.Get<TradeTables>().Voyages.Find(port)!.steps, printed);
    }
}
