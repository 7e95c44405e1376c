using Harbour.folk;
using Harbour.time;

namespace Harbour.world.sea;

/// <summary>Says when the next thing of a kind may happen before a captain's eyes. It lives in memory, and each stay at sea begins quietly.</summary>
/// <param name="pause">How long it is quiet on average.</param>
internal sealed class Occasions(CaptainDirectory directory, Calendar calendar, TimeSpan pause)
{
    /// <summary>Looking around costs more than a beat should, so who finds nothing looks again after a moment.</summary>
    private static readonly TimeSpan Moment = TimeSpan.FromSeconds(1);

    private readonly Dictionary<Captain, DateTimeOffset> next = [];

    public bool IsDue(Captain captain)
    {
        if (!next.TryGetValue(captain, out var at)) PutOff(captain);
        else if (at <= calendar.Now)
        {
            next[captain] = calendar.Now + Moment;
            return true;
        }
        return false;
    }

    /// <summary>It has just happened.</summary>
    public void PutOff(Captain captain) =>
        next[captain] = calendar.Now + pause * (.5 + directory.Of(captain).Chance("occasions", calendar.Stamp).NextDouble());

    public void Forget(Captain captain) => next.Remove(captain);
}
