using Client.boot;
using Client.boot.plat;
using Client.boot.saves;
using Client.framework;
using Client.framework.gui;
using Client.state.events;
using Engine.device;
using Engine.scene;
using Engine.ui;
using Protocol;
using protobufdata;

namespace Tests.world;

public sealed class SetupTests : PortTest
{
    private static SceneObject Window => Panel.GetPanel("setup")!.Object;
    private static Slider Slider(int number) => Window.Find("slider" + number)!.Get<Slider>()!;
    private up.MySave[] Saved => [.. Server.Asked.Where(static packet => packet.cmd == CMD.MySave).Select(static packet => (up.MySave)packet.msg!)];

    private void Open()
    {
        Enter(2);
        Server.Asked.Clear();
        Proxies.menu.ShowSysSetup();
        Play(.2);
        Play(.3);
    }

    [Fact]
    public void Music_follows_the_finger_and_is_stored_soon_or_when_the_window_closes()
    {
        Open();
        float seen = -1;
        Proxies.map.AddEventListener(MapEvent.UPDATE_HORIZON, e => seen = ((MapEvent)e).f);
        (Slider(1).Value, Slider(2).Value, Slider(3).Value) = (12, 55, 37.9f);
        Play(.2);
        Assert.Equal((.12f, .379f, 0), (SoundPlayer.Current.MusicVolume, seen, Saved.Length));

        Play(1);
        var sent = Assert.Single(Saved);
        Assert.Equal((12, 55, 37), (sent.data1[6], sent.data1[7], sent.data1[12]));

        Slider(2).Value = 56;
        Tap(Window.Find("bg/closeBtn")!);
        Assert.Equal(56, Saved[1].data1[7]);
    }

    [Fact]
    public void Who_changes_nothing_sends_nothing()
    {
        Open();
        Tap(Window.Find("bg/closeBtn")!);
        Assert.Empty(Saved);
    }

    [Theory]
    [InlineData(Config.plat, 1)]
    [InlineData(PlatPlugins.GUEST_SIGN, 2)]
    public void Another_account_takes_one_question_and_a_guest_two(string kind, int questions)
    {
        var account = new RegVo { account = "anne", username = "anne", accountPlat = kind };
        AccountsFile.Write(new RegList { dReg = account });
        Open();
        Slider(1).Value = 33;
        Tap(Window.Find("btn0")!);
        for (var i = 0; i < questions; i++)
        {
            Assert.True(Proxies.scene.currScene != SceneName.Signin, $"It took {i} questions.");
            Play(.3);
            Tap(Panel.GetPanel("Alert")!.Object.Find("okBtn")!);
        }
        Assert.Equal(SceneName.Signin, Proxies.scene.currScene);
        // What was set a moment before goes out before the connection closes.
        Assert.Equal(33, Assert.Single(Saved).data1[6]);
    }
}
