namespace Client.battle.playback;

/// <summary>Where the playback stands in the account.</summary>
public sealed class FightActionModel
{
    private List<down.Act> actionlist = [];
    private int actIdx;

    /// <summary>Null: all have been played.</summary>
    public down.Act? currAct => actIdx < actionlist.Count ? actionlist[actIdx] : null;

    public void SetAction(List<down.Act> actionlist)
    {
        this.actionlist = actionlist;
        actIdx = 0;
    }

    public void NextAct() => actIdx++;
}
