namespace Client.boot;

/// <summary>
/// What the player or an operator may set from outside. The program fills it before the client starts: from the settings file,
/// or with the addresses of the harbour that it has started. Addresses begin with http:// or https:// and end without a slash.
/// </summary>
public sealed class Settings
{
    public static Settings Current { get; set; } = new();

    private Func<Ailment?>? ails;   // null: the game has no harbour of its own

    /// <summary>A code from <see cref="LangType"/> that the player asked for. "": the edition's own language.</summary>
    public string Language { get; set; } = "";

    /// <summary>Accounts, registration and the update page.</summary>
    public string WebHost { get => field ?? ServerListHost; set; }

    /// <summary>The edition's own web service: guest accounts.</summary>
    public string EditionHost { get => field ?? ServerListHost; set; }

    /// <summary>Where the game finds an operator. Hosts that aren't named are here, too.</summary>
    public string ServerListHost { get; set; } = "";

    public string ResourceHost { get => field ?? ServerListHost; set; }

    /// <summary>Error reports and usage figures.</summary>
    public string StatisticsHost { get => field ?? ServerListHost; set; }

    /// <summary>How game servers are asked about an account: like the server list, if it isn't named.</summary>
    public string ServerScheme { get => field ?? ServerListHost.Split(':')[0]; set; }

    /// <summary>How game servers are told who plays, and with what name. "https" for those that offer it.</summary>
    public string RegisterScheme { get; set; } = "http";

    /// <summary>"wss" for game servers that offer it.</summary>
    public string SocketScheme { get; set; } = "ws";

    /// <summary>Signs requests about accounts and roles; the operator's account service uses the same.</summary>
    public string SigningKey { get; set; } = "";

    /// <summary>Appended to a password before it is hashed; the operator's accounts use the same.</summary>
    public string PasswordSalt { get; set; } = "";

    /// <summary>The public half of the key with which the operator signs patches. "": no patch runs.</summary>
    public string PatchKey { get; set; } = "";

    /// <summary>The number of the players' official group. "": there is none.</summary>
    public string GroupNumber { get; set; } = "";

    /// <summary>Opens what only testers see. "": nobody can.</summary>
    public string TesterCode { get; set; } = "";

    /// <summary>Shows what is meant for developers.</summary>
    public bool Debug { get; set; }

    /// <summary>Connections keep the last message of each command, for "/cmd" in the chat.</summary>
    public bool RecordPackets { get; set; }

    /// <summary>Keys that take the place of the edition's ways to sign in and to pay. Empty: it keeps its own.</summary>
    public string[] Channels { get; set; } = [];

    /// <summary>Nobody named an operator.</summary>
    public bool IsAtHome => string.IsNullOrEmpty(ServerListHost);

    /// <summary>The game has started a harbour of its own, so pretend channels may stand in for real ones. No file can say so.</summary>
    public bool HasOwnHarbour { get; private set; }

    /// <param name="ails">Asked when the harbour doesn't answer as it should. Null: nothing that it knows of.</param>
    public void UseOwnHarbour(string address, Func<Ailment?>? ails = null)
    {
        UseOne(address);
        HasOwnHarbour = true;
        this.ails = ails;
    }

    /// <summary>Null: nothing, or it is an operator's.</summary>
    public Ailment? WhatAilsHarbour() => ails?.Invoke();

    /// <summary>One host and port serves all, as the game's own harbour does.</summary>
    public void UseOne(string address)
    {
        WebHost = EditionHost = ServerListHost = ResourceHost = StatisticsHost = address;
        ServerScheme = RegisterScheme = new Uri(address).Scheme;
    }
}
