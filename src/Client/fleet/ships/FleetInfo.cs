using Client.fleet.boarding;

namespace Client.fleet.ships;

/// <summary>One ship at a glance: its totals, its captains and the best piece of each kind of equipment.</summary>
[Patchable]
public sealed class FleetInfo : UIItem
{
    private const int VicePlaces = 3, ValuesShown = 6, FaceSize = 96;

    private readonly ShipLvUpModel pm = new();
    private readonly ShipFace face;
    private readonly Icon majorCap;
    private readonly Icon[] assCaps;
    private readonly FleetInfoIcon[] equipIcons;
    private readonly ScrollText effectTxt;
    private readonly Action selectedEquipTabFunc;
    private down.ShipDetail currShip = new();

    /// <param name="selectedEquipTabFunc">A piece of equipment was tapped.</param>
    public FleetInfo(SceneObject node, Action selectedEquipTabFunc) : base(node)
    {
        this.selectedEquipTabFunc = selectedEquipTabFunc;
        face = new ShipFace(GetChild<Image>("face")!);
        effectTxt = new ScrollText(node.At("effectContent"));
        majorCap = node.IconAt("icon0");
        assCaps = [.. Enumerable.Range(1, VicePlaces).Select(i => node.IconAt("icon" + i))];
        equipIcons =
        [
            .. Enumerable.Range(0, node.At("iconGroup").Children.Count).Select(i =>
                new FleetInfoIcon(node.At($"iconGroup/{i}"), FaceSize, FaceSize, node.At($"iconTxtGroup/{i}"), node.At($"txtGroup/{i}"))
                {
                    OnClick = ClickEquip,
                }),
        ];
        node.OnTap("btn", ClickAdd);
        node.OnTap("btnAdd", ClickUp);
        node.OnTap("btnEquip", ClickAutoEquip);
        node.OnTap("btnUnequip", ClickUnequip);
        node.OnTap("btnCarry", ClickCarry);
        node.OnTap("bg", OnClickHandler);
    }

    private int Cap => Proxies.player.GetMaxShipLv(currShip.data);

    public void Show(down.ShipDetail ship)
    {
        currShip = ship = Proxies.ship.GetShip(ship.shipid) ?? ship;
        face.Show(ship.id);
        Write("nameTxt", Wording.NameOf(ship.data));
        Write("lvTxt", Txt.Format(C.c("等级:{0}"), $"{ship.level}/{Cap}"));
        Write("introTxt", string.Join("\n", Wording.TotalsOf(ship)[..ValuesShown]));
        transform.At("btnAdd").Active = ship.level < Cap;
        ShowCaptains();
        foreach (var (icon, group) in equipIcons.Zip(EquipGroup.OfOwn(ship)))
        {
            icon.Fill(group.Best);
            icon.ShowNumIntro($"{group.Pieces.Count}/{group.Slots}");
        }
    }

    private void ShowCaptains()
    {
        var main = Proxies.captain.GetCaptain(currShip.captain);
        majorCap.Fill(main);
        Write("captainTxt", Wording.NameOf(main));
        Write("starsTxt", Wording.Stars(main?.quality ?? 0));
        foreach (var (i, icon) in assCaps.Index())
        {
            icon.Fill(Proxies.captain.GetCaptain(currShip.staff.ElementAtOrDefault(i)));
            transform.At("lock" + i).Active = i >= (currShip.data?.staff_num ?? 0);
        }
        effectTxt.SetText(GetEffectTxt());
    }

    private string GetEffectTxt() => ComboEffects.GetEffectTxt(ComboEffects.CrewOf(currShip));

    private void ClickEquip(Icon _) => selectedEquipTabFunc();

    public override void OnClickHandler() => ClickCarry();

    private void OkUp(int shipid) => pm.Upgrade(shipid, null);

    public void ClickAdd() => Proxies.menu.ShowShipLvUp();

    public void ClickUp()
    {
        var player = Proxies.player.vo;
        var shipid = currShip.shipid;
        var price = Proxies.ship.GetShipUpPrice(player.roleLevel, currShip.exp, currShip.level, Cap, player.vipLevel);
        var question = Txt.Format(C.c("确定将{0}升级到{1}"), Wording.NameOf(currShip.data), Cap);
        MoneyAlert.Show(question, () => OkUp(shipid), null, C.c("确定"), price, CurrencyType.TYPE_TONGBAO);
    }

    public void ClickAutoEquip() => Proxies.ship.EquipAll(currShip.shipid, null);

    public void ClickUnequip() => Proxies.ship.UnequipAll(currShip.shipid, null);

    public void ClickCarry() => CaptainCarry.Show(currShip);
}
