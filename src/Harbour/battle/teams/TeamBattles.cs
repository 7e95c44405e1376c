using Harbour.battle.rules;
using Harbour.caribbean;
using Harbour.caribbean.mercenaries;
using Harbour.folk;
using Protocol.data;

namespace Harbour.battle.teams;

/// <summary>Where a player's battles in the Caribbean begin. They take supplies, and end as any other does.</summary>
public sealed class TeamBattles(Battles battles, Queues queues, Supplies supplies, Replays replays, CaptainDirectory directory, GameData tables, Random chance)
    : IRoom
{
    /// <summary>The captain attacks with all their teams. An opponent that is only a fleet fights as one team.</summary>
    /// <param name="advantage">So many percent stronger they are here.</param>
    public Outcome Begin(Captain captain, Encounter encounter, double advantage = 0)
    {
        MustBeFree(captain);
        var attacker = directory.Of(captain);
        var first = Teams.Strengthened(queues.SideOf(attacker), advantage);
        var second = encounter.Rival is { } rival ? queues.SideOf(rival)
            : encounter.Opponent.helperlist.Count > 0 ? encounter.Opponent
            : Teams.Alone(encounter.Opponent);
        supplies.Spend(captain, first.helperlist.Count);

        var (outcome, duels) = TeamRules.Fight(first, second, chance.Next(), tables);
        battles.Begin(attacker, encounter, TeamRules.Seen(first), TeamRules.Seen(second), outcome, duels);
        return outcome;
    }

    /// <summary>Refuses whatever has to do with teams outside the Caribbean, and during a battle.</summary>
    public static void MustBeFree(Captain captain, Battles battles)
    {
        Region.MustBeIn(captain);
        battles.RefuseIfFighting(captain);
    }

    public void MustBeFree(Captain captain) => MustBeFree(captain, battles);

    public down.FightWatchYY FightWatchYY(Captain captain, up.FightWatchYY ask)
    {
        MustBeFree(captain);
        var account = replays.Find<down.PkYY>(captain.Realm, ask.fightId) ?? throw new Refusal(Status.NoTarget);
        (account.fighter1, account.fighter2) = replays.SidesFor(captain, account.fighter1, account.fighter2);
        account.isWatcher = true;
        account.isQuick = true;
        captain.TellAsItIs(account);
        return new();
    }

    public down.UserBriefYY UserBriefYY(Captain captain, up.UserBriefYY ask)
    {
        MustBeFree(captain);
        var who = directory.Find(captain, ask.roleid) ?? throw new Refusal(Status.NoPlayer);
        var (teams, order) = queues.Shown(who, captain);
        return new() { roleid = ask.roleid, helperlist = teams, masterList2 = order };
    }
}
