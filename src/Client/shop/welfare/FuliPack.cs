using Client.shop.pay;
using Protocol.shop;

namespace Client.shop.welfare;

/// <summary>A pack that is sold once.</summary>
public abstract class FuliPack(SceneObject section) : UIItem(section)
{
    private readonly IconShelf iconList = new(section.Find("iconList")!);
    private readonly XButton buy = new(section.Find("btn")!);

    /// <summary>Null: it has been withdrawn since the window opened.</summary>
    protected abstract down.IapGiftInfo? Pack { get; }

    public virtual void Show()
    {
        var pack = Pack;
        SetActive(pack is not null);
        if (pack is null) return;
        GetChild<Image>("body")!.Picture = Proxies.res.GetRes(pack.resid);
        Write("intro", pack.body);
        Write("orig", pack.originPrice);
        iconList.Show(new AwardIconVo
        {
            money = pack.money, feiqian = pack.feiqian, pearl = pack.pearl, vipExp = pack.vipExp, items = ProtobufUtils.GetItems(pack.item),
        });
        buy.SetLabel(Pricing.Fee(pack.currency, pack.fee));
        buy.SetAction(() => GuestCheck.Then(() => PayChooseCn.Show(pack.id, pack.currency, pack.fee, 0, 1, canChangeNum: false, pack.resid)));
        buy.SetActive(pack.status != PackStatus.Bought);
        Find("boughtTxt")!.Active = pack.status == PackStatus.Bought;
    }
}

/// <summary>The newcomer's pack.</summary>
public sealed class FuliNew(SceneObject section) : FuliPack(section)
{
    protected override down.IapGiftInfo? Pack => Proxies.player.vo.fuliIapNewbie;
}

/// <summary>The pack whose offer ends.</summary>
public sealed class FuliGift : FuliPack
{
    private readonly XTimer timer;

    public FuliGift(SceneObject section) : base(section) => timer = new XTimer(mono, 1000, OnTimer);

    protected override down.IapGiftInfo? Pack => Proxies.player.vo.fuliIapGift;

    public override void Show()
    {
        base.Show();
        timer.Start();
        OnTimer();
    }

    private void OnTimer() => Write("time", Txt.Format(C.c("{0}后结束"), TimeFormatter.hhmmss(Proxies.pay.GiftLefttime)));
}
