using Client.boot;
using Client.framework;
using Gallery.harbour;
using Harbour.ready;
using Protocol.codes;

namespace Gallery.quests;

/// <summary>The task window's four tabs, and the announcement of new bounties.</summary>
public sealed class TaskPage : HarbourPage
{
    [Case] public void Story() => Open(Ready.Trader, 0);
    [Case] public void Daily() => Open(Ready.Trader, 1, static () => Proxies.task.dailyTask[1].status = TaskStage.Done);
    [Case] public void Wanted() => Open(Ready.Trader, 2);
    [Case] public void Wanted_goods() => Open(Ready.Trader, 2, static () => Proxies.task.rewardTask[0].id = 24);
    [Case] public void Wanted_and_done() => Open(Ready.Veteran, 2, static () => Proxies.task.rewardTask[0].status = TaskStage.Done);
    [Case] public void Nothing_to_do() => Open(Ready.Newcomer, 1);
    [Case] public void Longest_story() => Open(Ready.Veteran, 0, static () => Proxies.task.mainTask!.id = 274);

    [Case]
    public void Achievements() => Open(Ready.Veteran, 3, static () =>
        (Proxies.task.achievement[0].status, Proxies.task.achievement[1].status) = (TaskStage.Finished, TaskStage.Done));

    [Case]
    public void New_bounties()
    {
        Home.IsGreeted = true;
        LogIn(Ready.Trader);
    }

    private void Open(Ready ready, int tab, Action? prepare = null) => LogIn(ready, () => Core.CallLater(() =>
    {
        prepare?.Invoke();
        Proxies.menu.ShowTask(tab);
    }));
}
