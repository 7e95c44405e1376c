using Engine.device;

namespace Client.boot.plat;

/// <summary>
/// The way to the distribution channels: signing in and out, leaving, the store's page. The operator's own accounts and
/// guests never come here: the sign-in serves them itself.
/// </summary>
[Patchable]
public sealed partial class PlatProxy : EventDispatcher
{
    public const string ON_SIGN_OUT = "ON_SIGN_OUT";

    // Channels that want to see the player at every start.
    private static readonly string[] EveryTime =
    [
        PlatPlugins.YIJIE_SIGN, PlatPlugins.YIDU_SIGN, PlatPlugins.YUEWEN_SIGN, PlatPlugins.HUAWEI_SIGN, PlatPlugins.XIAOMI_SIGN,
        PlatPlugins.VIVO_SIGN, PlatPlugins.QIHOO_SIGN, PlatPlugins.OPPO_SIGN, PlatPlugins.HAIMAWAN_SIGN, PlatPlugins.GUAIMAP_SIGN,
        PlatPlugins.MEIZU_SIGN, PlatPlugins.BAIDU_SIGN, PlatPlugins.ANZHI_SIGN, PlatPlugins.ALIGAME_SIGN, PlatPlugins.LENOVO_SIGN,
        PlatPlugins.SAMSUNG_SIGN, PlatPlugins.NUBIA_SIGN, PlatPlugins.LEYOU_SIGN, PlatPlugins.LESHU_SIGN, PlatPlugins.QIANGWAN_SIGN,
        PlatPlugins.HIWAN_SIGN, PlatPlugins.WEILAI_SIGN, PlatPlugins.GIONEE_SIGN,
    ];

    private static readonly string[] Sharing = [PlatPlugins.FACEBOOK_SIGN, PlatPlugins.QQ_SIGN, PlatPlugins.WX_SIGN];

    /// <summary>Who waits for a channel's sign-in. Null: nobody; one that comes all the same sends the player to the sign-in.</summary>
    public Action<SignInVo>? signInDone;

    private static PlatVo plat => Proxies.conf.plat;

    private readonly bool isWelkorHaiwai;

    public PlatProxy() : this(isWelkorHaiwai: false) { }

    /// <param name="isWelkorHaiwai">The overseas edition, which keeps a record of events.</param>
    public PlatProxy(bool isWelkorHaiwai)
    {
        this.isWelkorHaiwai = isWelkorHaiwai;
        Proxies.player.AddEventListener(PlayerEvent.LEVEL_CHANGE, LevelChanged);
        Proxies.player.AddEventListener(PlayerEvent.LOGOUT, LogOut);
        Proxies.pay.AddEventListener(PayEvent.PRUCHASED, Pruchased);
        MakeAdapters();
    }

    public bool HasSign(string plugin) => plat.plugins.Contains(plugin);
    public bool HasPay(string plugin) => plat.payPlugins.Contains(plugin);
    public bool everytimeLogin() => plat.plugins.Any(EveryTime.Contains);
    public bool IsWelkorHaiwai() => isWelkorHaiwai;
    public bool UseAlertUpdate() => true;
    public bool CanShare() => plat.plugins.Any(Sharing.Contains) || Device.Current.Platform == PlatformKind.WindowsEditor;
    public void Share(string url, string quote) => Log.C("分享:" + url + quote);

    /// <summary>A channel has signed an account in, or failed to.</summary>
    public void OnSignIn(SignInVo info)
    {
        if (signInDone is { } waiting) waiting(info);
        else OnSignOut();
    }

    /// <summary>Forgets the account that the next start would take, and goes back to the sign-in.</summary>
    public void OnSignOut()
    {
        if (AccountsFile.Read() is { } accounts)
        {
            accounts.dReg = null;
            AccountsFile.Write(accounts);
        }
        Proxies.servers.SignOut();
        if (Proxies.scene.currScene != SceneName.Signin) Proxies.scene.GoSignin();
        DispatchEvent(ON_SIGN_OUT);
    }

    /// <summary>The page where a newer client is found.</summary>
    public void LinkToApp()
    {
        if (plat.appurl.Length > 0) Device.Current.OpenAddress(plat.appurl);
        else if (plat.name == Plat.qmvtr.name || plat.name == Plat.qmvtrDebug.name) Device.Current.OpenAddress(URLData.Client);
        else if (HasPay(PayPlugins.GOOGLE_PLAY)) Proxies.plugin.ShowGooglePlay();
    }
}
