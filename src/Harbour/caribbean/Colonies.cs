using Harbour.folk;
using Harbour.mainui;
using Harbour.saves;
using Harbour.time;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean;

/// <summary>
/// The Caribbean's ports in each realm: which are founded, by whom, and who governs them. Only what play has changed is saved, and
/// nobody is told from here.
/// </summary>
public sealed class Colonies(GameData tables, CaptainDirectory directory, Saves saves, Calendar calendar)
{
    /// <summary>The level of the first port's first governor. It rises with the ports, to the highest.</summary>
    private const int LowestGovernor = 35;

    /// <summary>Tasks lead to these, so the folk have been there before any player.</summary>
    private static readonly int[] FromTheStart = [PortId.Havana, PortId.PortRoyal, PortId.Bridgetown];

    /// <summary>In the order in which they are founded.</summary>
    public IReadOnlyList<Param.City> Ports => field ??= [.. tables.city.Where(static city => city is { campid: CampType.CAMP_CARIB, is_entry: CityEntry.CITY })];

    public IEnumerable<Param.City> Founded(string realm) => Ports.Where(port => IsFounded(realm, port.id));

    public bool IsFounded(string realm, int port) => FromTheStart.Contains(port) || RulersOf(realm, port) != null;

    public void MustBeFounded(string realm, int port)
    {
        if (!IsFounded(realm, port)) throw new Refusal(Status.NotFounded);
    }

    /// <summary>Each founding lays the next port open to a siege.</summary>
    public int StatusOf(string realm, int port) =>
        IsFounded(realm, port) ? ColonyStatus.Founded
        : Ports.FirstOrDefault(next => !IsFounded(realm, next.id))?.id == port ? ColonyStatus.Besieged : ColonyStatus.Wild;

    /// <summary>Null: it isn't founded.</summary>
    public Mariner? PioneerOf(string realm, int port) =>
        RulersOf(realm, port) is { } rulers ? directory.Numbered(realm, rulers.pioneer)
        : FromTheStart.Contains(port) ? directory.FolkNear(realm, LevelOf(port), 1)[0] : null;

    /// <summary>Null: it isn't founded.</summary>
    public Mariner? GovernorOf(string realm, int port) => RulersOf(realm, port) is { } rulers ? directory.Numbered(realm, rulers.governor) : PioneerOf(realm, port);

    /// <summary>A mark of the calendar. 0: it has always been there.</summary>
    public long FoundedAt(string realm, int port) => RulersOf(realm, port)?.founded ?? 0;

    /// <summary>Since when players have governed it without a break: a mark. Null: one of the folk does, or nobody.</summary>
    public long? PlayersSince(string realm, int port) => GovernorOf(realm, port) is { IsFolk: false } ? RulersOf(realm, port)!.playersSince : null;

    /// <summary>Since when its governor has been in office: a mark. 0: for long.</summary>
    public long GovernedSince(string realm, int port) => RulersOf(realm, port)?.governedSince ?? 0;

    /// <summary>The level of the folk who compete for a port.</summary>
    public int LevelOf(int port) => LowestGovernor + (tables.level[^1].level - LowestGovernor) * (port - Ports[0].id) / (Ports.Count - 1);

    /// <summary>The pioneer is its first governor.</summary>
    public void Found(Mariner pioneer, int port) => saves.Open<Kept>(pioneer.Realm).byPort[port] =
        new() { pioneer = pioneer.Number, governor = pioneer.Number, founded = calendar.Mark, playersSince = calendar.Mark, governedSince = calendar.Mark };

    /// <summary>Of a founded port.</summary>
    public void Appoint(Mariner governor, int port) => saves.Open<Kept>(governor.Realm).byPort[port] = new()
    {
        pioneer = PioneerOf(governor.Realm, port)!.Number, governor = governor.Number, founded = FoundedAt(governor.Realm, port),
        playersSince = PlayersSince(governor.Realm, port) ?? calendar.Mark, governedSince = calendar.Mark,
    };

    /// <summary>All ports, as this captain's client takes them.</summary>
    public List<down.YuanyangCity> Shown(Captain viewer) =>
    [
        .. Ports.Select(port => new down.YuanyangCity
        {
            cityid = port.id, status = StatusOf(viewer.Realm, port.id),
            governor = GovernorOf(viewer.Realm, port.id) is { } governor ? Inspections.NameOf(governor, viewer) : null,
        }),
    ];

    private Rulers? RulersOf(string realm, int port) => saves.Peek<Kept>(realm)?.byPort.GetValueOrDefault(port);

    [ProtoContract, SavedAs("colonies")]
    private sealed class Kept
    {
        [ProtoMember(1)] public Dictionary<int, Rulers> byPort = [];
    }

    /// <summary>Captains by their numbers.</summary>
    [ProtoContract]
    private sealed class Rulers
    {
        [ProtoMember(1)] public int pioneer;
        [ProtoMember(2)] public int governor;
        [ProtoMember(3)] public long founded;         // this and the next are marks
        [ProtoMember(4)] public long playersSince;    // of no meaning while one of the folk governs
        [ProtoMember(5)] public long governedSince;
    }
}
