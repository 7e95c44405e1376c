using System.Numerics;
using Client.boot;
using Client.fleet.ships;
using Client.state;
using Client.shipyard.tree;
using protobufdata;
using Protocol.codes;
using Protocol.rules;

namespace Tests.quests.career;

// The ships that the story asks for. Each takes days, so it is begun as soon as the one before is afloat. What goes into it grows in the yard.
public sealed partial class Player
{
    private const int Boat = 1, Merchantman = 7, GradeOfMerchantman = 3;

    /// <summary>Gold that is touched only when the story waits.</summary>
    private const int Savings = 500;

    private const int DearestLoad = 300_000;

    /// <summary>Silver that is kept for the next load.</summary>
    private static long Reserve => Math.Min(Me.money / 3, DearestLoad);

    /// <summary>What the story asks for comes before the next ship.</summary>
    private long SetAside => savesFor + (IsStepDone ? 0 : Step switch
    {
        { type: TaskType.TYPE_20 } => tables.upstar.Find(BestCaptain.quality)!.price,
        { type: TaskType.TYPE_5, param: [var goods, ..] } when CheapestFor(goods) is > 0 and var port => CostAt(port, goods),
        _ => 0,
    });

    private bool CanPayFor(Param.Compose recipe) => recipe.price <= Me.money - Reserve - SetAside;

    private Param.Task? NextShip => StepsAhead().FirstOrDefault(step => step.type == TaskType.TYPE_8 && (step != Step || !IsStepDone));

    /// <summary>Two ships go into each, so a build begins with the lowest type of which there are too few.</summary>
    /// <param name="kept">Gets the ships that are there already and wait in the yard for their part in it. Null: nobody asks.</param>
    private (Param.Compose Recipe, int Count) NextBuild(int type, int count = 1, List<down.ShipDetail>? kept = null)
    {
        var (recipe, isStorys) = (tables.compose.Find(type)!, type == NextShip?.param[0]);
        if (recipe.shipsn == 0) return (recipe, count);
        var lacking = count * BuildPrice.shipMaterialCount - Usable(recipe.shipsn, isStorys).Count;
        var waiting = Usable(recipe.shipsn, isStorys).Where(static ship => !Proxies.ship.IsMaster(ship.shipid)).Take(count * BuildPrice.shipMaterialCount);
        // The first of the best type sails until then.
        kept?.AddRange(waiting.Skip(isStorys && !Queue.Exists(ship => ship.id == recipe.shipsn) ? 1 : 0));
        return lacking > 0 ? NextBuild(recipe.shipsn, lacking, kept) : (recipe, count);
    }

    /// <summary>The ships of a type that are laid up, and for the story's ship one that sails: two would weaken the fleet more than the new one makes up for.</summary>
    private static List<down.ShipDetail> Usable(int type, bool withOneThatSails) =>
    [
        .. Queue.FindAll(ship => withOneThatSails && ship.id == type).OrderByDescending(static ship => ship.level).Take(1),
        .. Proxies.ship.GetYardList().FindAll(ship => ship.id == type),
    ];

    private void BuildsAhead()
    {
        if (NextShip is { } step) Builds(step);
        if (Me.shiplist.Count < FullFleet) BuildsSome(tables.compose.Find(Boat)!, FullFleet - Me.shiplist.Count, gold: 0);
        else if (!HasCargo && Queue.Exists(static ship => ship.data!.grade < GradeOfMerchantman))
        {
            var (recipe, count) = NextBuild(Merchantman);
            if (recipe.price * count * Comfortable < Me.money) BuildsSome(recipe, count, gold: 0);
        }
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
        var count = (int)Math.Clamp((Me.money - Reserve - SetAside) / recipe.price, 0, wanted);
        while (count > 0 && GoldFor(recipe.material, count) > Math.Max(0, gold)) count--;
        if (count == 0 || recipe.require_level > Me.roleLevel) return false;
        if (!Trains(Usable(recipe.shipsn, recipe.id == NextShip?.param[0]), count * BuildPrice.shipMaterialCount, gold)) return false;
        if (GoldFor(recipe.material, count) > game.Gold) return false;    // their lessons have taken it

        MakesRoom(Me.itemlist.Count(piece => Proxies.ship.GetShip(piece.shipid)?.id == recipe.shipsn));
        if (FactoryTree.instance is not { isActive: true }) Opens("treeBtn");
        ScrollsTo("group/view", $"content/items/shiptreeitem{recipe.id - 1}/btn");
        // The yard counts 1, 2, 4, 8…
        for (var doublings = BitOperations.Log2((uint)count); doublings > 0; doublings--) Taps("page/nextBtn");
        var had = Proxies.ship.GetShipBySn(recipe.id).Count;
        Taps("factoryship/btn");
        if (Window == "factoryshipcost") Taps("factoryshipcost/btn");
        Assert.True(Proxies.ship.GetShipBySn(recipe.id).Count > had, $"Ship {recipe.id} isn't built: {string.Join(" | ", game.Shown)}");
        return true;
    }

    /// <summary>
    /// A card trains all ships at once, so the cards wait until they can finish the job. When little is left to learn, gold does it.
    /// </summary>
    /// <returns>Whether so many of them are fully grown.</returns>
    private bool Trains(List<down.ShipDetail> ships, int count, long gold)
    {
        // Answers replace the records.
        List<down.ShipDetail> Growing() =>
            [.. ships.Select(static ship => Proxies.ship.GetShip(ship.shipid)!).OrderBy(ExpToGrow).Take(count).Where(static ship => ship.level < ship.data!.level_max)];
        var cards = Stored(static item => item.type == ItemType.typeExpCard);
        long WorthBelow(int exp) => cards.Where(stack => stack.data!.ship_exp < exp).Sum(static stack => (long)stack.count * stack.data!.ship_exp);
        var missing = Growing().Select(ExpToGrow).DefaultIfEmpty().Max();
        if (missing > 0 && missing <= WorthBelow(int.MaxValue))
        {
            Opens("shipBtn", "tabs/0", "info/btn");
            UsesCards(ItemType.typeExpCard, stack =>
            {
                // As many as fit, and one more if the lesser cards can't make up the rest.
                var each = stack.data!.ship_exp;
                var used = (int)Math.Clamp(missing / each + (missing % each > WorthBelow(each) ? 1 : 0), 0, stack.count);
                missing -= (long)used * each;
                return used;
            });
        }
        if (Growing().Sum(GoldToGrow) > gold / 2) return false;
        foreach (var ship in Growing())
        {
            Opens("shipBtn");
            if (ExpToGrow(Proxies.ship.GetShip(ship.shipid)!) == 0) continue;   // an award has taught all ships meanwhile
            Taps($"tabs/{TurnsTo("fleet/page", ShipTabs.FindIndex(it => it.shipid == ship.shipid), PlacesIn("tabs"))}", "btnAdd", "btn0");
            Settles();
        }
        return Growing().Count == 0;
    }

    /// <summary>In the order of the fleet window.</summary>
    private static List<down.ShipDetail> ShipTabs => [.. Queue, .. Proxies.ship.GetYardList().Order(Comparer<down.ShipDetail>.Create(Fleet.ComparisionShip))];

    private static long GoldToGrow(down.ShipDetail ship) => Proxies.ship.GetShipUpPrice(Me.roleLevel, ship.exp, ship.level, ship.data!.level_max, Me.vipLevel);

    private long ExpToGrow(down.ShipDetail ship) =>
        Math.Max(0, tables.level.Where(row => row.level > ship.level && row.level <= ship.data!.level_max).Sum(static row => (long)row.exp) - ship.exp);
}
