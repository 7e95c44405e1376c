using Client.boot;
using Client.boot.exit;
using Client.framework;
using Client.framework.gui;
using Client.framework.text;
using Dravenholt.developing;
using Engine.device;
using Engine.scene;
using Engine.ui;
using Harbour.net;
using Protocol;
using Tests.boot.signin;

namespace Tests.channels;

/// <summary>Signing in by pretend channels and binding, over the web as players do.</summary>
public sealed class AccountTests : SigninTest
{
    private void AtHome(params string[] channels)
    {
        Settings.Current.UseOwnHarbour(Settings.Current.WebHost);
        Settings.Current.Channels = channels;
        Start();
    }

    private void Taps(string name)
    {
        SceneObject? found = null;
        Until(name + " can be touched", () => (found = (Sight.Reach(C.c(name), out _) ?? Sight.Reach(name, out _))?.Object) is not null);
        Tap(found!);
        Play(.5);
    }

    private string Enters(bool isNew = false)
    {
        Until("somebody is signed in", () => !At("alertIcon").Active);
        Play(.5);
        Tap("btnStart");
        if (isNew)
        {
            Until("the captain can be made", () => View("RoleCreate") is not null);
            Play(1);
            Tap(View("RoleCreate")!.Find("btn")!);
        }
        Until("the captain stands in port", () => Scenes.ActiveName == SceneName.City);
        Play(2);
        return Proxies.conf.roleid;
    }

    private string GuestOpensBinding()
    {
        AtHome();
        Taps("platBtns/游客");
        var captain = Enters(isNew: true);
        Core.dialog!.Close();
        Taps("账号");
        return captain;
    }

    [Fact]
    public void Another_operator_has_no_channels()
    {
        Start();
        Assert.Equal(["游客"], At("login/platBtns").Children.Select(static it => it.Name));
    }

    [Fact]
    public void A_channel_signs_in_without_a_password_and_always_finds_its_captain()
    {
        AtHome();
        Taps("platBtns/facebook");
        Taps("取消");
        Assert.True(At("alertIcon").Active);
        Taps("platBtns/谷歌");
        Taps("确认登录");
        var captain = Enters(isNew: true);
        Start();
        Assert.Equal(captain, Enters());

        Proxies.plat.SignOut("谷歌");
        Start();
        Taps("platBtns/谷歌");
        Taps("确认登录");
        Assert.Equal(captain, Enters());
        Assert.Empty(Failures);
    }

    [Fact]
    public void YiJie_asks_at_every_start_and_before_the_end()
    {
        AtHome("易接");
        Taps("确认登录");
        var captain = Enters(isNew: true);
        Start();
        Taps("确认登录");
        Assert.Equal(captain, Enters());

        ExitGame.ShowExit();
        Taps("取消");
        Assert.False(Device.Current.HasQuit);
        ExitGame.ShowExit();
        Taps("okBtn");
        Assert.True(Device.Current.HasQuit);
    }

    [Fact]
    public void A_guest_binds_an_own_account_though_the_first_try_is_refused()
    {
        var captain = GuestOpensBinding();
        var guest = Proxies.conf.username;
        Taps("platBtns/游客");
        foreach (var (field, text) in new[] { ("aTxt", Name), ("pTxt", Password), ("p1Txt", Password) })
            Panel.GetPanel("bind")!.GetChild<TextField>("reg/" + field).Value = text;
        Faults.Next(CMD.Binding, Faults.Kind.Refused, Status.NotYet);
        Taps("reg/btn0");
        UntilSaid(Client.net.Errors.ReadError(Status.NotYet));
        Assert.Equal(guest, Proxies.conf.username);
        Taps("reg/btn0");
        UntilSaid("恭喜您完成账号绑定");

        var saved = XFile.GetProtubfFile<protobufdata.RegList>(Path.Combine(Device.Current.DataFolder, URLData.roleNew))!;
        Assert.Equal((Name, guest), (saved.dReg!.account, saved.roleList.Single().username));
        var played = XFile.GetProtubfFile<protobufdata.ServerCheckerDataVo>(Path.Combine(Device.Current.DataFolder, URLData.server))!;
        Assert.Contains(played.userList, static account => account.user == Proxies.conf.username && account.serverList.Exists(static it => it.serverid == Proxies.conf.serverid));
        foreach (var tap in (string[])["sysBtn", "重新登录", "okBtn"]) Taps(tap);
        Until("the sign-in stands", () => Scenes.ActiveName == SceneName.Signin);
        foreach (var tap in (string[])["btnStatus", "退出帐号", "btnStart"]) Taps(tap);
        LogIn();
        Assert.Equal(captain, Enters());
        Assert.Empty(Failures);
    }

    [Fact]
    public void A_guest_binds_a_channel_after_declining_another()
    {
        var captain = GuestOpensBinding();
        File.Delete(Path.Combine(Device.Current.DataFolder, URLData.roleNew));
        Taps("platBtns/谷歌");
        Taps("取消");
        Taps("platBtns/facebook");
        Taps("确认登录");
        UntilSaid("恭喜您完成账号绑定");
        Assert.Equal(("facebook", null), (Proxies.conf.accountPlat, Proxies.plat.signInDone));
        Start();
        Assert.Equal(captain, Enters());
        Assert.Empty(Failures);
    }
}
