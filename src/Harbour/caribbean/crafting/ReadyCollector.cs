using Harbour.ready;
using Protocol.data;

namespace Harbour.caribbean.crafting;

/// <summary>The veteran has what the first casket, the first badge, the first ship materials and one legend take.</summary>
public sealed class ReadyCollector(GameData tables) : IHears<MadeReady>
{
    /// <summary>For a promotion that others have made dearer, and for three slots of the card table.</summary>
    private const int Cards = 30;

    private const int Recipes = 4;

    public void Hear(MadeReady deed)
    {
        if (deed.Ready != Ready.Veteran) return;
        var captain = deed.Captain;
        var casket = tables.formula_jewel[0];
        captain.Grant(Award.Things(casket.material.Concat(tables.formula_badge[0].material).Where(thing => thing.itemsn != casket.product)));
        captain.Grant(Award.Things(tables.formula_material.Take(Recipes).SelectMany(static recipe => recipe.material)));

        var steps = tables.upcapacity.Where(static step => step.up_capacity == CapacityType.LEGEND).ToList();
        var step = steps.Find(step => captain.Seen.captainlist.Exists(member => member.id == step.captainsn && member.quality >= QualityType.QUALITY5));
        if (step is null)
        {
            step = steps[0];
            captain.Crew.Hire(step.captainsn);
        }
        captain.Grant(Award.Item(step.material[0].itemsn, Cards));
    }
}
