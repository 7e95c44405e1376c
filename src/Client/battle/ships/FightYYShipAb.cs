using Client.world.sea;
using Engine.resources;

namespace Client.battle.ships;

/// <summary>The pictures of ships in both kinds of battle, and what was measured on them.</summary>
public sealed class FightYYShipAb
{
    private readonly Bundle? shipAb = Proxies.res.GetAb(ABNAME.YYFIGHTSHIPS);   // null: it is missing or broken
    private readonly Dictionary<int, ShipFaceData> shipFaceData;

    public FightYYShipAb() => shipFaceData = ShipFaceDataWapper.Read(shipAb?.Text("shipdata"));

    /// <summary>Null: no such type was drawn.</summary>
    public ShipFaceData? GetFaceData(int shipid) => shipFaceData.GetValueOrDefault(shipid);

    /// <param name="isNear">It stands on the left and sails to the right.</param>
    public Picture? LoadShip(int shipid, bool isNear, bool isBattered) => shipAb?.FindPicture($"fight{shipid}_{(isNear ? "l" : "r")}{(isBattered ? "_d" : "")}");

    /// <summary>They will fight in a moment, so their pictures are read while the curtain still closes.</summary>
    public void Foresee(down.Fighter fighter, bool isNear) =>
        Pictures.Foresee(fighter.shiplist.Select(ship => LoadShip(ship.id, isNear, isBattered: false)?.Sheet).OfType<Sheet>().Distinct());

    /// <summary>Those of one battle take as much memory as the whole sea. The next one reads its own behind the curtain.</summary>
    public static void LetGo()
    {
        foreach (var sheet in Proxies.res.GetAb(ABNAME.YYFIGHTSHIPS)?.Sheets ?? []) Pictures.Release(sheet);
    }
}
