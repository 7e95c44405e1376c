using Client.data;
using protobufdata;
using Protocol.codes;

namespace Client.ui.tips;

/// <summary>Goods, and things from the warehouse.</summary>
public sealed class ItemContent : BaseContent
{
    private readonly Text? introTxt;
    private readonly SceneObject? typeTxt, requireTxt, equipTxt, robTxt, recoveryTxt;

    public ItemContent(SceneObject node) : base(node)
    {
        introTxt = GetChild<Text>("introTxt");
        (typeTxt, requireTxt, equipTxt, robTxt, recoveryTxt) = (Find("typeTxt"), Find("requireTxt"), Find("equipTxt"), Find("robTxt"), Find("recoveryTxt"));
    }

    public override bool Shows(object? record) => record is Param.Goods or down.UpdateItem;

    public override void ShowContent(object? record)
    {
        foreach (var line in (SceneObject?[])[typeTxt, requireTxt, equipTxt, robTxt, recoveryTxt])
            if (line is not null) line.Active = false;
        if (record is Param.Goods goods) Show(DisStyle.GetQualityName(goods.name, goods.quality), goods.resid, goods.quality, goods.intro);
        else if (record is down.UpdateItem stack) ShowItem(stack, ItemData.Shown(stack.itemsn));
    }

    private void ShowItem(down.UpdateItem stack, Param.Item item)
    {
        Show(ProtobufUtils.GetName(stack, true), item.resid, item.quality, item.intro);
        if (item.require_level > 0) ShowElementTxt(requireTxt, C.c("使用等级"), Txt.Format(C.c("{0}级"), item.require_level));
        ShowElementTxt(typeTxt, C.c("类型"), ItemData.itemType.GetValueOrDefault(item.type, ""));
        ShowElementTxt(recoveryTxt, C.c("回收价"), Txt.Format(C.c("{0}银币"), ProtobufUtils.GetPrice(stack)));
        if (ItemType.IsEquip(item.type)) ShowElementTxt(equipTxt, C.c("装备效果"), DisStyle.GetEquipIntro(stack));
        if (!item.is_robbed) ShowElementTxt(robTxt, C.c("抢夺"), Style.SetColor(C.c("不可抢夺"), Style.less));
    }

    private void Show(string name, string resid, int quality, string intro)
    {
        (nameStr, this.resid, this.quality) = (name, resid, quality);
        if (introTxt is not null) introTxt.Value = intro;
    }
}
