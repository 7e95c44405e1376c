namespace Client.ui.tips;

/// <summary>What the fleet knows of the ship that a thing is fitted to. The tooltip of sets counts and calculates with it.</summary>
public interface IFittedShips
{
    /// <summary>The ids of all items on a ship. Null: there is no such ship.</summary>
    IReadOnlyList<int>? GetItemsByShip(int shipid);

    /// <summary>Null: there is no such ship.</summary>
    down.ShipDetail? GetShip(int shipid);

    /// <summary>With the flat bonuses of its sets.</summary>
    down.ShipDetail GetShipLv2(down.ShipDetail ship);

    /// <summary>With the flat bonuses and the percentages of its sets.</summary>
    down.ShipDetail GetShipLv3(down.ShipDetail ship);

    /// <summary>Pieces of quality 5 and more.</summary>
    int GetLegendaryEquipNum(down.ShipDetail ship);

    /// <summary>Pieces of quality 6.</summary>
    int GetGoldEquipNum(down.ShipDetail ship);

    /// <summary>Null: no captain of this id is aboard.</summary>
    down.CaptainInfo? GetCaptain(int captainid);
}
