using Harbour.assets;
using Harbour.ready;
using Protocol.data;

namespace Harbour.shipyard.cards;

/// <summary>The ready-made veteran has collected the cards of the first formula, and those of the next to guess wrongly with.</summary>
public sealed class ReadyCards(GameData tables) : IHears<MadeReady>
{
    public void Hear(MadeReady deed)
    {
        if (deed.Ready == Ready.Veteran) deed.Captain.Grant(Award.Things(tables.formula.Take(2).SelectMany(static formula => formula.material)));
    }
}
