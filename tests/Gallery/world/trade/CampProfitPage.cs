using Client.world.war;
using Harbour.world;

namespace Gallery.world.trade;

/// <summary>The trade war.</summary>
public sealed class CampProfitPage : TradeStage
{
    [Case] public void Among_the_folk() => Open(CampProfit.Show, prepare: static captain => captain.Did(new Sold(captain, 13, [], 86_400)));
}
