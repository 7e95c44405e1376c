namespace Client.shop.welfare;

/// <summary>The first VIP level, a gift for coming back on the second day.</summary>
public sealed class FuliVip : UIItem
{
    private readonly FuliModel pm;
    private readonly XButton btn;

    public FuliVip(SceneObject section, FuliModel pm) : base(section)
    {
        this.pm = pm;
        GetChild<Image>("piece")!.Picture = Proxies.res.GetRes("shop_vip");
        Write("t0", Phrases.Join(Txt.Format(C.c("次日登录免费送 {0}"), Style.SetSize("VIP1", 60)),
            Style.SetColor(Txt.Format(C.c("({0}VIP经验)"), VariableData.FuliVipExp()), "#FFB900FF")));
        Write("t1", Txt.Format(C.c("{0}银币"), Rules.VipWelcomeSilver));
        if (VipData.GetDataByVipLevel(1) is { } first)
        {
            Write("t2", Txt.Format(C.c("副本战利品格子+{0}"), first.treasure));
            Write("t4", Txt.Format(C.c("每日免费立即到达{0}次"), first.arrivenum));
            Write("t5", Txt.Format(C.c("绿色装备×{0}"), first.item.Where(static gift => ItemType.IsEquip(ItemData.Shown(gift.itemsn).type)).Sum(static gift => gift.count)));
        }
        btn = new XButton(Find("btn")!, C.c("领取"), ClickGetAward);
    }

    public void Show() => btn.SetMain(Proxies.player.vo.fuliVip == OfferStage.Claimable);

    private void ClickGetAward()
    {
        if (Proxies.player.vo.fuliVip == OfferStage.NotYet) Alert.ShowNotice(C.c("明日登录游戏即可领取"));
        else if (Proxies.player.vo.fuliVip == OfferStage.Claimable) pm.GetFuliVip();
    }
}
