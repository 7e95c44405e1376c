namespace Client.contests;

/// <summary>What the models of the three contests have in common.</summary>
public abstract class ContestModel : Model
{
    protected static void TakeAssets(object answer) => Proxies.ani.ShowAward(Proxies.player.UpdateAssets(answer));
}
