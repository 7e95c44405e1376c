using Client.shop.charge;

namespace Client.shop.welfare;

/// <summary>The standing offers, which take turns, and the award of the next level beside them.</summary>
public sealed class Fuli : Panel
{
    private const int TurnMilliseconds = 10_000;

    public static void Show(LayerDistance lv) => InitPanel<Fuli>("fuli", lv);

    private readonly Listening listening = new();
    private ChargeModel chargePm = null!;
    private FuliLv lv = null!;
    private FuliCard card = null!;
    private FuliGift gift = null!;
    private FuliNew newbee = null!;
    private FuliVip vip = null!;
    private XTimer rotation = null!;

    private List<UIItem> list = [];
    private int page;   // from 0

    protected override void InitFace()
    {
        SetTitle(C.c("福利"));
        var pm = new FuliModel();
        vip = new FuliVip(Find("vip"), pm);
        lv = new FuliLv(Find("level"), pm);
        card = new FuliCard(Find("card"));
        gift = new FuliGift(Find("gift"));
        newbee = new FuliNew(Find("newbee"));
        chargePm = new ChargeModel(null, card.Show);
        rotation = new XTimer(Core.mono, TurnMilliseconds, () => Turn(1));
        _ = new XButton(Find("leftBtn"), null, () => Turn(-1));
        _ = new XButton(Find("rightBtn"), null, () => Turn(1));
    }

    protected override void OnLive()
    {
        listening.To(Model.conn, ResultPurchase, CMD.PurchaseGiftOK, CMD.PurchaseNewbieOK);
        listening.To(Proxies.pay, Pruchased, PayEvent.PRUCHASED);
        // The card may have been bought in the mall meanwhile.
        chargePm.ClearPool();
        ShowUp();
        lv.Show();
        Proxies.player.DispatchEvent(PlayerEvent.FULI_CHANGED);   // for the dot of the main screen's button
        if (Object.ActiveInTree) rotation.Start();
        SetVisible(true);
    }

    // Covered, as by the chooser, it keeps its page: the player comes back to the offer that they were about to buy.
    protected override void OnActive()
    {
        base.OnActive();
        rotation.Start();
    }

    protected override void Disabled()
    {
        base.Disabled();
        rotation.Stop();
    }

    protected override void OnDead()
    {
        rotation.Stop();
        listening.Stop();
    }

    protected override void OnNewDay() => ShowPage();

    private void ResultPurchase(Event e)
    {
        if (e is RecvEvent { cmd: CMD.PurchaseNewbieOK }) Object.Parent?.Find("mainui/left/fuliBtn/alert")?.Active = true;
        Core.CallLater(() =>
        {
            if (isLiving) ShowUp();
        });
    }

    private void Pruchased(Event _)
    {
        chargePm.ClearPool();
        ShowPage();
    }

    private void ShowUp()
    {
        var vo = Proxies.player.vo;
        list = [card];
        if (vo.fuliIapGift is not null) list.Add(gift);
        if (vo.fuliIapNewbie is not null) list.Add(newbee);
        if (vo.fuliVip != OfferStage.Claimed) list.Add(vip);
        page = list.Count - 1;
        ShowPage();
    }

    /// <summary>The page that is turned to gets its whole time.</summary>
    private void Turn(int way)
    {
        rotation.Stop();
        page = (page + way + list.Count) % list.Count;
        ShowPage();
        rotation.Start();
    }

    private void ShowPage()
    {
        var shown = list[page];
        foreach (var section in (UIItem[])[card, gift, newbee, vip]) section.SetActive(section == shown);
        if (shown == card) chargePm.PurchaseCardUI();
        else if (shown == vip) vip.Show();
        else if (shown is FuliPack pack) pack.Show();
        ShowPoint();
    }

    private void ShowPoint()
    {
        var dots = Find("pointGroup").Children;
        for (var i = 0; i < dots.Count; i++)
        {
            dots[i].Active = i < list.Count;
            dots[i].Get<Image>()!.Tint = i == page ? Color.White : Color.Black;
        }
    }
}
