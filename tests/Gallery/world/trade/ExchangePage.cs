using Client.world.market;
using Harbour.ready;

namespace Gallery.world.trade;

/// <summary>The market.</summary>
public sealed class ExchangePage : TradeStage
{
    [Case] public void Sellable() => Open(Exchange.Show, holds: 5, at: "伦敦");
    [Case] public void Not_sellable() => Open(Exchange.Show, holds: 3);
    [Case] public void Empty_with_locked_rows() => Open(Exchange.Show, Ready.Newcomer);
    [Case] public void A_treasure_waits_for_its_governor() => Open(Exchange.Show, Ready.Veteran, at: "雷瓦尔", prepare: static captain => captain.State.roleLevel = 70);
    [Case] public void Governors_unlock_it() => Open(static () => UnlockExplain.Show(62));
}
