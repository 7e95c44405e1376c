namespace Client.caribbean.hunt;

/// <summary>What stands in the hunter's way: figure or chest, what there is to win, the words to it and the button that takes it on.</summary>
public sealed class XunbaoScene : UIItem
{
    private const int TwoForOne = 2;

    private readonly SceneObject ani, figure, chest, prize, stride;
    private readonly Text eventTxt;
    private readonly Icon icon;
    private readonly XButton actBtn;
    private readonly MoneyLabel price;

    public XunbaoScene(SceneObject view, Action act) : base(view)
    {
        ani = Find("met")!;
        figure = Find("met/figure")!;
        chest = Find("met/chest")!;
        prize = Find("prize")!;
        stride = Find("stage/stride")!;
        eventTxt = GetChild<Text>("eventTxt")!;
        icon = new Icon(Find("prize/icon")!, 134, 134);
        actBtn = new XButton(Find("actBtn")!, null, act);
        price = new MoneyLabel(Find("price")!);
        Clear();
    }

    public void Clear()
    {
        ani.Active = prize.Active = stride.Active = false;
        actBtn.SetActive(false);
        price.SetActive(false);
        eventTxt.Value = "";
    }

    public void WalkOn()
    {
        ani.Active = stride.Active = false;
        stride.Active = true;
    }

    public void Show(down.XunbaoUI data)
    {
        var (text, caption) = Words(data);
        eventTxt.Value = text;
        if (caption is not null) actBtn.SetLabel(caption);
        var waits = data.type != HuntEvent.None && data.status == HuntStatus.Waiting;
        actBtn.SetActive(waits);
        price.SetActive(waits && data.type == HuntEvent.Merchant);
        if (data.type == HuntEvent.Merchant) price.ShowVaule(data.cost, data.currency);
        ShowPrize(data);

        ani.Active = data.type != HuntEvent.None;
        chest.Active = data.type is HuntEvent.Chest or HuntEvent.Rare;
        figure.Active = !chest.Active;
        if (chest.Active) ShowChest(data);
        else if (ani.Active) ShowFigure(data);
    }

    /// <summary>A caption of null leaves the button's as it is.</summary>
    private static (string Text, string? Caption) Words(down.XunbaoUI data)
    {
        var who = DisStyle.GetRoleName(data.rolename, data.server);
        var chests = data.total - data.num;
        var rares = Math.Max(0, VariableData.XunRareNum() - data.rareNum);
        var currency = CurrencyType.GetName(data.currency);
        return data.type switch
        {
            HuntEvent.None => (C.c("点击【前进】开始寻宝"), null),
            HuntEvent.Pirates => (Txt.Format(C.c("一群海盗挡在了你面前，战胜他们可以获得{0}"), ProtobufUtils.GetItemName(data.itemlist)), C.c("攻击")),
            HuntEvent.Merchant => (Txt.Format(C.c("一位神秘商人告诉你，他有一个来自{0}掉落的道具，并且买一赠一，你愿意以{1}{2}买下吗？当前{3}:{4}"),
                who, data.cost, currency, currency, Proxies.player.GetCurrency(data.currency)), C.c("购买")),
            HuntEvent.Chest => (Txt.Format(C.c("你找到一个宝箱!快打开看看吧!(此城市内还有{0}个宝箱和{1}个秘宝)"), chests, rares), C.c("打开")),
            HuntEvent.Rival => (Txt.Format(C.c("{0}在这里和你争夺宝藏，战胜他可以获得行动力*{1}"), who, data.xunNum), C.c("攻击")),
            HuntEvent.Rare => (Txt.Format(C.c("你找到了稀有的全服秘宝!快打开看看吧!(此城市内还有{0}个宝箱和{1}个秘宝)"), chests, rares), C.c("打开")),
            _ => ("", null),
        };
    }

    private void ShowPrize(down.XunbaoUI data)
    {
        var offered = ProtobufUtils.GetItems(data.itemlist).FirstOrDefault();
        prize.Active = offered is not null && data.type is not (HuntEvent.None or HuntEvent.Rival);
        Find("tick")!.Active = data.status == HuntStatus.Taken;
        if (offered is null) return;

        var isKnown = data.status == HuntStatus.Taken || data.type == HuntEvent.Pirates;
        Write("prize/nameTxt", isKnown ? ProtobufUtils.GetName(offered, useColor: true) : "? ? ?");
        icon.ShowNone();
        if (isKnown)
        {
            icon.ShowData(offered);
            return;
        }
        icon.ShowQulity(ItemData.Shown(offered.itemsn).quality);
        icon.ShowRes(ResidData.UNKOWN);
        if (data.type == HuntEvent.Merchant) icon.ShowIntro(TwoForOne);
    }

    private void ShowChest(down.XunbaoUI data)
    {
        var isRare = data.type == HuntEvent.Rare;
        var isOpen = data.status == HuntStatus.Taken;
        chest.Find("box")!.Get<Image>()!.Picture = Pictures.Get((isRare ? "trove/chest_jewel" : "trove/chest_iron") + (isOpen ? "_open" : ""));
        chest.Find("rays")!.Active = isRare || isOpen;
        chest.Find("burst")!.Active = isOpen;
    }

    private void ShowFigure(down.XunbaoUI data)
    {
        var frame = data.type switch { HuntEvent.Merchant => QualityType.QUALITY4, HuntEvent.Rival => QualityType.QUALITY3, _ => QualityType.QUALITY5 };
        figure.Find("ground")!.Get<Image>()!.Picture = Pictures.Get($"card/k{frame}_ground");
        figure.Find("frame")!.Get<Image>()!.Picture = Pictures.Get($"card/k{frame}_frame");
        figure.Find("face")!.Get<Image>()!.Picture = Proxies.res.GetRes(data.type == HuntEvent.Rival ? ResidData.GetLead(data.sex) : data.resid);
        figure.Find("power")!.Active = data.power > 0;
        figure.Write("power/powerTxt", data.power);
        figure.Find("merchant")!.Active = data is { type: HuntEvent.Merchant, power: <= 0 };
    }
}
