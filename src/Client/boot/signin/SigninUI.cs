using Client.boot.feedback;
using Client.boot.version;

namespace Client.boot.signin;

/// <summary>The sign-in screen: who plays, on which server, and the button that leads into the game.</summary>
public sealed class SigninUI : UIItem
{
    private static readonly Color SignedIn = Color.Parse("#63F06B"), SignedOut = Color.Parse("#FF6A5C");

    private const float Passing = .6f;   // seconds
    private const int LongestAccount = 20;   // in letters

    private readonly SigninModel pm;
    private readonly Action<RegDown> done;
    private readonly Text serverTxt, statusTxt, newTxt, tipsTxt2;
    private readonly SceneObject alertIcon, protocolmark;
    private readonly FormKeys keys;
    private readonly SigninRegUI regUI;
    private readonly SigninLoginUI loginUI;
    private readonly SigninLoginLiteUI loginLiteUI;
    private int serverIdx = -1;   // -1: the chosen server isn't on the list

    private static List<ServerItem> datas => Proxies.conf.versionData.datas;

    internal static Picture Title => Proxies.lang.GetSprite("1", "Skarnwell") ?? Pictures.Get("scene/logo");

    public SigninUI(SceneObject root, Action<RegDown> done) : base(root)
    {
        this.done = done;
        serverTxt = Label("serverTxt");
        statusTxt = Label("statusTxt");
        newTxt = Label("newTxt");
        tipsTxt2 = Label("tipsTxt2");
        alertIcon = Find("alertIcon")!;
        protocolmark = Find("protocolmark")!;
        keys = root.Add<FormKeys>();
        pm = new SigninModel(ShowReg, ShowServer, Done, ServerAlert);

        Label("versionTxt").Value = Config.version;
        tipsTxt2.Value = C.c("登出");
        _ = new XButton(Find("btnStart")!, C.c("开始游戏"), ClickStart, Find("startTxt"));
        root.OnTap("btnStatus", ClickStatus);
        root.OnTap("prevBtn", ClickPrev);
        root.OnTap("nextBtn", ClickNext);
        root.OnTap("serverBtn", ClickServers);
        root.OnTap("feedbackBtn", ClickFeedback);
        root.OnTap("protocolBtn", ClickProtocol);

        regUI = new SigninRegUI(Find("reg")!, pm);
        loginUI = new SigninLoginUI(Find("login")!, pm, regUI);
        loginLiteUI = new SigninLoginLiteUI(Find("loginLite")!, pm);
        newTxt.Object.Active = false;
        pm.CheckRole();

        Find("intro")!.Active = Proxies.conf.plat.lang.main == LangType.chs;
        Proxies.localData.allowProtocol = true;
        Label("protocolTxt").Value = Txt.Format(C.c("我已同意{0}许可协议"), Proxies.conf.plat.appName);
        Label("tipsTxt").Value = C.c("换区");
        ShowPictures();
        UpdateProtocol();
        keys.Use(PressStart);
    }

    /// <summary>The scene goes.</summary>
    public void End() => pm.End();

    // An edition may bring a title and a ground of its own.
    private void ShowPictures()
    {
        GetChild<Image>("logo")!.Picture = Title;
        Replace("plat/logo", "platLogo", "logo");
        Replace("plat/登录页", "platBg", "bgL");
    }

    private void Replace(string art, string place, string usual)
    {
        var own = Proxies.res.LoadSprite(art);
        Find(place)!.Active = own is not null;
        Find(usual)!.Active = own is null;
        if (own is null) return;
        var image = GetChild<Image>(place)!;
        image.Picture = own;
        image.NaturalSize();
    }

    private void ShowReg(bool autoLogin)
    {
        ClosePanels();
        var isIn = HasLogin();
        alertIcon.Active = !isIn;
        tipsTxt2.Object.Active = isIn;
        (statusTxt.Value, statusTxt.Tint) = isIn ? (Markup.Plain(Shorten(pm.reg!.account)), SignedIn) : (C.c("您尚未登陆"), SignedOut);
        if (!isIn && autoLogin) Login();
    }

    /// <summary>A guest's is longer than its row, and its beginning is enough to know it by.</summary>
    private static string Shorten(string account) => account.Length <= LongestAccount ? account : account[..(LongestAccount - 3)] + "...";

    private void ShowServer()
    {
        var server = pm.serverItem;
        serverIdx = server is null ? -1 : datas.IndexOf(server);
        serverTxt.Value = server?.servername ?? C.c("请选择服务器");
        newTxt.Object.Active = server is { flag: 1 };
    }

    private void ServerAlert(string text)
    {
        newTxt.Object.Active = false;
        serverTxt.Value = text;
    }

    private void Done()
    {
        keys.IsEnabled = false;
        done(pm.result);
        // What comes next fades in over it.
        Core.delay.SetTimeOut(transform.Destroy, Passing);
    }

    public void OnSignOut(Event e)
    {
        pm.reg = null;
        ShowReg(false);
    }

    public bool HasLogin() => pm.reg is { username.Length: > 0 };

    public void UpdateProtocol() => protocolmark.Active = Proxies.localData.allowProtocol;

    private void Login()
    {
        var kinds = SigninLoginUI.Kinds();
        if (kinds.Contains(PlatPlugins.SELF_SIGN)) loginUI.Open();
        else if (kinds is [var only]) pm.LoginPlat(only);
        else loginLiteUI.SetActive(true);
    }

    private void ClosePanels()
    {
        regUI.Close();
        loginUI.Close();
        loginLiteUI.Close();
    }

    private void ClickStart()
    {
        if (!Proxies.localData.allowProtocol) Alert.ShowNotice(C.c("您需要同意免责声明后才能进入游戏"));
        else if (HasLogin()) pm.Reg();
        else Login();
    }

    private void ClickStatus()
    {
        if (!HasLogin())
        {
            Login();
            return;
        }
        loginUI.Close();
        if (pm.reg!.accountPlat == PlatPlugins.GUEST_SIGN)
            Alert.Show(C.c("退出游客账号可能导致游戏进度丢失,") + C.c("请在游戏内点击【账号】按钮绑定正式账号，还能获得极品奖励！"), ClickGuestLogoff1);
        else
            Alert.Show(Txt.Format(C.c("你已登录帐号 [{0}]"), Markup.Plain(pm.reg.account)) + "\r\n" + C.c("要退出登录吗"), ClickLogoff, titleLabel: C.c("注销"), okLabel: C.c("退出帐号"));
    }

    private void ClickGuestLogoff1() =>
        Alert.Show(C.c("退出游客账号可能导致游戏进度丢失,") + C.c("真的确定退出吗？"), ClickGuestLogoff, okLabel: C.c("仍然退出"));

    private void ClickGuestLogoff() => ClickLogoff();
    private void ClickLogoff() => pm.Logoff();

    private void ClickPrev() => Step(-1);
    private void ClickNext() => Step(1);

    // At both ends it stays where it is.
    private void Step(int way)
    {
        if (datas.Count == 0) return;
        serverIdx = Math.Clamp(serverIdx + way, 0, datas.Count - 1);
        ShowServerIdx();
    }

    private void ShowServerIdx() => SelectServer(datas[serverIdx]);

    private void SelectServer(ServerItem server) => pm.PickServer(server);

    private void ClickServers() => ServerListUI.Show(pm, SelectServer);
    private void ClickFeedback() => Bao.Show();
    private void ClickProtocol() => Protocol.Show();

    // The one thing that a player wants here, on the largest key.
    private void PressStart()
    {
        if (!regUI.transform.Active && !loginUI.transform.Active && !loginLiteUI.transform.Active) ClickStart();
    }

    private Text Label(string path) => GetChild<Text>(path)!;
}
