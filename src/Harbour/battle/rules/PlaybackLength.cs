using messages.down;
using Protocol.data;

namespace Harbour.battle.rules;

/// <summary>About as long as clients take to show a battle, at the speed that nobody may change when players fight each other.</summary>
public static class PlaybackLength
{
    private const double Around = 2, OfAct = 1.2, OfTaunt = .5, OfAiming = 1.35, OfRound = 3.5;   // seconds

    /// <param name="duels">Of teams, who fight all duels of a round at once.</param>
    public static TimeSpan Of(List<Act> acts, List<down.Battle> duels, GameData tables)
    {
        double Pause(int skill) => (SkillType?)tables.kungfu.Find(skill)?.type switch
        {
            SkillType.Taunt => OfTaunt,
            SkillType.Snipe or SkillType.Trump => OfAiming,
            _ => 0,
        };
        return TimeSpan.FromSeconds(
            Around + acts.Sum(act => OfAct + act.kungfu.Concat(act.objKungfu).Sum(Pause)) + OfRound * duels.Select(static duel => duel.round).Distinct().Count());
    }
}
