using Client.mainui.buttons;

namespace Client.mainui.bars;

/// <summary>The small buttons in the upper right corner, and their red dots.</summary>
public sealed class MainTopUI : MainBtnBar
{
    /// <summary>Null: the main screen hasn't been seen yet.</summary>
    public static MainTopUI? instance => MainUI.instance?.top;

    private readonly MainBtnItem firstBtn, accountBtn, helpBtn;

    public MainTopUI(SceneObject element) : base(element)
    {
        Add(new MainBtnItem(Find("sysBtn")!, 3));
        helpBtn = Add(new MainBtnHelp(Find("tools/helpBtn")!, 24));
        firstBtn = Add(new MainFirstBtn(Find("offers/firstBtn")!, 15));
        accountBtn = Add(new MainBtnAccount(Find("offers/accountBtn")!, 23));
        Add(new MainBtnLimit(Find("offers/limitBtn")!, 22));
        Add(new MainBtnInvite(Find("offers/inviteBtn")!, 30));
        Add(new MainBtnNewBie(Find("offers/newBtn")!, 41));
        AddPlain("tools");
        AddPlain("offers");
    }

    private static PlayerProxy player => Proxies.player;

    public void OnActive()
    {
        listening.To(Proxies.mail, MailAlertUpdate, MailProxy.MAIL_UNREAD_UPDATE);
        listening.To(player, FirstRechargeChanged, PlayerEvent.FIRST_RECHARGE_CHANGE);
        listening.To(player, HintUpdate, PlayerEvent.HINT_UPDATE);
        listening.To(player, GiftUpdate, PlayerEvent.GIFT_UPDATE);
        listening.To(player, AccountUpdate, PlayerEvent.ACCOUNT_UPDATE);
        listening.To(player, LevelChanged, PlayerEvent.LEVEL_CHANGE);
        listening.To(Proxies.save, HelpUpdate, Event.CHANGED);
        MailAlertUpdate(null);
        HintUpdate(null);
        LevelChanged(null);
        GiftUpdate(null);
    }

    public override void ClearData()
    {
        base.ClearData();
        Point("offers/firstBtn", false);
    }

    private void MailAlertUpdate(Event? _) => Point("tools/mailBtn", player.vo.roleUnread > 0 || player.vo.sysUnread > 0);

    private void HintUpdate(Event? _)
    {
        Point("offers/mallBtn", player.hint.randShop || player.hint.pearlShop);
        Point("offers/limitBtn", player.HasLimitAward());
        Point("offers/newBtn", player.HasNewbieAward());
        Point("offers/inviteBtn", player.hint.invite);
    }

    private void GiftUpdate(Event? _) => Point("tools/serviceBtn", player.vo.hintAwardCode);

    private void FirstRechargeChanged(Event _)
    {
        Point("offers/firstBtn", player.vo.firstRecharge == MainFirstBtn.Claimable);
        firstBtn.RefreshLv();
    }

    private void AccountUpdate(Event _) => accountBtn.RefreshLv();
    private void HelpUpdate(Event _) => helpBtn.RefreshLv();
    private void LevelChanged(Event? _) => RefreshLv();
}
