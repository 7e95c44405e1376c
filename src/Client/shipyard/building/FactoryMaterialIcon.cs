using Client.fleet;
using Protocol.rules;

namespace Client.shipyard.building;

/// <summary>One thing that a build takes, with how much of it is there.</summary>
public class FactoryMaterialIcon(SceneObject node) : UIItem(node)
{
    protected readonly Icon icon = new(node.Find("icon")!, 112, 112, frontGroup: node);
    protected readonly Text nameTxt = node.Find("nameTxt")!.Get<Text>()!, numTxt = node.Find("numTxt")!.Get<Text>()!;

    /// <summary>It stands for older ships, or for a material, or for nothing.</summary>
    public Param.Ship? ship { get; private set; }
    public Param.ItemCount? itemCount { get; private set; }

    /// <summary>The material's first stack. Null: there is none.</summary>
    public down.UpdateItem? item { get; private set; }
    public List<down.ShipDetail> ships { get; private set; } = [];

    public int curr { get; private set; }
    public int max { get; private set; }

    /// <summary>Above 0: so many are missing.</summary>
    public int costNum => max - curr;

    public string Count => Txt.Format("{0}/{1}", curr, max);

    /// <param name="type">Null closes the slot.</param>
    public void ShowShip(Param.Ship? type)
    {
        Close();
        ship = type;
        if (type is null) return;
        Show(type, type.name, type.quality);
        icon.ShowIntro(Txt.Format(C.c("等级:{0}", "icon"), type.level_max));
    }

    /// <param name="material">Null closes the slot.</param>
    public void ShowMaterial(Param.ItemCount? material)
    {
        Close();
        itemCount = material;
        if (material is null) return;
        var data = ItemData.Shown(material.itemsn);
        Show(new down.UpdateItem { itemsn = data.id }, data.name, data.quality);
        ShowMakeNum(1);
    }

    public void ShowMakeNum(int makeNum)
    {
        if (ship is not null)
        {
            ships = Proxies.ship.GetShipBySn(ship.id);
            curr = ships.Count;
            max = makeNum * BuildPrice.shipMaterialCount;
        }
        else if (itemCount is not null)
        {
            item = Proxies.item.GetItemBySn(itemCount.itemsn);
            curr = item?.count ?? 0;
            max = makeNum * itemCount.count;
        }
        numTxt.Value = Wording.OfNeeded(curr, max);
    }

    /// <summary>What the player can give of the material. Null: nothing.</summary>
    public up.IdNum? Offer() => item is null ? null : new() { id = item.stockId, num = Math.Min(curr, max) };

    public void Close()
    {
        ship = null;
        itemCount = null;
        item = null;
        ships = [];
        curr = max = 0;
        SetActive(false);
    }

    protected void Show(object? record, string name, int quality)
    {
        SetActive(true);
        icon.ShowData(record);
        nameTxt.Value = DisStyle.GetQualityName(name, quality);
    }
}
