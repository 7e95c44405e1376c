using Harbour.folk;
using Harbour.state;
using Harbour.time;

namespace Harbour.world.sea;

/// <summary>
/// Who is on the seas, and who sees whom. Other rooms find, stop and mark fleets here; those who see them are told with the next beat,
/// or at once after <see cref="Show"/>.
/// </summary>
public sealed class OpenSea(Players players, CaptainDirectory directory, Helm helm, FolkAtSea folk, Calendar calendar)
    : IHears<Beat>, IHears<LoggingIn>, IHears<LoggedOut>, IHears<StateChanged>
{
    private readonly Dictionary<Captain, Lookout> lookouts = [];
    private readonly Dictionary<Mariner, (int Type, int Sos)> marks = [];

    /// <summary>The players who are there, and the folk who aren't in port.</summary>
    public List<Sail> On(string realm, int sea)
    {
        var sailing = from captain in players.Here(realm)
                      where Helm.IsAtSea(captain) && captain.Seen.zone!.sceneid == sea
                      select (Who: directory.Of(captain), Course: helm.CourseOf(captain));
        return
        [
            .. from fleet in sailing.Concat(folk.On(realm, sea, marks.ContainsKey))
               let mark = marks.GetValueOrDefault(fleet.Who)
               select new Sail(fleet.Who, fleet.Course, fleet.Course.At(calendar.Now), mark.Type, mark.Sos),
        ];
    }

    /// <summary>The other fleets that this captain's client shows.</summary>
    public List<Sail> InView(Captain captain) =>
        lookouts.TryGetValue(captain, out var lookout) ? On(captain.Realm, lookout.Sea).FindAll(fleet => lookout.Sees(fleet.Who.Number)) : [];

    /// <summary>The fleet that a client means by an id of its scene, the own too. Null: it sees none such.</summary>
    public Sail? Sighted(Captain captain, int id) => !lookouts.TryGetValue(captain, out var lookout) ? null
        : On(captain.Realm, lookout.Sea).Find(fleet => fleet.Who.Number == id && (lookout.Sees(id) || fleet.Who.Player == captain));

    /// <summary>The fleet stops where it is. One of the folk sails on by itself when it has no mark.</summary>
    public void Halt(Mariner fleet)
    {
        if (fleet.Player is not { } captain) folk.Halt(fleet);
        else if (Helm.IsAtSea(captain)) helm.Steer(captain, helm.CourseOf(captain).Until(calendar.Now));
    }

    /// <summary>What others see over the fleet: an AOIType and a SosType. Both 0: nothing any more.</summary>
    public void Mark(Mariner fleet, int type, int sos = 0)
    {
        if ((type, sos) == default) marks.Remove(fleet);
        else marks[fleet] = (type, sos);
    }

    /// <summary>One of the folk leaves the sea for a while.</summary>
    public void Withdraw(Mariner beaten)
    {
        marks.Remove(beaten);
        folk.Withdraw(beaten);
    }

    /// <summary>For a client whose sea has stood still, as behind a battle: it gets all fleets anew, where they are now.</summary>
    public void ShowAnew(Captain captain) => lookouts.GetValueOrDefault(captain)?.IsBehind = true;

    /// <summary>Tells all on a sea what has changed in their view.</summary>
    public void Show(string realm, int sea)
    {
        var fleets = On(realm, sea);
        foreach (var own in fleets)
            if (own.Who.Player is { } captain && lookouts.GetValueOrDefault(captain) is { } lookout && lookout.Sea == sea)
                foreach (var news in lookout.Look(own, fleets, calendar.Now)) captain.TellAsItIs(news);
    }

    /// <summary>The captain's client has a new scene, with no fleet in it yet.</summary>
    internal void Watch(Captain captain) => lookouts[captain] = new Lookout(captain.Seen.zone!.sceneid);

    public void Hear(Beat beat)
    {
        foreach (var sea in beat.Here.Select(lookouts.GetValueOrDefault).OfType<Lookout>().Select(static lookout => lookout.Sea).Distinct()) Show(beat.Realm, sea);
    }

    public void Hear(LoggingIn deed) => lookouts.Remove(deed.Captain);

    // The link may only have broken, and come back to the same scene.
    public void Hear(LoggedOut deed) => ShowAnew(deed.Captain);

    public void Hear(StateChanged deed)
    {
        var captain = deed.Captain;
        if (!Helm.IsAtSea(captain) || lookouts.GetValueOrDefault(captain)?.Sea != captain.Seen.zone!.sceneid) lookouts.Remove(captain);
    }
}
