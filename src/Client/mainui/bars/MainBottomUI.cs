using System.Numerics;
using Client.quests;

namespace Client.mainui.bars;

/// <summary>The large buttons in the lower right corner. From the newcomers' level on they can be folded away.</summary>
public sealed class MainBottomUI : FoldingBar
{
    private readonly Vector2 aboveTheCorner;

    public MainBottomUI(SceneObject element) : base(element)
    {
        AddPlain(Row);
        AddPlain(Column);
        aboveTheCorner = btnVContent.Parent!.Rect!.AnchoredPosition;
    }

    private static PlayerProxy player => Proxies.player;

    public void OnActive()
    {
        listening.To(player, LevelChanged, PlayerEvent.LEVEL_CHANGE);
        listening.To(player, CampfightUpdate, PlayerEvent.DARE_AWARD_CHANGE);
        listening.To(player, ActUpdate, PlayerEvent.UPDATE_SIGNAWARD, PlayerEvent.HINT_UPDATE);
        listening.To(Proxies.act, ActUpdate, ActProxy.WEEKACT_STATUS_CHANGED, ActProxy.LIMITACT_STATUS_CHANGED);
        listening.To(Proxies.task, TaskUpdate, TaskEvent.TASK_UPDATE);
        TaskUpdate(null);
        LevelChanged(null);
        CampfightUpdate(null);
        ActUpdate(null);
    }

    private void TaskUpdate(Event? _) => Point(Column + "/taskBtn", Proxies.task.Lists.Any(list => Proxies.task.GetDoneTask(list) is not null));

    private void CampfightUpdate(Event? _) => Point(Column + "/campFightBtn", player.vo.dareAwardStatus == AwardStage.Due);

    private void ActUpdate(Event? _) => Point(Column + "/actBtn", player.HasLimitAward() || Proxies.act.HasOpenAct() || player.HasSignAward());

    private void LevelChanged(Event? _)
    {
        expandBtn.Active = !player.IsNewbie();
        // Without the fold button the column stands in its corner, and what the last captain folded must come out.
        btnVContent.Parent!.Rect!.AnchoredPosition = aboveTheCorner - new Vector2(0, expandBtn.Active ? 0 : btnHContent.Rect!.Height);
        if (!expandBtn.Active && !isExpand) Fold(expand: true, seconds: 0);
        RefreshLv();
    }
}
