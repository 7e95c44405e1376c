namespace Client.shop.welfare;

/// <summary>Claims the level award and the second day's VIP gift.</summary>
public sealed class FuliModel : Model
{
    public void LevelTaskSubmit(Action doneAction) => conn.Claim<down.LevelTaskSubmit>(new up.LevelTaskSubmit(), answer =>
    {
        Proxies.player.UpdateLevelTask(answer.updateLevelTask, answer.nextLevelTask);
        doneAction();
    });

    public void GetFuliVip() => conn.Claim<down.GetFuliVip>(new up.GetFuliVip(), static answer =>
    {
        Proxies.player.UpdateFuliVip(answer.fuliVip);
        Proxies.menu.ShowVip();
    });
}
