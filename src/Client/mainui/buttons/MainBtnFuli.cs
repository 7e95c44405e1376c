namespace Client.mainui.buttons;

/// <summary>The welfare button, with its dot and the arrow that introduces it.</summary>
public sealed class MainBtnFuli(SceneObject element, int btnId) : MainBtnItem(element, btnId)
{
    private SceneObject? arrow;   // null: none is shown

    public override void RefreshLv()
    {
        SetActive(HasLevel);
        if (HasLevel) Find("alert")!.Active = Proxies.player.vo.fuliVip == OfferStage.Claimable || HasLevelAward();
    }

    public override void ClickHandler()
    {
        base.ClickHandler();
        CloseArrow();
    }

    /// <summary>Only while the gift is still to come: what it says isn't true of one that waits already.</summary>
    public void ShowArrow()
    {
        if (arrow is not null || Proxies.player.vo.fuliVip != OfferStage.NotYet) return;
        arrow = Layouts.Build("Prefabs/module/mainFuliArrow", transform);
        arrow.Write("txt", C.c("明日登录送VIP"));
    }

    public void CloseArrow()
    {
        arrow?.Destroy();
        arrow = null;
    }

    private static bool HasLevelAward() => Proxies.player.vo.fuliLevelTask switch
    {
        { status: TaskStage.Done } => true,
        { status: TaskStage.Running } task => Proxies.player.vo.roleLevel >= LvData.GetAwardById(task.id)?.level,
        _ => false,
    };
}
