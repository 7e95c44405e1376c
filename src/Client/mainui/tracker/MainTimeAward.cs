namespace Client.mainui.tracker;

/// <summary>Shows the timed gift for as long as the captain has one coming.</summary>
public sealed class MainTimeAward(SceneObject parent)
{
    private MainTimeAwardUI? ui;   // null: no gift is left

    public void AwardChanged(Event? _)
    {
        if (Proxies.player.vo.timeTask is { status: not TaskStage.Finished } gift && TaskData.GetTimeAward(gift.id) is { } row)
        {
            (ui ??= new MainTimeAwardUI(Layouts.Build("Prefabs/module/mainTimeAward", parent))).Show(gift, row);
            return;
        }
        ui?.Dispose();
        ui = null;
    }
}
