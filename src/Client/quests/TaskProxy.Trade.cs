using Protocol.rules;

namespace Client.quests;

// Where goals have to do with cargo: the next step of a trade, and what must be sold or loaded before anything else makes sense.
public partial class TaskProxy
{
    /// <summary>To the next step of a trade: buy here, or sell on the other side.</summary>
    private static void GuideBusiness()
    {
        if (!MustCross && Proxies.player.vo.zone?.type == ZoneType.ZONE_TYPE_CITY) Proxies.menu.ShowExchange();
        else if (!Proxies.player.IsNewbie()) Proxies.menu.ShowBusiness();
        else
        {
            var otherSea = Sea == CampType.CAMP_N ? CampType.CAMP_W : CampType.CAMP_N;
            SailTo(CityData.GetFirstCity(MustCross ? otherSea : Sea)?.id ?? 0);
            Proxies.map.autoOpenExchange = true;
        }
    }

    /// <summary>All of the cargo is of this sea, and sells on the other one.</summary>
    internal static bool MustCross => Proxies.ship.HasCargo() && !SellsIn(Sea);

    /// <summary>The goal itself would be a way in vain. The guide says why the card leads elsewhere.</summary>
    private static void TradeFirst(int type)
    {
        GuideBusiness();
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_12, type);
    }

    /// <summary>The silver is there, and does not lie in the holds; nor does cargo in the ships that the yard would take.</summary>
    internal static bool CanBuild(int ship, int count)
    {
        if (ShipData.GetShipCompose(ship) is not { } recipe) return true;
        var laden = recipe.shipsn == 0 ? [] : Proxies.ship.GetShipBySn(recipe.shipsn).FindAll(ProtobufUtils.HasCargo);
        return Proxies.player.vo.money >= count * BuildPrice.Of(recipe, VipData.GetDataByVipLevel(Proxies.player.vo.vipLevel))
            && (laden.Count == 0 || Proxies.ship.GetShipBySn(recipe.shipsn).Count - laden.Count >= count * BuildPrice.shipMaterialCount);
    }

    /// <summary>The type itself, or the older one while there are too few of the ships that go into it.</summary>
    internal static int NextToBuild(int ship) =>
        ShipData.GetShipCompose(ship) is { shipsn: not 0 and var older } && ShipsFor(ship).Count < BuildPrice.shipMaterialCount ? older : ship;

    /// <summary>The ships that go into it are there, but not fully grown, and the depot has cards for them.</summary>
    internal static bool MustTrain(int ship) =>
        ShipsFor(ship) is { Count: >= BuildPrice.shipMaterialCount } older && Proxies.item.GetItemByType(ItemType.typeExpCard, hasShip: false).Count > 0
        && older.Count(static it => it.level >= it.data?.level_max) < BuildPrice.shipMaterialCount;

    /// <summary>All that could go into it.</summary>
    internal static List<down.ShipDetail> ShipsFor(int ship) => Proxies.ship.GetShipBySn(ShipData.GetShipCompose(ship)?.shipsn ?? 0);

    /// <summary>The silver for somebody with one star.</summary>
    internal static bool CanHire =>
        Proxies.player.vo.money >= CaptainData.commandoList.Where(static row => row.currency == CurrencyType.TYPE_MONEY).Min(static row => row.cost);

    /// <summary>A hold is free, or can be emptied there: goods sell on the other sea only.</summary>
    private static bool HasRoomAt(int cityid) =>
        Proxies.ship.GetMasterList().Exists(static ship => !ProtobufUtils.HasCargo(ship)) || SellsIn(CityData.GetCityById(cityid)?.campid ?? 0);

    /// <summary>Some of the cargo comes from another sea.</summary>
    internal static bool SellsIn(int sea) =>
        Proxies.ship.GetMasterList().Exists(ship => ProtobufUtils.HasCargo(ship) && CityData.GetCityById(CityData.GetCityByGoods(ship.cargo!.goodsid))?.campid != sea);

    internal static int Sea => Proxies.player.vo.zone?.sceneid ?? 0;

    protected static void SailTo(int cityid)
    {
        if (CityData.GetCityById(cityid) is not { } city) return;
        if (MustSellFirst(city)) TradeFirst(TaskType.TYPE_3);
        else if (!MustLoadFirst(city)) Proxies.map.GoTargetCity(city);
        else
        {
            Proxies.menu.ShowExchange();
            // While the guide speaks he has said it himself, or is about to.
            if (Proxies.dialog.currDialogSet is null) Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_12, TaskType.TYPE_1);
        }
    }

    /// <summary>A newcomer has been shown the market on the way to the strait. Who then leaves with empty holds, or with what only sells there, wants to.</summary>
    private static bool hasSeenMarket, hasSeenBuyer;

    /// <summary>Each stay in port has its own warning.</summary>
    private static void BeginStay(Event? _) => hasSeenMarket = hasSeenBuyer = false;

    /// <summary>No newcomer carries goods back to where they come from: nobody buys them there, and they leave no room for others.</summary>
    private static bool MustSellFirst(Param.City city)
    {
        if (city.campid == Sea || !Proxies.player.IsNewbie() || !SellsIn(Sea)) return false;
        if (Proxies.player.vo.zone is not { type: ZoneType.ZONE_TYPE_CITY }) return true;
        if (hasSeenBuyer) return false;
        return hasSeenBuyer = true;
    }

    /// <summary>No newcomer crosses the strait for nothing. Who is to fetch goods from there needs the room, and the silver.</summary>
    private static bool MustLoadFirst(Param.City city)
    {
        var isCrossing = city.campid != Sea || city.is_entry == CityEntry.ROAD;
        if (!isCrossing || !Proxies.player.IsNewbie() || Proxies.ship.HasCargo() || Proxies.task.IsWanted(TaskType.TYPE_5)) return false;
        if (Proxies.player.vo.zone is not { type: ZoneType.ZONE_TYPE_CITY } || hasSeenMarket) return false;
        return hasSeenMarket = true;
    }
}
