using Client.boot;
using Client.framework.gui;
using Client.net;
using Client.state.events;
using Engine.scene;
using Protocol;
using Tests.boot.signin;

namespace Tests.boot;

/// <summary>Two players at one machine, one after the other, without a new start.</summary>
public sealed class AnotherPlayerTests : SigninTest
{
    [Fact]
    public void Whoever_signs_in_next_finds_nothing_of_the_last_player()
    {
        Start();
        NewCaptain();
        var first = ComeIn();
        Proxies.sound.SetVolume(12, 70);   // the settings store it when they close, just before the connection does
        SignOut();
        Assert.Empty(Panel.GetLivePanels());
        Assert.Null(Panel.GetPanel("setup"));

        Register("felix_brandt");
        UntilIn("felix_brandt");
        Tap("btnStart");
        Until("the second captain can be made", static () => View("RoleCreate") is not null);
        Play(1);
        var second = ComeIn();
        Assert.NotEqual(first, second);
        Assert.Equal(50, Proxies.save.musicVolume);
        Assert.DoesNotContain(Shown, text => text.Contains(first) || text.Contains(Name));

        var told = 0;
        Proxies.player.AddEventListener(PlayerEvent.HINT_UPDATE, _ => told++);
        Model.conn.DispatchEvent(new RecvEvent(CMD.HintUpdate, new down.HintUpdate(), 0, 0));
        Assert.Equal(1, told);

        SignOut();
        LogIn();
        UntilIn(Name);
        Tap("btnStart");
        Until("the first captain is back in port", static () => Scenes.ActiveName == SceneName.City);
        Assert.Equal((first, 12), (Proxies.player.vo.name, Proxies.save.musicVolume));
        Assert.Empty(Failures);
    }

    /// <returns>The captain's name.</returns>
    private string ComeIn()
    {
        Tap(View("RoleCreate")!.Find("btn")!);
        Until("the captain stands in port", static () => Scenes.ActiveName == SceneName.City);
        Play(1);
        Client.framework.Core.dialog!.Close();
        return Proxies.player.vo.name;
    }

    private void SignOut()
    {
        Proxies.menu.ShowSysSetup();
        Play(.5);
        Tap(Panel.GetPanel("setup")!.Find("btn0"));
        Play(.3);
        Tap(Panel.GetPanel("Alert")!.Find("okBtn"));
        Until("the sign-in stands again", static () => Scenes.ActiveName == SceneName.Signin);
        Play(1);

        // The account is still signed in: the same player may only want another server.
        Tap("btnStatus");
        Tap(Panel.GetPanel("Alert")!.Find("okBtn"));
        Assert.True(Says("您尚未登陆"));
        Tap("btnStatus");
    }
}
