using Client.fleet.boarding;
using Protocol.rules;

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
    private down.ShipDetail currShip = new();

    /// <param name="selectedEquipTabFunc">A piece of equipment was tapped.</param>
    public FleetInfo(SceneObject node, Action selectedEquipTabFunc) : base(node)
    {
        face = new ShipFace(GetChild<Image>("face")!);
        effectTxt = new ScrollText(node.At("effectContent"));
        majorCap = node.IconAt("icon0");
        assCaps = [.. Enumerable.Range(1, VicePlaces).Select(i => node.IconAt("icon" + i))];
        equipIcons =
        [
            .. Enumerable.Range(0, node.At("iconGroup").Children.Count).Select(i =>
                new FleetInfoIcon(node.At($"iconGroup/{i}"), FaceSize, FaceSize, node.At($"iconTxtGroup/{i}"), node.At($"txtGroup/{i}"))
                {
                    OnClick = _ => selectedEquipTabFunc(),
                }),
        ];
        node.OnTap("btn", ClickAdd);
        node.OnTap("btnAdd", ClickUp);
        node.OnTap("btnEquip", ClickAutoEquip);
        node.OnTap("btnUnequip", ClickUnequip);
        node.OnTap("btnCarry", ClickCarry);
        node.OnTap("bg", ClickCarry);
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
        effectTxt.SetText(ComboEffects.GetEffectTxt(ComboEffects.CrewOf(currShip)));
    }

    public void ClickAdd() => Proxies.menu.ShowShipLvUp();

    public void ClickUp()
    {
        var player = Proxies.player.vo;
        var shipid = currShip.shipid;
        var price = Proxies.ship.GetShipUpPrice(player.roleLevel, currShip.exp, currShip.level, Cap, player.vipLevel);
        var question = Txt.Format(C.c("确定将{0}升级到{1}"), Wording.NameOf(currShip.data), Cap);
        MoneyAlert.Show(question, () => pm.Upgrade(shipid, null), null, C.c("确定"), price, CurrencyType.TYPE_TONGBAO);
    }

    public void ClickAutoEquip()
    {
        var before = PiecesOf(currShip);
        Proxies.ship.EquipAll(currShip.shipid, () => TellWhatStays(before));
    }

    private static List<int> PiecesOf(down.ShipDetail ship) => [.. EquipKind.All.SelectMany(kind => kind.Fitted(ship))];

    /// <summary>What the depot still has for an empty place asks for a higher level.</summary>
    private void TellWhatStays(List<int> before)
    {
        if (Proxies.ship.GetShip(currShip.shipid) is not { } ship) return;
        var hasGained = PiecesOf(ship).Except(before).Any();
        var empty = EquipKind.All.Where(kind => kind.Fitted(ship).Count < kind.Places(ship.data)).ToList();
        var left = empty.SelectMany(static kind => Proxies.item.GetItemByType(kind.Type, hasShip: false)).ToList();
        if (left.Count > 0) Alert.ShowNotice(Txt.Format(C.c("仓库里剩下的装备需要船只等级{0}"), left.Min(static piece => piece.data!.level)));
        // Who has just seen something go aboard would read the others as a failure.
        else if (!hasGained) Alert.ShowNotice(empty.Count == 0 ? C.c("船上已经是最好的装备") : C.c("仓库里没有能装进空位的装备"));
    }

    public void ClickUnequip() => Proxies.ship.UnequipAll(currShip.shipid, null);

    public void ClickCarry() => CaptainCarry.Show(currShip);
}
