using Harbour.battle;
using Harbour.battle.teams;
using Harbour.contests.governor;
using protobufdata;

namespace Harbour.caribbean.finds;

/// <summary>Battles with the pirates and rivals of a treasure hunt. A governor is stronger in the own port.</summary>
public sealed class HuntFights(Opponents opponents, TeamBattles teamBattles, Seats seats)
{
    internal void Begin(Captain captain, int port, down.XunbaoUI met)
    {
        var who = new Param.Name { name = met.rolename, resid = met.resid };
        var fleet = opponents.Of(0, who, captain.Seen.masterList.Count, met.power, captain.Level);
        teamBattles.Begin(captain, new Encounter(BattleKind.Hunt, port, fleet), seats.AdvantageOf(captain, port));
    }
}
