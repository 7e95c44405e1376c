using Harbour.folk;
using Harbour.mail;
using Harbour.time;
using messages.down;

namespace Harbour.fleet;

/// <summary>What the pub tells of the latest hirings: those of players, and of the folk one every two hours, which follows from the time.</summary>
public sealed class Gossip(CaptainDirectory directory, Notices notices, Calendar calendar)
{
    private const int Told = 10, Pause = 7200;
    private const string Board = "hirings";

    public void Add(string realm, Fsa hiring)
    {
        hiring.time = calendar.Mark;
        notices.Pin(realm, Board, hiring, Told);
    }

    /// <summary>Newest first.</summary>
    public List<Fsa> Latest(string realm) =>
        [.. notices.Pinned(realm, Board).Concat(HiredByFolk(realm).Take(Told)).OrderByDescending(static hiring => hiring.time).Take(Told)];

    /// <summary>Captains whom the folk really have. All have had their turn before anybody has a second one.</summary>
    private IEnumerable<Fsa> HiredByFolk(string realm)
    {
        var folk = directory.Folk(realm).ToArray();
        for (var turn = calendar.Mark / Pause; turn > 0; turn--)
        {
            var (round, place) = Math.DivRem(turn, folk.Length);
            int[] order = [.. Enumerable.Range(0, folk.Length)];
            directory.Chance(realm, Board, round).Shuffle(order);
            var hirer = folk[order[place]].State;
            var crew = hirer.captainlist.FindAll(static member => member.id != 0);
            if (crew.Count == 0) continue;
            var hiring = CrewNotices.Of(hirer, NoticeDoc.CaptainHired, crew[(int)(round % crew.Count)]);
            hiring.time = turn * Pause;
            yield return hiring;
        }
    }
}
