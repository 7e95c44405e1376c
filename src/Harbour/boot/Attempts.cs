namespace Harbour.boot;

/// <summary>
/// Slows down whoever tries passwords. The first tries are free, since people mistype; each further one waits twice as
/// long as the one before. The right password waits like any other, and comes in vain only while too many wait.
/// </summary>
public sealed class Attempts(TimeProvider clock)
{
    private const int Free = 4;
    private static readonly TimeSpan LongestWait = TimeSpan.FromSeconds(16);
    private static readonly TimeSpan Forgotten = TimeSpan.FromMinutes(15);

    private readonly Dictionary<string, (int Tries, DateTimeOffset Next)> open = [];

    /// <summary>How long this try must wait for its turn. Null: too many wait already.</summary>
    public TimeSpan? Begin(string name)
    {
        var now = clock.GetUtcNow();
        lock (open)
        {
            foreach (var old in open.Where(o => now - o.Value.Next > Forgotten).Select(o => o.Key).ToList()) open.Remove(old);

            var (tries, next) = open.GetValueOrDefault(name);
            var turn = next > now ? next : now;
            if (turn - now > LongestWait) return null;

            // Counted before the password is checked, so that many tries at once gain nothing.
            open[name] = (tries + 1, turn + Pause(tries + 1));
            return turn - now;
        }
    }

    public void Succeeded(string name)
    {
        lock (open) open.Remove(name);
    }

    private static TimeSpan Pause(int tries) =>
        tries < Free ? TimeSpan.Zero : TimeSpan.FromSeconds(Math.Min(Math.Pow(2, Math.Min(tries - Free, 30)), LongestWait.TotalSeconds));
}
