namespace Client.channels;

/// <summary>What sets one channel apart. What a row doesn't say is as most channels have it.</summary>
/// <param name="Name">Of the adapter and of its scene object.</param>
/// <param name="Word">Stands in the names of its answers: "OnQihooSignIn".</param>
/// <param name="Prefix">Begins its log lines.</param>
public sealed record Channel(string Name, string Word, string Prefix)
{
    public const string Package = "com.quorvane.signin2.";

    /// <summary>Its class behind the bridge.</summary>
    public string className { get; init; } = $"{Package}{Word}Helpers";

    /// <summary>The adapter is made if the edition's record lists this way to sign in, or this way to pay. Null: there is no such key.</summary>
    public string? SignKey { get; init; }
    public string? PayKey { get; init; }

    /// <summary>Runs when the adapter has started its kit.</summary>
    public Action<Adapter>? Started { get; init; } = static adapter => adapter.Say("channelId: " + adapter.Ask("GetChannelId"));

    /// <summary>A sign-in that failed calls back too, with its status.</summary>
    public bool TellsFailedSignIn { get; init; }

    public bool HasAccountInfo { get; init; } = true;

    /// <summary>False: the answer to a sign-out is only logged.</summary>
    public bool TellsSignOut { get; init; } = true;

    /// <summary>A store hands over a receipt, and holds it until it is consumed. Other channels tell the game server themselves.</summary>
    public bool IsStore { get; init; }

    /// <summary>Runs when the channel has been handed an order.</summary>
    public Action<Adapter>? Ordered { get; init; }
}
