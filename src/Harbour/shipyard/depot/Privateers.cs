using Harbour.battle;
using Harbour.folk;
using Harbour.mail;
using Harbour.mainui;
using Harbour.saves;
using Harbour.state;
using Harbour.time;
using Harbour.world;
using Harbour.world.passage;
using Harbour.world.sea;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.shipyard.depot;

/// <summary>The pirates whom a letter of marque calls. They lie in wait around whoever used it, and anybody on that sea may fight them.</summary>
public sealed class Privateers(
    GameData tables, Saves saves, Players players, CaptainDirectory directory, Calendar calendar, Random chance, Notices notices,
    Charts charts, Helm helm, Waylayers waylayers, Opponents opponents)
    : IQuarry, ISighting, IHears<SeaShown>, IHears<Beat>, IHears<BattleBegan>, IHears<BattleOver>
{
    private const int Count = 10, FirstId = 2_000_000;

    // In cells: from the captain, and from each other and the ports.
    private const int Reach = 40, Apart = 7;

    private static readonly TimeSpan Stay = TimeSpan.FromHours(1);

    public void Summon(Captain captain, Param.Item letter)
    {
        var zone = captain.Seen.zone!;
        if (Berth.IsInCaribbean(zone) || zone.type is not (ZoneType.ZONE_TYPE_CITY or ZoneType.ZONE_TYPE_SEA)) throw new Refusal(Status.WrongPlace);

        var band = saves.Open<Band>(captain.Realm);
        var chart = charts.Of(zone.sceneid);
        var around = Helm.IsAtSea(captain) ? helm.PlaceOf(captain) : Cell.Of(tables.city.Find(zone.cityid)!.pos);
        var crews = Enumerable.Range(0, Count).SelectMany(_ => waylayers.PiratesFor(directory.Of(captain), length: 0));
        List<Privateer> called = [];
        foreach (var (cell, crew) in Anchorages(chart, around).Zip(crews).Take(Count))
        {
            crew.id = FirstId + band.called++;
            called.Add(new Privateer { crew = crew, sea = zone.sceneid, at = cell, level = captain.Level, until = calendar.MarkOf(calendar.Now + Stay) });
        }
        band.pirates.AddRange(called);

        OnSea(captain.Realm, zone.sceneid).Tell(new down.SceneAoi { enter = called.ConvertAll(Entering) });
        notices.Announce(captain, NoticeDoc.PiratesSummoned, notice =>
        {
            notice.id = zone.sceneid;
            notice.itemlist = [new() { id = letter.id, num = 1 }];
        });
    }

    public Encounter? Find(Captain captain, int id) =>
        Seen(captain, id) is { } pirate ? new Encounter(BattleKind.Pirate, id, FighterOf(pirate)) { Drops = pirate.crew.drops } : null;

    public down.SceneWatch? CardOf(Captain captain, int id) => Seen(captain, id) is { } pirate ? Opponents.CardOf(FighterOf(pirate), pirate.crew.power) : null;

    public void Hear(SeaShown deed)
    {
        if (Seen(deed.Captain) is { Count: > 0 } pirates) deed.Captain.TellAsItIs(new down.SceneAoi { enter = pirates.ConvertAll(Entering) });
    }

    public void Hear(Beat beat) => Dismiss(beat.Realm, pirate => pirate.until <= calendar.Mark);

    public void Hear(BattleBegan deed)
    {
        if (deed is { Against: BattleKind.Pirate, Win: Verdict.Won }) Dismiss(deed.Captain.Realm, pirate => pirate.crew.id == deed.Key, victor: deed.Captain);
    }

    /// <summary>Only now: for a moment the victor still saw the sea when the battle began.</summary>
    public void Hear(BattleOver deed)
    {
        if (deed is { Against: BattleKind.Pirate, Win: Verdict.Won, Key: >= FirstId }) deed.Captain.TellAsItIs(new down.SceneAoi { leave = [deed.Key] });
    }

    private void Dismiss(string realm, Predicate<Privateer> goes, Captain? victor = null)
    {
        if (saves.Peek<Band>(realm)?.pirates.FindAll(goes) is not { Count: > 0 } gone) return;
        saves.Open<Band>(realm).pirates.RemoveAll(goes);
        foreach (var sea in gone.GroupBy(static pirate => pirate.sea, static pirate => pirate.crew.id))
            OnSea(realm, sea.Key).Where(captain => captain != victor).Tell(new down.SceneAoi { leave = [.. sea] });
    }

    /// <summary>Open water, the nearest first but not in rings.</summary>
    private IEnumerable<Cell> Anchorages(Chart chart, Cell around)
    {
        List<Cell> taken = [around, .. chart.Places.Select(static place => Cell.Of(place.pos))];
        var offsets = Enumerable.Range(-Reach, 2 * Reach + 1).ToList();
        var water = from dx in offsets from dy in offsets select new Cell(around.X + dx, around.Y + dy);
        foreach (var cell in water.Where(chart.IsWater).OrderBy(cell => cell.To(around) + chance.Next(2 * Apart)))
        {
            if (taken.Exists(other => other.To(cell) < Apart)) continue;
            taken.Add(cell);
            yield return cell;
        }
    }

    private down.Fighter FighterOf(Privateer pirate) =>
        opponents.Of(pirate.crew.id, tables.name.Find(pirate.crew.name)!, pirate.crew.ships, pirate.crew.power, pirate.level);

    private Privateer? Seen(Captain captain, int id) => Seen(captain).Find(pirate => pirate.crew.id == id);

    private List<Privateer> Seen(Captain captain) =>
        Helm.IsAtSea(captain) ? saves.Peek<Band>(captain.Realm)?.pirates.FindAll(pirate => pirate.sea == captain.Seen.zone!.sceneid) ?? [] : [];

    private IEnumerable<Captain> OnSea(string realm, int sea) => players.InSightOf(realm, new down.Zone { type = ZoneType.ZONE_TYPE_SEA, sceneid = sea });

    private down.EnterInfo Entering(Privateer pirate)
    {
        var info = waylayers.InfoOf(pirate.crew);
        return new()
        {
            id = info.id, foo = info.foo, fooId = info.fooId, name = info.name, power = info.power, x = pirate.at.X, y = pirate.at.Y,
            teamres = [new() { id = info.shipresid, shipid = 1 }],
        };
    }

    [ProtoContract]
    private sealed class Privateer
    {
        [ProtoMember(1, IsRequired = true)] public Waylayer crew = new();
        [ProtoMember(2)] public int sea;
        [ProtoMember(3)] public Cell at;
        [ProtoMember(4)] public int level;
        [ProtoMember(5)] public long until;    // a mark
    }

    [ProtoContract, SavedAs("privateers")]
    private sealed class Band
    {
        [ProtoMember(1)] public List<Privateer> pirates = [];

        /// <summary>Since the realm began, so that no id comes twice.</summary>
        [ProtoMember(2)] public int called;
    }
}
