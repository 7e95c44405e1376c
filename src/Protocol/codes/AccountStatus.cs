namespace Protocol.codes;

/// <summary>How the account service answers a name and a password.</summary>
public static class AccountStatus
{
    public const int OK = 0, Wrong = 1, BadSignature = 3, Exists = 4;
}
