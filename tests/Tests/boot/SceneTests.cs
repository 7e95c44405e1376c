using Client.boot;
using Engine.scene;
using Tests.framework;

namespace Tests.boot;

/// <summary>Which scene the player's place calls for.</summary>
public sealed class SceneTests : ClientTest
{
    [Theory]
    [InlineData(1, SceneName.City, SceneName.City)]
    [InlineData(2, SceneName.Map, SceneName.Map)]
    [InlineData(3, SceneName.Road, SceneName.Road)]
    [InlineData(4, SceneName.Road, SceneName.Road)]
    [InlineData(5, SceneName.Map, SceneName.City)]      // a fight leaves the scene as it is
    [InlineData(11, SceneName.Map, SceneName.City)]
    public void From_the_sign_in_and_from_a_port(int zone, string fromSignIn, string fromPort)
    {
        Assert.Equal((fromSignIn, fromPort), (From(SceneName.Signin, zone), From(SceneName.City, zone)));
    }

    [Fact]
    public void From_port_to_port_the_scene_stays_and_the_Caribbean_is_entered_through_its_own()
    {
        From(SceneName.Map, 1);
        Play(.3);
        var loads = 0;
        Scenes.Loaded += _ => loads++;
        Proxies.player.ChangeZone(new down.Zone { type = 1 });
        Play(.3);
        Assert.Equal(0, loads);
        Proxies.player.vo.zone!.sceneid = 1;
        Proxies.player.ChangeZone(new down.Zone { type = 2, sceneid = 3 });
        Assert.Equal(SceneName.CaribLoading, Proxies.scene.currScene);
    }

    private static string From(string scene, int zone)
    {
        Proxies.player.vo.zone = new down.Zone { type = zone };
        Proxies.scene.LoadScene(scene);
        Proxies.scene.GoScene();
        return Proxies.scene.currScene;
    }
}
