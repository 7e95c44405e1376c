using Harbour.boot;
using messages.down;
using Protocol.data;
using Protocol.rules;

namespace Harbour.state;

/// <summary>What a captain begins with: a small boat, enough silver for a first load, and a few things to try out.</summary>
public sealed class Newcomer(GameData tables, ShipValues values, TimeProvider clock, HarbourSettings settings)
{
    private static readonly (int Item, int Count, bool Fitted)[] Things =
    [
        (101, 1, true),      // the carpenter's first swan, on the bow
        (901, 1, false),     // a cabin that holds two barrels more, for the player to fit
        (4301, 1, false),    // a parcel from the people on the quay
        (4706, 1, false),    // a bottle with a letter in it
        (8901, 3, false),    // a wind that arrives at once
    ];

    public void Equip(PlayGame captain, Realm realm, RoleWish wish)
    {
        var sailor = tables.vip.Find(0)!;
        captain.plat = settings.Platform;
        captain.server = realm.Name;
        captain.zoneId = realm.Id;
        captain.cTime = clock.GetUtcNow().ToUnixTimeSeconds();

        captain.name = wish.Name;
        captain.sex = wish.Sex;
        captain.campid = wish.Camp;

        captain.roleLevel = 1;
        captain.money = 2500;
        captain.feiqian = 100;
        captain.snum = 10;
        captain.snumTongbao = 5;
        captain.stockNum = 50;
        captain.captainMax = sailor.captain_max;
        captain.treasureNum = sailor.treasure + Rules.FreeTreasures;

        captain.zone = Berth.AtHome(tables, wish.Camp);
        captain.openCities = [.. Ports.AtFirst(tables)];
        captain.openGoods = [.. tables.goods.Where(goods => goods is { unlock_cost: 0, unlock_formula: 0, unlock_level: <= 1 }).Select(goods => goods.id)];
        captain.signlist = [.. tables.sign.Select(day => new IdNum { id = day.id })];

        captain.captainlist = [Self(wish)];
        captain.resid = captain.captainlist[0].resid;
        new CaptainValues(tables).Refresh(captain.captainlist[0], captain);
        captain.itemlist = [.. Things.Select((thing, i) => new UpdateItem { stockId = i + 1, itemsn = thing.Item, count = thing.Count, shipid = thing.Fitted ? 1 : 0 })];
        captain.shiplist = [new ShipDetail { shipid = 1, id = ShipId.Boat, level = 1, expmax = tables.level.Find(2)!.exp, captain = 1, equipDetail = new EquipDetail { xiang = [1] } }];
        captain.masterList = [1];
        values.Refresh(captain.shiplist[0], captain);
    }

    /// <summary>The one who stands for the player among the crew, without values yet.</summary>
    internal static CaptainInfo Self(RoleWish wish) => new()
    {
        captainid = 1,
        capacity = CapacityType.MASTER,
        name = wish.Name,
        resid = wish.Sex == SexType.MALE ? "captain_128tx13.psd" : "captain_128tx14.psd",
        sex = wish.Sex,
        quality = 1,
        level = 1,
        kungfulist = [CaptainValues.Broadside],
        shipid = 1,
    };
}
