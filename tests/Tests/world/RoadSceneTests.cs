using System.Numerics;
using Client.boot;
using Client.framework;
using Client.state.events;
using Client.world.passage;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Gallery.world;
using Protocol;
using Tests.engine;

namespace Tests.world;

/// <summary>The scene and its overlays with a server that says what the test likes.</summary>
public sealed class RoadSceneTests : EngineTest
{
    private readonly RoadPage page = new();

    public RoadSceneTests() => page.Prepare(Time);

    private static Road Scene => Scenes.Find("Road")!.Get<Road>()!;
    private static SceneObject Overlay => Core.uiCanvas.gameObject.Children[0];
    private static string Reads(string path) => Overlay.Find(path)!.Get<Text>()!.Value;

    private void Open(Action<RoadPage> state)
    {
        state(page);
        Play(.3);
    }

    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(3440, 800)]
    [InlineData(1000, 1200)]
    public void The_sea_fills_the_window_wherever_the_camera_stands(int width, int height)
    {
        Open(static it => it.On_the_way_west());
        Screen.Resize(width, height);
        var camera = Scenes.Find("MainCamera")!.Get<RoadCamera>()!;
        camera.target = null;
        for (var x = -10f; x < 170; x += 3.1f)
        {
            camera.LookPos(x);
            Play(.1);
            var view = camera.cameraItem.View;
            var tiles = Scenes.Find("RoadBg")!.GetBelow<Sprite>().Select(static it => it.Bounds.Around(it.Object.WorldMatrix)).OrderBy(static it => it.X).ToList();
            Assert.True(view.X > -.001f && view.Right < 150.001f, $"looks past an end at {x}");
            Assert.True(tiles[0].X <= view.X && tiles[^1].Right >= view.Right && tiles[0].Height >= view.Height - .001f, $"bare at {x}");
            Assert.All(tiles.Zip(tiles.Skip(1)), static pair => Assert.True(pair.First.Right >= pair.Second.X));
        }
    }

    [Fact]
    public void Other_fleets_may_be_told_of_before_the_own_one()
    {
        page.On_the_way_west();
        page.Server.With(new down.SceneDone(), Status.Busy);
        Play(.3);
        Assert.Null(Scene.player);
        Assert.Equal(["role_10", "role_11", "role_12"], Scenes.Find("ship")!.Children.Select(static it => it.Name));
    }

    [Fact]
    public void What_makes_no_sense_is_skipped_and_the_crossing_goes_on()
    {
        Open(static it => it.On_the_way_west());
        static down.EnterInfo Fleet(int id, int x = 100, int dir = 1, int ship = 1) => new() { id = id, x = x, dir = dir, teamres = ship == 0 ? [] : [new() { id = ship }] };
        page.Server.Push(new down.SceneAoi { enter = [Fleet(50, x: 15001), Fleet(51, dir: 0), Fleet(52, ship: 0), Fleet(53, ship: 99), Fleet(54), Fleet(54), Fleet(55)], leave = [55, 56] });
        page.Server.Push(new down.RoadEvent());
        page.Server.Push(new down.RoadEvent { group = Fleet(57) });
        page.Server.Push(new down.RoadEvent { group = Fleet(1, dir: 0) });
        page.Server.Push(new down.EventEnd { id = 58 });
        var before = Scene.player!.x;
        Play(1);

        Assert.Equal(["role_54"], Scenes.Find("ship")!.Children.Select(static it => it.Name).Where(static name => name.StartsWith("role_5")));
        Assert.Equal(before + 3, Scene.player.x, .15f);
    }

    [Theory]
    [InlineData(1, 3, "33.33%", 151.67f)]
    [InlineData(5, 0, "0.00%", 0)]
    public void The_boss_shows_its_life_and_its_marker_sails_to_the_end(int life, int lifemax, string share, float bar)
    {
        Open(static it => it.On_the_way_west());
        page.Server.Push(new down.ActBossUpdate { id = 11, fooId = 1, life = life, lifemax = lifemax, x = 4500, dir = 1, speed = 2000 });
        Play(.1);
        Assert.Equal(share, Reads("bossUI/lifeTxt"));
        Assert.Equal(bar, Overlay.Find("bossUI/hp")!.Rect!.Width, .01f);
        Assert.InRange(Overlay.Find("boss")!.Position.X, -214.5f, -195);
        Play(5);
        Assert.Equal(536, Overlay.Find("boss")!.Position.X, .01f);
    }

    [Fact]
    public void The_hunt_ends_by_the_servers_time_of_day_and_a_sunken_boss_is_counted_back()
    {
        Open(static it => it.On_the_way_west());
        Proxies.date.Init(new DateTimeOffset(2026, 1, 5, 5, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds() * 1_000_000_000, serverTimezone: 8);
        page.Server.Push(new down.ActBossUpdate { id = 11, fooId = 1, x = -1, lefttime = 90 });
        Play(3.5);
        Assert.False(Overlay.Find("boss")!.Active);
        Assert.StartsWith("87", Reads("bossUI/bossTxt"));
        Assert.Contains("00:59:5", Reads("bossUI/timeTxt"));
    }

    [Fact]
    public void Booty_flies_in_before_it_counts()
    {
        Open(static it => it.A_voyage_begins());
        page.Server.With(new down.MoveStart { x = 5500, rawTreasure = [new() { itemsn = 2101, count = 4 }, new() { itemsn = 2102, count = 5 }, new() { itemsn = 2103, count = 2 }] });
        Proxies.fight.fubenBootyItem = [new() { itemsn = 2102, count = 3 }, new() { itemsn = 2103, count = 2 }];
        Proxies.fight.DispatchEvent(FightEvent.FIGHT_CLOSE);
        static IEnumerable<string> Counts() => Overlay.Find("body/view/content/txtGroup")!.Children.Select(static it => it.Active ? it.Get<Text>()!.Value : "");

        Play(.75);
        Assert.Equal(["4", "2", ""], Counts());
        var goal = Overlay.Find("body/view/content/iconGroup/1")!.WorldMatrix.Translation;
        Assert.InRange(Vector2.Distance(Core.aniCanvas.gameObject.Find("我飞")!.WorldMatrix.Translation, goal), 0, .4f);
        Play(.5);
        Assert.Equal(["4", "5", "2"], Counts());
        Assert.Null(Core.aniCanvas.gameObject.Find("我飞"));
    }
}
