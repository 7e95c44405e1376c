/*
 * Runs the end of the tournament's week: closes the ladders, fights the bracket and crowns the
 * champion. CloseGroups picks the eight, sends the group letters and plans a KnockoutRound at
 * Start. When that falls due, Fight works out all the matches at once and stores them in the
 * season; that visit and the later ones only reveal them round by round through Announce, with
 * season.revealed as the sole record of progress. After the last match Crown updates the lasting
 * Titles and sends the final letters.
 */
using Harbour.battle;
using Harbour.battle.rules;
using Harbour.caribbean;
using Harbour.caribbean.paper;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.data;

namespace Harbour.contests.tournament;

/// <summary>At Friday's end the groups close. On Saturday the first four of each fight three rounds for the title.</summary>
public sealed class Knockout(
    Seasons seasons, Replays replays, Heralds heralds, Paper paper, Letters letters, CaptainDirectory directory, GameData tables, Saves saves, Calendar calendar)
    : IHears<NewDay>, IHears<EnteringCaribbean>, IHears<Due<KnockoutRound>>
{
    /// <summary>
    /// Eight finalists need 4 + 2 + 1 matches. The days count from Monday.
    /// </summary>
    private const int Matches = 7, MinutesBetweenRounds = 10, DaysToSaturday = 5;

    /// <summary>How many are left after the round to which a match belongs.</summary>
    internal static int PlacesAfter(int match) => match switch { < 4 => 4, < 6 => 2, _ => 1 };

    public void Hear(NewDay deed)
    {
        if (deed.Day.DayOfWeek == DayOfWeek.Monday) heralds.Cry(deed.Realm, heralds.About(null, NoticeDoc.GroupsOpen));
        // CloseGroups stands last because it does the work, not just a test: it must run only on a
        // Saturday that counts, and it answers false if the groups were closed already, which
        // keeps the notice from going out twice.
        if (deed.Day.DayOfWeek != DayOfWeek.Saturday || WouldNeverBeSeen(deed.Realm) || !CloseGroups(deed.Realm)) return;
        var eight = seasons.Open(deed.Realm).eight.ConvertAll(number => Heralds.Brief(Who(deed.Realm, number)));
        heralds.Cry(deed.Realm, heralds.About(null, NoticeDoc.FinalistsNamed), notice => notice.ranklist = eight);
    }

    /// <summary>A realm that began at a weekend has had no Friday.</summary>
    public void Hear(EnteringCaribbean deed)
    {
        if (calendar.Today.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday) CloseGroups(deed.Captain.Realm);
    }

    public void Hear(Due<KnockoutRound> due)
    {
        var realm = due.Realm;
        var season = seasons.Open(realm);
        // A round left over from an earlier week finds a newly dealt season with open groups, and
        // ends here without planning another.
        if (!season.AreGroupsClosed || season.IsDecided) return;
        if (season.matches.Count == 0)
        {
            // As the governors' contests do, it keeps its hour when the clock is set back.
            if (Start > calendar.Now)
            {
                calendar.Plan(realm, Start, due.Job);
                return;
            }
            Fight(realm, season);
        }

        // The places left after a round equal the matches in it. With 0 revealed this announces
        // matches 0 to 3, with 4 revealed matches 4 and 5, with 6 the final. The count is taken
        // once, before revealed moves on.
        for (var left = PlacesAfter(season.revealed); left > 0; left--) Announce(realm, season, season.revealed++);
        if (season.IsDecided) Crown(realm, season);
        else calendar.Plan(realm, calendar.Now.AddMinutes(MinutesBetweenRounds), new KnockoutRound());
    }

    /// <summary>This week lies between the first that was missed and the last.</summary>
    private bool WouldNeverBeSeen(string realm) => saves.Peek<Titles>(realm)?.workedOut > calendar.Mark && calendar.Now.AddDays(7) <= calendar.Present;

    /// <returns>Whether they were still playing.</returns>
    private bool CloseGroups(string realm)
    {
        var season = seasons.Open(realm);
        if (season.AreGroupsClosed || !seasons.IsOfThisWeek(season)) return false;
        var (a, b) = (season.a, season.b);
        // Fight pairs neighbours, so each first match sets one ladder against the other: a's first
        // meets b's fourth, a's third meets b's second. The two ladder leaders stand in different
        // halves and can meet only in the final. Both ladders need at least four captains.
        season.eight = [a[0], b[3], a[2], b[1], b[0], a[3], b[2], a[1]];
        // Marked with the present, not with the calendar's own date, since WouldNeverBeSeen
        // compares the two.
        saves.Open<Titles>(realm).workedOut = calendar.MarkOf(calendar.Present);

        // Index starts anew for each ladder, so equal places earn equal awards. Folk get no
        // letter, nor do players whose place is in no band.
        foreach (var (index, number) in a.Index().Concat(b.Index()))
            if (Who(realm, number) is { Player: { } player } && tables.zhengba_group.FirstOrDefault(band => Holds(band.rank, index + 1)) is { } band)
                letters.Send(player, new Letter(LetterDoc.GroupResult) { Param = new() { campid = CampType.CAMP_CARIB, num = index + 1 }, Award = Award.Of(band) });

        calendar.Plan(realm, Start, new KnockoutRound());
        return true;
    }

    /// <summary>This week's.</summary>
    private DateTimeOffset Start
    {
        get
        {
            // The digits are hours, minutes and seconds: 203000 would give 20, 30 and 0.
            var start = tables.Setting("zhengba_start");
            var saturday = Calendar.MondayOf(calendar.Today).AddDays(DaysToSaturday);
            return calendar.At(saturday, new TimeOnly(start / 10000, start / 100 % 100, start % 100));
        }
    }

    /// <summary>A draw goes to who stands first in the bracket.</summary>
    private void Fight(string realm, Season season)
    {
        var dice = directory.Chance(realm, "knockout", season.monday);
        var waiting = new Queue<int>(season.eight);
        // Each match takes two from the front and puts the winner at the back, so the first four
        // matches fill the next round in bracket order, and after seven only the champion is left.
        while (season.matches.Count < Matches)
        {
            var match = new Match { first = waiting.Dequeue(), second = waiting.Dequeue() };
            var (first, second) = (Opponents.Of(Who(realm, match.first)), Opponents.Of(Who(realm, match.second)));
            var outcome = BattleRules.Fight(first, second, dice.Next(), tables);
            // Settled before the account is made, so that the replay and the match agree on the
            // winner.
            if (outcome.Win == 0) outcome = outcome with { Win = Verdict.Won };
            match.winner = outcome.Win == Verdict.Won ? match.first : match.second;
            match.fightId = replays.Keep(realm, Battles.AccountOf(first, second, outcome));
            season.matches.Add(match);
            waiting.Enqueue(match.winner);
        }
    }

    /// <summary>With the winner's hardest blow.</summary>
    private void Announce(string realm, Season season, int index)
    {
        // Only the notice is skipped; the caller still counts the match as revealed.
        if (calendar.IsCatchingUp) return;
        var match = season.matches[index];
        var winner = Who(realm, match.winner);
        var account = replays.Find<down.Pk>(realm, match.fightId)!;
        var (own, other) = match.winner == match.first ? (account.fighter1!, account.fighter2!) : (account.fighter2!, account.fighter1!);
        // If the winner never struck the loser, an empty blow stands in and the notice carries no
        // damage.
        var blow = account.actionlist.Where(act => act.id == own.id && act.objId == other.id).MaxBy(static act => act.damage) ?? new();

        var notice = heralds.About(winner, NoticeDoc.FinalMatch, Who(realm, match.Loser));
        notice.type = NoticeType.Chat;
        notice.rank = PlacesAfter(index);
        notice.num = index + 1;
        notice.sid = winner.Name;
        notice.foo = blow.damage;
        var striker = own.shiplist.Find(ship => ship.shipid == blow.shipid)?.captainDetail ?? new();
        (notice.id, notice.quality) = (striker.id, striker.quality);
        notice.fooId = other.shiplist.Find(ship => ship.shipid == blow.objShipid)?.id ?? 0;
        heralds.Cry(realm, notice);
    }

    /// <summary>
    /// Losers are ranked by reading the matches backwards: the final's loser is second, those of
    /// matches 5 and 4 third and fourth, and those of matches 3 to 0 fifth to eighth.
    /// </summary>
    private void Crown(string realm, Season season)
    {
        var titles = saves.Open<Titles>(realm);
        var final = season.matches[^1];
        // Compared before the champion is overwritten: a holder of two in a row who wins again
        // gets 3, anybody else starts at 1.
        titles.inARow = titles.champion == final.winner ? titles.inARow + 1 : 1;
        titles.champion = final.winner;
        titles.byCaptain[final.winner] = titles.byCaptain.GetValueOrDefault(final.winner) + 1;

        // Who has lost later stands higher.
        List<Mariner> ranking = [Who(realm, final.winner), .. Enumerable.Reverse(season.matches).Select(match => Who(realm, match.Loser))];
        var headline = heralds.About(ranking[0], NoticeDoc.HeadlineChampion, ranking[1]);
        headline.num = titles.inARow;
        paper.Print(realm, headline);
        heralds.Cry(realm, heralds.About(ranking[0], NoticeDoc.Crowned), notice => notice.num = titles.inARow);

        var lastEight = ranking.ConvertAll(static one => new down.ReadMail.RankInfo { rolename = one.Name, server = one.State.server, titleId = one.State.titleId });
        foreach (var (index, who) in ranking.Index())
        {
            if (who.Player is not { } player || tables.zhengba_final.FirstOrDefault(row => Holds(row.rank, index + 1)) is not { } result) continue;
            var words = new down.ReadMail.Param { campid = CampType.CAMP_CARIB, num = index + 1, num2 = titles.inARow, ranklist = lastEight };
            letters.Send(player, new Letter(LetterDoc.FinalResult) { Param = words, Award = Award.Of(result) });
        }
        // The others in the groups learn who has won.
        foreach (var number in season.a.Concat(season.b).Except(season.eight))
            if (Who(realm, number).Player is { } player)
                letters.Send(player, new Letter(LetterDoc.TournamentResult) { Param = new() { num2 = titles.inARow, ranklist = lastEight } });
    }

    private Mariner Who(string realm, int number) => directory.Numbered(realm, number)!;

    /// <summary>
    /// Both ends count: a band of 5 and 8 holds places 5 to 8, and a band of one number holds just
    /// that place.
    /// </summary>
    private static bool Holds(List<int> band, int place) => band[0] <= place && place <= band[^1];
}

/// <summary>
/// Carries nothing, because the saved season tells which round comes next.
/// </summary>
[ProtoContract, SavedAs("round of the knockout")]
public sealed class KnockoutRound;
