using Client.boot;
using Client.framework.gui;
using Client.net;
using Client.state.events;
using Engine.scene;
using Engine.ui;
using Protocol;
using Tests.signin;

namespace Tests.world;

/// <summary>Out of the port through the settings, and in again, against the harbour.</summary>
public sealed class AnotherAccountTests : SigninTest
{
    [Fact]
    public void Two_players_on_one_machine_find_only_their_own()
    {
        Start();
        Register();
        UntilIn(Name);
        BeginIn(camp: 1);
        var anne = (Proxies.player.vo.name, Town);
        OpenSettings().Find("slider1")!.Get<Slider>()!.Value = 12;
        LeaveThroughSettings();

        SignOut();
        Register("otto_brandt", "copper-1671");
        UntilIn("otto_brandt");
        BeginIn(camp: 2);
        Assert.NotEqual(anne, (Proxies.player.vo.name, Town));
        Assert.Equal(50, OpenSettings().Find("slider1")!.Get<Slider>()!.Value);

        var told = 0;
        Proxies.player.AddEventListener(PlayerEvent.HINT_UPDATE, _ => told++);
        Model.conn.DispatchEvent(new RecvEvent(CMD.HintUpdate, new down.HintUpdate(), 0, 0));
        Assert.Equal(1, told);
        LeaveThroughSettings();

        SignOut();
        LogIn();
        UntilIn(Name);
        Tap("btnStart");
        UntilInPort();
        Assert.Equal(anne, (Proxies.player.vo.name, Town));
        Assert.Equal(12, OpenSettings().Find("slider1")!.Get<Slider>()!.Value);
        Assert.Empty(Failures);
    }

    /// <summary>To the form for another account.</summary>
    private void SignOut()
    {
        Tap("btnStatus");
        Tap(Panel.GetPanel("Alert")!.Object.Find("okBtn")!);
        Play(.5);
        Tap("btnStart");
        Play(.5);
    }

    private static string Town => Scenes.Find("sceneCanvas")!.Children[^1].Find("nameTxt")!.Get<Text>()!.Value;

    private void BeginIn(int camp)
    {
        Tap("btnStart");
        Until("the captain can be made", static () => View("RoleCreate") is not null);
        Play(1);
        Tap(View("RoleCreate")!.Find($"camp{camp}Btn")!);
        Tap(View("RoleCreate")!.Find("btn")!);
        UntilInPort();
    }

    private void UntilInPort()
    {
        Until("the captain stands in port", static () => Scenes.ActiveName == SceneName.City);
        Play(1);
    }

    private SceneObject OpenSettings()
    {
        Tap(Scenes.Find("sceneCanvas/setupBtn")!);
        Play(.3);
        return Panel.GetPanel("setup")!.Object;
    }

    private void LeaveThroughSettings()
    {
        Tap(Panel.GetPanel("setup")!.Object.Find("btn0")!);
        Play(.3);
        Tap(Panel.GetPanel("Alert")!.Object.Find("okBtn")!);
        Until("the sign-in stands", static () => Scenes.ActiveName == SceneName.Signin);
        Play(1);
    }
}
