using System.Numerics;
using Client.framework.components;
using Client.framework.events;
using Engine.input;
using Engine.scene;
using Engine.view;

namespace Tests.framework;

/// <summary>What stands on the sea, and the camera above it. A unit of the world is 100 pixels; 0, 0 lies at 960, 540.</summary>
public sealed class SeaComponentsTests : ClientTest
{
    private readonly List<string> told = [];
    private readonly MainCamera camera;

    public SeaComponentsTests() => camera = new SceneObject("camera").Add<MainCamera>();

    private Btn2D Ship(string name, int order)
    {
        var it = new SceneObject(name);
        it.Add(new Sprite { Order = order });
        it.Add(new TapBox { Size = new Vector2(2, 1) });
        var button = it.Add<Btn2D>();
        (button.mouseDown, button.mouseUp) = (() => told.Add(name + " down"), () => told.Add(name + " up"));
        return button;
    }

    [Fact]
    public void Of_two_ships_the_nearer_is_tapped_and_none_behind_a_window()
    {
        Ship("far", 1);
        Ship("near", 2).Object.Position = new Vector3(1, 0, 0);
        Ship("deep", 0);
        TapAt(new Vector2(1000, 540));
        TapAt(new Vector2(900, 540));
        Assert.Equal(["near down", "near up", "far down", "far up"], told);

        Client.framework.alerts.Alert.Show("启航吗?");
        Play(.2);
        TapAt(new Vector2(900, 540));
        Assert.Equal(4, told.Count);
    }

    [Fact]
    public void The_camera_comes_nearer_within_its_bounds_and_tells_of_changes_alone()
    {
        camera.AddEventListener(Event.CHANGED, _ => told.Add($"{camera.GetSacle():0.00}"));
        camera.ChangeOrthographicSize(-1);
        camera.ChangeOrthographicSize(9);
        camera.ChangeOrthographicSize(9);
        camera.ChangeOrthographicSizeScale(1);
        Assert.Equal(["0.63", "1.00"], told);
    }

    [Fact]
    public void It_follows_a_ship_softly_and_never_swings_past_it()
    {
        var ship = new SceneObject("ship") { Position = new Vector3(10, 0, 0) };
        camera.Object.Add<TargetCamera>().target = ship;
        var way = new List<float>();
        for (var i = 0; i < 60; i++)
        {
            Frame();
            way.Add(camera.Object.Position.X);
        }
        Assert.Equal(way.Order(), way);
        Assert.InRange(way[5], 3, 8);
        Assert.InRange(way[^1], 9.99f, 10);
    }
}
