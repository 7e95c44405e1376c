using System.Globalization;
using System.Net;

namespace Client.boot.signin;

/// <summary>Addresses of the operator's web services, with whatever the player or a channel may have put into them.</summary>
public static class Address
{
    /// <summary>The host first; every other value is encoded as in a form, so that none can add a parameter of its own.</summary>
    public static string Of(string pattern, string host, params ReadOnlySpan<string> values)
    {
        var all = new object[values.Length + 1];
        all[0] = host;
        for (var i = 0; i < values.Length; i++) all[i + 1] = WebUtility.UrlEncode(values[i]);
        return string.Format(CultureInfo.InvariantCulture, pattern, all);
    }

    /// <summary>For forms with a password: never in the clear over a network. This machine's own harbour is none.</summary>
    public static string Secret(string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttp || address.IsLoopback) return url;
        return new UriBuilder(address) { Scheme = Uri.UriSchemeHttps, Port = address.IsDefaultPort ? -1 : address.Port }.Uri.AbsoluteUri;
    }
}
