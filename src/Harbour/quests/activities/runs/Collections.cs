/*
 * Shows the exchanges of a collection run and carries them out. Both the window and the claim
 * count the uses of an exchange from the claims in the captain's diary, so there is no counter to
 * reset: a new run has a new id and starts at zero. A claim checks the run, the row and the limit
 * before it touches the depot.
 */
using Harbour.mail;
using protobufdata;

namespace Harbour.quests.activities.runs;

/// <summary>Sets of things are handed in for a better one, a few times in a run.</summary>
public sealed class Collections(Schedule schedule, ActivityTables tables, Notices notices) : IRoom
{
    public down.TimedCollectionWatch TimedCollectionWatch(Captain captain, up.TimedCollectionWatch ask)
    {
        var run = schedule.Named(captain, isNewbie: false, ask.id, ActType.Collection);
        return new()
        {
            id = run.Id, type = run.Type,
            awardlist = tables.Exchanges.ConvertAll(row => new down.TimedCollectionWatch.AwardInfo
            {
                id = row.id, product = row.product, item = Prizes.Listed(row.item), limitNum = row.limit, usedNum = Used(captain, run, row),
            }),
        };
    }

    public down.TimedCollectionAward TimedCollectionAward(Captain captain, up.TimedCollectionAward ask)
    {
        var run = schedule.Claimed(captain, isNewbie: false, ask.id, ActType.Collection);
        // The first id names the run, the second the exchange.
        var row = tables.Exchanges.Find(row => row.id == ask.id2) ?? throw new Refusal(Status.NoAward);
        if (Used(captain, run, row) >= row.limit) throw new Refusal(Status.Claimed);

        // The client says from which stacks; how much is taken is ours to say.
        var offered = ask.stocklist.ConvertAll(named => (Stack: captain.Depot.Stack(named.id, Status.MaterialsShort), Count: named.num));
        // Materials go before the room is checked, so the check sees the depot as it is without
        // them.
        foreach (var need in row.item) captain.Depot.Take(StackFor(need), need.count, Status.MaterialsShort);
        var product = Award.Item(row.product);
        captain.Depot.MustHaveRoomFor(product.Items);
        captain.Grant(product);
        // This note is what uses up the limit. With a limit of 3 and two claims noted, this one
        // passes, the answer below shows 3, and the next is refused.
        captain.Keeps<Diary>().Note(run, schedule.Today(captain), row.id);
        notices.Announce(captain, NoticeDoc.CollectionDone, notice => notice.id = row.product);
        return new() { id = run.Id, id2 = row.id, product = row.product, limitNum = row.limit, usedNum = Used(captain, run, row) };

        // One named stack must cover a whole need: two stacks of 5 don't meet a need of 10. If
        // none fits, Find gives an empty tuple, whose null stack becomes the refusal.
        down.UpdateItem StackFor(Param.ItemCount need) =>
            offered.Find(it => it.Stack.itemsn == need.itemsn && it.Stack.shipid == 0 && it.Count >= need.count).Stack ?? throw new Refusal(Status.MaterialsShort);
    }

    private static int Used(Captain captain, Run run, ActivityTables.Exchange row) => Diary.Of(captain).Claims(run).Count(claim => claim.what == row.id);
}
