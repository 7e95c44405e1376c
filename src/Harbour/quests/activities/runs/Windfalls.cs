using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;

namespace Harbour.quests.activities.runs;

/// <summary>Gifts that are drawn by the clock among those who are there. The folk fill up the draw, so one player alone doesn't win each time.</summary>
public sealed class Windfalls(
    Schedule schedule, ActivityTables tables, CaptainDirectory directory, Players players, Saves saves,
    Letters letters, Notices notices, Calendar calendar, Random chance)
    : IHears<RunsListed>, IHears<NewWeek>, IHears<Beat>
{
    /// <summary>Seconds after its time for which a draw still waits. Later, nobody was there for it.</summary>
    private const int Patience = 90;

    private int Interval => tables.Whole("welfare_interval");

    public down.TimedWelfareWatch TimedWelfareWatch(Captain captain, up.TimedWelfareWatch ask)
    {
        var run = schedule.Named(captain, isNewbie: false, ask.id, ActType.Welfare);
        return new() { id = run.Id, type = run.Type, interval = Interval, num = tables.Whole("welfare_winners"), item = GiftOf(run) };
    }

    public void Hear(RunsListed deed)
    {
        if (schedule.Now(ActType.Welfare) is { } run) deed.Captain.TellAsItIs(News(run));
    }

    public void Hear(NewWeek deed)
    {
        var before = schedule.Timed(deed.Monday.AddDays(-1)).FirstOrDefault(static run => run.Type == ActType.Welfare);
        if (before is not null) Tell(before, NoticeDoc.WindfallEnds);
        if (schedule.Now(ActType.Welfare) is { } run) Tell(run, NoticeDoc.WindfallBegins);

        void Tell(Run it, int doc)
        {
            notices.Announce(deed.Realm, new() { type = NoticeType.Marquee, isChat = true, doc = doc });
            if (!calendar.IsCatchingUp) players.Here(deed.Realm).Tell(News(it));
        }
    }

    public void Hear(Beat beat)
    {
        var turn = calendar.Mark / Interval;
        if (saves.Peek<Draws>(beat.Realm)?.last >= turn) return;
        var draws = saves.Open<Draws>(beat.Realm);
        var wasAwaited = draws.last == turn - 1 && calendar.Stamp % Interval < Patience;
        draws.last = turn;
        if (schedule.Now(ActType.Welfare) is not { } run) return;
        if (wasAwaited) Draw(run, beat);
        beat.Here.Tell(News(run));
    }

    private void Draw(Run run, Beat beat)
    {
        var folk = directory.Folk(beat.Realm).OrderBy(_ => chance.Next()).Take(tables.Whole("welfare_crowd") - beat.Here.Count);
        foreach (var winner in beat.Here.Select(directory.Of).Concat(folk).OrderBy(_ => chance.Next()).Take(tables.Whole("welfare_winners")).ToList())
        {
            if (winner.Player is { } captain) letters.Send(captain, new Letter(LetterDoc.Windfall) { Award = Award.Of(tables.PrizesOf(run)[0]) });
            // Only a player's runs over the screen, or there would be three in every half hour of the week.
            var type = winner.IsFolk ? NoticeType.Chat : NoticeType.Marquee;
            notices.Announce(beat.Realm, new() { type = type, isChat = true, doc = NoticeDoc.WindfallWon, rolename = winner.Name, itemlist = GiftOf(run) });
        }
    }

    private down.TimedWelfareUpdate News(Run run) => new()
    {
        id = run.Id, type = run.Type, status = run.StatusOn(calendar.Today),
        lefttime = (int)(Interval - calendar.Stamp % Interval), num = tables.Whole("welfare_winners"), item = GiftOf(run),
    };

    private List<down.IdNum> GiftOf(Run run) => Prizes.Listed(tables.PrizesOf(run)[0].item);

    [ProtoContract, SavedAs("windfalls")]
    private sealed class Draws
    {
        /// <summary>The mark of the last interval in which somebody was there.</summary>
        [ProtoMember(1)] public long last;
    }
}
