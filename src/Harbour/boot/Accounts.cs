using System.Security.Cryptography;
using Harbour.saves;
using ProtoBuf;

namespace Harbour.boot;

/// <summary>
/// Who may play. An account is known by its user name, which the harbour makes up: whoever has it is signed in, so none
/// can be guessed. An own account has a name and a password beside it, a guest has nothing else.
/// </summary>
public sealed class Accounts(Saves saves, TimeProvider clock, HarbourSettings settings)
{
    private const string OfGuests = "guest-";

    private const string Letters = "abcdefghjkmnpqrstuvwxyz23456789";    // none looks like another
    private const int Secret = 20;

    /// <summary>Its user name. Null: somebody has that name.</summary>
    public string? Register(string name, string typed)
    {
        var password = Password.Of(typed, settings.PasswordRounds);    // takes long, so not while others wait for the saves
        return saves.Do(() =>
        {
            var account = saves.Open<OwnAccount>(Key(name));
            if (account.username != "") return null;
            account.password = password;
            return account.username = Issue("");
        });
    }

    /// <summary>Its user name. Null: no such account, or another password.</summary>
    public string? SignIn(string name, string typed)
    {
        var (username, password) = saves.Do(() => saves.Find<OwnAccount>(Key(name)) is { } account ? (account.username, account.password) : default);
        return password?.Is(typed) == true ? username : null;
    }

    /// <summary>Players see a guest's user name, so it says what it is.</summary>
    public string Guest() => saves.Do(() => Issue(OfGuests));

    /// <summary>For a pretend channel, which keeps it as its player's id.</summary>
    public string OfChannel() => saves.Do(() => Issue(""));

    public static bool IsGuest(string username) => username.StartsWith(OfGuests, StringComparison.Ordinal);

    public bool Knows(string username) => saves.Do(() => saves.Find<Issued>(username) != null);

    /// <summary>"Anna" who comes back as "anna " is the same player.</summary>
    public static string Key(string name) => name.Trim().ToUpperInvariant();

    private string Issue(string prefix)
    {
        var username = prefix + RandomNumberGenerator.GetString(Letters, Secret);
        saves.Open<Issued>(username).since = clock.GetUtcNow().ToUnixTimeSeconds();
        return username;
    }

    [ProtoContract, SavedAs("own account")]
    private sealed class OwnAccount
    {
        [ProtoMember(1)] public string username = "";
        [ProtoMember(2)] public Password? password;    // null only until it is registered
    }

    [ProtoContract, SavedAs("user name")]
    private sealed class Issued
    {
        [ProtoMember(1)] public long since;
    }
}
