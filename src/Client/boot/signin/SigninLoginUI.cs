using Engine.device;

namespace Client.boot.signin;

/// <summary>Log in with a name and a password, or in another way that this machine offers.</summary>
public sealed class SigninLoginUI : UIItem
{
    private readonly SigninModel pm;
    private readonly SigninRegUI regUI;
    private readonly Text tipsTxt;
    private readonly TextField aTxt, pTxt;

    public SigninLoginUI(SceneObject root, SigninModel pm, SigninRegUI regUI) : base(root)
    {
        (this.pm, this.regUI) = (pm, regUI);
        tipsTxt = GetChild<Text>("tipsTxt")!;
        aTxt = GetChild<TextField>("aTxt")!;
        pTxt = GetChild<TextField>("pTxt")!;
        Write("t0", C.c("用户登录"));
        Write("t1", C.c("其他登录方式"));
        aTxt.Placeholder = C.c("帐号");
        pTxt.Placeholder = C.c("密码");
        _ = new XButton(Find("bg/closeBtn")!, clickHandler: Close);
        _ = new XButton(Find("btn0")!, C.c("注册账户"), ClickReg, Find("btn0Txt"));
        _ = new XButton(Find("btn1")!, C.c("立即登录"), ClickLogin, Find("btn1Txt"));
        SetPlatBtn(Find("platBtns")!, pm);
        Find("t1")!.Active = Find("platBtns")!.Children.Count > 0;
        root.Add<FormKeys>().Use(ClickLogin, [aTxt, pTxt], Close);
        tipsTxt.Object.Active = false;
        Close();
    }

    /// <summary>The keys of the ways to sign in that can be used here.</summary>
    public static List<string> Kinds()
    {
        List<string> kinds = [.. Proxies.conf.plat.plugins.Distinct().Where(Proxies.plat.CanSignIn)];
        // Anybody may be a guest, except beside a channel that has all accounts forgotten at each start.
        return kinds.Count > 0 && Proxies.plat.everytimeLogin() ? kinds : [.. kinds.Union([PlatPlugins.GUEST_SIGN])];
    }

    public static void SetPlatBtn(SceneObject platG, SigninModel pm) => FillKinds(platG, (button, key) => _ = new SigninPlatBtn(button, key, pm));

    /// <summary>One button for each way but the own account, which has its fields. It is named by its key.</summary>
    public static void FillKinds(SceneObject platG, Action<SceneObject, string> wire)
    {
        var keys = Kinds().FindAll(static key => key != PlatPlugins.SELF_SIGN);
        while (platG.Children.Count > keys.Count) platG.Children[^1].DestroyNow();
        while (platG.Children.Count < keys.Count) platG.Children[0].Clone();
        foreach (var (button, key) in platG.Children.Zip(keys))
        {
            button.Name = key;
            wire(button, key);
        }
    }

    public void Open()
    {
        SetActive(true);
        aTxt.Focus();
        aTxt.SelectAll();
    }

    /// <summary>The password doesn't wait here for the next player.</summary>
    public void Close()
    {
        SetActive(false);
        pTxt.Value = "";
    }

    public void ShowAlert(string text)
    {
        tipsTxt.Value = text;
        tipsTxt.Object.Active = true;
    }

    private void ClickLogin()
    {
        var (user, password) = (aTxt.Value, pTxt.Value);
        tipsTxt.Object.Active = false;
        // A guest has no password, and an own account may be called what it likes.
        var isGuest = password.Length == 0 && user.Contains("guest", StringComparison.Ordinal);
        if (isGuest && Device.Current.Platform is PlatformKind.WindowsPlayer or PlatformKind.WindowsEditor) pm.GetTempReg();
        else if (string.IsNullOrWhiteSpace(user)) ShowAlert(C.c("请输入帐号"));
        else if (password.Length == 0) ShowAlert(C.c("请输入密码"));
        else pm.LoginSelf(user, password);
    }

    private void ClickReg()
    {
        Close();
        regUI.Open();
    }
}
