using Harbour.data;
using Harbour.folk;
using Harbour.state;
using Harbour.time;
using Harbour.world.sea;
using Protocol.data;

namespace Harbour.world.passage;

/// <summary>A fleet in the passage, at this moment.</summary>
/// <param name="Type">What it is busy with, see AOIType; 0: nothing.</param>
public sealed record Passer(Mariner Who, Leg Leg, int Dir, int Lane, int Type = 0, int Sos = 0);

/// <summary>Who sails in a realm's passage. Everybody there sees everybody else. The folk sail only while a player is there to see them.</summary>
public sealed class PassageLanes(GameData tables, CaptainDirectory directory, FolkAtSea folkAtSea, Calendar calendar, Random chance)
    : IHears<Beat>, IHears<LoggedOut>, IHears<LoggingIn>
{
    private const int Crowd = 8;

    /// <summary>How far ahead a player who comes in at either end finds the first of the folk.</summary>
    private const int HeadStart = 600;

    private static readonly int[] Lanes = [100, 200, 400, 500];

    private readonly Dictionary<string, List<Passer>> realms = [];

    private int Length => tables.road[0].length;

    /// <summary>The fleet that a client means by an id of its scene, the own too. Null: it sees none such.</summary>
    public Passer? Sighted(Captain captain, int id) => Crossing.IsInPassage(captain) ? In(captain.Realm).Find(fleet => fleet.Who.Number == id) : null;

    /// <summary>Stops a fleet that is busy, and lets one go on that isn't any more; all in the passage are told. Nothing if it isn't there.</summary>
    public void Mark(Mariner who, int type, int sos = 0)
    {
        var fleets = In(who.Realm);
        if (fleets.FindIndex(fleet => fleet.Who == who) is not (>= 0 and var at)) return;
        var leg = type == 0 ? fleets[at].Leg.Resumed(calendar.Now) : fleets[at].Leg.Halted(calendar.Now);
        fleets[at] = fleets[at] with { Leg = leg, Type = type, Sos = sos };
        Audience(who.Realm).Tell(new down.RoadEvent { group = InfoOf(fleets[at]) });
    }

    /// <summary>One of the folk leaves the passage, and another comes in at an end.</summary>
    public void Withdraw(Mariner beaten)
    {
        if (In(beaten.Realm).Find(fleet => fleet.Who == beaten) is { Who.IsFolk: true } gone) Replace(gone);
    }

    /// <summary>The captain's client gets all fleets anew. Some may be in its scene already, if it has asked twice or its link was broken.</summary>
    internal void Join(Captain captain)
    {
        Leave(captain);
        var fleets = In(captain.Realm);
        var own = directory.Of(captain);
        if (fleets.Count == 0)
            for (var i = 0; i < Crowd; i++)
            {
                var x = HeadStart + (Length - 2 * HeadStart) * i / (Crowd - 1);
                fleets.Add(NewOfTheFolk(captain.Realm, x, i % 2 == 0 ? 1 : -1, Lanes[i * 3 / 2 % Lanes.Length]));
            }
        captain.TellAsItIs(new down.SceneAoi { leave = [.. directory.Numbers(captain.Realm)] });
        captain.TellAsItIs(new down.SceneAoi { enter = fleets.ConvertAll(InfoOf) });
        Add(new Passer(own, captain.Keeps<Crossing>().leg, captain.Seen.zone!.dir, Lanes[own.Number % Lanes.Length]));
    }

    /// <summary>After a battle, behind which the client's scene has stood still: it gets the others anew, where they are now.</summary>
    internal void SailOn(Captain captain)
    {
        var own = directory.Of(captain);
        Mark(own, 0);
        var others = In(captain.Realm).FindAll(fleet => fleet.Who != own);
        captain.TellAsItIs(new down.SceneAoi { leave = others.ConvertAll(static fleet => fleet.Who.Number) });
        captain.TellAsItIs(new down.SceneAoi { enter = others.ConvertAll(InfoOf) });
    }

    internal void Leave(Captain captain)
    {
        if (In(captain.Realm).Find(fleet => fleet.Who.Player == captain) is { } own) Remove(own);
        if (!Audience(captain.Realm).Any()) realms.Remove(captain.Realm);
    }

    public void Hear(Beat beat)
    {
        foreach (var fleet in In(beat.Realm).FindAll(fleet => fleet is { Who.IsFolk: true, Type: 0 } && fleet.Leg.At(calendar.Now) == fleet.Leg.To)) Replace(fleet);

        // A link that was only broken comes back to the same scene, without a word.
        foreach (var captain in beat.Here)
            if (Crossing.IsInPassage(captain) && Crossing.Of(captain)?.leg.IsUnderWay == true && !Audience(beat.Realm).Contains(captain)) Join(captain);
    }

    public void Hear(LoggedOut deed) => Leave(deed.Captain);
    public void Hear(LoggingIn deed) => Leave(deed.Captain);

    private List<Passer> In(string realm) => realms.TryGetValue(realm, out var fleets) ? fleets : realms[realm] = [];

    private IEnumerable<Captain> Audience(string realm) => In(realm).Select(static fleet => fleet.Who.Player).OfType<Captain>();

    private void Add(Passer fleet)
    {
        Audience(fleet.Who.Realm).Tell(new down.SceneAoi { enter = [InfoOf(fleet)] });
        In(fleet.Who.Realm).Add(fleet);
    }

    private void Remove(Passer fleet)
    {
        In(fleet.Who.Realm).Remove(fleet);
        Audience(fleet.Who.Realm).Tell(new down.SceneAoi { leave = [fleet.Who.Number] });
    }

    private void Replace(Passer gone)
    {
        var next = NewOfTheFolk(gone.Who.Realm, gone.Dir > 0 ? 0 : Length, gone.Dir, gone.Lane);
        Remove(gone);
        Add(next);
    }

    private Passer NewOfTheFolk(string realm, int place, int dir, int lane)
    {
        var free = folkAtSea.Elsewhere(realm).Except(In(realm).Select(static fleet => fleet.Who)).ToList();
        var who = chance.OneOf(free);
        return new(who, new Leg(place, dir > 0 ? Length : 0, Routes.SpeedOf(who.Fleet), calendar.Now.ToUnixTimeMilliseconds()), dir, lane);
    }

    // A client takes it in place of all that it knew of the fleet, so it is always whole.
    private down.EnterInfo InfoOf(Passer fleet)
    {
        var info = Fleets.InfoOf(fleet.Who);
        info.x = fleet.Leg.At(calendar.Now);
        info.y = fleet.Lane;
        info.dir = fleet.Dir;
        info.speed = fleet.Leg.Speed;
        info.type = fleet.Type;
        info.sos = fleet.Sos;
        return info;
    }
}
