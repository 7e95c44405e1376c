using Client.battle.voyages;
using Client.boot;
using Client.data;
using Client.framework;
using Gallery.harbour;
using Harbour.assets;
using Harbour.ready;
using Protocol.codes;

namespace Gallery.mainui;

/// <summary>Old Tom and others speak over the game.</summary>
public sealed class GuidePage : HarbourPage
{
    [Case] public void Tom_wakes_a_new_captain() => Listen(Ready.Newcomer, static () => { });
    [Case] public void The_player_answers() => Listen(Ready.Newcomer, static () => Skip(2));
    [Case] public void To_the_market() => Listen(Ready.Newcomer, static () => Skip(4));
    [Case] public void The_longest_lines() => Listen(Ready.Newcomer, static () => Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, 911));
    [Case] public void To_the_card() => Listen(Ready.Newcomer, static () => Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_1, 1));

    [Case]
    public void To_a_main_button() => Listen(Ready.Newcomer, static () =>
    {
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, 3);
        Skip(1);
    });

    [Case]
    public void Whom_to_hire_is_up_to_the_player()
    {
        var role = Home.NewCaptain(Ready.Newcomer);
        Home.With(role, static captain => captain.State.mainTask = new() { id = 4, status = TaskStage.Running });
        Listen(role, static () =>
        {
            Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_12, 4, TaskStage.Running);
            Proxies.menu.ShowHire();
        });
    }

    [Case]
    public void One_boat_is_too_few_for_the_cog()
    {
        var role = Home.NewCaptain(Ready.Newcomer);
        Home.With(role, static captain =>
        {
            captain.State.mainTask = new() { id = 8, status = TaskStage.Running };
            captain.Grant(new Award { Silver = 5000 });
        });
        Listen(role, static () =>
        {
            Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_12, 8, TaskStage.Running);
            Proxies.menu.ShowFactory();
        });
    }

    [Case] public void He_only_speaks_of_what_is_known() => Listen(Ready.Newcomer, static () => Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, 12));

    [Case]
    public void Out_of_a_window_first() => Listen(Ready.Newcomer, static () =>
    {
        Proxies.menu.ShowTask(0);
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_1, 1);
    });

    [Case]
    public void Over_the_first_booty()
    {
        const int booty = 135;
        var role = Home.NewCaptain(Ready.Newcomer);
        Home.With(role, static captain => captain.State.rawTreasure = [new() { id = 1, itemsn = 2101, count = 1 }, new() { id = 2, itemsn = 2102, count = 2 }]);
        Listen(role, static () =>
        {
            FubenBooty.Show(Proxies.player.vo.treasure, Proxies.player.vo.rawTreasure);
            Proxies.dialog.currDialogSet = new() { data = [booty] };
            Proxies.dialog.TouchSave();
        });
    }

    [Case]
    public void At_a_first_star() => Listen(Ready.Trader, static () =>
    {
        Proxies.menu.ShowCaptain();
        Core.CallLater(static () =>
        {
            Proxies.dialog.TouchRise(DialogData.EVENT_TYPE_5, 0);
            Proxies.ani.ShowCaptainQualityAni(5, 1);
        });
    });

    private void Listen(Ready ready, Action then) => Listen(Home.NewCaptain(ready), then);

    private void Listen(string roleid, Action then)
    {
        Home.IsGuided = true;
        LogIn(roleid, () => Core.CallLater(then));
    }

    private static void Skip(int lines)
    {
        for (var i = 0; i < lines; i++) Core.dialog!.Next();
    }
}
