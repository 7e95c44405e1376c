using Protocol.data;

namespace Client.data;

/// <summary>Ship types, and how a shipyard builds them.</summary>
public static class ShipData
{
    public const int GRADE_9_SHIP = ShipId.Dutchman, GRADE_10_SHIP = ShipId.Dragon, CARRIB_BOSS = 30;

    /// <summary>Small ships would be lost on the battle's wide sea, so they are drawn larger. Index 0 is grade 1.</summary>
    private static readonly float[] SHIP_ROAD_SCALE = [2.0f, 1.8f, 1.7f, 1.7f, 1.5f, 1.3f, 1.1f];

    public static Table<Param.Ship> shipList { get; private set; } = Table<Param.Ship>.Empty;
    public static Table<Param.Compose> composeList { get; private set; } = Table<Param.Compose>.Empty;

    public static void InitData(IReadOnlyList<Param.Ship> ship, IReadOnlyList<Param.Compose> compose)
    {
        shipList = new(ship, row => row.id);
        composeList = new(compose, row => row.id);
    }

    public static Param.Ship? GetShipById(int id) => shipList.Find(id);

    /// <returns>Null: no shipyard builds it.</returns>
    public static Param.Compose? GetShipCompose(int id) => composeList.Find(id);

    public static float GetShipRoadScale(int grade) => grade >= 1 && grade <= SHIP_ROAD_SCALE.Length ? SHIP_ROAD_SCALE[grade - 1] : 1;
}
