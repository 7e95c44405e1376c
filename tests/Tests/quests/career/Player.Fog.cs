using Client.data;
using Harbour.battle.voyages;
using protobufdata;
using Protocol.codes;

namespace Tests.quests.career;

// The voyages into the fog, where materials and experience cards come from.
public sealed partial class Player
{
    private bool NeedsTheFog => NextShip is not null || IsAskedFor(TaskType.TYPE_10);

    /// <summary>What the next ship or star lacks, the most urgent first. Ships can always do with experience.</summary>
    private List<int> Wishes()
    {
        List<up.IdNum> lacking = Step?.type == TaskType.TYPE_20 ? Lacking(tables.upstar.Find(BestCaptain.quality)!.material) : [];
        if (NextShip is { } step && NextBuild(step.param[0]) is var (recipe, count))
            lacking.AddRange(Lacking(recipe.material, count).OrderByDescending(it => it.num * tables.item.Find(it.id)!.price_tongbao));
        var cards = tables.item.Where(static item => item.type == ItemType.typeExpCard).OrderByDescending(static card => card.ship_exp);
        return [.. lacking.Select(static it => it.id), .. cards.Select(static card => card.id)];
    }

    private Param.Fuben VoyageMostNeeded() => NewVoyage() ??
        (from wish in Wishes()
         from voyage in tables.fuben.OrderBy(row => row.lost.Find(drop => drop.id == wish)?.num)
         where voyage.tab != 0 && MayDare(voyage) && voyage.lost.Exists(drop => drop.id == wish)
         select WayTo(voyage.id)).FirstOrDefault() ?? tables.fuben[0];

    /// <summary>When the day's are gone, gold buys one: for a voyage that the story asks for, that beats a day's wait.</summary>
    private bool HasACompass => Me.fbnum > 0 || Step?.type is TaskType.TYPE_10 or TaskType.TYPE_14 && game.Gold >= Me.fbnumTongbao;

    /// <summary>The first time is free. Null: there is none that it has the power for.</summary>
    private Param.Fuben? NewVoyage() => tables.fuben.FirstOrDefault(voyage => voyage.tab != 0 && voyage.require_vip <= Me.vipLevel && MayDare(voyage)
        && game.Harbours(captain => VoyageDoor.IsUnlocked(captain, voyage) && !VoyageLog.Seen(captain, voyage.id).wasEntered));

    private static bool MayDare(Param.Fuben voyage) => voyage.power <= Power;

    /// <summary>The voyage itself, or the one that has to be mastered before it opens.</summary>
    private Param.Fuben WayTo(int id) =>
        tables.fuben.Find(id) is var voyage && game.Harbours(captain => VoyageDoor.IsUnlocked(captain, voyage!)) ? voyage! : WayTo(voyage!.unlock!.id);

    /// <summary>The voyage that the story names, as far as compasses, power and silver reach.</summary>
    private void Masters(int id)
    {
        while (!IsStepDone && HasACompass && WayTo(id) is var voyage && MayDare(voyage))
            if (!SailsIntoTheFog(voyage)) return;
    }

    /// <returns>False: it is too dear.</returns>
    private bool SailsIntoTheFog(Param.Fuben voyage)
    {
        if (voyage.cost > Me.money - Reserve) return false;
        // Booty is landed only in the own camp's ports.
        var port = IsInPort && Me.zone!.sceneid == Me.campid ? Port : HomePort;
        SailsTo(port);
        Opens("fubenBtn", $"tab/{FubenData.fubenTab.ToList().FindIndex(tab => tab.id == voyage.tab)}");
        ScrollsTo("items/view", $"content/row{tables.fuben.Count(other => other.tab == voyage.tab && other.id < voyage.id)}");
        Taps("fubenAlert/btn");
        if (Window == "MoneyAlert") Taps("仍然进入");
        game.Hastens("the voyage has begun", static () => IsOnRoute);
        Settles();
        SailsTo(port);
        return true;
    }

    private void PicksBooty()
    {
        var wishes = Wishes();
        var best = Me.rawTreasure.Index().OrderByDescending(it =>
            (wishes.Contains(it.Item.itemsn), Materials.Contains(it.Item.itemsn), tables.item.Find(it.Item.itemsn)?.quality));
        foreach (var (place, _) in best.Take(Me.treasureNum - Me.treasure.Count).ToList()) Taps($"draw/view/content/row{place}");
        Taps("closeBtn");
        if (Window != "fubenEnd" && game.Shows("确定要丢弃")) Taps("okBtn");
    }
}
