using System.Collections.Concurrent;

namespace Harbour.net;

/// <summary>When each client was last heard of. It beats once a minute on every link.</summary>
public sealed class Heartbeats(TimeProvider clock) : IRoom
{
    private readonly ConcurrentDictionary<string, DateTimeOffset> last = [];

    public DateTimeOffset? LastOf(string roleid) => last.TryGetValue(roleid, out var time) ? time : null;

    public void HeartBeat(Captain captain, up.HeartBeat beat) => last[captain.RoleId] = clock.GetUtcNow();
}
