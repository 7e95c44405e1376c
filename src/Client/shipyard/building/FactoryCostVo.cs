namespace Client.shipyard.building;

/// <summary>A line of the cost sheet: something that a build takes, and the gold that makes up for what is missing of it.</summary>
public sealed record FactoryCostVo(string intro, bool isOk, int tongbao = 0)
{
    /// <summary>An item or a type of ship. Null: the icon shows <see cref="resid"/>.</summary>
    public object? data { get; init; }
    public string resid { get; init; } = "";
    public string countStr { get; init; } = "";

    public static FactoryCostVo OfSilver(long price)
    {
        var money = Proxies.player.vo.money;
        var gold = PriceData.GetTongbaoByMoney(price - money);
        return money >= price ? new(C.c("银币足够"), true) { resid = ResidData.MONEY }
            : new(Txt.Format(C.c("银币不足: {0}"), Share(money, price)), false, gold) { resid = ResidData.MONEY };
    }

    public static FactoryCostVo OfMaterial(FactoryMaterialIcon slot)
    {
        var item = new down.UpdateItem { itemsn = slot.itemCount!.itemsn };
        return slot.costNum < 1 ? new(C.c("数量足够"), true) { data = item }
            : new(Txt.Format(C.c("数量不足:{0}"), slot.Count), false, slot.costNum * ItemData.Shown(item.itemsn).price_tongbao)
            { data = item, countStr = slot.Count };
    }

    /// <summary>One line for the ships that are fully grown and one for the others, as far as there are any.</summary>
    /// <param name="type">Null: the build takes no ships.</param>
    public static IEnumerable<FactoryCostVo> OfShips(Param.Ship? type, List<down.ShipDetail> ships)
    {
        if (type is null) yield break;
        var vo = Proxies.player.vo;
        var growing = ships.FindAll(ship => ship.level < type.level_max);
        if (growing.Count < ships.Count)
            yield return new(Txt.Format(C.c("等级足够:{0}"), Share(ships.Count - growing.Count, ships.Count)), true) { data = type };
        if (growing.Count == 0) yield break;

        var gold = growing.Sum(ship => Proxies.ship.GetShipUpPrice(vo.roleLevel, ship.exp, ship.level, type.level_max, vo.vipLevel));
        yield return new(Txt.Format(C.c("等级不足:{0}"), Share(growing.Count, ships.Count)), false, gold) { data = type };
    }

    private static string Share(long part, long whole) => Txt.Format("{0}/{1}", part, whole);
}
