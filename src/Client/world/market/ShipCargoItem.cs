namespace Client.world.market;

/// <summary>One ship's hold. It keeps the ship's id, since a refreshed ship is a new record.</summary>
public sealed class ShipCargoItem(SceneObject node, SceneObject txtT) : Icon(node, 98, 98, txtT)
{
    /// <summary>Null: the fleet has no ship for this slot.</summary>
    public int? shipid { get; private set; }

    /// <summary>Null: the market hasn't spoken of this hold yet.</summary>
    public down.SellInfo? info { get; private set; }

    /// <summary>Null: the hold is empty.</summary>
    public Param.Goods? goods { get; private set; }

    public void Take(int ship)
    {
        shipid = ship;
        SetActive(true);
        Show(null);
    }

    public void Show(down.SellInfo? hold)
    {
        info = hold;
        goods = hold?.cargo is { } cargo ? GoodsData.GetGoodsById(cargo.goodsid) : null;
        this.ShowGoods(goods, isOpen: true);
        ShowIntro($"{hold?.cargo?.num ?? 0}/{Proxies.ship.GetShip(shipid ?? 0)?.volume ?? 0}");
    }

    public void Close()
    {
        shipid = null;
        info = null;
        goods = null;
        SetActive(false);
    }
}
