using Harbour.ready;
using Protocol.data;

namespace Harbour.shipyard;

/// <summary>The ready-made veteran has the cards of the first formula, those of the next to guess wrongly with, and the fittings for a fine gun.</summary>
public sealed class ReadyStock(GameData tables) : IHears<MadeReady>
{
    private const int CopperGun = 205;

    public void Hear(MadeReady deed)
    {
        if (deed.Ready != Ready.Veteran) return;
        var fittings = tables.fuse.First(static recipe => recipe.product == CopperGun).material[^1];
        deed.Captain.Grant(Award.Things([.. tables.formula.Take(2).SelectMany(static formula => formula.material), fittings]));
    }
}
