using Client.boot;
using Engine.frames;
using Engine.input;
using Engine.scene;
using Engine.ui;

namespace Tests.boot.signin;

/// <summary>From the sign-in screen into the port, as players go.</summary>
public sealed class RoadTests : SigninTest
{
    [Fact]
    public void A_new_player_makes_a_captain_and_comes_back_with_one_tap()
    {
        Start();
        NewCaptain();
        Tap(View("RoleCreate")!.Find("camp1Btn")!);
        Tap(View("RoleCreate")!.Find("btn")!);
        Until("the captain stands in port", () => Scenes.ActiveName == SceneName.City);
        Assert.Equal((1, Proxies.conf.rolename), (Proxies.player.vo.campid, Proxies.player.vo.name));

        var (captain, server) = (Proxies.player.vo.roleid, Proxies.conf.serverid);
        Start();
        Assert.Equal(Name, Read("statusTxt"));
        Tap("btnStart");
        Until("the same captain stands in port", () => Scenes.ActiveName == SceneName.City);
        Assert.Equal((captain, server), (Proxies.player.vo.roleid, Proxies.conf.serverid));
        Assert.Empty(Failures);
    }

    [Fact]
    public void A_guest_needs_no_keyboard()
    {
        Start();
        Tap(At("login/platBtns").Children[0]);
        Until("the guest is signed in", () => !At("alertIcon").Active);
        Tap("btnStart");
        Until("the captain can be made", () => View("RoleCreate") is not null);
    }

    [Fact]
    public void A_double_click_on_start_makes_no_captain()
    {
        Start();
        Register();
        UntilIn(Name);
        var start = PixelOf(At("btnStart"));
        Touch(start);
        Assert.True(SpinWait.SpinUntil(static () => { Loop.Step(); return View("RoleCreate") is not null; }, TimeSpan.FromMinutes(1)));   // the answer comes at once
        Touch(start);
        Play(.1);
        Assert.False(Client.framework.Core.IsWaiting());   // for the captain
    }

    [Fact]
    public void A_form_can_be_filled_without_a_mouse()
    {
        Start();
        Keys.Type("at once");
        Play(.1);
        Assert.Equal("at once", At("login/aTxt").Get<TextField>()!.Value);
        Register();
        UntilIn(Name);
        Tap("btnStatus");
        Tap(View("Alert")!.Find("okBtn")!);
        Assert.True(Says("您尚未登陆"));

        Press(Key.Enter);
        Keys.Type(Name);
        Play(.1);
        Press(Key.Tab);
        Keys.Type(Password);
        Play(.1);
        Press(Key.Enter);
        UntilIn(Name);
        Press(Key.Enter);
        Until("the captain can be made", () => View("RoleCreate") is not null);
    }

    [Fact]
    public void Who_mistypes_goes_on_typing_and_escape_puts_the_card_away()
    {
        Start();
        Keys.Type("nobody_knows");
        Play(.1);
        Press(Key.Tab);
        Keys.Type("this");
        Play(.1);
        Press(Key.Enter);
        Until("the caret is back", () => TextField.Focused == At("login/pTxt").Get<TextField>());
        Press(Key.Back);
        Assert.False(At("login").Active);
        Assert.False(Says("确定退出游戏?"));
        Press(Key.Back);
        Assert.True(Says("确定退出游戏?"));
    }

    [Fact]
    public void Signed_out_means_signed_out_at_the_next_start_too()
    {
        Start();
        Register();
        UntilIn(Name);
        Tap("btnStatus");
        Tap(View("Alert")!.Find("okBtn")!);
        Start();
        Assert.True(Says("您尚未登陆"));
        LogIn();
        UntilIn(Name);
    }

    [Fact]
    public void Another_player_on_the_same_machine_finds_nothing_of_the_first()
    {
        Start();
        NewCaptain();
        Tap(View("RoleCreate")!.Find("btn")!);
        Until("the first captain stands in port", () => Scenes.ActiveName == SceneName.City);
        var first = Proxies.player.vo.name;

        Proxies.plat.SignOut("");
        Until("the sign-in is back", () => Scenes.ActiveName == SceneName.Signin);
        Play(1);
        Assert.True(Says("您尚未登陆"));
        Assert.DoesNotContain(first, Shown);
        Register("john_keel");
        UntilIn("john_keel");
        Tap("btnStart");
        Until("the captain can be made", () => View("RoleCreate") is not null);
        Play(1);
        Tap(View("RoleCreate")!.Find("btn")!);
        Until("the second captain stands in port", () => Scenes.ActiveName == SceneName.City);
        Assert.NotEqual(first, Proxies.player.vo.name);
        Assert.Equal((2, 2), (Logged("www regdone"), Logged("www create")));
        Assert.Empty(Failures);
    }
}
