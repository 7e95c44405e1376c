using Client.boot;

namespace Tests.voyage;

public sealed partial class Voyage
{
    private const double LongestBattle = 240;   // seconds

    public Voyage EntersBattle(double within = 30) => Until("a battle has begun", static () => Proxies.fight.IsInFight, within);

    /// <summary>Until the server has told the end, and an end panel stands.</summary>
    public Voyage WatchesTheBattle() => EntersBattle().Until("the playback is over", static () => Proxies.fight.pkEndData is not null, LongestBattle).Plays(Moment);

    /// <summary>Lets the battle that has begun, or is about to, run to its end without a tap.</summary>
    public Voyage FightsItOut() => EntersBattle().Until("the battle is over", static () => !Proxies.fight.IsInFight, LongestBattle).Plays(Moment);
}
