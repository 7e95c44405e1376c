using Harbour.folk;
using Protocol.data;

namespace Harbour.caribbean;

/// <summary>Those of a realm who count in the Caribbean: the folk whom its gate lets through, and the players who have been there.</summary>
public sealed class Settlers(GameData tables, CaptainDirectory directory)
{
    private const long Day = 24 * 3600;

    /// <summary>By level, the lowest first.</summary>
    public List<Mariner> Folk(string realm) => [.. directory.Folk(realm).Where(one => one.Level >= tables.Setting("carib_role_level"))];

    public List<Mariner> All(string realm) => [.. Folk(realm), .. directory.Players(realm).Where(Visits.HasBeenThere)];

    /// <summary>In Unix seconds, so many days before the realm's first player came: the folk's past.</summary>
    public long DaysAgo(string realm, double days) => directory.Players(realm)[0].State.cTime - (long)(days * Day);

    /// <summary>The folk have sailed two days for each level.</summary>
    public long BeganAt(Mariner who) => who.IsFolk ? DaysAgo(who.Realm, 2 * who.Level + who.Chance("first day").Next(30)) : who.State.cTime;
}
