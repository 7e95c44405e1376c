/*
 * Keeps each captain's circle of friends and pays awards for how many of them have reached certain
 * levels. Friends come in two ways: another captain enters this one's code, or the first share of
 * a day brings one of the folk. Both end in Befriend, which stores only the friend's number.
 * Progress is worked out from the friends' present levels whenever it is asked for, and only the
 * claims are saved.
 */
using Harbour.data;
using Harbour.folk;
using Harbour.quests.tasks;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.shop.rewards;

/// <summary>Whoever enters a code is its owner's friend. So that one player can earn the awards, a share brings one of the folk.</summary>
public sealed class Invitations(GameData tables, CaptainDirectory directory, Calendar calendar) : IHears<LoggingIn>, IHears<Hinting>, IHears<Shared>
{
    /// <summary>Eight digits. The factor shares no divisor with the span, so no two captains of a realm have the same.</summary>
    public static string CodeOf(Mariner owner) => (10_000_000 + (owner.Number * 48_271_003L + 1_234_567) % 90_000_000).ToString();

    /// <summary>The code is issued at the first log-in, and announced that once.</summary>
    public void Hear(LoggingIn deed)
    {
        var captain = deed.Captain;
        var code = CodeOf(directory.Of(captain));
        if (captain.State.inviteCode == code) return;
        captain.State.inviteCode = code;
        captain.Tell(new down.Showmethecode { inviteCode = code });
    }

    public void Hear(Hinting deed) => deed.Hint.invite = Awards(deed.Captain).Exists(static award => award.status == AwardStage.Due);

    /// <summary>The daily task counts one share a day, and so does this.</summary>
    public void Hear(Shared deed)
    {
        var captain = deed.Captain;
        var circle = captain.Keeps<Circle>();
        // A second share on the same day stops here. The day is marked before the search, so it is
        // used up even if no stranger is left.
        if (circle.sharedOn >= calendar.DayMark) return;
        circle.sharedOn = calendar.DayMark;
        List<Mariner> strangers = [.. directory.Folk(captain.Realm).Where(it => !circle.friends.Contains(it.Number)).OrderBy(static it => it.Level)];
        // The list rises by level, so this takes the nearest one at or above the captain, or else
        // the highest below. At level 20, folk of 12, 18, 25 and 40 give the 25; with only 12 and
        // 18 left, the 18.
        if ((strangers.Find(it => it.Level >= captain.Level) ?? strangers.LastOrDefault()) is { } friend) Befriend(captain, friend);
    }

    public down.InviteUI InviteUI(Captain captain, up.InviteUI ask)
    {
        var awards = Awards(captain);
        // In the first list num is the count of friends who have risen far enough; in the second
        // it carries the award's status.
        return new() { awardlist2 = awards, awardlist = awards.ConvertAll(static award => new down.IdNum { id = award.id, num = award.status }) };
    }

    public down.GetFriendGift GetFriendGift(Captain captain, up.GetFriendGift ask)
    {
        var row = tables.friend_award.Named(ask.id, Status.NoAward);
        // The pattern also catches the status that isn't Due, to tell an award already claimed
        // from one not yet earned.
        if (Progress(captain, row).status is not AwardStage.Due and var stage) throw new Refusal(stage == AwardStage.Claimed ? Status.Claimed : Status.NoAward);
        captain.Keeps<Circle>().claimed.Add(row.id);
        captain.Grant(Award.Of(row));
        return new() { id = row.id, status = AwardStage.Claimed };
    }

    public down.FillInviteCode FillInviteCode(Captain captain, up.FillInviteCode ask)
    {
        if (captain.Seen.inviteCodeFilled) throw new Refusal(Status.InvitedBefore);
        // Codes aren't stored for lookup but worked out for each mariner of the realm: number 1
        // has 59505570. A captain's own code is passed over and so refused as wrong.
        var owner = directory.All(captain.Realm).FirstOrDefault(it => it.Player != captain && CodeOf(it) == ask.code) ?? throw new Refusal(Status.WrongInvitation);
        // Only the code's owner gains a friend. An owner without a player has no circle to add to,
        // but whoever entered the code still gets the award.
        if (owner.Player is { } player) Befriend(player, directory.Of(captain));
        captain.State.inviteCodeFilled = true;
        captain.Grant(Award.Of(tables.invitecode_award[0]));
        captain.Tell(new down.FillInviteCodeOK { inviteCodeFilled = true });
        return new();
    }

    private static void Befriend(Captain host, Mariner friend)
    {
        // Doubles aren't checked here. The callers prevent them: a share passes over present
        // friends, and a captain can fill in just one code.
        host.Keeps<Circle>().friends.Add(friend.Number);
        if (host.IsHere) Hints.Push(host);
    }

    private List<down.InviteUI.AwardInfo> Awards(Captain captain) => [.. tables.friend_award.Select(row => Progress(captain, row))];

    private down.InviteUI.AwardInfo Progress(Captain captain, Param.FriendAward row)
    {
        var circle = captain.Peek<Circle>() ?? new();
        // A number that no longer finds a mariner gives null, which is never >= the level. For a
        // row that wants 3 friends of level 20, friends of 25, 20 and 19 count as 2: not yet due.
        var risen = circle.friends.Count(number => directory.Numbered(captain.Realm, number)?.Level >= row.level);
        var earned = risen >= row.num ? AwardStage.Due : AwardStage.NotYet;
        return new() { id = row.id, num = risen, status = circle.claimed.Contains(row.id) ? AwardStage.Claimed : earned };
    }

    [ProtoContract, SavedAs("friends")]
    private sealed class Circle
    {
        [ProtoMember(1)] public List<int> friends = [];   // by their numbers
        [ProtoMember(2)] public List<int> claimed = [];
        [ProtoMember(3)] public int sharedOn;             // the mark of a day
    }
}
