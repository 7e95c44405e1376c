using Engine.device;
using Protocol.rules;

namespace Client.state;

// The little that the client works out about ships itself, by the rules that it shares with the harbour.
public sealed partial class ShipProxy : IFittedShips
{
    private const int Orange = 5, Gold = 6;

    private static SetBonuses Sets => new(ItemData.taozhuang, ItemData.taozhuangEffect) { UnknownStat = WarnOfUnknownStat };

    public int GetShipPower(down.ShipDetail ship) => ShipPower.Of(ship);

    /// <summary>The fleet's.</summary>
    public int GetPower() => ShipPower.Of(GetMasterList());

    public int GetGoldEquipNum(down.ShipDetail ship) => Aboard(ship).Count(id => ItemData.GetItem(id)?.quality == Gold);
    public int GetLegendaryEquipNum(down.ShipDetail ship) => Aboard(ship).Count(id => ItemData.GetItem(id)?.quality >= Orange);

    public down.ShipDetail GetShipLv2(down.ShipDetail ship) => Sets.Flat(ship, Aboard(ship));
    public down.ShipDetail GetShipLv3(down.ShipDetail ship) => Sets.Full(ship, Aboard(ship), Proxies.captain.GetCaptain(ship.captain)?.quality);

    /// <summary>The gold that raises a ship from currLv to lv at once.</summary>
    public int GetShipUpPrice(int playerLv, int currExp, int currLv, int lv, int vipLv) =>
        new ShipUpPrice(LvData.levelList, VipData.vipList, VariableData.HangInterval(), VariableData.CostTime()).Of(playerLv, currExp, currLv, lv, vipLv);

    IReadOnlyList<int>? IFittedShips.GetItemsByShip(int shipid) => Proxies.item.GetItemsByShip(shipid);
    down.CaptainInfo? IFittedShips.GetCaptain(int captainid) => Proxies.captain.GetCaptain(captainid);

    private static List<int> Aboard(down.ShipDetail ship) => Proxies.item.GetItemsByShip(ship.shipid) ?? [];

    private static void WarnOfUnknownStat(int effectType) => EngineLog.Warning(effectType switch
    {
        SetBonuses.FlatGain => "ShipProxy/GetShipLv2方法进入default语句，请查看",
        SetBonuses.PercentOfShip => "ShipProxy/GetShipLv3方法进入default语句，请查看",
        _ => "ShipProxy/GetShipLv3方法进入default2语句，请查看",
    });
}
