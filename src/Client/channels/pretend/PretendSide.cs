using System.Text.Json;

namespace Client.channels.pretend;

/// <summary>Stands in for the kits of all channels while the game plays with its own harbour. Whatever it shows says that it is pretend.</summary>
public sealed class PretendSide(Bridge bridge, PretendStore store) : IFarSide
{
    public const int Done = 0, Cancelled = 1, Failed = 2;

    /// <summary>The channel that each class answers.</summary>
    private readonly Dictionary<string, Channel> channels = [];

    private int payments;

    public void SetStatic(string className, string field, string value)
    {
        if (Channels.All.FirstOrDefault(it => it.Name == value) is { } channel) channels[className] = channel;
    }

    public object? Call(BridgeCall call)
    {
        if (!channels.TryGetValue(call.ClassName, out var channel)) return null;
        switch (call.Method, call.Values)
        {
            case ("Pay", [string order]):
                payments++;
                store.Offer(order, (status, receipt) => Answer(channel, "Pay", status, receipt));
                break;
            case ("Consume", [string receipt]):
                store.Consume(receipt);
                Answer(channel, "Consume", Done);
                break;
            case ("GetCachedPurchaseData" or "GetPurchaseData", _): return store.Held;
            case ("GetOrderNo", _): return RoleReports.Decimal(payments);
        }
        return null;
    }

    private void Answer(Channel channel, string step, int status, string message = "") =>
        bridge.Answer(channel.Name, $"On{channel.Word}{step}", JsonSerializer.Serialize(new SharedInfo { status = status, message = message }));
}
