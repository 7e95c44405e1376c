namespace Client.shop.vip;

/// <summary>The VIP level in view, and the gold that is still to buy for it.</summary>
public sealed class VipBar : UIItem
{
    private readonly XButton? powerBtn;   // null: the window has no other way to offer

    public VipBar(SceneObject bar, SceneObject? powerBtn, Action goTabFunc) : base(bar)
    {
        if (powerBtn is not null) this.powerBtn = new XButton(powerBtn, C.c("查看权限"), goTabFunc);
        if (VipUI.OwnRow is { } own) SetVip(own);
    }

    public void SetVip(Param.Vip row)
    {
        var vo = Proxies.player.vo;
        var missing = VipData.vipList.Where(it => it.level > vo.vipLevel && it.level <= row.level).Sum(static it => it.tongbao) - vo.vtb;
        Write("txt", Txt.Format("VIP {0}", row.level));
        Write("introTxt", vo.vipLevel >= row.level ? C.c("已达到此VIP等级") : Txt.Format(C.c("再购买{0}金币即可升级到VIP{1}"), missing, row.level));
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        powerBtn?.SetActive(show);
    }
}
