using Client.boot.feedback;

namespace Client.boot.settings;

/// <summary>
/// The player's settings, which the game server keeps. What a slider says counts at once and is stored within a second: players also quit
/// the game from here.
/// </summary>
[Patchable]
public sealed class Setup : Panel
{
    private Slider horizon = null!;

    public static void Show() => InitPanel<Setup>("setup", LayerDistance.Lv1);

    protected override void InitFace()
    {
        SetTitle(C.c("设置"));
        Write("t0", C.c("音乐"));
        Write("t1", C.c("音效"));
        Write("t2", C.c("进入城市时显示游戏提示"));
        Write("t3", C.c("主界面显示【攻略】按钮"));
        Write("t4", C.c("视野"));
        Write("t5", C.c("隐藏其他玩家"));

        Amount("slider1", Proxies.sound.musicVolume, MusiceChanged);
        Amount("slider2", Proxies.sound.soundVolume, SoundChanged);
        horizon = Amount("slider3", Proxies.save.horizon, HorizonChanged);

        Choice("citytoggle", Proxies.save.useTips, CityToggleChanged);
        Choice("helptoggle", Proxies.save.useHelp, HelpToggleChanged);
        _ = new XButton(Find("btn"), C.c("反馈问题"), ClickReport, Find("btnTxt"));
        _ = new XButton(Find("btn0"), C.c("重新登录"), ClickSignout, Find("btnTxt0"));
        new XTimer(Object.Add<MonoFrameObject>(), 1000, Store).Start();
        SetVisible(true);
    }

    protected override void OnDead() => Store();

    private void Store()
    {
        Proxies.save.musicVolume = Proxies.sound.musicVolume;
        Proxies.save.soundVolume = Proxies.sound.soundVolume;
        Proxies.save.horizon = (int)horizon.Value;
    }

    private static void MusiceChanged(float value) => Proxies.sound.SetVolume((int)value, Proxies.sound.soundVolume);
    private static void SoundChanged(float value) => Proxies.sound.SetVolume(Proxies.sound.musicVolume, (int)value);
    private static void HorizonChanged(float value) => Proxies.map.UpdateHorizon(value / 100);

    private static void CityToggleChanged(bool on) => Proxies.save.useTips = on;
    private static void HelpToggleChanged(bool on) => Proxies.save.useHelp = on;

    private static void ClickReport() => Bao.Show();

    private void ClickSignout()
    {
        var account = AccountsFile.Read()?.dReg;
        if (account?.accountPlat == PlatPlugins.GUEST_SIGN)
        {
            Alert.Show(C.c("退出游客账号可能导致游戏进度丢失,") + C.c("请在游戏内点击【账号】按钮绑定正式账号，还能获得极品奖励！"), ClickGuestLogoff1);
            return;
        }
        var name = Markup.Plain(account?.account ?? Proxies.player.vo.name);
        Alert.Show(Txt.Format(C.c("你已登录帐号 [{0}]"), name) + "\r\n" + C.c("要重新登录吗"),
            ClickLogoff, titleLabel: C.c("注销"), okLabel: C.c("重新登录"), layer: LayerDistance.Lv10);
    }

    private void ClickGuestLogoff1() =>
        Alert.Show(C.c("退出游客账号可能导致游戏进度丢失,") + C.c("真的确定退出吗？"), ClickGuestLogoff, okLabel: C.c("仍然退出"), layer: LayerDistance.Lv10);

    private void ClickGuestLogoff() => ClickLogoff();

    // What this window has changed goes out first: after the log-out there is nobody to tell it.
    private void ClickLogoff()
    {
        Close();
        Core.CallLater(Logoff);
    }

    private static void Logoff()
    {
        if (Proxies.scene.currScene != SceneName.Signin) Proxies.scene.GoSignin();
    }

    private Slider Amount(string name, float value, Action<float> changed)
    {
        var slider = GetChild<Slider>(name);
        slider.Changed = changed;
        slider.Value = value;
        return slider;
    }

    private void Choice(string name, bool on, Action<bool> changed)
    {
        var toggle = GetChild<Toggle>(name);
        toggle.Set(on);
        toggle.Changed = changed;
    }
}
