namespace Client.battle.teams;

/// <summary>Where the playback stands among the rounds of an account, which may come in any order and with gaps.</summary>
public sealed class FightYYActionModel
{
    private Queue<List<down.Battle>> rounds = [];

    /// <summary>The duels of this round. Null: all rounds have been played.</summary>
    public List<down.Battle>? currBattle { get; private set; }

    public int round => currBattle?[0].round ?? 0;

    public void SetAction(List<down.Battle> battlelist)
    {
        rounds = new(battlelist.GroupBy(static battle => battle.round).OrderBy(static round => round.Key).Select(static round => round.ToList()));
        NextBattle();
    }

    public void NextBattle() => currBattle = rounds.TryDequeue(out var next) ? next : null;
}
