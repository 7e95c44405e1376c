using Harbour;
using Harbour.assets;
using Harbour.ready;
using Harbour.shipyard;
using Protocol.data;

namespace Gallery.shipyard;

/// <summary>The ship tree, its ranking, the build panel and the cost sheet.</summary>
public sealed class ShipTreePage : YardPage
{
    [Case] public void Trader() => Open(Ready.Trader, null, Menu.ShowFactory);
    [Case] public void Newcomer() => Open(Ready.Newcomer, null, Menu.ShowFactory);
    [Case] public void Veteran() => Open(Ready.Veteran, null, Menu.ShowFactory);
    [Case] public void Ranking() => Open(Ready.Veteran, null, Menu.ShowFactory, "rankBtn");
    [Case] public void Honoured() => Open(Ready.Veteran, BuildsAll, Menu.ShowFactory, "rankBtn");
    [Case] public void Boat() => Open(Ready.Newcomer, null, Menu.ShowFactory, Node(1));
    [Case] public void Galleon() => Open(Ready.Veteran, HasTwoCarracks, Menu.ShowFactory, Node(17));
    [Case] public void Story_of_a_ship() => Open(Ready.Veteran, HasTwoCarracks, Menu.ShowFactory, Node(17), "tabG1/1", "tabG2/1");
    [Case] public void Only_captured_ones() => Open(Ready.Veteran, HasTwoCarracks, Menu.ShowFactory, Node(26), "tabG2/1");
    [Case] public void Cost_sheet() => Open(Ready.Veteran, HasTwoCarracks, Menu.ShowFactory, Node(17), "btn");

    private static string Node(int ship) => $"group/view/content/items/shiptreeitem{ship - 1}/btn";

    private static void HasTwoCarracks(Captain captain)
    {
        (captain.Fleet.Launch(8).level, captain.Fleet.Launch(8).level) = (30, 22);
        captain.Grant(Award.Item(2110, 1) + Award.Item(2106, 9));
    }

    private void BuildsAll(Captain captain)
    {
        foreach (var recipe in Home.Get<GameData>().compose) captain.Did(new Built(captain, recipe.id, 1));
    }
}
