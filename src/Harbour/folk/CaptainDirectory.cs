using System.Globalization;
using Harbour.boot;
using Harbour.saves;
using Harbour.state;
using messages.down;
using ProtoBuf;

namespace Harbour.folk;

/// <summary>All captains of a realm, players and folk alike. Realms are named by their id. To be asked within a turn.</summary>
public sealed class CaptainDirectory(Saves saves, Players players, Realms realms, HarbourSettings settings) : IHears<Created>
{
    private const int FirstPlayer = 1001;    // the folk have the numbers from 1

    private readonly Dictionary<(string Realm, int Seed), Mariner[]> folk = [];

    public Mariner Of(Captain captain)
    {
        var realm = captain.Realm;
        var place = RollOf(realm).entries.FindIndex(entry => entry.roleid == captain.RoleId);
        return Player(realm, place < 0 ? Enrol(captain) : place);
    }

    /// <summary>Null: nobody of this realm has that public id.</summary>
    public Mariner? Find(string realm, string publicId) =>
        int.TryParse(publicId.AsSpan(publicId.LastIndexOf('-') + 1), CultureInfo.InvariantCulture, out var number)
        && Numbered(realm, number) is { } found && found.PublicId == publicId ? found : null;

    /// <summary>Whom a client means by an id from a row: itself by its role id, anybody else by the public one. Null: nobody.</summary>
    public Mariner? Find(Captain asker, string id) => id == asker.RoleId ? Of(asker) : Find(asker.Realm, id);

    /// <summary>Null: nobody has that number.</summary>
    public Mariner? Numbered(string realm, int number) =>
        number < 1 ? null
        : number < FirstPlayer ? Folk(realm).ElementAtOrDefault(number - 1)
        : number - FirstPlayer < RollOf(realm).entries.Count ? Player(realm, number - FirstPlayer) : null;

    /// <summary>Null: nobody is called so, or by a name that looks like it.</summary>
    public Mariner? Named(string realm, string name)
    {
        var key = RoleName.Key(name);
        var entries = RollOf(realm).entries;
        // Older saves may hold two names that look alike.
        var place = entries.FindIndex(entry => entry.name == name) is >= 0 and var exact ? exact : entries.FindIndex(entry => RoleName.Key(entry.name) == key);
        return place >= 0 ? Player(realm, place) : Folk(realm).FirstOrDefault(one => RoleName.Key(one.Name) == key);
    }

    /// <summary>Whom somebody means who types a name as they remember it. Null: nobody.</summary>
    public Mariner? Meant(string realm, string typed)
    {
        if (Named(realm, typed) is { } exact) return exact;
        var key = RoleName.Typed(typed);
        return key == "" ? null : All(realm).FirstOrDefault(one => RoleName.Typed(one.Name) == key);
    }

    /// <summary>By level, the lowest first.</summary>
    public IReadOnlyList<Mariner> Folk(string realm)
    {
        var seed = RollOf(realm).seed;
        if (folk.TryGetValue((realm, seed), out var known)) return known;
        var made = new FolkMaker(settings, realms.Find(realm) ?? new Realm(realm, ""), seed).Make();
        return folk[(realm, seed)] = [.. made.Select((one, place) => new Mariner(realm, place + 1, seed, saves, null, one))];
    }

    /// <summary>Those nearest to a level, the nearest first.</summary>
    /// <param name="camp">0: of both.</param>
    public IReadOnlyList<Mariner> FolkNear(string realm, int level, int count, int camp = 0) =>
        [.. Folk(realm).Where(one => camp == 0 || one.Camp == camp).OrderBy(one => Math.Abs(one.Level - level)).Take(count)];

    /// <summary>Here or not, in the order in which they began. Looking at each of them reads a save: not for beats.</summary>
    public IReadOnlyList<Mariner> Players(string realm) => [.. Enumerable.Range(0, RollOf(realm).entries.Count).Select(place => Player(realm, place))];

    public IReadOnlyList<Mariner> All(string realm) => [.. Folk(realm), .. Players(realm)];

    /// <summary>Those of all, whose fleets a client may still show from before.</summary>
    public IEnumerable<int> Numbers(string realm) => Enumerable.Range(1, Folk(realm).Count).Concat(Enumerable.Range(FirstPlayer, RollOf(realm).entries.Count));

    /// <summary>As <see cref="Mariner.Chance"/>, for what concerns the whole realm.</summary>
    public Random Chance(string realm, string about, long n = 0) => Seeded.Chance(RollOf(realm).seed, 0, about, n);

    public void Hear(Created deed) => Of(deed.Captain);

    private Mariner Player(string realm, int place)
    {
        var roll = RollOf(realm);
        return new Mariner(realm, FirstPlayer + place, roll.seed, saves, players.Find(roll.entries[place].roleid), null);
    }

    private int Enrol(Captain captain)
    {
        var entries = saves.Open<Roll>(captain.Realm).entries;
        entries.Add(new Entry { roleid = captain.RoleId, name = captain.Seen.name });
        return entries.Count - 1;
    }

    private Roll RollOf(string realm) => saves.Peek<Roll>(realm) ?? Found(realm);

    /// <summary>Saves from before there were rolls have captains already.</summary>
    private Roll Found(string realm)
    {
        var roll = saves.Open<Roll>(realm);
        roll.seed = settings.Chance.Next();
        roll.entries.AddRange(
            from roleid in saves.Ids<PlayGame>()
            let state = saves.Peek<PlayGame>(roleid)!
            where state.zoneId == realm && state.name != ""
            orderby state.cTime
            select new Entry { roleid = roleid, name = state.name });
        return roll;
    }

    /// <summary>A realm's seed and its players. A player's number is the place here, so nobody is ever taken off.</summary>
    [ProtoContract, SavedAs("roll of captains")]
    private sealed class Roll
    {
        [ProtoMember(1)] public int seed;
        [ProtoMember(2)] public List<Entry> entries = [];
    }

    [ProtoContract]
    private sealed class Entry
    {
        [ProtoMember(1)] public string roleid = "";
        [ProtoMember(2)] public string name = "";
    }
}
