using Engine.input;
using Protocol.rules;

namespace Client.fleet.ships;

/// <summary>One place of one ship: what lies in it, what the depot has for it, and what a change would do to the ship.</summary>
public sealed class EquipChange : Panel
{
    private const int LeftLines = 4;

    /// <param name="doneCall">At the closing, with the place's item type.</param>
    public static EquipChange Show(Action<int> doneCall)
    {
        var dialog = InitPanel<EquipChange>("equipchange", LayerDistance.Lv2);
        dialog.doneCall = doneCall;
        return dialog;
    }

    private readonly Listening listening = new();
    private Action<int>? doneCall;
    private Icon[] iconList;
    private Icon itemIcon;
    private Icon? readyItem;              // the chosen place in the grid, whatever it shows; null: none
    private PageUI page;
    private down.ShipDetail currShip = new();
    private down.UpdateItem? equipItem;   // null: the place is empty
    private int itemType;

    private down.UpdateItem? Chosen => readyItem?.data as down.UpdateItem;

    protected override void InitFace()
    {
        SetTitle(C.c("更换装备"));
        itemIcon = Object.IconAt("icon");
        iconList = [.. Find("iconGroup").Children.Select(it => Object.IconAt("iconGroup/" + it.Name))];
        foreach (var icon in iconList) icon.OnClick = ClickIcon;
        Object.OnTap("btn", ClickEquip);
        Object.OnTap("btnUnequip", ClickUnEquip);
        page = new PageUI(Find("page"), () => ShowItems(page!.pagenum - 1), () => ShowItems(page!.pagenum + 1));
        SetVisible(true);
    }

    /// <param name="item">Null: the place is empty.</param>
    public void Show(down.ShipDetail ship, down.UpdateItem? item, int itemType)
    {
        currShip = ship;
        this.itemType = itemType;
        ShowEquipItem(item);
        ShowItems(1);
    }

    // A swap is two requests. Whatever becomes of the second, the first has changed the ship.
    protected override void OnLive() => listening.To(Proxies.ship, ShipChanged, ShipEvent.SHIP_CHANGE);

    protected override void OnDead()
    {
        listening.Stop();
        equipItem = null;
        doneCall?.Invoke(itemType);
    }

    private void ShipChanged(Event _) => Core.CallLater(ChangeEquip);

    private void EquipDone(down.UpdateItem fitted)
    {
        equipItem = fitted;
        Core.CallLater(ChangeEquip);
    }

    private void ChangeEquip()
    {
        if (!isLiving) return;
        currShip = Proxies.ship.GetShip(currShip.shipid) ?? currShip;
        var piece = Proxies.item.GetItemByStock(equipItem?.stockId ?? 0);
        ShowEquipItem(piece?.shipid == currShip.shipid ? piece : null);
        ShowItems(page.pagenum);
        SecondClick.Spare(Find("btn"));   // the old piece may lie there now
    }

    private void ShowItems(int pageNum)
    {
        var items = page.Turn(Proxies.item.GetItemByType(itemType, hasShip: false), pageNum, iconList.Length);
        foreach (var (i, icon) in iconList.Index())
        {
            icon.SetActive(i < items.Count);
            icon.Fill(items.ElementAtOrDefault(i));
            icon.SetGray(icon.data is down.UpdateItem piece && !Suits(piece));
        }
        Find("emptyTxt").Active = items.Count == 0;
        ClickIcon(readyItem);
    }

    /// <param name="item">Null: the place is empty.</param>
    private void ShowEquipItem(down.UpdateItem? item)
    {
        equipItem = item;
        itemIcon.Fill(item);
        Write("nameTxt", item is null ? C.c("无") : ProtobufUtils.GetName(item, useColor: true));
        Find("btnUnequip").Active = item is not null;
    }

    private void ClickIcon(Icon? icon)
    {
        readyItem = icon?.data is null ? null : icon;
        Find("shineIcon").Active = Find("btn").Active = readyItem is not null;
        if (readyItem is not null) Find("shineIcon").WorldPosition = readyItem.transform.WorldPosition;
        Write("readyTxt", Chosen is not { } piece ? ""
            : Suits(piece) ? ProtobufUtils.GetName(piece, useColor: true)
            : Wording.Judged(Txt.Format(C.c("需要船只等级:{0}"), piece.data!.level), isMet: false));
        RefreshIntro();
    }

    private void RefreshIntro()
    {
        var lines = Wording.TotalsOf(currShip);
        if (Chosen is { } piece)
        {
            var changes = Gains(piece).Zip(Gains(equipItem), static (then, now) => GetStyle(then - now));
            lines = [.. lines.Zip(changes, string.Concat)];
        }
        Write("introTxt0", string.Join("\n", lines[..LeftLines]));
        Write("introTxt1", string.Join("\n", lines[LeftLines..]));
    }

    private bool Suits(down.UpdateItem piece) => currShip.level >= (piece.data?.level ?? 0);

    /// <summary>In the order of the ship's totals.</summary>
    private static int[] Gains(down.UpdateItem? piece)
    {
        var it = piece?.data is { } item ? Stats.Of(item, piece.strength) : default;
        return [it.Life, it.Low, it.Defense, it.ASpd, it.Volume, it.Speed, it.Hit, it.Dodge, it.Accu];
    }

    private static string GetStyle(int change)
    {
        if (change == 0) return "";
        var isMore = change > 0;
        return Phrases.Join("", Wording.Judged(Txt.Format(isMore ? "(+{0})" : "({0})", change), isMore));
    }

    private void ClickEquip()
    {
        if (Chosen is not { } piece) return;
        if (equipItem is null) Proxies.ship.Equip(currShip.shipid, () => EquipDone(piece), piece.stockId, 0);
        else if (HoldsCargo) Errors.ShowGameError(Status.CargoNeedsCabin);
        else if (!Suits(piece)) Errors.ShowGameError(Status.ShipTooLow);
        else Proxies.ship.EquipChange(currShip.shipid, () => EquipDone(piece), equipItem.stockId, piece.stockId);
    }

    private void ClickUnEquip()
    {
        if (HoldsCargo) Errors.ShowGameError(Status.CargoNeedsCabin);
        else if (equipItem is not null) Proxies.ship.Unequip(currShip.shipid, ChangeEquip, equipItem.stockId, 0);
    }

    private bool HoldsCargo => ProtobufUtils.HasCargo(currShip) && equipItem?.data?.type == ItemType.typeEquip9;
}
