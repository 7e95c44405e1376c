using System.Numerics;
using Client.boot;
using Client.state;
using Client.shipyard.tree;
using protobufdata;
using Protocol.codes;
using Protocol.rules;

namespace Tests.quests.career;

// The ships that the story asks for. Each takes days, so it is begun as soon as the one before is afloat.
public sealed partial class Player
{
    private const int Boat = 1;

    /// <summary>Gold that is touched only when the story waits.</summary>
    private const int Savings = 500;

    /// <summary>Silver that is kept for the next load.</summary>
    private static long Reserve => Me.money / 3;

    private Param.Task? NextShip => StepsAhead().FirstOrDefault(step => step.type == TaskType.TYPE_8 && (step != Step || !IsStepDone));

    /// <summary>Two ships go into each, so a build begins with the lowest type of which there are too few.</summary>
    private (Param.Compose Recipe, int Count) NextBuild(int type, int count = 1)
    {
        var recipe = tables.compose.Find(type)!;
        var lacking = recipe.shipsn == 0 ? 0 : count * BuildPrice.shipMaterialCount - Me.shiplist.Count(ship => ship.id == recipe.shipsn);
        return lacking > 0 ? NextBuild(recipe.shipsn, lacking) : (recipe, count);
    }

    private void BuildsAhead()
    {
        if (NextShip is { } step) Builds(step);
        if (Me.shiplist.Count < FullFleet) BuildsSome(tables.compose.Find(Boat)!, FullFleet - Me.shiplist.Count, gold: 0);
        FitsOut();
    }

    private void Builds(Param.Task step)
    {
        for (var isDone = false; !isDone && !HasCargo;)
        {
            var (recipe, count) = NextBuild(step.param[0]);
            if (recipe.id == step.param[0] && step != Step || !BuildsSome(recipe, count, gold: game.Gold - (step == Step ? 0 : Savings))) break;
            isDone = recipe.id == step.param[0];
            dayOfFitting = 0;
        }
        FitsOut();
    }

    /// <param name="gold">What may be spent on the materials that lack.</param>
    private bool BuildsSome(Param.Compose recipe, int wanted, long gold)
    {
        var count = (int)Math.Min(wanted, (Me.money - Reserve) / recipe.price);
        while (count > 0 && GoldFor(recipe.material, count) > Math.Max(0, gold)) count--;
        if (count == 0 || recipe.require_level > Me.roleLevel || !Trains(recipe.shipsn, wanted * BuildPrice.shipMaterialCount)) return false;

        MakesRoom(Me.itemlist.Count(piece => Proxies.ship.GetShip(piece.shipid)?.id == recipe.shipsn));
        if (FactoryTree.instance is not { isActive: true }) Opens("treeBtn");
        ScrollsTo("group/view", $"content/items/shiptreeitem{recipe.id - 1}/btn");
        // The yard counts 1, 2, 4, 8…
        for (var doublings = BitOperations.Log2((uint)count); doublings > 0; doublings--) Taps("page/nextBtn");
        var had = Proxies.ship.GetShipBySn(recipe.id).Count;
        Taps("factoryship/btn");
        if (Window == "factoryshipcost") Taps("factoryshipcost/btn");
        if (Window == "Alert") Taps("确定");   // ships of the battle line go into it
        Assert.True(Proxies.ship.GetShipBySn(recipe.id).Count > had, $"Ship {recipe.id} isn't built: {string.Join(" | ", game.Shown)}");
        return true;
    }

    /// <summary>A card trains all ships at once, so the cards wait until they can finish the job.</summary>
    /// <returns>Whether so many of that type are fully grown.</returns>
    private bool Trains(int type, int count)
    {
        long Missing() => Me.shiplist.Where(ship => ship.id == type).Select(ExpToGrow).Order().Take(count).DefaultIfEmpty().Max();
        var (missing, cards) = (Missing(), Stored(static item => item.type == ItemType.typeExpCard));
        long WorthBelow(int exp) => cards.Where(stack => stack.data!.ship_exp < exp).Sum(static stack => (long)stack.count * stack.data!.ship_exp);
        if (missing == 0 || missing > WorthBelow(int.MaxValue)) return missing == 0;

        Opens("shipBtn", "tabs/0", "info/btn");
        UsesCards(ItemType.typeExpCard, stack =>
        {
            // As many as fit, and one more if the lesser cards can't make up the rest.
            var each = stack.data!.ship_exp;
            var used = (int)Math.Clamp(missing / each + (missing % each > WorthBelow(each) ? 1 : 0), 0, stack.count);
            missing -= (long)used * each;
            return used;
        });
        return Missing() == 0;
    }

    private long ExpToGrow(down.ShipDetail ship) =>
        Math.Max(0, tables.level.Where(row => row.level > ship.level && row.level <= ship.data!.level_max).Sum(static row => (long)row.exp) - ship.exp);
}
