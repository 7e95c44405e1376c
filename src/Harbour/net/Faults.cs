namespace Harbour.net;

/// <summary>What a test lets go wrong with the next message of a command, or the next request to a web path.</summary>
public sealed class Faults
{
    public enum Kind { NoAnswer, ClosedSocket, Refused, Html, HalfAnswer, Slow }

    /// <summary>How long a slow answer takes: enough for a player to see that something is awaited.</summary>
    public static readonly TimeSpan Slowness = TimeSpan.FromSeconds(1);

    private readonly Dictionary<string, (Kind Kind, ushort Status)> next = [];

    /// <param name="what">A command's name, or a path as "/login". The last three kinds are for paths.</param>
    /// <param name="status">Of a refusal: what the harbour answers, or the web server.</param>
    public void Next(string what, Kind kind, ushort status = 0)
    {
        lock (next) next[what] = (kind, status);
    }

    /// <summary>Whether it is still to come.</summary>
    public bool Awaits(string what)
    {
        lock (next) return next.ContainsKey(what);
    }

    internal (Kind Kind, ushort Status)? Take(string what)
    {
        lock (next) return next.Remove(what, out var fault) ? fault : null;
    }
}
