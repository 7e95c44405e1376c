namespace Client.channels;

/// <summary>One row for each channel.</summary>
public static class Channels
{
    public static readonly Channel Qihoo = new("Qihoo", "Qihoo", "Qihoo:") { SignKey = PlatPlugins.QIHOO_SIGN };

    public static readonly Channel Google = new("Google", "Google", "Google:")
    {
        SignKey = PlatPlugins.GOOGLE_SIGN, PayKey = PayPlugins.GOOGLE_PLAY, Started = null,
        TellsFailedSignIn = true, HasAccountInfo = false, TellsSignOut = false, IsStore = true,
    };

    public static readonly IReadOnlyList<Channel> All = [Qihoo, Google];
}
