using Client.boot;
using Client.world.minimap;
using Harbour.ready;

namespace Gallery.world.trade;

/// <summary>The chart of Europe, and a port's card.</summary>
public sealed class MiniMapPage : TradeStage
{
    [Case] public void In_the_north() => Open(MiniMap.Show, at: "但泽");

    [Case]
    public void In_the_west_with_demand_and_treasure() => Open(static () =>
    {
        Demand(55, 25);
        Proxies.player.vo.treasure.Add(new down.Booty());
        MiniMap.Show();
    }, at: "里斯本");

    [Case] public void To_a_newcomer() => Open(MiniMap.Show, Ready.Newcomer);

    [Case] public void A_ports_card() => Open(static () => MinimapCityIntro.Init().Show(City(4)));
}
