namespace Client.battle.teams;

/// <summary>Stages one round: all its pairs fire at once, and then what was lost goes down.</summary>
public sealed class FightYYEffect(
    List<FightYYShipGroup> group1List, List<FightYYShipGroup> group2List, Action actDone, Action<List<down.Battle>> lostLife, Delay delay)
{
    private const float UntilLosses = 2.5f, RoundTime = 3.5f;

    private List<down.Battle> battles = [];

    /// <summary>What the account calls the left side. Every other id means the right one.</summary>
    public int leftId;

    public void ShowBattle(List<down.Battle> battles)
    {
        this.battles = battles;
        foreach (var battle in battles)
        {
            if (GetGroup(battle.fighter1) is not { } one || GetGroup(battle.fighter2) is not { } other) continue;
            one.Fire(other);
            other.Fire(one);
        }
        // One sound for each salvo: a hundred and fifty guns would be a roar.
        for (var i = 0; i < FightYYShipItem.fireCount; i++)
        {
            delay.SetTimeOut(static () => Proxies.sound.ShowSound(SoundType.m5), FightYYShipItem.LeavesAt(i));
            delay.SetTimeOut(static () => Proxies.sound.ShowSound(SoundType.m1), FightYYShipItem.LeavesAt(i) + BallYY.duration);
        }
        delay.SetTimeOut(ShowLost, UntilLosses);
        delay.SetTimeOut(actDone, RoundTime);
    }

    /// <summary>Null: no group shows that team.</summary>
    public FightYYShipGroup? GetGroup(down.Battle.Pker? pker) =>
        pker is null ? null : (pker.id == leftId ? group1List : group2List).Find(group => group.data?.id == pker.helperid);

    public void ShowLost()
    {
        lostLife(battles);
        foreach (var battle in battles)
            foreach (var pker in new[] { battle.fighter1, battle.fighter2 }.OfType<down.Battle.Pker>())
                if (pker.life == 0) GetGroup(pker)?.ShowLostAll();
                else GetGroup(pker)?.ShowLost([.. from act in battle.actionlist where act.objLife == 0 && act.objId == pker.id select act.objShipid]);
    }
}
