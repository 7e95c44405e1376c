/*
 * Keeps a saved roll for each realm with one step per promotion: the number of the first mariner
 * to make it, the time, and a count of holders. Reading and adding both go through RollOf, which
 * has Begin fill a missing roll with a past for the folk. Add then counts a new holder, and Shown
 * turns a step into what clients receive.
 */
using Harbour.data;
using Harbour.folk;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Harbour.world.sea;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.promotion;

/// <summary>For each promotion of a realm: who made it first, and how many have.</summary>
public sealed class Legends(GameData tables, CaptainDirectory directory, FolkAtSea sailors, Calendar calendar, Saves saves)
{
    /// <summary>Of so many captains, the folk have made one a legend. Most first places wait for players.</summary>
    private const int OneIn = 3;

    /// <summary>
    /// The first step of a career is dated 45 to 89 days back, as the upper bound is left out.
    /// </summary>
    private const int MostOfTheFolk = 2, OldestInDays = 90;

    public List<down.UpCapacityInfo> Of(string realm) => [.. RollOf(realm).steps.Select(step => Shown(realm, step))];

    /// <summary>
    /// A promotion that nobody has made has no step in the roll and counts as 0.
    /// </summary>
    public int Holders(string realm, int upId) => RollOf(realm).steps.Find(step => step.upId == upId)?.holders ?? 0;

    public down.UpCapacityInfo Add(Mariner holder, Param.Upcapacity row)
    {
        // Called for its effect alone: Open would otherwise create an empty roll, RollOf would
        // find it from then on, and the folk would never get their places.
        RollOf(holder.Realm);
        var steps = saves.Open<Roll>(holder.Realm).steps;
        var step = steps.Find(step => step.upId == row.id);
        if (step is null)
        {
            // The first and the time are set here once; later holders only raise the count.
            step = new Step { upId = row.id, first = holder.Number, at = calendar.Stamp };
            steps.Add(step);
        }
        step.holders++;
        return Shown(holder.Realm, step);
    }

    private down.UpCapacityInfo Shown(string realm, Step step)
    {
        // Only the number is saved, so name, server and title are those the mariner has now. The
        // number must still be known to the directory.
        var first = directory.Numbered(realm, step.first)!.State;
        return new() { upId = step.upId, num = step.holders, ts = step.at, rolename = first.name, server = first.server, plat = first.plat, titleId = first.titleId };
    }

    private Roll RollOf(string realm) => saves.Peek<Roll>(realm) ?? Begin(realm);

    private Roll Begin(string realm)
    {
        var roll = saves.Open<Roll>(realm);
        var chance = directory.Chance(realm, "legends");
        var folk = sailors.Of(realm, Berth.CaribbeanMap);
        // Nobody is a true legend before there was a legend.
        foreach (var career in tables.upcapacity.Where(static row => row.up_capacity <= CapacityType.LEGEND_TRUE).GroupBy(static row => row.captainsn))
        {
            var first = chance.OneOf(folk);
            var daysAgo = chance.Next(OldestInDays / 2, OldestInDays);
            var holders = chance.Next(MostOfTheFolk) + 1;
            // The draw is made anew for each step and the first miss ends the career, so no later
            // step is held without the earlier one. One career in three gets its first step, one
            // in nine also a second.
            foreach (var row in career.OrderBy(static row => row.up_capacity).TakeWhile(_ => chance.Next(OneIn) == 0))
            {
                roll.steps.Add(new Step { upId = row.id, first = first.Number, holders = holders, at = calendar.Now.AddDays(-daysAgo).ToUnixTimeSeconds() });
                // The same mariner makes the next step more recently, say 30 days ago after 60,
                // and as its sole holder, so it never has more holders than the step before.
                daysAgo /= 2;
                holders = 1;
            }
        }
        return roll;
    }

    [ProtoContract, SavedAs("roll of legends")]
    private sealed class Roll
    {
        [ProtoMember(1)] public List<Step> steps = [];
    }

    [ProtoContract]
    private sealed class Step
    {
        [ProtoMember(1)] public int upId;
        [ProtoMember(2)] public int first;    // a mariner's number
        [ProtoMember(3)] public long at;      // seconds since 1970
        [ProtoMember(4)] public int holders;
    }
}
