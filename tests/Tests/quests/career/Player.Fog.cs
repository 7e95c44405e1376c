using Harbour.battle.voyages;
using protobufdata;
using Protocol.codes;

namespace Tests.quests.career;

// The voyages into the fog, where materials and experience cards come from.
public sealed partial class Player
{
    private bool NeedsTheFog => !IsNewcomer && (NextShip is not null || IsAskedFor(TaskType.TYPE_10));

    /// <summary>What the next ship or star lacks, the most urgent first. Ships can always do with experience.</summary>
    private List<int> Wishes()
    {
        List<up.IdNum> lacking = Step.type == TaskType.TYPE_20 ? Lacking(tables.upstar.Find(BestCaptain.quality)!.material) : [];
        if (NextShip is { } step && NextBuild(step) is var (recipe, count) && !Me.shiplist.Exists(ship => ship.id == recipe.shipsn && IsGrowing(ship)))
            lacking.AddRange(Lacking(recipe.material, count).OrderByDescending(it => it.num * tables.item.Find(it.id)!.price_tongbao));
        var cards = tables.item.Where(static item => item.type == ItemType.typeExpCard).OrderByDescending(static card => card.ship_exp);
        return [.. lacking.Select(static it => it.id), .. cards.Select(static card => card.id)];
    }

    private Param.Fuben VoyageMostNeeded() =>
        Step.type == TaskType.TYPE_14 ? WayTo(tables.fuben.Find(Step.param[0])!)
        : (from wish in Wishes()
           from voyage in tables.fuben.OrderBy(row => row.lost.Find(drop => drop.id == wish)?.num)
           where voyage.tab != 0 && voyage.power <= Power && voyage.lost.Exists(drop => drop.id == wish)
           select WayTo(voyage)).FirstOrDefault() ?? tables.fuben[0];

    /// <summary>The voyage itself, or the one that has to be mastered before it opens.</summary>
    private Param.Fuben WayTo(Param.Fuben voyage) =>
        Looks(captain => VoyageDoor.IsUnlocked(captain, voyage)) ? voyage : WayTo(tables.fuben.Find(voyage.unlock!.id)!);

    /// <returns>False: it is too dear.</returns>
    private bool SailsIntoTheFog(Param.Fuben voyage)
    {
        // Booty is landed only in the own camp's ports.
        if (Me.zone!.sceneid != Me.campid) SailsTo(HomePort);
        if (!Tries(new up.GoFuben { fubenid = voyage.id })) return false;
        FightsAllOnTheRoute();
        Does(new up.LeaveRoad());

        var wishes = Wishes();
        List<int> picked =
        [
            .. Me.rawTreasure
                .OrderByDescending(stack => (wishes.Contains(stack.itemsn), ShipMaterials.Contains(stack.itemsn), tables.item.Find(stack.itemsn)?.quality))
                .Take(Me.treasureNum - Me.treasure.Count).Select(static stack => stack.id),
        ];
        if (picked.Count > 0) Does(new up.TreasureChoose { idlist = picked });
        Does(new up.TreasureEnd());
        Enters(lastPort);
        return true;
    }
}
