using Client.channels;

namespace Tests.channels;

/// <summary>A far side that notes what it is asked. A getter gives its own name without "Get", unless a result is laid down.</summary>
public sealed class Recorder : IFarSide
{
    public List<BridgeCall> Calls { get; } = [];
    public Dictionary<string, object> Results { get; } = new() { ["GetCachedPurchaseData"] = "" };

    /// <summary>The calls since the last look, as "Pay(order)".</summary>
    public string Take()
    {
        var calls = string.Join(' ', Calls.Select(static call => $"{call.Method}({string.Join(',', call.Values)})"));
        Calls.Clear();
        return calls;
    }

    public void SetStatic(string className, string field, string value) => Calls.Add(new(Callee.Class, className, field, value));

    public object? Call(BridgeCall call)
    {
        Calls.Add(call);
        return Results.GetValueOrDefault(call.Method) ?? (call.Method.StartsWith("Get", StringComparison.Ordinal) ? call.Method[3..] : null);
    }
}
