using Client.data;
using Client.ui.icons;
using Protocol.codes;

namespace Gallery.ui;

/// <summary>A finger rests on an icon.</summary>
public sealed class TooltipPage : ToolkitPage
{
    private static void Show(object? record, string side = "left middle", string? resid = null)
    {
        var icon = new Icon(Build($"""<group size="1700 900"><picture name="icon" size="150" at="{side}"/></group>""").Find("icon")!, 136, 136);
        icon.ShowNone();
        if (resid is not null) icon.ShowRes(resid);
        else icon.ShowData(record);
        Rest(icon.transform);
    }

    private static down.UpdateItem Stack(int type, int quality, int strength = 0) => new()
    {
        itemsn = ItemData.itemList.First(i => i.type == type && i.quality == quality).id, count = 1,
        strength = strength > 0 ? new() { slevel = strength, sadd = 52, sprice = 800 } : null,
    };

    [Case] public void Equipment() => Show(Stack(ItemType.typeEquip2, 4, 7), "right middle");
    [Case] public void A_piece_of_a_set() => Show(new down.UpdateItem { itemsn = ItemData.taozhuang[^1].equipment[0], count = 1 });
    [Case] public void A_material() => Show(Stack(ItemType.typeMaterial, 3));
    [Case] public void A_thing_that_nobody_buys() => Show(new down.UpdateItem { itemsn = ItemData.itemList.First(static i => !i.is_recycle).id, count = 1 });
    [Case] public void Goods() => Show(GoodsData.goodsList[12]);
    [Case] public void A_skill() => Show(SkillData.skillList.First(s => s.next_id != 0 && s.book.Count > 0));
    [Case] public void A_currency() => Show(null, resid: ResidData.MONEY);
}
