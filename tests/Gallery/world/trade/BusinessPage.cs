using Client.world.business;
using Harbour.ready;

namespace Gallery.world.trade;

/// <summary>The trade guide, and its question how to get there.</summary>
public sealed class BusinessPage : TradeStage
{
    [Case] public void Where_to_sell() => Open(Business.Show, Ready.Veteran, holds: 5);

    [Case]
    public void What_to_buy() => Open(static () =>
    {
        Demand(14, 60);
        Business.Show();
    });

    [Case] public void Sailing_prompt() => Open(static () => CityGoAlert.Show(City(21)));

    [Case]
    public void Sailing_prompt_for_gold() => Open(static () =>
    {
        Client.boot.Proxies.player.vo.freeArrivenum = 0;
        CityGoAlert.Show(City(13));
    }, prepare: static captain => captain.Depot.Take(captain.Depot.OfType(Protocol.codes.ItemType.typefeicard)!, 3));
}
