namespace Harbour;

/// <summary>What a harbour is started with. The defaults serve a test: nothing is kept, any free port.</summary>
public sealed record HarbourSettings
{
    /// <summary>Where the saves lie. Null: in memory only.</summary>
    public string? DataFolder { get; init; }

    /// <summary>0: any free port.</summary>
    public int Port { get; init; }

    /// <summary>Signs the client's web requests; the client has the same.</summary>
    public string SigningKey { get; init; } = "";

    /// <summary>Stands behind a password before the client hashes it; the client has the same.</summary>
    public string PasswordSalt { get; init; } = "";

    public TimeProvider Clock { get; init; } = TimeProvider.System;
    public Random Chance { get; init; } = Random.Shared;
    public Action<string> Log { get; init; } = _ => { };
}
