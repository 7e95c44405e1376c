using Client.channels;

namespace Client.boot.plat;

// The adapters of the channels that the edition's record names.
public sealed partial class PlatProxy
{
    private readonly Dictionary<string, Adapter> adapters = [];

    /// <summary>By the name of its row. Null: the edition doesn't have that channel, or this device has none at all.</summary>
    public Adapter? Adapter(string name) => adapters.GetValueOrDefault(name);

    private void MakeAdapters()
    {
        if (Proxies.bridge.Behind is null) return;
        foreach (var channel in Channels.All)
            if (channel.SignKey is { } sign && HasSign(sign) || channel.PayKey is { } pay && HasPay(pay))
                adapters[channel.Name] = channels.Adapter.Init(channel, OnSignIn, OnSignOut);
    }
}
