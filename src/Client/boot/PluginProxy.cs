using Client.channels;
using Engine.device;

namespace Client.boot;

/// <summary>The link to an Android phone's own part of the app. Elsewhere there is none, and the edition's record must do.</summary>
public sealed class PluginProxy
{
    private const string LinkClass = "com.quorvane.tools.LinkApp";
    private const string YybPackage = "com.tencent.android.qqdownloader", YybPage = "https://a.app.qq.com/o/simple.jsp?pkgname=";

    private static BridgeClass? androdPlugin =>
        Device.Current.Platform == PlatformKind.Android && Proxies.bridge.Behind is not null ? Proxies.bridge.Class(LinkClass) : null;

    private static string package => Proxies.conf.plat.appid;

    /// <summary>Through which channel this build reaches its players. "": none.</summary>
    public string GetChannel() => Proxies.conf.plat.channel switch
    {
        [var only] => only,
        [var first, ..] when Device.Current.Platform == PlatformKind.IPhonePlayer => first,
        _ => androdPlugin?.CallStatic("getChannel") as string ?? "",
    };

    // The app's page in a store
    public void ShowGooglePlay() => androdPlugin?.CallStatic("showGooglePlay", package);
    public void ShowYyb() => androdPlugin?.CallStatic("goMarket", YybPackage, package, YybPage + package);

    // Forms have places for these, but no build tells anything of the device.
    public string AdsInfo() => GetAdsInfo();
    public string GetAdsInfo() => "";
    public string IMEI() => GetIMEI();
    public string GetIMEI() => Nothing("获取IMEI");
    public string DeviceInfo() => "";
    public string GetDeviceInfo() => Nothing("获取deviceInfo");

    private static string Nothing(string line)
    {
        Log.C(line);
        return "";
    }
}
