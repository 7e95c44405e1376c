using Client.data;
using Client.ui.icons;
using Engine.ui;
using protobufdata;
using Protocol.codes;

namespace Gallery.ui;

/// <summary>Things in their frames.</summary>
public sealed class IconsPage : ToolkitPage
{
    private static SceneObject Shelf(int count, string title) => Build($"""
        <window title="{title}" size="1500 820">
          <rows count="{count}" columns="8" gap="20 24">
            <column gap="4" align="center top"><icon name="iconG" size="150"/><label name="nameG" width="170" style="count" shrinks="true" height="34"/></column>
          </rows>
        </window>
        """);

    private static void Show(string title, params (string Name, object? Record)[] things)
    {
        var shelf = Shelf(things.Length, title);
        for (var i = 0; i < things.Length; i++)
        {
            var node = shelf.Find("iconG")!.Children[i];
            var icon = new Icon(node, 136, 136, frontGroup: node);
            icon.ShowNone();
            icon.ShowData(things[i].Record);
            shelf.Find("nameG")!.Children[i].Get<Text>()!.Value = things[i].Name;
        }
    }

    private static down.UpdateItem Stack(Param.Item item, int count = 1, int strength = 0) =>
        new() { itemsn = item.id, count = count, strength = strength > 0 ? new() { slevel = strength } : null };

    private static Param.Item OfType(int type, int quality = 0) => ItemData.itemList.First(i => i.type == type && (quality == 0 || i.quality == quality));

    [Case]
    public void All_kinds()
    {
        var (goods, skill, captain, ship) = (GoodsData.goodsList[0], SkillData.skillList[0], CaptainData.commandoList[5], ShipData.shipList[20]);
        Show("圖標",
            ("貨物", goods), ("技能", skill), ("船長", captain), ("船隻", ship),
            ("我的船長", new down.CaptainInfo { resid = captain.resid, quality = 6 }),
            ("一件", Stack(OfType(ItemType.typeMaterial))), ("多件", Stack(OfType(ItemType.typeMaterial), 1250)),
            ("強化", Stack(OfType(ItemType.typeEquip2, 5), strength: 12)),
            ("貨物卡", Stack(OfType(ItemType.typeGoodsCard, 3))), ("船長卡", Stack(OfType(ItemType.typeChuanzhangCard, 5))),
            ("未知物品", Stack(new Param.Item { id = 999_999 }, 3)), ("空格", null));
    }

    [Case]
    public void All_qualities() => Show("品質",
        [.. Enumerable.Range(1, 7).Select(q => ($"{q}", (object?)new Param.Goods { resid = GoodsData.goodsList[q * 5].resid, quality = q }))]);

    [Case]
    public void Award_row()
    {
        var shelf = Shelf(8, "獎勵");
        var icons = shelf.Find("iconG")!.Children.Select(static node => new Icon(node, 136, 136));
        DisStyle.ShowAwardIcons(new AwardIconVo
        {
            honor = 320, money = 1_250_000, tongbao = 30, feiqian = 20, pearl = 5, snum = 2, vipExp = 10, glory = 4,
            items = [Stack(OfType(ItemType.typeEquip2)), Stack(OfType(ItemType.typeMaterial), 40)],
            iconList = [.. icons], txtList = [.. shelf.Find("nameG")!.Children.Select(static c => c.Get<Text>()!)],
        });
    }
}
