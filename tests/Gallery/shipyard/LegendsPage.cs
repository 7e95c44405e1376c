using Harbour;
using Harbour.assets;
using Harbour.ready;
using Harbour.shipyard;

namespace Gallery.shipyard;

/// <summary>The yard of the two legendary ships.</summary>
public sealed class LegendsPage : YardPage
{
    [Case] public void Not_built_yet() => Open(Ready.Veteran, IsOnTheWay, Menu.ShowFactory21);
    [Case] public void Dragon_and_its_builder() => Open(Ready.Veteran, static captain => captain.Did(new Built(captain, 29, 1)), Menu.ShowFactory21, "rightBtn");
    [Case] public void Build_panel() => Open(Ready.Veteran, IsOnTheWay, Menu.ShowFactory21, "btn", "iconG/0/icon", "rowG/0/btn");
    [Case] public void Picker() => Open(Ready.Veteran, IsOnTheWay, Menu.ShowFactory21, "btn", "iconG/0/icon");

    private static void IsOnTheWay(Captain captain)
    {
        foreach (var ship in captain.State.shiplist.Take(1)) ship.level = captain.Fleet.LevelCap(ship);
        (captain.Fleet.Launch(26).level, captain.Fleet.Launch(28).level) = (70, 41);
        captain.Grant(Award.Item(7421) + Award.Item(7423));
    }
}
