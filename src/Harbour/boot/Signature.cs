using System.Security.Cryptography;
using System.Text;
using Microsoft.AspNetCore.Http;

namespace Harbour.boot;

/// <summary>Tells whether a web request comes from a client of ours, and is no old one sent again.</summary>
public sealed class Signature(HarbourSettings settings)
{
    /// <summary>Players' clocks are not the best.</summary>
    private const long Tolerance = 15 * 60;

    /// <summary>Signed for a user name or a server's id, whichever the request is about.</summary>
    public bool IsOurs(HttpRequest request, string ma) =>
        long.TryParse(request.Query["time"], out var time)
        && time >= Now - Tolerance && time <= Now + Tolerance
        && Same(request.Query["auth"].ToString(), BinaryCodec.Auth(time, settings.SigningKey, ma));

    /// <summary>The forms of own accounts sign their password instead. The client trims before it hashes.</summary>
    public bool IsOurs(string password, string auth) =>
        Same(auth, Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes((password + settings.PasswordSalt).Trim()))));

    private long Now => (settings.WallClock ?? settings.Clock).GetUtcNow().ToUnixTimeSeconds();

    private static bool Same(string a, string b) =>
        CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(a), Encoding.UTF8.GetBytes(b));
}
