using Harbour.folk;
using Harbour.mail;
using Harbour.ready;
using Harbour.saves;
using ProtoBuf;
using Protocol.data;

namespace Harbour.shipyard.building;

/// <summary>Who has built what in a realm, and who did so first. The folk have built what they sail, and its forerunners.</summary>
public sealed class Builders(GameData tables, Saves saves, CaptainDirectory directory, Notices notices) : IHears<Built>, IHears<MadeReady>
{
    /// <summary>From this grade on the folk leave the first build to the players.</summary>
    private const int GradeForPlayers = 7;

    private const int BuildsKept = 10;

    private bool IsLeftToPlayers(int type) => tables.ship.Find(type)!.grade >= GradeForPlayers;

    public IReadOnlyCollection<int> TypesOf(Mariner who) => who.IsFolk ? tables.Lineage(who.State.shiplist) : who.Peek<Book>()?.built.Keys.ToList() ?? [];

    public int CountOf(Mariner who, int type) => who.Peek<Book>()?.built.GetValueOrDefault(type) ?? 0;

    /// <summary>Of the last build. 0: there was none.</summary>
    public int LastGrade(Captain captain) => captain.Peek<Book>()?.lastGrade ?? 0;

    /// <summary>The first builder first. The folk were there before the players, and the most seasoned of them longest.</summary>
    public IEnumerable<Mariner> Of(string realm, int type) =>
        FolkWhoBuilt(realm, type).Reverse().Concat(
            from entry in saves.Peek<Annals>(realm)?.builds ?? [] where entry.id == type select directory.Numbered(realm, entry.num)!);

    /// <summary>Newest first.</summary>
    public List<down.Fsa> LastBuilds(string realm, int type) =>
        [.. notices.Pinned(realm, Board(type)).Concat(FolkWhoBuilt(realm, type).Select(who => Launching(who, type, 1))).Take(BuildsKept)];

    /// <summary>The first who has built every type. Null: nobody yet.</summary>
    public Mariner? Honoured(string realm) => directory.Numbered(realm, saves.Peek<Annals>(realm)?.honoured ?? 0);

    public void Hear(Built deed)
    {
        var captain = deed.Captain;
        var type = deed.Ship;
        var realm = captain.Realm;
        var who = directory.Of(captain);
        var book = captain.Keeps<Book>();
        if (!Of(realm, type).Any()) notices.Announce(captain, NoticeDoc.FirstOfItsKind, notice => notice.id = type);
        if (!Of(realm, type).Contains(who)) saves.Open<Annals>(realm).builds.Add(new() { id = type, num = who.Number });
        notices.Pin(realm, Board(type), Launching(who, type, deed.Count), BuildsKept);

        book.built[type] = CountOf(who, type) + deed.Count;
        book.lastGrade = tables.ship.Find(type)!.grade;
        if (book.built.Count < tables.compose.Count || Honoured(realm) is not null) return;
        saves.Open<Annals>(realm).honoured = who.Number;
        captain.State.isWendrake = WendrakeType.WENDRAKE;
        notices.Announce(captain, NoticeDoc.AllShipsBuilt);
    }

    // Like the folk, they take no place in the annals from a player.
    public void Hear(MadeReady deed)
    {
        var book = deed.Captain.Keeps<Book>();
        var types = tables.Lineage(deed.Captain.State.shiplist);
        book.built = types.ToDictionary(static type => type, static _ => 1);
        book.lastGrade = types.Max(type => tables.ship.Find(type)!.grade);
    }

    private IEnumerable<Mariner> FolkWhoBuilt(string realm, int type) =>
        IsLeftToPlayers(type) ? [] : directory.Folk(realm).Where(who => TypesOf(who).Contains(type));

    private static string Board(int type) => $"yard {type}";

    private static down.Fsa Launching(Mariner who, int type, int count) =>
        new() { doc = NoticeDoc.ShipLaunched, rolename = who.Name, server = who.State.server, campid = who.Camp, id = type, num = count };

    [ProtoContract, SavedAs("ships built")]
    private sealed class Book
    {
        /// <summary>How many of each type.</summary>
        [ProtoMember(1)] public Dictionary<int, int> built = [];
        [ProtoMember(2)] public int lastGrade;
    }

    /// <summary>Players are named by their number in the realm.</summary>
    [ProtoContract, SavedAs("annals of the yard")]
    private sealed class Annals
    {
        /// <summary>A type, and a player who has built it for the first time.</summary>
        [ProtoMember(1)] public List<down.IdNum> builds = [];
        [ProtoMember(2)] public int honoured;
    }
}
