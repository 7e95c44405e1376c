namespace Harbour.net;

/// <summary>What a test lets go wrong with the next message of a command.</summary>
public sealed class Faults
{
    public enum Kind { NoAnswer, ClosedSocket, Refused }

    private readonly Dictionary<string, (Kind Kind, ushort Status)> next = [];

    public void Next(string command, Kind kind, ushort status = 0)
    {
        lock (next) next[command] = (kind, status);
    }

    internal (Kind Kind, ushort Status)? Take(string command)
    {
        lock (next) return next.Remove(command, out var fault) ? fault : null;
    }
}
