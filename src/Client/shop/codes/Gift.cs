namespace Client.shop.codes;

/// <summary>The packs that the operator's codes bring, and the field for a code.</summary>
public sealed class Gift : Panel
{
    private const float PackStep = 210, IconStep = 140;

    /// <summary>Opens only if there is a pack to show.</summary>
    public static void Show()
    {
        var pm = new GiftModel();
        pm.AwardCodeUI(() =>
        {
            if (pm.packs.Count > 0) InitPanel<Gift>("giftbag", LayerDistance.Lv2).pm = pm;
            else Errors.ShowGameError(Status.GiftsGone);
        });
    }

    private GiftModel pm = new();
    private RowList<GiftItem1> gift1List = null!;
    private RowList<Icon> iconList = null!;
    private GiftItem1 currIcon = null!;

    protected override void InitFace()
    {
        SetTitle(C.c("礼包"));
        gift1List = new(Find("body1/view/content"), PackStep, row => new GiftItem1(row, ClickGiftIcon)) { Sideways = true };
        iconList = new(Find("body2/view/content"), IconStep, IconShelf.IconOn) { Sideways = true };
        _ = new XButton(Find("entry/btn"), C.c("兑换礼包"), ClickChange);
        Find("entry").Add<FormKeys>().Use(ClickChange, [GetChild<TextField>("entry/input")]);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        gift1List.Show(pm.packs, static (widget, pack) => widget.Show(pack));
        if ((gift1List.Shown.LastOrDefault(static widget => !widget.data.used) ?? gift1List.Shown.ElementAtOrDefault(0)) is { } first) ClickGiftIcon(first);
    }

    private void ClickGiftIcon(GiftItem1 widget)
    {
        currIcon = widget;
        var pack = widget.data;
        foreach (var other in gift1List.Shown) other.ShowState(isChosen: other == widget);
        Write("t3", pack.intro);
        Find("entry").Active = !pack.used;
        Find("giftTips").Active = pack.used;

        var award = new AwardIconVo
        {
            honor = pack.honor, money = pack.money, tongbao = pack.tongbao, feiqian = pack.feiqian, vipExp = pack.vipExp, items = ProtobufUtils.GetItems(pack.item),
        };
        var currencies = new[] { award.honor, award.money, award.fqAndTb, award.vipExp }.Count(static amount => amount > 0);
        iconList.Show(new int[currencies + award.items.Count], static (_, _) => { });
        award.iconList = [.. iconList.Shown];
        DisStyle.ShowAwardIcons(award);
    }

    private void ClickChange()
    {
        if (GetChild<TextField>("entry/input").Value is { Length: > 0 } code) pm.AwardCodeExchange(code, () => ClickGiftIcon(currIcon));
        else Alert.ShowNotice(C.c("请输入兑换码"));
    }
}

/// <summary>One pack, with a tick once it has been received.</summary>
public sealed class GiftItem1 : UIItem
{
    private readonly Icon icon;

    public down.AwardCodeUI.CodeData data { get; private set; } = new();

    public GiftItem1(SceneObject widget, Action<GiftItem1> clickGiftIcon) : base(widget)
    {
        icon = IconShelf.IconOn(Find("icon")!);
        icon.OnClick = _ => clickGiftIcon(this);
        mouse.onClick = () => clickGiftIcon(this);
    }

    public void Show(down.AwardCodeUI.CodeData pack)
    {
        data = pack;
        icon.ShowRes(pack.resid);
        Write("txt", pack.name);
    }

    public void ShowState(bool isChosen)
    {
        Find("shineMc")!.Active = isChosen;
        Find("gou")!.Active = data.used;
    }
}
