using Harbour.ready;
using Protocol.data;

namespace Harbour.world.market;

/// <summary>The ready-made trader is one sale short of the next level.</summary>
public sealed class ReadyTrader(GameData tables, Trade trade) : IHears<MadeReady>
{
    public void Hear(MadeReady deed)
    {
        if (deed.Ready != Ready.Trader) return;
        var state = deed.Captain.State;
        state.honor = tables.level.Find(state.roleLevel + 1)!.honor - trade.Experience(state.roleLevel);
    }
}
