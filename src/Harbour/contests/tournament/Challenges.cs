/*
 * Lets a player fight the holder of a place on the tournament's two ladders and trade places by
 * winning. ZhengbaDare settles it all in one call: it prices the challenge with TokensFor, takes
 * payment, fights, files the replay and rewrites the season's ladders. The player is still
 * watching the battle then, so hasRisen stays set in the saved Fights until BattleOver arrives,
 * and Hear then sends the new standings and the public notice.
 */
using Harbour.battle;
using Harbour.caribbean;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using Protocol.data;

namespace Harbour.contests.tournament;

/// <summary>From Monday to Friday a player takes a place by beating its holder. The folk challenge nobody.</summary>
public sealed class Challenges(
    Seasons seasons, TournamentStandings standings, Battles battles, Replays replays, Heralds heralds, Letters letters, Visits visits,
    CaptainDirectory directory, GameData tables, Calendar calendar) : IHears<BattleOver>
{
    private const int FightsKept = 10;

    public down.ZhengbaDare ZhengbaDare(Captain captain, up.ZhengbaDare ask)
    {
        Region.MustBeIn(captain);
        var season = seasons.Open(captain.Realm);
        if (season.AreGroupsClosed) throw new Refusal(Status.GroupsAreClosed);
        var who = directory.Of(captain);
        var rival = directory.Find(captain, ask.roleid);
        if (rival == who) throw new Refusal(Status.Oneself);
        if (rival is null || season.PlaceOf(rival.Number) is not { } theirs) throw new Refusal(Status.NotInTheGroups);

        var own = season.PlaceOf(who.Number);
        // Worked out before payment, because TokensFor also refuses places that are out of reach.
        var tokens = TokensFor(own, theirs);
        // Others have moved since the client drew the ladders, and the player has agreed to less.
        if (standings.ShownTo(captain) is { } shown && shown.PlaceOf(rival.Number) is { } before && TokensFor(shown.PlaceOf(who.Number), before) < tokens)
            throw new Refusal(Status.BadRequest);
        // The dialog has named the whole price in gold.
        if (captain.Depot.Count(ItemId.ChallengeToken) < tokens) captain.Pay(Price.Gold(tables.Setting("zhengba_cost")) * tokens);
        else if (tokens > 0) captain.Depot.Take(ItemId.ChallengeToken, tokens);

        // The price is gone whatever the outcome.
        var (outcome, account) = battles.Begin(captain, new Encounter(BattleKind.Tournament, rival.Number, Opponents.Of(rival)));
        var fightId = replays.Keep(captain.Realm, account);
        Note(captain, rival, outcome.Win, fightId);
        if (rival.Player is { } defender)
        {
            // The defender's list names the same replay, so it takes a hold of its own; Note
            // releases one whenever a list drops a fight.
            replays.Hold(captain.Realm, fightId);
            Note(defender, who, -outcome.Win, fightId);
        }
        // Beating someone lower on the same ladder costs 0 tokens and moves nobody.
        if (outcome.Win != Verdict.Won || tokens == 0) return new();

        // These are the season's own lists, so writing to them changes the ladders. A challenger
        // from outside has no place to give in return, and the beaten one drops out.
        theirs.Group[theirs.Index] = who.Number;
        own?.Group[own.Value.Index] = rival.Number;
        captain.Keeps<Fights>().hasRisen = true;
        if (rival.Player is { } beaten)
        {
            var words = heralds.Naming(who, own is null ? 0 : season.NumberOf(own.Value.Group));
            words.num = own?.Index + 1 ?? 0;
            letters.Send(beaten, new Letter(LetterDoc.BeatenInGroup) { Param = words });
        }
        return new();
    }

    public down.ZhengbaGroupWatch ZhengbaGroupWatch(Captain captain, up.ZhengbaGroupWatch ask) => new() { msglist = [.. captain.Peek<Fights>()?.fights ?? []] };

    // Only now: any update that names the player plays the rise, and the notice would give the battle away.
    public void Hear(BattleOver deed)
    {
        var captain = deed.Captain;
        if (deed.Against != BattleKind.Tournament || captain.Peek<Fights>() is not { hasRisen: true }) return;
        // Cleared before the checks below, so a player who has left the view or lost the place
        // meanwhile gets no late notice after another battle.
        captain.Keeps<Fights>().hasRisen = false;
        var season = seasons.Open(captain.Realm);
        var who = directory.Of(captain);
        if (!visits.IsVisiting(captain) || season.PlaceOf(who.Number) is not var (group, index)) return;
        captain.TellAsItIs(standings.UpdateFor(captain));
        var notice = heralds.About(who, NoticeDoc.GroupMatch, directory.Numbered(captain.Realm, deed.Key));
        notice.id = season.NumberOf(group);
        notice.rank = index + 1;
        heralds.Cry(captain.Realm, notice);
    }

    /// <summary>
    /// From place 6, place 3 on the same ladder costs 1 and place 9 costs 0. On the other ladder
    /// only place 6 can be challenged, for the zhengba_x setting. Without a place, any holder costs
    /// 1.
    /// </summary>
    private int TokensFor((List<int> Group, int Index)? own, (List<int> Group, int Index) theirs) => own switch
    {
        null => 1,
        var (group, index) when group == theirs.Group => theirs.Index < index ? 1 : 0,
        var (_, index) => theirs.Index == index ? tables.Setting("zhengba_x") : throw new Refusal(Status.OnlyTheSamePlace),
    };

    /// <summary>
    /// Adds one fight at a time, so the list is at most one too long: of 11, the one at index 10
    /// goes, and its replay is released first.
    /// </summary>
    private void Note(Captain captain, Mariner other, int win, string fightId)
    {
        var fights = captain.Keeps<Fights>().fights;
        fights.Insert(0, new() { rolename = other.Name, server = other.State.server, titleId = other.State.titleId, ts = calendar.Stamp, win = win, fightId = fightId });
        if (fights.Count <= FightsKept) return;
        replays.Release(captain.Realm, fights[^1].fightId);
        fights.RemoveAt(FightsKept);
    }

    [ProtoContract, SavedAs("fights in the tournament")]
    private sealed class Fights
    {
        /// <summary>The newest first.</summary>
        [ProtoMember(1)] public List<down.ZhengbaGroupWatch.MsgInfo> fights = [];

        /// <summary>In the battle that the player is still watching.</summary>
        [ProtoMember(2)] public bool hasRisen;
    }
}
