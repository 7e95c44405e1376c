using Client.boot;
using Client.boot.bind;
using Client.boot.plat;
using Client.boot.settings;
using Client.channels.pretend;
using Client.framework;
using Client.framework.gui;

namespace Gallery.signin;

/// <summary>The window in which a guest binds an account, and what the pretend channels show.</summary>
public sealed class BindPage : SigninStage
{
    public override void Prepare(TimeProvider? time)
    {
        base.Prepare(time);
        Proxies.bridge.Behind = new PretendSide(Proxies.bridge, new PretendStore(static (_, answered) => answered(null)))
        {
            Accounts = new PretendAccounts(static (_, answered) => answered(null)),
        };
        Proxies.conf.account = "guest-h7k2m9qw4xbn3rt8ce5v";
    }

    [Case] public void Kinds_and_reward() => BindAccount.Show();
    [Case] public void Form() => Then(static window => window.ChoosePlat(PlatPlugins.GUEST_SIGN));

    [Case]
    public void Name_is_taken() => Then(static window =>
    {
        window.ChoosePlat(PlatPlugins.GUEST_SIGN);
        window.GetChild<Engine.ui.TextField>("reg/aTxt").Value = "isabel_vane";
        window.AlertStatus(Protocol.codes.AccountStatus.Exists, null);
    });

    [Case] public void A_channel_asks() => Then(static window => window.ChoosePlat(PlatPlugins.GOOGLE_SIGN));
    [Case] public void Sign_in_with_channels() => Open();

    [Case]
    public void A_guest_would_leave()
    {
        Account("guest-h7k2m9qw4xbn3rt8ce5v", PlatPlugins.GUEST_SIGN);
        Setup.Show();
        Core.delay.SetTimeOut(static () => Panel.GetPanel("setup")!.GetChild<Engine.ui.Button>("btn0").Clicked!(), .1f);
    }

    private static void Then(Action<BindAccount> step)
    {
        BindAccount.Show();
        Core.delay.SetTimeOut(() => step((BindAccount)Panel.GetPanel("bind")!), .1f);
    }
}
