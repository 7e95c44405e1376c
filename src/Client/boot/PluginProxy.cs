using Engine.device;

namespace Client.boot;

/// <summary>What a phone's own part of the app would answer. A desktop has none, so the edition's record must do.</summary>
public sealed class PluginProxy
{
    /// <summary>Through which channel this build reaches its players. "": none.</summary>
    public string GetChannel() => Proxies.conf.plat.channel switch
    {
        [var only] => only,
        [var first, ..] when Device.Current.Platform == PlatformKind.IPhonePlayer => first,
        _ => "",
    };

    public string AdsInfo() => "";
    public string IMEI() => "";
    public string DeviceInfo() => "";
}
