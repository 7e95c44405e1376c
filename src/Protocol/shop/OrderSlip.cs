using System.Text.Json;

namespace Protocol.shop;

/// <summary>An order as the harbour writes it for the pretend store. To the rest of the client it is only a text.</summary>
public sealed record OrderSlip(string id, string name, string price)
{
    public string Write() => JsonSerializer.Serialize(this);

    /// <summary>Null: that is no order of the harbour's.</summary>
    public static OrderSlip? Read(string text)
    {
        try
        {
            return JsonSerializer.Deserialize<OrderSlip>(text) is { id.Length: > 0 } slip ? slip : null;
        }
        catch (JsonException)
        {
            return null;
        }
    }
}

/// <summary>What the harbour answers the pretend store that pays an order.</summary>
/// <param name="receipt">"": the goods are on their way already.</param>
public sealed record Payment(int status, string receipt = "")
{
    public const string Path = "/pretend/pay";
}
