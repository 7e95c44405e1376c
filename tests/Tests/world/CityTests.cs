using Client.boot;
using Client.data;
using Client.framework.text;
using Client.state.events;
using Client.world.port;
using Engine.device;
using Engine.scene;
using Engine.ui;
using Protocol;
using Protocol.codes;
using Tests.engine;

namespace Tests.world;

public sealed class CityTests : PortTest
{
    private const int Bremen = 2, Bergen = 3, London = 13, Havana = 43;

    private static string PortName(int port) => CityData.GetCityById(port)!.name;

    [Fact]
    public void Every_port_opens_at_every_hour()
    {
        foreach (var port in CityData.cityList.Where(static city => city.bgresid.Length > 0))
            foreach (var hour in (double[])[5.9, 8, 13, 18.5, 20, 23])
            {
                Enter(port.id, hour);
                Assert.Equal("", Complaints);
                Assert.Equal(port.name, Name);
                Assert.All(At("townCanvas").GetBelow<Lit>().Where(static part => part.Part.Length > 0 && part.Object.Get<Image>() is not null),
                    part => Assert.NotNull(part.Object.Get<Image>()!.Picture));
            }
    }

    [Fact]
    public void Whatever_the_flagship_is_she_lies_at_the_quay()
    {
        Enter(Bremen);
        foreach (var ship in ShipData.shipList)
        {
            Proxies.ship.shiplist[0].id = ship.id;
            Play(2.1);
            Assert.Equal($"moored_{ship.id}", At("townCanvas/cityBg1/view/berth/own/ship").GetBelow<Image>().Single().Picture?.Name);
        }
    }

    [Fact]
    public void From_port_to_port_only_what_differs_is_made_anew()
    {
        Enter(Bremen);
        Client.boot.feedback.Bao.Show();
        Play(.3);
        var (bar, town) = (Bar, At("townCanvas/cityBg1"));

        Sail(Bergen);
        Assert.Equal((bar, PortName(Bergen), 0), (Bar, Name, Client.framework.gui.Panel.GetLivePanels().Count));
        Assert.True(town.Active);

        Sail(London);
        Play(.1);
        Assert.NotEqual(bar, Bar);
        Assert.Equal((PortName(London), false, true), (Name, town.Active, At("townCanvas/cityBg2").Active));

        Sail(Bremen);
        Play(.1);
        Assert.Equal((true, false), (town.Active, At("townCanvas/cityBg2").Active));
    }

    [Fact]
    public void A_captain_puts_to_sea_by_the_red_button_and_by_a_chosen_route()
    {
        Enter(Bremen);
        Server.With(new down.LeavePort(), status: 32);
        Tap(Bar.Find("btn2")!);
        Assert.Equal((SceneName.City, 1), (Scenes.ActiveName, Asked.Count(static cmd => cmd == CMD.LeavePort)));

        Server.With(new down.LeavePort { zone = new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = 1 } });
        Proxies.map.DispatchEvent(new MapEvent(MapEvent.GO_CITY));
        Frame();
        Assert.Equal((SceneName.Map, ZoneType.ZONE_TYPE_SEA), (Proxies.scene.currScene, Proxies.player.vo.zone!.type));
    }

    [Fact]
    public void A_port_that_was_left_hears_nothing_more()
    {
        Enter(Bremen);
        Scenes.Load(SceneName.Map);
        Proxies.map.DispatchEvent(new MapEvent(MapEvent.GO_CITY));
        Assert.DoesNotContain(CMD.LeavePort, Asked);
    }

    [Fact]
    public void A_guided_voyage_ends_in_the_market_once()
    {
        Enter(Bremen);
        Proxies.map.autoOpenExchange = true;
        At("City").Active = false;
        At("City").Active = true;
        Assert.False(Proxies.map.autoOpenExchange);
    }

    [Fact]
    public void The_Caribbean_names_its_governors()
    {
        Enter(Havana);
        var (office, none) = (Txt.Format(C.c("{0}城主"), PortName(Havana)), C.c("无"));
        string[] Plate() => [.. new[] { "cityNameTxt", "gNameTxt", "serverTxt" }.Select(static name => Bar.Find(name)!.Get<Text>()!.Value)];
        Assert.Equal([office, none, none], Plate());
        Assert.False(Bar.Find("titleName")!.Active);

        (Proxies.carib.data ??= new()).updateCity.Add(new down.YuanyangCity { cityid = Havana });
        Proxies.carib.UpdateCity([new down.YuanyangCity { cityid = Havana, governor = new down.UserBrief { name = "索托", server = "一区", titleId = 5 } }]);
        Assert.Equal([office, "索托", "一区"], Plate());
        Assert.True(Bar.Find("titleName")!.Active);
        Assert.Equal(SoundType.m19, SoundPlayer.Current.Music);
    }

    [Theory]
    [InlineData(1, 23, "night", "night")]
    [InlineData(5.6, 6.2, "night", "morning")]
    [InlineData(6.3, 9.4, "morning", "morning")]
    [InlineData(12, 16, "noon", "noon")]
    [InlineData(16.8, 17.4, "noon", "evening")]
    [InlineData(19.8, 20.4, "evening", "night")]
    public void Light_follows_the_hour(double from, double to, string now, string next)
    {
        var (first, last) = (Daylight.At(TimeSpan.FromHours(from)), Daylight.At(TimeSpan.FromHours(to)));
        Assert.Equal((now, next, now, next), (first.Hour, first.Next, last.Hour, last.Next));
        Assert.Equal(now != next, last.Share > first.Share);
    }

    [Fact]
    public void The_town_takes_the_next_light_while_a_captain_stays()
    {
        Enter(Bremen, hour: 16.7);
        var town = At("townCanvas/cityBg1/view/town").Get<Image>()!;
        Assert.Equal("cityBg1_noon", town.Picture!.Name);
        Time.Advance(TimeSpan.FromHours(1));
        Play(3);
        Assert.Equal("cityBg1_evening", town.Picture!.Name);
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(2560, 1080)]
    [InlineData(1000, 1000)]
    [InlineData(800, 1280)]
    public void Places_stay_in_the_window(int width, int height)
    {
        Enter(Havana);
        Engine.view.Screen.Resize(width, height);
        foreach (var number in Enumerable.Range(1, 5))
        {
            var place = Bar.Find("btn" + number)!;
            var pixels = place.Rect!.Area.Around(place.WorldMatrix * Client.framework.Core.uiCamera.ToPixels);
            Assert.True(pixels.X >= 0 && pixels.Y >= 0 && pixels.Right <= width && pixels.Top <= height, $"{place.Name} is cut off: {pixels}");
        }
    }

    [Fact]
    public void A_quiet_port_leaves_no_garbage()
    {
        Enter(Bremen);
        var painter = new NoPainter();
        void Draw(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                Frame();
                Engine.view.Painting.Draw(painter);
            }
        }
        Play(4);
        Draw(3);
        Assert.InRange(Garbage.Of(() => Draw(100)), 0, 1000);   // the gulls take a new heading now and then
    }
}
