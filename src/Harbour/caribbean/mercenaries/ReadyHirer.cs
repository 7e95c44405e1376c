using Harbour.ready;
using Protocol.data;

namespace Harbour.caribbean.mercenaries;

/// <summary>The ready-made veteran has a card for whichever company waits.</summary>
public sealed class ReadyHirer(GameData tables) : IHears<MadeReady>
{
    public void Hear(MadeReady deed)
    {
        if (deed.Ready != Ready.Veteran) return;
        foreach (var card in tables.item.Where(item => item.type == ItemType.typeYongbiCard && deed.Captain.Depot.Count(item.id) == 0))
            deed.Captain.Grant(Award.Item(card.id));
    }
}
