namespace Client.shop.welfare;

/// <summary>Claims the level award and the second day's VIP gift.</summary>
public sealed class FuliModel : Model
{
    public void LevelTaskSubmit(Action doneAction) =>
        conn.Ask<down.LevelTaskSubmit>(new up.LevelTaskSubmit(), answer => ResultLevelTaskSubmit(answer, doneAction));

    public void GetFuliVip() => conn.Ask<down.GetFuliVip>(new up.GetFuliVip(), ResultGetFuliVip);

    private static void ResultLevelTaskSubmit(down.LevelTaskSubmit answer, Action subDone)
    {
        Proxies.player.UpdateLevelTask(answer.updateLevelTask, answer.nextLevelTask);
        Proxies.player.TakeAssets(answer);
        subDone();
    }

    private static void ResultGetFuliVip(down.GetFuliVip answer)
    {
        Proxies.player.UpdateFuliVip(answer.fuliVip);
        Proxies.player.TakeAssets(answer);
        Proxies.menu.ShowVip();
    }
}
