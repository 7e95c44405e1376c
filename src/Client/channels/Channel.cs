namespace Client.channels;

/// <summary>How a line comes into the log: as it is, behind the channel's prefix, or once each way.</summary>
[Flags]
public enum Logged { Never = 0, Plain = 1, Prefixed = 2, Twice = Plain | Prefixed }

/// <summary>Which answers to a payment reach the adapter's pay handler.</summary>
public enum PayAnswers { None, Paid, All }

/// <summary>What sets one channel apart. What a row doesn't say is as most channels have it.</summary>
/// <param name="Name">Of the adapter and of its scene object.</param>
/// <param name="Word">Stands in the names of its answers: "OnQihooSignIn".</param>
/// <param name="Prefix">Begins its log lines.</param>
public sealed record Channel(string Name, string Word, string Prefix)
{
    public const string Package = "com.quorvane.signin2.";

    /// <summary>Its class behind the bridge.</summary>
    public string className { get; init; } = $"{Package}{Word}Helpers";

    /// <summary>Its kit exists on the other kind of phone only: the adapter calls nothing, and every text that it asks for is empty.</summary>
    public bool IsShell { get; init; }

    /// <summary>The adapter is made if the edition's record lists this way to sign in, or this way to pay. Null: there is no such key.</summary>
    public string? SignKey { get; init; }
    public string? PayKey { get; init; }

    /// <summary>Its sign-in key alone doesn't make it, and signs nobody in: it serves the buttons of others.</summary>
    public bool IsMadeToPay { get; init; }

    // Starting

    /// <summary>Says so in the log before anything else.</summary>
    public bool TellsAwake { get; init; }

    /// <summary>Its kit is told through which channel this build came.</summary>
    public bool StartsWithChannel { get; init; }

    public Logged ChannelId { get; init; } = Logged.Prefixed;

    /// <summary>The log says whether this app is on the phone. Null: nobody asks.</summary>
    public string? App { get; init; }

    // Signing in and out

    /// <summary>Logged before each sign-in. Null: nothing is.</summary>
    public string? SignInLine { get; init; }

    /// <summary>A sign-in that failed calls back too, with its status.</summary>
    public bool TellsFailedSignIn { get; init; }

    public bool HasAccountInfo { get; init; } = true;

    /// <summary>False: the answer to a sign-out is only logged.</summary>
    public bool TellsSignOut { get; init; } = true;

    /// <summary>False: it isn't told when the player signs out.</summary>
    public bool SignsOut { get; init; } = true;

    /// <summary>The player stays in the game until it has answered a sign-out.</summary>
    public bool ConfirmsSignOut { get; init; }

    // Paying

    /// <summary>A store hands over a signed receipt, and holds it until it is consumed. Other channels tell the game server themselves.</summary>
    public bool IsStore { get; init; }

    /// <summary>It hands over its purchase data, unsigned, and wants to hear no more of it.</summary>
    public bool HandsOverPurchase { get; init; }

    /// <summary>Logged after a payment. Null: nothing is.</summary>
    public string? PaidLine { get; init; } = "Pay Success";

    public Logged OrderNo { get; init; } = Logged.Twice;

    /// <summary>The order's number is logged after a payment that failed, too.</summary>
    public bool NamesFailedOrders { get; init; }

    public PayAnswers PassesOn { get; init; }

    /// <summary>Runs when the channel has been handed an order.</summary>
    public Action<Adapter>? Ordered { get; init; }

    // Leaving

    public Logged ExitOk { get; init; } = Logged.Twice;
    public Logged ExitCancel { get; init; } = Logged.Twice;

    /// <summary>Its answer to an exit is a sign-out as well, whatever it says.</summary>
    public bool ExitSignsOut { get; init; }
}
