using Client.channels;
using Client.channels.overseas;
using Engine.device;

namespace Client.boot.plat;

// The adapters of the channels that the edition's record names, and which of them serves a key.
public sealed partial class PlatProxy
{
    /// <summary>Yyb takes over the sign-ins of the social apps, and knows them by number.</summary>
    private static readonly Dictionary<string, int> AppsOfYyb = new() { [PlatPlugins.QQ_SIGN] = 1, [PlatPlugins.WX_SIGN] = 2 };

    private readonly Dictionary<string, Adapter> adapters = [];

    /// <summary>By the name of its row. Null: the edition doesn't have that channel, or this device has none at all.</summary>
    public Adapter? Adapter(string name) => adapters.GetValueOrDefault(name);

    /// <summary>Whether this machine can sign in that way.</summary>
    public bool CanSignIn(string signPlat)
    {
        if (signPlat is PlatPlugins.SELF_SIGN or PlatPlugins.GUEST_SIGN) return true;
        if (OfKey(signPlat) is not { channel: { IsShell: false, IsMadeToPay: false } } adapter) return false;
        var needsApp = signPlat == PlatPlugins.WX_SIGN || signPlat == PlatPlugins.QQ_SIGN && Device.Current.Platform == PlatformKind.IPhonePlayer;
        return !needsApp || adapter.IsAppInstalled();
    }

    /// <summary>The channel answers later. For a key that none serves, no answer comes.</summary>
    public void SignIn(Action<SignInVo> signInDone, string signPlat)
    {
        this.signInDone = signInDone;
        if (Adapter(Channels.Yyb.Name) is { } yyb && AppsOfYyb.TryGetValue(signPlat, out var app)) yyb.Call("SignIn", app);
        else if (OfKey(signPlat) is { channel.IsMadeToPay: false } adapter) adapter.SignIn();
    }

    public void SignOut(string plat)
    {
        Log.C("SignOut:" + plat);
        var adapter = OfKey(plat);
        if (adapter is { channel.SignsOut: true }) adapter.SignOut();
        if (adapter is not { channel.ConfirmsSignOut: true }) OnSignOut();
    }

    public void ExitGame()
    {
        LogOut(null);
        if (Channels.AskBeforeExit.Select(Listed).FirstOrDefault(static it => it is not null) is not { } asking) Device.Current.Quit();
        else asking.Exit(asking.channel == Channels.Yidu ? OnExit : Device.Current.Quit);
    }

    private Adapter? OfKey(string signPlat) => adapters.Values.FirstOrDefault(it => it.channel.SignKey == signPlat);

    private void MakeAdapters()
    {
        if (Proxies.bridge.Behind is null) return;
        foreach (var channel in Channels.All)
            if (channel is { SignKey: { } sign, IsMadeToPay: false } && HasSign(sign) || channel.PayKey is { } pay && HasPay(pay)) Make(channel);
        if (!IsWelkorHaiwai()) return;

        if (Device.Current.Platform == PlatformKind.Android) Make(Channels.WelkorKey);
        if (Device.Current.Platform == PlatformKind.IPhonePlayer) Make(Channels.Apple);
        WelkorHaiwaiRecord = new WelkorHaiwaiRecord(
            Adapter(Channels.Google.Name), Adapter(Channels.Facebook.Name), Adapter(Channels.Apple.Name), Adapter(Channels.WelkorKey.Name));
    }

    private void Make(Channel channel)
    {
        if (!adapters.ContainsKey(channel.Name)) adapters[channel.Name] = channels.Adapter.Init(channel, OnSignIn, OnSignOut);
    }
}
