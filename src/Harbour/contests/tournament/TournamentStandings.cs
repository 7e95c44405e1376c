/*
 * Builds what a player sees of the tournament: both ladders, the bracket with the matches revealed
 * so far, and the list of past champions. ZhengbaEnter also remembers in shown which ladders it
 * has sent, and Challenges compares a challenge's price with these. UpdateFor goes through
 * ZhengbaEnter too, so a pushed update renews that memory as an answer does.
 */
using Harbour.caribbean;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;

namespace Harbour.contests.tournament;

/// <summary>The tournament as its view shows it.</summary>
public sealed class TournamentStandings(Seasons seasons, CaptainDirectory directory, Saves saves, Calendar calendar) : IRoom
{
    private const int Champions = 20;

    /// <summary>
    /// Held in memory only, and replaced whenever the captain gets the ladders again.
    /// </summary>
    private readonly Dictionary<Captain, Season> shown = [];

    /// <summary>The two ladders as the captain's client has them. Null: it hasn't asked for them yet.</summary>
    internal Season? ShownTo(Captain captain) => shown.GetValueOrDefault(captain);

    public down.ZhengbaEnter ZhengbaEnter(Captain captain, up.ZhengbaEnter ask)
    {
        Region.MustBeIn(captain);
        var season = seasons.Open(captain.Realm);
        // Copies, because a won challenge writes into the season's own lists. Shared lists would
        // change along with it, and an outdated view could no longer be told from the current one.
        shown[captain] = new() { a = [.. season.a], b = [.. season.b] };
        string IdOf(int number) => directory.Numbered(captain.Realm, number)!.IdFor(captain);
        // All matches are fought before the first is revealed, so the list stops at the revealed
        // ones and the winner stays empty until the season is decided. A decided season still
        // counts as Knockout for the rest of Saturday, and as Finished after that.
        return new()
        {
            status = !season.AreGroupsClosed ? TournamentStage.Groups
                : !season.IsDecided || calendar.Today.DayOfWeek == DayOfWeek.Saturday ? TournamentStage.Knockout : TournamentStage.Finished,
            start = season.IsDecided ? MatchStage.Decided : season.revealed > 0 ? MatchStage.Running : MatchStage.NotBegun,
            A = Rows(captain, season.a), B = Rows(captain, season.b), C = Rows(captain, season.eight),
            matchlist =
            [
                .. season.matches.Take(season.revealed).Select((match, i) => new down.ZhengbaEnter.MatchInfo
                {
                    rank = Knockout.PlacesAfter(i), roleid1 = IdOf(match.first), roleid2 = IdOf(match.second), winRoleid = IdOf(match.winner), fightId = match.fightId,
                }),
            ],
            winRoleid = season.IsDecided ? IdOf(season.matches[^1].winner) : "", winNum = season.IsDecided ? saves.Peek<Titles>(captain.Realm)!.inARow : 0,
        };
    }

    /// <summary>It follows each challenge at once, so it must not end anything.</summary>
    public void ZhengbaLeave(Captain captain, up.ZhengbaLeave report) { }

    /// <summary>
    /// Equal numbers of titles are ordered by the lower captain number and still get separate
    /// ranks. Before the first title the list is empty.
    /// </summary>
    public down.ZhengbaChampion ZhengbaChampion(Captain captain, up.ZhengbaChampion ask) => new()
    {
        ranklist =
        [
            .. (saves.Peek<Titles>(captain.Realm)?.byCaptain ?? []).OrderByDescending(static row => row.Value).ThenBy(static row => row.Key).Take(Champions)
                .Select(row => (Who: directory.Numbered(captain.Realm, row.Key)!, Titles: row.Value))
                .Select((row, i) => new down.ZhengbaChampion.RankInfo
                {
                    rank = i + 1, roleid = row.Who.IdFor(captain), rolename = row.Who.Name, server = row.Who.State.server, titleId = row.Who.State.titleId, num = row.Titles,
                }),
        ],
    };

    /// <summary>The push has the fields of the answer, under the same numbers.</summary>
    internal down.ZhengbaUIUpdate UpdateFor(Captain captain) => Records.Decode<down.ZhengbaUIUpdate>(Records.Encode(ZhengbaEnter(captain, new())));

    /// <summary>
    /// Rank is just the position in the list: a place on the ladder for the groups, but a spot in
    /// the bracket for the eight.
    /// </summary>
    private List<down.ZhengbaEnter.RankInfo> Rows(Captain viewer, List<int> numbers) =>
    [
        .. numbers.Select(number => directory.Numbered(viewer.Realm, number)!).Select((who, i) => new down.ZhengbaEnter.RankInfo
        {
            rank = i + 1, roleid = who.IdFor(viewer), rolename = who.Name, server = who.State.server, titleId = who.State.titleId, resid = who.State.resid, power = who.Power,
        }),
    ];
}
