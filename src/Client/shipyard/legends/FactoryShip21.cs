using Client.shipyard.building;
using Protocol.rules;

namespace Client.shipyard.legends;

/// <summary>Builds a legendary ship of two that the player picks. Gold makes up for nothing here.</summary>
public sealed class FactoryShip21 : Panel
{
    public static void Show(bool change) => InitPanel<FactoryShip21>("factoryship21", LayerDistance.Lv1).change = change;

    private readonly Factory21Model pm = new();
    private readonly Listening listening = new();
    private bool change;
    private Param.Ship ship;
    private Param.Compose composer;
    private long totalMoney;

    private FactoryMaterial21Icon[] shipList, materialList;
    private FactoryRank21UI rankUI;
    private ShipLore lore;
    private MoneyLabel money;

    protected override void InitFace()
    {
        FactoryMaterial21Icon[] slots = [.. Find("iconG").Children.Select(static slot => new FactoryMaterial21Icon(slot))];
        shipList = slots[..BuildPrice.shipMaterialCount];
        materialList = slots[BuildPrice.shipMaterialCount..];
        lore = new ShipLore(Object);
        money = new MoneyLabel(Find("money"));
        rankUI = new FactoryRank21UI(Find("rankGroup"), pm);
        _ = new XButton(Find("btn2"), null, static () => Proxies.menu.ShowCaribCompose(0));
        _ = new XButton(Find("btn"), null, ClickCombo);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        var id = Factory21Model.ShipId(change);
        ship = ShipData.GetShipById(id)!;
        composer = ShipData.GetShipCompose(id)!;
        GetChild<Image>("view/ship").Picture = Proxies.res.LoadSprite("View/Loading/loadPic_" + id);
        GetChild<Image>("shipName").Picture = Factory21Model.NameOf(change);
        lore.Show(ship);

        foreach (var slot in shipList) slot.ShowShip(ship, shipList);
        ShowMaterials(null);
        listening.To(Proxies.item, ShowMaterials, ItemEvent.ITEM_CHANGE);
        rankUI.Show(change);

        var vip = VipData.GetDataByVipLevel(Proxies.player.vo.vipLevel);
        var discount = BuildPrice.LegendaryDiscount(composer, vip);
        Write("vipTxt", Txt.Format(C.c("你是VIP{0}，可减少{1}银币花费"), vip?.level, discount));
        totalMoney = composer.price - discount;
        money.ShowMoney(totalMoney);
    }

    protected override void OnDead()
    {
        listening.Stop();
        foreach (var slot in shipList) slot.Reset();
    }

    private void ShowMaterials(Event? _)
    {
        foreach (var (i, slot) in materialList.Index()) slot.ShowMaterial(composer.material.ElementAtOrDefault(i));
    }

    private void ClickCombo()
    {
        var obstacle = Proxies.player.vo.roleLevel < composer.require_level ? C.c("贸易等级不足")
            : Array.Exists(shipList, static slot => slot.shipDetail is null) ? C.c("材料船数量不足")
            : Array.Exists(materialList, static slot => slot.costNum > 0) ? C.c("合成材料不足")
            : totalMoney > Proxies.player.vo.money ? C.c("银币不足")
            : null;

        if (obstacle is not null) Alert.ShowNotice(obstacle);
        else pm.ComposeYY(ship.id, [.. shipList.Select(static slot => slot.shipDetail!.shipid)], [.. materialList.Select(static slot => slot.Offer()).OfType<up.IdNum>()]);
    }
}
