/*
 * Raises a crew member to the next capacity for cards and silver, and shows who is closest to a
 * promotion. The number of cards grows with the holders counted by Legends. On entering the
 * Caribbean, a captain's snapshot and the saved Told get the same counts, and CardsFor reckons
 * with Told from then on. UpCapacity checks, charges, changes the member, enters the step in
 * Legends and then announces it, in that order.
 */
using Harbour.caribbean.paper;
using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using Harbour.state;
using Harbour.world.sea;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.promotion;

/// <summary>Orange captains become legends, and legends true ones. Each who has made a step makes it dearer for the next.</summary>
public sealed class Promotions(GameData tables, Legends legends, FolkAtSea sailors, CaptainDirectory directory, Notices notices, Paper paper)
    : IRoom, IHears<EnteringCaribbean>
{
    private const int Ranked = 10;

    public down.UpCapacity UpCapacity(Captain captain, up.UpCapacity ask)
    {
        var member = captain.Crew.Member(ask.captainid);
        if (member.capacity is not (CapacityType.NORMAL or CapacityType.LEGEND)) throw new Refusal(Status.NoMoreStars);
        if (member.quality < QualityType.QUALITY5) throw new Refusal(Status.NotOrange);
        // The table decides who can rise: without a row for this member and the next capacity, the
        // refusal is the same as for one who is at the top.
        var step = tables.upcapacity.FirstOrDefault(row => row.captainsn == member.id && row.up_capacity == CapacityType.GetNext(member.capacity))
            ?? throw new Refusal(Status.NoMoreStars);
        captain.Depot.Take(step.material[0].itemsn, CardsFor(captain, step), Status.ThingsMissing);
        captain.Pay(Price.Silver(step.price));

        member.capacity = step.up_capacity;
        // The row's quality is a minimum, so a member who already has a better one keeps it.
        member.quality = Math.Max(member.quality, step.up_quality);
        // Must follow both changes, so that the refresh works with the new capacity and quality.
        new CaptainValues(tables).Refresh(member, captain.State);
        // The count that comes back includes this captain, which is why 1 means the first.
        var holders = legends.Add(directory.Of(captain), step);
        Announce(captain, step, isFirst: holders.num == 1);
        captain.Did(new Promoted(captain));
        return new() { upCapacityInfo = holders };
    }

    public down.UpCapacityProgress UpCapacityProgress(Captain captain, up.UpCapacityProgress ask)
    {
        var realm = captain.Realm;
        var step = tables.upcapacity.Named(ask.upId);
        // Reckoned for the captain who asks; the progress of all the racers is measured against
        // it.
        var needed = CardsFor(captain, step);
        // Players count by the cards in their depot. The folk have no depot, so theirs are drawn
        // below the base count: with a base of 20, from 0 to 19. Equal racers keep their order,
        // players before folk.
        var racers = from who in directory.Players(realm).Concat(sailors.Of(realm, Berth.CaribbeanMap))
                     let cards = who.Player?.Depot.Count(step.material[0].itemsn) ?? who.Chance("promotion cards", step.id).Next(step.material[0].count)
                     where cards > 0
                     orderby cards descending
                     select (who.State, Cards: cards);
        // Whole percent, rounded down and capped: 15 cards of 40 give 37, and 50 of 40 give 100.
        return new()
        {
            upId = step.id,
            ranklist = [.. racers.Take(Ranked).Select((racer, place) => new down.UpCapacityProgress.RankInfo
            {
                rank = place + 1, rolename = racer.State.name, server = racer.State.server, plat = racer.State.plat, titleId = racer.State.titleId,
                num = racer.Cards, progress = 100 * Math.Min(racer.Cards, needed) / needed,
            })],
        };
    }

    public down.PalaceCaptain PalaceCaptain(Captain captain, up.PalaceCaptain ask) => new() { upCapacitylist = legends.Of(captain.Realm) };

    public void Hear(EnteringCaribbean deed)
    {
        var roll = deed.Snapshot.upCapacitylist = legends.Of(deed.Captain.Realm);
        // Replaces the counts of the last visit, so the price moves only when the captain enters
        // again.
        deed.Captain.Keeps<Told>().holders = roll.ToDictionary(static step => step.upId, static step => step.num);
    }

    /// <summary>As many as the captain's client shows, which reckons with the holders of its snapshot, though others may have joined them.</summary>
    private int CardsFor(Captain captain, Param.Upcapacity step)
    {
        // The live count is used only if nothing was ever told. A promotion missing from what was
        // told counts as 0, even if it has holders by now.
        var holders = captain.Peek<Told>()?.holders.GetValueOrDefault(step.id) ?? legends.Holders(captain.Realm, step.id);
        // With a base of 20, 3 holders told and a setting of 5, this asks for 35 cards.
        return step.material[0].count + holders * tables.Setting("upcapacity_more");
    }

    private void Announce(Captain captain, Param.Upcapacity step, bool isFirst)
    {
        var isTrue = step.up_capacity == CapacityType.LEGEND_TRUE;
        var notice = Notices.About(captain, isTrue ? NoticeDoc.NewTrueLegend : NoticeDoc.NewLegend);
        notice.id = step.id;
        notices.Announce(captain.Realm, notice);
        // Every promotion gets a notice, but only the realm's first true legend for this member
        // also makes the paper.
        if (!isTrue || !isFirst) return;

        var headline = paper.About(directory.Of(captain), NoticeDoc.HeadlineLegend);
        headline.id = step.id;
        paper.Print(captain.Realm, headline);
    }

    [ProtoContract, SavedAs("legends told")]
    private sealed class Told
    {
        /// <summary>By promotion.</summary>
        [ProtoMember(1)] public Dictionary<int, int> holders = [];
    }
}
