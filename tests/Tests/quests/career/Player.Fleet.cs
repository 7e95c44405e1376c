using protobufdata;
using Protocol.codes;
using Protocol.rules;

namespace Tests.quests.career;

// Ships, captains and equipment.
public sealed partial class Player
{
    private const int Boat = 1, FullFleet = 5, FullCrew = 10;

    /// <summary>Gold that is touched only when the story waits.</summary>
    private const int Savings = 2000;

    /// <summary>Silver that is kept for the next load.</summary>
    private long Reserve => IsNewcomer ? 0 : Me.money / 3;

    private Param.Task? NextShip =>
        StepsAhead().FirstOrDefault(step => step.type == TaskType.TYPE_8 && (step != Step || Me.mainTask!.status == TaskStage.Running));

    private HashSet<int> ShipMaterials => field ??= [.. tables.compose.SelectMany(static recipe => recipe.material).Select(static it => it.itemsn)];

    private down.CaptainInfo BestCaptain => Me.captainlist.MaxBy(static member => member.quality)!;

    /// <summary>Two ships go into each, so a build begins with the lowest type of which there are too few.</summary>
    private (Param.Compose Recipe, int Count) NextBuild(int type, int count)
    {
        var recipe = tables.compose.Find(type)!;
        var lacking = recipe.shipsn == 0 ? 0 : count * BuildPrice.shipMaterialCount - Me.shiplist.Count(ship => ship.id == recipe.shipsn);
        return lacking > 0 ? NextBuild(recipe.shipsn, lacking) : (recipe, count);
    }

    private (Param.Compose Recipe, int Count) NextBuild(Param.Task step) => NextBuild(step.param[0], step.param[1] - (step == Step ? Me.mainTask!.num : 0));

    private void BuildsAhead()
    {
        if (NextShip is { } step) Builds(step);
        while (Me.shiplist.Count < FullFleet && Me.money > tables.compose.Find(Boat)!.price * FullFleet) Does(new up.Compose { id = Boat, count = 1 });
        FitsOut();
    }

    private void Builds(Param.Task step)
    {
        var before = Me.shiplist.Count;
        for (var isDone = false; !isDone;)
        {
            var (recipe, count) = NextBuild(step);
            if (!BuildsSome(recipe, count, spendsGold: step == Step || Me.feiqian > Savings)) break;
            isDone = recipe.id == step.param[0];
        }
        if (Me.shiplist.Count != before) FitsOut();
    }

    /// <param name="spendsGold">For the materials that lack.</param>
    private bool BuildsSome(Param.Compose recipe, int wanted, bool spendsGold)
    {
        var count = (int)Math.Min(wanted, (Me.money - Reserve) / recipe.price);
        if (count == 0 || recipe.require_level > Me.roleLevel || HasCargo) return false;

        List<down.ShipDetail> Hulls() =>
            [.. Me.shiplist.Where(ship => ship.id == recipe.shipsn).OrderByDescending(static ship => ship.level).Take(wanted * BuildPrice.shipMaterialCount)];
        // A card trains all ships at once, so it waits until they are all there.
        while (Hulls().Exists(IsGrowing) && Stored(static item => item.type == ItemType.typeExpCard).MinBy(static stack => stack.itemsn) is { } card)
            Does(new up.UseShipExp { stocklist = [new() { id = card.stockId, num = 1 }] });
        if (Hulls().Exists(IsGrowing) && !IsNewcomer) return false;

        var covered = recipe.material.Select(it => Has(it.itemsn) / it.count).Append(count).Min();
        if (covered == 0 && !spendsGold) return false;
        count = Math.Max(1, covered);
        List<int> used = [.. Hulls().Take(count * BuildPrice.shipMaterialCount).Select(static ship => ship.shipid)];
        MakesRoom(Me.itemlist.Count(piece => used.Contains(piece.shipid)));
        return Tries(new up.Compose { id = recipe.id, count = count, shiplist = used });
    }

    private bool IsGrowing(down.ShipDetail ship) => ship.level < tables.ship.Find(ship.id)!.level_max;

    /// <summary>The best five sail, with the best that depot and crew have.</summary>
    private void FitsOut()
    {
        List<int> best = [.. Me.shiplist.OrderByDescending(static ship => ship.power).Take(FullFleet).Select(static ship => ship.shipid)];
        var leaving = Me.masterList.Except(best).ToList();
        if (HasCargo) return;
        if (!best.SequenceEqual(Me.masterList)) Does(new up.ReplaceShip { masterList = best });
        foreach (var ship in leaving) Tries(new up.UnequipAll { shipid = ship });
        if (Stored(static item => EquipKind.Of(item.type) is not null).Count > 0) best.ForEach(ship => Does(new up.EquipAll { shipid = ship }));
        if (Me.captainlist.Exists(static member => member.shipid == 0)) best.ForEach(ship => Does(new up.EquipAllCaptain { shipid = ship }));
    }

    private void Strengthens()
    {
        if (Me.itemlist.Where(stack => stack.shipid != 0 && ItemType.CanStrengthEquip(tables.item.Find(stack.itemsn)!.type))
                .MinBy(static stack => stack.strength?.slevel ?? 0) is { } piece)
            Tries(new up.Strengthen { stockId = piece.stockId });
    }

    /// <summary>One free refresh a day, and whoever is best among those who take silver.</summary>
    private void LooksIntoThePub()
    {
        if (IsNewcomer) return;
        var best = Asks<down.RefreshPub>(new up.RefreshPub()).pubid.Select(id => tables.commando.Find(id)!)
            .Where(row => row.currency == CurrencyType.TYPE_MONEY && row.cost * Comfortable < Me.money).MaxBy(static row => row.quality);
        if (best is not null && Me.captainlist.Count < FullCrew) Does(new up.Hire { pubid = best.id });
    }

    private void RaisesAStar()
    {
        var star = tables.upstar.Find(BestCaptain.quality)!;
        if (star.price > Me.money - Reserve) return;
        if (Lacking(star.material) is [_, ..] lacking && !Tries(new up.BuyDirect { itemlist = lacking })) return;
        Does(new up.UpStar
        {
            captainid = BestCaptain.captainid,
            stocklist = star.material.ConvertAll(it => new up.IdNum { id = Me.itemlist.Find(stack => stack.itemsn == it.itemsn)!.stockId, num = it.count }),
        });
    }

    private List<up.IdNum> Lacking(List<Param.ItemCount> materials, int times = 1) =>
        [.. materials.Select(it => new up.IdNum { id = it.itemsn, num = it.count * times - Has(it.itemsn) }).Where(static it => it.num > 0)];
}
