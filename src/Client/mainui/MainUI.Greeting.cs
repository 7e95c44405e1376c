using Client.quests.tasks;

namespace Client.mainui;

// The windows that open by themselves: after the first log-in of a run, and when new bounties come.
public sealed partial class MainUI
{
    /// <summary>The first log-in's windows are on their way, or have been.</summary>
    public bool firstLogin { get; set; }

    private void GreetOnce()
    {
        if (firstLogin) return;
        firstLogin = true;
        Core.delay.SetTimeOut(FirstLogin, .2f);
    }

    private static void FirstLogin()
    {
        if (Proxies.player.IsNewbie()) Booty();
        else NewWanted();
    }

    private static void NewWanted()
    {
        var vo = Proxies.player.vo;
        TaskNew.Show(Proxies.task.rewardTask, NewWantedDone);
        if (vo.rawTreasure.Count > 0) return;   // an offer leads to the mall, and closing that would give the booty up
        if (!vo.fuliPurchaseCard) Core.delay.SetTimeOut(ShowFuli, .1f);
        if (vo.firstRecharge == 0) Core.delay.SetTimeOut(ShowFirstRecharge, .2f);
    }

    private static void ShowFuli() => Proxies.menu.ShowFuli(LayerDistance.Lv3);
    private static void ShowFirstRecharge() => Proxies.menu.ShowFristRecharge(LayerDistance.Lv10);

    private static void NewWantedDone()
    {
        if (!Booty()) Proxies.menu.ShowSysNotice(LayerDistance.Lv2);
    }

    /// <returns>The booty of a voyage still waits to be sorted.</returns>
    private static bool Booty()
    {
        var vo = Proxies.player.vo;
        if (vo.rawTreasure.Count == 0) return false;
        // Who has just left the voyage is shown it by the sea.
        if (!Proxies.player.isFubenLeave) Proxies.menu.ShowFubenBooty(vo.treasure, vo.rawTreasure);
        return true;
    }

    private void NewWanted1(Event _) => TaskNew.Show((isCarib ? Proxies.caribTask : Proxies.task).rewardTask, null);
}
