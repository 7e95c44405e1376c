using Harbour.data;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.fleet;

/// <summary>Who comes into the pub.</summary>
public sealed class Offers(GameData tables, HarbourTables own, Random chance)
{
    private const int Seats = 3, Common = QualityType.QUALITY3, FivesForALegend = 10;

    private readonly List<Odds> odds = own.Read<Odds>("pub");

    /// <summary>The captains whom a player could still hire, by their stars.</summary>
    public ILookup<int, Param.Commando> Lacking(PlayGame player) =>
        tables.commando.ExceptBy(player.captainlist.Select(static member => member.id), static row => row.id).ToLookup(static row => row.quality);

    /// <summary>Three different captains, at most one of them above three stars. Seats stay empty when nobody is left to take them.</summary>
    /// <param name="promised">The stars of the first. 0: by chance, like the others.</param>
    /// <param name="most">Nobody has more stars.</param>
    public List<Param.Commando> Draw(ILookup<int, Param.Commando> lacking, int promised = 0, int most = QualityType.QUALITY5)
    {
        var offer = new List<Param.Commando>(Seats);
        for (var seat = 0; seat < Seats; seat++)
        {
            var stars = seat == 0 && promised > 0 ? promised : Stars(offer.Exists(static it => it.quality > Common) ? Common : most);
            if ((Any(lacking[stars].Except(offer)) ?? Any(Instead(lacking, stars, offer))) is { } drawn) offer.Add(drawn);
        }
        return offer;
    }

    private int Stars(int most) => chance.Weighted(odds.FindAll(row => row.stars <= most), static row => row.share).stars;

    /// <summary>The common captains nearest to these stars: owning the others must not make rare ones frequent.</summary>
    private static IEnumerable<Param.Commando> Instead(ILookup<int, Param.Commando> lacking, int stars, List<Param.Commando> offer) =>
        Enumerable.Range(1, Common).OrderBy(other => Math.Abs(other - stars)).Select(other => lacking[other].Except(offer))
            .FirstOrDefault(static left => left.Any()) ?? [];

    /// <summary>Null: there is nobody.</summary>
    private Param.Commando? Any(IEnumerable<Param.Commando> choice)
    {
        var wantsLegend = chance.Next(FivesForALegend) == 0;
        var all = choice.ToList();
        if (all.FindAll(row => row.capacity == CapacityType.LEGEND == wantsLegend) is { Count: > 0 } fitting) all = fitting;
        return all.Count == 0 ? null : chance.OneOf(all);
    }

    private sealed class Odds
    {
        public int stars { get; set; }
        public int share { get; set; }
    }
}
