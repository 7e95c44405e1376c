using Harbour;
using Harbour.ready;
using Harbour.shipyard.cards;

namespace Gallery.shipyard;

/// <summary>The goods cards.</summary>
public sealed class FormulaPage : YardPage
{
    [Case] public void Merging() => Open(Ready.Veteran, BuysBags, () => Menu.ShowFormula(0, 0), "depot/qualityBg1/0", "depot/qualityBg1/5");
    [Case] public void Guessing() => Open(Ready.Veteran, null, () => Menu.ShowFormula(1, 0), "depot/qualityBg1/3");
    [Case] public void Too_early() => Open(Ready.Newcomer, null, () => Menu.ShowFormula(1, 23));
    [Case] public void First_unlockers() => Open(Ready.Veteran, BuysBags, () => Menu.ShowFormula(2, 0));
    [Case] public void Bags() => Open(Ready.Veteran, BuysBags, () => Menu.ShowFormula(0, 0), "getBtn");

    private void BuysBags(Captain captain)
    {
        foreach (var bag in (int[])[1, 1, 2, 3]) Home.Get<Syntheses>().OpenCardBag(captain, new() { id = bag });
    }
}
