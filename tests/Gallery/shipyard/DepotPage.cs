using Harbour;
using Harbour.ready;
using Harbour.shipyard.depot;
using Harbour.world.sea;

namespace Gallery.shipyard;

public sealed class DepotPage : YardPage
{
    [Case] public void Equipment() => Open(Ready.Veteran, null, Menu.ShowDepot, "iconGroup/1");
    [Case] public void Things() => Open(Ready.Veteran, null, Menu.ShowDepot, "tabGroup/5", "iconGroup/0");
    [Case] public void Cards() => Open(Ready.Veteran, null, Menu.ShowDepot, "tabGroup/3", "iconGroup/2");
    [Case] public void None_of_a_kind() => Open(Ready.Newcomer, null, Menu.ShowDepot, "tabGroup/1");
    [Case] public void Last_page() => Open(Ready.Newcomer, null, Menu.ShowDepot, "page/nextBtn");
    [Case] public void Dismantling() => Open(Ready.Veteran, null, Menu.ShowDepot, "iconGroup/1", "actions/resolveBtn");
    [Case] public void Called_pirates() => Open(Ready.Trader, UsesALetterOfMarque, static () => { });

    private void UsesALetterOfMarque(Captain captain)
    {
        Home.Get<Sailing>().LeavePort(captain, new());
        Home.Get<Uses>().UseDepot(captain, new() { stockId = captain.Depot.Add(9201).stockId });
    }
}
