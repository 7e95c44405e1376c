using Client.boot;
using Client.data;
using Client.framework;
using Gallery.harbour;
using Harbour.ready;

namespace Gallery.mainui;

/// <summary>Old Tom and others speak over the game.</summary>
public sealed class GuidePage : HarbourPage
{
    [Case] public void Tom_wakes_a_new_captain() => Listen(Ready.Newcomer, static () => { });
    [Case] public void The_player_answers() => Listen(Ready.Newcomer, static () => Skip(2));
    [Case] public void To_the_market() => Listen(Ready.Newcomer, static () => Skip(4));
    [Case] public void The_longest_lines() => Listen(Ready.Newcomer, static () => Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, 911));

    [Case]
    public void To_the_card() => Listen(Ready.Newcomer, static () =>
    {
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_1, 1);
        Skip(1);
    });

    [Case]
    public void To_a_main_button() => Listen(Ready.Newcomer, static () =>
    {
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, 3);
        Skip(1);
    });

    [Case]
    public void In_a_window() => Listen(Ready.Newcomer, static () =>
    {
        Proxies.menu.ShowHire();
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, 3);
        Skip(2);
    });

    [Case]
    public void At_a_star() => Listen(Ready.Trader, static () =>
    {
        Proxies.menu.ShowCaptain();
        Core.CallLater(static () =>
        {
            Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_5, 0);
            Proxies.ani.ShowCaptainQualityAni(5, 1);
        });
    });

    private void Listen(Ready ready, Action then)
    {
        Home.IsGuided = true;
        LogIn(ready, () => Core.CallLater(then));
    }

    private static void Skip(int lines)
    {
        for (var i = 0; i < lines; i++) Core.dialog!.Next();
    }
}
