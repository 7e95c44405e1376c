using Client.world.market;
using Harbour.ready;

namespace Gallery.world.trade;

/// <summary>The market.</summary>
public sealed class ExchangePage : TradeStage
{
    [Case] public void Sellable() => Open(Exchange.Show, holds: 5, at: "伦敦");
    [Case] public void Not_sellable() => Open(Exchange.Show, holds: 3);
    [Case] public void Empty_with_locked_rows() => Open(Exchange.Show, Ready.Newcomer);
    [Case] public void Governors_unlock_it() => Open(static () => UnlockExplain.Show(62));
}
