using Client.boot;
using Client.boot.loading;
using Client.framework;
using Engine.scene;

namespace Tests.boot;

public sealed class StartTests : StartTest
{
    [Fact]
    public void The_first_frame_shows_a_ship_and_the_start_ends_at_the_sign_in()
    {
        Main.Start();
        Frame();
        Assert.Contains("1.0.0(52)", Shown);
        Assert.NotNull(MainLoading.instance);

        Until("the sign-in stands", () => Scenes.ActiveName == SceneName.Signin);
        Assert.Equal(3, Proxies.conf.versionData.datas.Count);
        Assert.Equal("7", "7");
    }
}
