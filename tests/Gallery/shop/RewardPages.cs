using Client.boot;
using Client.boot.plat;
using Client.framework;
using Client.framework.gui;
using Client.shop.codes;
using Client.shop.friends;
using Client.shop.help;
using Client.shop.signin;
using Client.shop.welfare;
using Harbour.quests.tasks;
using Harbour.shop.rewards;
using Protocol.codes;

namespace Gallery.shop;

public sealed class FuliPage : ShopStage
{
    [Case] public void Second_days_vip() => Open(Show);
    [Case] public void Newcomers_pack() => Open(Tapping(Show, "leftBtn"));
    [Case] public void Gift_pack() => Open(Tapping(Show, "leftBtn", "leftBtn"));
    [Case] public void Permanent_card() => Open(Tapping(Show, "rightBtn"), static captain => captain.State.fuliLevelTask = new() { id = 6, status = TaskStage.Running });
    [Case] public void A_newcomer() => Open(Show, static captain => captain.State.roleLevel = 3);

    private static void Show() => Fuli.Show(LayerDistance.Lv1);
}

public sealed class SigninAwardPage : ShopStage
{
    [Case] public void Third_day() => Open(SigninAward.Show, static captain => captain.State.signlist[0].num = captain.State.signlist[1].num = AwardStage.Claimed);
}

public sealed class HelpPage : ShopStage
{
    [Case] public void Topics() => Open(Help.Show);
    [Case] public void One_topic() => Open(static () => HelpIntro.Show(1));
}

public sealed class ServicePage : ShopStage
{
    [Case] public void Without_a_group() => Open(Service.Show);

    [Case]
    public void With_a_group() => Open(static () =>
    {
        Settings.Current.GroupNumber = "20260510";
        Service.Show();
        Settings.Current.GroupNumber = "";
    });
}

public sealed class GiftPage : ShopStage
{
    [Case] public void One_is_received() => Open(Gift.Show, captain => Home.Get<GiftCodes>().AwardCodeExchange(captain, new() { code = "AHOY" }));
}

public sealed class InvitePage : ShopStage
{
    [Case] public void One_friend() => Open(Invite.Show, static captain => captain.Did(new Shared(captain)));
    [Case] public void Entering_a_code() => Open(Tapping(Invite.Show, "codeBtn"));
}

public sealed class SharePage : ShopStage
{
    /// <summary>As the editions have it that sign in through a social app.</summary>
    public override void Prepare(TimeProvider? time)
    {
        base.Prepare(time);
        Proxies.conf.plat = Proxies.conf.plat with { plugins = [PlatPlugins.WX_SIGN] };
    }

    [Case] public void The_window() => Open(static () => Share.Show(0, 0));

    [Case] public void The_card() => Open(static () => ShareCapture.Build("48271003", Core.aniCanvas.gameObject).Scale = new(.54f));
}
