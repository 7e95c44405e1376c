namespace Client.ui.tips;

/// <summary>Goods, and things from the warehouse.</summary>
public sealed class ItemContent : BaseContent
{
    private readonly Text? introTxt;
    private readonly ItemContentElement typeTxt, requireTxt, equipTxt, robTxt, recoveryTxt;

    public ItemContent(SceneObject node) : base(TipsContentType.itemAndGoods, node)
    {
        introTxt = GetChild<Text>("introTxt");
        typeTxt = Line("typeTxt");
        requireTxt = Line("requireTxt");
        equipTxt = Line("equipTxt");
        robTxt = Line("robTxt");
        recoveryTxt = Line("recoveryTxt");
    }

    private ItemContentElement Line(string name) => new(Find(name)!);

    public override void ShowContent(object? record)
    {
        foreach (var line in (ItemContentElement[])[typeTxt, requireTxt, equipTxt, robTxt, recoveryTxt]) line.SetActive(false);
        if (record is Param.Goods goods) Show(DisStyle.GetQualityName(goods.name, goods.quality), goods.resid, goods.quality, goods.intro);
        else if (record is down.UpdateItem stack) ShowItem(stack, ItemData.Shown(stack.itemsn));
    }

    private void ShowItem(down.UpdateItem stack, Param.Item item)
    {
        Show(ProtobufUtils.GetName(stack, true), item.resid, item.quality, item.intro);
        if (item.require_level > 0) requireTxt.Show(C.c("使用等级"), Txt.Format(ItemType.IsEquip(item.type) ? C.c("{0}级", "ship") : C.c("{0}级"), item.require_level));
        typeTxt.Show(C.c("类型"), ItemType.GetTypeName(item.type));
        recoveryTxt.Show(C.c("回收价"), Txt.Format(C.c("{0}银币"), ProtobufUtils.GetPrice(stack)));
        if (ItemType.IsEquip(item.type)) equipTxt.Show(C.c("装备效果"), DisStyle.GetEquipIntro(stack));
        if (!item.is_robbed) robTxt.Show(C.c("抢夺"), Style.SetColor(C.c("不可抢夺"), Style.less));
    }

    private void Show(string name, string resid, int quality, string intro)
    {
        nameStr = name;
        this.resid = resid;
        this.quality = quality;
        if (introTxt is not null) introTxt.Value = intro;
    }
}
