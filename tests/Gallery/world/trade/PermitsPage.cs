using Client.world.permits;

namespace Gallery.world.trade;

/// <summary>The trade permits.</summary>
public sealed class PermitsPage : TradeStage
{
    [Case] public void Some_are_used() => Open(SnumAddPanel.Show, prepare: static captain => captain.State.snum = 17);
}
