using Client.battle.teams;
using Client.caribbean.army;

namespace Client.caribbean.siege;

/// <summary>Anybody's teams, slot by slot: a pirate's, a rival's, a boss's.</summary>
public sealed class SiegeQueue : Panel
{
    /// <summary>The lists stay the caller's.</summary>
    public static void Show(List<down.YuanyangTeam> helperlist, List<int> masterList2)
    {
        var window = InitPanel<SiegeQueue>("siegeQueue", LayerDistance.Lv2);
        window.helperlist = helperlist;
        window.masterList2 = masterList2;
    }

    private SiegeQueueItem[] itemList = [];
    private List<down.YuanyangTeam> helperlist = [];
    private List<int> masterList2 = [];

    protected override void InitFace() => itemList = [.. Find("rows").Children.Select(static (row, idx) => new SiegeQueueItem(row, idx))];

    protected override void OnLive()
    {
        foreach (var (slot, item) in itemList.Index()) item.Show(TeamLook.In(masterList2, helperlist, slot));
        SetVisible(true);
    }

    protected override void OnDead() => SetVisible(false);
}

[Patchable]
public sealed class SiegeQueueItem(SceneObject node, int idx) : TeamRow(node, idx);
