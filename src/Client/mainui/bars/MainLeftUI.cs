using Client.mainui.buttons;
using Client.mainui.tracker;

namespace Client.mainui.bars;

/// <summary>Gifts beside the player's bar: the welfare button and the timed gift. It listens on while the main screen is hidden.</summary>
public sealed class MainLeftUI : MainBtnBar
{
    private readonly MainTimeAward mainTimeAward;
    private readonly MainBtnFuli fuliBtn;

    public MainLeftUI(SceneObject element) : base(element)
    {
        mainTimeAward = new MainTimeAward(element);
        fuliBtn = Add(new MainBtnFuli(Find("fuliBtn")!, 25));
    }

    public void OnActive()
    {
        listening.To(Proxies.player, FuliChanged, PlayerEvent.FULI_CHANGED);
        listening.To(Proxies.player, LevelChanged, PlayerEvent.LEVEL_CHANGE);
        listening.To(Proxies.task, mainTimeAward.AwardChanged, TaskEvent.TIMETASK_CHANGED);
        mainTimeAward.AwardChanged(null);
        LevelChanged(null);
    }

    public override void ClearData()
    {
        base.ClearData();
        fuliBtn.CloseArrow();
    }

    private void FuliChanged(Event _) => fuliBtn.RefreshLv();

    private void LevelChanged(Event? e)
    {
        if (e is PlayerEvent risen && risen.currLv == fuliBtn.btnData?.level) fuliBtn.ShowArrow();
        RefreshLv();
    }
}
