using Engine.device;

namespace Client.channels.overseas;

/// <summary>The overseas edition's channels by themselves, for a build that does without the platform's driver.</summary>
public sealed class WelkorHaiwai(Action<SignInVo> signInFunc)
{
    public Adapter? apple { get; } = HasSign(PlatPlugins.APPLE_SIGN) ? Adapter.Init(Channels.Apple, signInFunc, null) : null;
    public Adapter? welkorKey { get; } = Device.Current.Platform == PlatformKind.Android ? Adapter.Init(Channels.WelkorKey, signInFunc, null) : null;
    public Adapter google { get; } = Adapter.Init(Channels.Google, signInFunc, null);
    public Adapter facebook { get; } = Adapter.Init(Channels.Facebook, signInFunc, null);

    public static bool HasSign(string plugin) => Proxies.conf.plat.plugins.Contains(plugin);
}
