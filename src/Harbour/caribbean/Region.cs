using Harbour.state;

namespace Harbour.caribbean;

/// <summary>Refuses what is asked from the wrong place.</summary>
public static class Region
{
    public static void MustBeIn(Captain captain)
    {
        if (!Berth.IsInCaribbean(captain.Seen.zone)) throw new Refusal(Status.WrongPlace);
    }

    /// <summary>The port of the Caribbean in which the fleet lies.</summary>
    /// <param name="named">The one that the client speaks of. Null: it names none.</param>
    public static int Docked(Captain captain, int? named = null) =>
        captain.Seen.zone is { type: ZoneType.ZONE_TYPE_CITY, sceneid: Berth.CaribbeanMap } zone && (named ?? zone.cityid) == zone.cityid
            ? zone.cityid
            : throw new Refusal(Status.WrongPlace);
}
