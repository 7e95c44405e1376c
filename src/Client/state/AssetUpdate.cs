using System.Reflection;

namespace Client.state;

/// <summary>
/// Applies what one answer says of the player's possessions. A record tells a value by declaring its name: it then holds the new
/// total, even when that is 0 and nothing of it was on the wire.
/// </summary>
internal sealed class AssetUpdate(PlayerProxy player, object record)
{
    // In this order: balances are told before items, items before ships, ships before captains.
    private static readonly Asset[] Assets =
    [
        Of<int>("honor", (it, v) => it.award.honor = it.player.UpdateHonor(v)),
        Of<int>("roleLevel", (it, v) => it.UpdateLevel(v)),
        Of<long>("money", (it, v) => it.award.money = it.player.UpdateMoney(v)),
        Of<long>("shell", (it, v) => it.award.shell = it.player.UpdateShell(v)),
        Of<long>("starfish", (it, v) => it.award.starfish = it.player.UpdateStarfish(v)),
        Of<long>("pearl", (it, v) => it.award.pearl = it.player.UpdatePearl(v)),
        Of<long>("feiqian", (it, v) => it.UpdateFeiqian(v)),
        Of<long>("tongbao", (it, v) => it.UpdateTongbao(v)),
        Of<long>("glory", (it, v) => it.award.glory = it.player.UpdateGlory(v)),
        Stored<int>("arrivenowTongbao", (vo, v) => vo.arrivenowTongbao = v),
        Stored<int>("freeArrivenum", (vo, v) => vo.freeArrivenum = v),
        Stored<int>("arrivenowCardnum", (vo, v) => vo.arrivenowCardnum = v),
        Stored<int>("cmpfbCardnum", (vo, v) => vo.cmpfbCardnum = v),
        Stored<int>("freeAddsnum", (vo, v) => vo.freeAddsnum = v),
        Of<int>("snum", (it, v) => it.award.snum = it.player.UpdateSnum(v)),
        Stored<int>("snumTongbao", (vo, v) => vo.snumTongbao = v),
        Stored<int>("fbnumTongbao", (vo, v) => vo.fbnumTongbao = v),
        Of<List<down.UpdateItem>>("updateItem", (it, v) => it.award.updateItems = Proxies.item.UpdateItems(v)),
        Of<List<down.UpdateShip>>("updateShip", (it, v) => it.award.updateShip = Proxies.ship.UpdateShips(v)),
        Of<down.UpdateShip>("updateShip", (it, v) => it.award.updateShip = Proxies.ship.UpdateShips([v])),
        Of<down.ShipDetail>("updateShip", (it, v) => it.award.updateShip = Proxies.ship.RefreshShip(v)),
        Of<List<down.ShipDetail>>("updateShip", (it, v) => it.award.updateShip = Proxies.ship.RefreshShips(v)),
        Of<down.CaptainInfo>("newCaptain", (it, v) => it.award.captain = Proxies.captain.AddCaptain(v)),
        Of<List<down.CaptainInfo>>("updateCaptain", (_, v) => Proxies.captain.UpdateCaptain(v)),
        Of<down.CaptainInfo>("updateCaptain", (it, v) => it.award.captain = Proxies.captain.UpdateCaptain(v)),
        Stored<int>("captainMax", (vo, v) => vo.captainMax = v),
        Stored<int>("isWendrake", (vo, v) => vo.isWendrake = v),
        Of<int>("vtb", (it, v) => it.vtb = v),
        Of<int>("vipLevel", (it, v) => it.award.vipExp = it.vtb is { } points ? it.player.UpdateVip(v, points) : 0),
        // After the VIP level, whose voyages this total holds already.
        Of<int>("fbnum", (it, v) => it.award.fbnum = it.player.UpdateFbnum(v)),
        Stored<down.IapGiftInfo?>("fuliIapGift", (vo, v) => vo.fuliIapGift = v),
        Stored<down.IapGiftInfo?>("fuliIapNewbie", (vo, v) => vo.fuliIapNewbie = v),
        Stored<string>("roleid", (vo, v) => vo.roleid = v),
        Stored<bool>("showNewbieAct", (vo, v) => vo.showNewbieAct = v),
        Stored<int>("newbieLoginStatus", (vo, v) => vo.newbieLoginStatus = v),
    ];

    private static readonly Dictionary<Type, (Asset, PropertyInfo)[]> Declared = [];

    private readonly PlayerProxy player = player;
    private readonly AwardVo award = new();
    private int? vtb;   // null: the record has none, and its VIP level is somebody else's, as in chat

    public AwardVo Apply()
    {
        foreach (var (asset, property) in DeclaredBy(record.GetType())) asset.Apply(this, property.GetValue(record));
        return award;
    }

    // The same name with another type means something else: the markets' "updateShip" is cargo, a letter's "money" what it encloses.
    private static (Asset, PropertyInfo)[] DeclaredBy(Type type) => Declared.TryGetValue(type, out var known) ? known : Declared[type] =
    [
        .. from asset in Assets
           let property = type.GetProperty(asset.Name)
           where property?.PropertyType == asset.Type
           select (asset, property!),
    ];

    /// <summary>What the channel is told that gold came or went for.</summary>
    private string Reason => record.GetType().FullName!;

    private void UpdateLevel(int level)
    {
        var old = player.vo.roleLevel;
        award.level = player.UpdateLevel(level);
        // Trade experience begins anew at each level, and "honor" holds what is left of it.
        award.honor += LvData.levelList.Where(row => row.level > old && row.level <= level).Sum(static row => row.honor);
    }

    private void UpdateFeiqian(long total)
    {
        award.feiqian = player.UpdateFeiqian(total);
        if (award.feiqian > 0) Proxies.plat.RecordFeiqian(award.feiqian, Reason);
        if (award.feiqian < 0) Proxies.plat.UseTongbao(award.feiqian, Reason);
    }

    private void UpdateTongbao(long total)
    {
        award.tongbao = player.UpdateTongbao(total);
        if (award.tongbao < 0) Proxies.plat.UseTongbao(award.tongbao, Reason);
    }

    /// <summary>A record that the server left out is skipped.</summary>
    private static Asset Of<T>(string name, Action<AssetUpdate, T> apply) => new(name, typeof(T), (it, value) =>
    {
        if (value is T given) apply(it, given);
    });

    /// <summary>Written into the snapshot, and told to nobody. A record that the server left out clears the stored one.</summary>
    private static Asset Stored<T>(string name, Action<down.PlayGame, T> store) => new(name, typeof(T), (it, value) => store(it.player.vo, (T)value!));

    private sealed record Asset(string Name, Type Type, Action<AssetUpdate, object?> Apply);
}
