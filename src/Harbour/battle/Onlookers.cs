using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using Harbour.world.sea;
using messages.down;

namespace Harbour.battle;

/// <summary>What others have of a battle: they watch it, come to help, and read its report.</summary>
public sealed class Onlookers(
    Battles battles, Saves saves, Players players, CaptainDirectory directory, OpenSea sea, Notices notices, Calendar calendar, Random chance)
    : IRoom, IHears<Beat>
{
    private const int Helpers = 5;

    private static readonly TimeSpan HelpTakes = TimeSpan.FromSeconds(3);

    public down.Sos Sos(Captain captain, up.Sos ask)
    {
        if (battles.Open(captain) is not ({ stage: Stage.Playback, HasBeenLeft: false, IsOfTeams: false } battle, var party)) throw new Refusal(Status.NotInBattle);
        if (party == battle.attacker) throw new Refusal(Status.AttackersDontCall);
        if (battle.helpAt > 0) throw new Refusal(Status.HasCalled);
        // A friend needs a while to see the call and to tap the fleet. If none does, the folk come at the end of the playback.
        CallForHelp(battle, HasFriendInSight(captain) ? Battles.LongestPlayback : HelpTakes);
        captain.Did(new DistressChanged(captain));
        return new();
    }

    public down.Help Help(Captain captain, up.Help ask)
    {
        battles.RefuseIfFighting(captain);
        if (Nearby(captain, ask.id) is not { } caller || battles.Open(caller) is not ({ IsCalling: true } battle, var party) || party != battle.defender)
            throw new Refusal(Status.DoesNotCall);
        if (caller.Camp != captain.Camp) throw new Refusal(Status.OtherCamp);
        Join(battle, directory.Of(captain));
        captain.Did(new CameToHelp(captain, caller, party.win == Verdict.Won));
        return new();
    }

    public down.Look Look(Captain captain, up.Look ask)
    {
        battles.RefuseIfFighting(captain);
        if (Nearby(captain, ask.id) is not { } fighter || battles.PartyOf(fighter) is not var (battle, party)) throw new Refusal(Status.NotInBattle);
        captain.TellAsItIs(battle.PlaybackFor(party, isWatcher: true));
        captain.Did(new Watches(captain, battles.LengthOfPlayback(battle)));
        return new();
    }

    public void Bao(Captain captain, up.Bao told)
    {
        if (battles.Open(captain) is not ({ stage: Stage.Result, isReported: false } battle, _)) return;
        battle.isReported = true;
        var notice = Notice(NoticeDoc.FightReport, battle.FighterOf(battle.attacker), battle.FighterOf(battle.defender));
        notice.num = battle.attacker.win;
        notice.goodslist = [.. (battle.plunder?.Goods ?? []).Select(static load => new IdNum { id = load.goodsid, num = load.count })];
        notice.itemlist = [.. (battle.plunder?.Treasure ?? battle.Spoils).Select(static stack => new IdNum { id = stack.itemsn, num = stack.count })];
        notices.Announce(battle.realm, notice);
    }

    /// <summary>Help is due, if no player was quicker.</summary>
    public void Hear(Beat beat)
    {
        var now = calendar.Now.ToUnixTimeMilliseconds();
        bool IsDue(Battle battle) => battle.IsCalling && battle.helpAt <= now;
        if (saves.Peek<OpenBattles>(beat.Realm)?.all.Exists(IsDue) != true) return;
        saves.Open<OpenBattles>(beat.Realm).all.FindAll(IsDue).ForEach(SendHelp);
    }

    /// <summary>One of the camp's folk comes.</summary>
    internal void SendHelp(Battle battle)
    {
        var caller = battle.FighterOf(battle.defender);
        Join(battle, chance.OneOf(directory.FolkNear(battle.realm, caller.roleLevel, Helpers, caller.campid)));
    }

    /// <param name="time">After it, one of the folk comes to a player's help.</param>
    internal void CallForHelp(Battle battle, TimeSpan time)
    {
        var caller = battle.FighterOf(battle.defender);
        battle.helpAt = battles.In(time);
        players.InCamp(battle.realm, caller.campid).Tell(Notice(NoticeDoc.CallForHelp, caller, battle.FighterOf(battle.attacker)));
    }

    private bool HasFriendInSight(Captain caller) => caller.Seen.zone is { } here
        && players.InSightOf(caller.Realm, here).Any(other => other != caller && other.Camp == caller.Camp && !battles.IsFighting(other));

    /// <summary>The outcome stands, but the caller isn't plundered.</summary>
    private void Join(Battle battle, Mariner helper)
    {
        battle.isRescued = true;
        var friend = Opponents.Of(helper);
        var caller = battle.FighterOf(battle.defender);
        battle.Present.Select(party => players.Find(party.roleid)!).Tell(new PkJoin { sos = Brief(caller), help = Brief(friend) });
        players.InCamp(battle.realm, caller.campid).Tell(Notice(NoticeDoc.Rescue, friend, caller));
        if (players.Find(battle.defender.roleid) is { } rescued) rescued.Did(new DistressChanged(rescued));
    }

    /// <summary>Null: the battle of that captain isn't fought in these waters, or there is none.</summary>
    private Mariner? Nearby(Captain captain, int id) =>
        directory.Numbered(captain.Realm, id) is { } mariner && battles.PartyOf(mariner) is var (battle, _) && captain.Seen.zone is { } here
        && (players.InSightOf(captain.Realm, here).Any(player => battle.Present.Any(party => party.roleid == player.RoleId)) || sea.Sighted(captain, id) is not null)
            ? mariner
            : null;

    private static Fsa Notice(int doc, Fighter actor, Fighter other) => new()
    {
        type = NoticeType.Chat, isChat = true, doc = doc, rolename = actor.name, server = actor.server, campid = actor.campid, titleId = actor.titleId,
        quality = other.foo == 1 ? other.helperlist.FirstOrDefault()?.quality ?? other.shiplist[0].captainDetail?.quality ?? 0 : 0, player2 = Brief(other),
    };

    // A fleet with foo gets its name from the table. Whom a treasure hunt meets isn't there, and has only the own name.
    private static UserBrief Brief(Fighter who) => new()
    {
        name = who.name, server = who.server, campid = who.campid, resid = who.resid, roleLevel = who.roleLevel, titleId = who.titleId,
        foo = who.fooId == 0 ? 0 : who.foo, fooId = who.fooId,
    };
}
