namespace Client.world.sea;

/// <summary>What lies over what at sea. The layouts of this room write the same numbers.</summary>
public static class SeaLayer
{
    public const int Water = 0, Wakes = 1, Course = 2, Ports = 3, Ships = 4, Sky = 5, PortNames = 6, Plates = 7, OwnPlate = 8, States = 9;

    /// <summary>The order among ships: who is lower on the screen is in front.</summary>
    public static int OrderAt(float worldY) => (int)(worldY * -1000);
}
