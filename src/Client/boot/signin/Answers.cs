namespace Client.boot.signin;

// What the operator's web services answer. Services written in other languages say null where they mean "".

/// <summary>To the request for a guest account, and to an account that wants to enter a game server.</summary>
public sealed class RegDown
{
    /// <summary>0: done. Else a code from <see cref="Errors.REG_ERRORS"/>.</summary>
    public int status { get; set; }

    public string hashcode { get; set => field = value ?? ""; } = "";
    public string roleid { get; set => field = value ?? ""; } = "";

    /// <summary>"": the account has no captain on that server.</summary>
    public string role_name { get; set => field = value ?? ""; } = "";

    /// <summary>The camp that could use a new captain.</summary>
    public int campid { get; set; }

    /// <summary>Of a new guest.</summary>
    public string username { get; set => field = value ?? ""; } = "";
}

/// <summary>To a log-in or a registration with name and password.</summary>
public sealed class SlefLoginDone
{
    /// <summary>0: done. Else a code from <see cref="Errors.LOGINSELF_ERRORS"/>.</summary>
    public int status { get; set; }

    /// <summary>The account's user name at the game's services.</summary>
    public string uid { get; set => field = value ?? ""; } = "";
}

/// <summary>To a wish for a captain.</summary>
public sealed class CreateRoleDown
{
    /// <summary>0: done. Else a code from <see cref="Errors.REG_ERRORS"/>.</summary>
    public int status { get; set; }

    public string hashcode { get; set => field = value ?? ""; } = "";
    public string roleid { get; set => field = value ?? ""; } = "";
}

/// <summary>Whether an account has a captain on a server.</summary>
public sealed class ServerCheckerResult
{
    /// <summary>0: it has one.</summary>
    public int status { get; set; }

    /// <summary>When that captain last played.</summary>
    public long ts { get; set; }
}
