using Harbour.battle;
using Harbour.folk;
using Harbour.state;
using Harbour.time;

namespace Harbour.world.sea;

/// <summary>
/// Who is on the seas, and who sees whom. Other rooms find, stop and mark fleets here; those who see them are told with the next beat,
/// or at once after <see cref="Show"/>.
/// </summary>
public sealed class OpenSea(Players players, CaptainDirectory directory, Helm helm, FolkAtSea folk, Battles battles, Calendar calendar)
    : IHears<Beat>, IHears<LoggingIn>, IHears<CameBack>, IHears<StateChanged>
{
    /// <summary>In cells from the own fleet, with the sea drawn as it is at first.</summary>
    private const int ScreensWidth = 28, ScreensHeight = 15;

    private readonly Dictionary<Captain, Lookout> lookouts = [];
    private readonly Dictionary<Mariner, Busy> marks = [];

    private readonly record struct Busy(int Type, DateTimeOffset Until);

    /// <summary>The players who are there, and the folk who aren't in port.</summary>
    public List<Sail> On(string realm, int sea)
    {
        var sailing = from captain in players.Here(realm)
                      where Helm.IsAtSea(captain) && captain.Seen.zone!.sceneid == sea
                      select (Who: directory.Of(captain), Course: helm.CourseOf(captain));
        return
        [
            .. from fleet in sailing.Concat(folk.On(realm, sea, isBusy: who => StateOf(who).Type != 0))
               let state = StateOf(fleet.Who)
               select new Sail(fleet.Who, fleet.Course, fleet.Course.At(calendar.Now), state.Type, state.Sos),
        ];
    }

    /// <summary>What others see over the fleet. A battle needs no mark.</summary>
    private (int Type, int Sos) StateOf(Mariner fleet) =>
        battles.StateOf(fleet) is { Type: not 0 } inBattle ? inBattle : (marks.GetValueOrDefault(fleet).Type, SosType.CANNOT);

    /// <summary>The other fleets that this captain's client shows.</summary>
    public List<Sail> InView(Captain captain) =>
        lookouts.TryGetValue(captain, out var lookout) ? On(captain.Realm, lookout.Sea).FindAll(fleet => lookout.Sees(fleet.Who.Number)) : [];

    /// <summary>The folk on this captain's screen who do nothing but sail, the nearest first.</summary>
    public List<Sail> PassingBy(Captain captain)
    {
        var here = helm.PlaceOf(captain);
        return
        [
            .. from fleet in InView(captain)
               where fleet is { Who.IsFolk: true, Type: 0 }
               where Math.Abs(fleet.At.X - here.X) <= ScreensWidth && Math.Abs(fleet.At.Y - here.Y) <= ScreensHeight
               orderby fleet.At.To(here)
               select fleet,
        ];
    }

    /// <summary>The fleet that a client means by an id of its scene, the own too. Null: it sees none such.</summary>
    public Sail? Sighted(Captain captain, int id) => !lookouts.TryGetValue(captain, out var lookout) ? null
        : On(captain.Realm, lookout.Sea).Find(fleet => fleet.Who.Number == id && (lookout.Sees(id) || fleet.Who.Player == captain));

    /// <summary>The fleet stops where it is. One of the folk sails on by itself when it isn't busy any more.</summary>
    public void Halt(Mariner fleet)
    {
        if (fleet.Player is not { } captain) folk.Halt(fleet);
        else if (Helm.IsAtSea(captain)) helm.Steer(captain, helm.CourseOf(captain).Until(calendar.Now));
    }

    /// <summary>Others see what the fleet is busy with.</summary>
    /// <param name="type">An AOIType; 0: nothing any more.</param>
    /// <param name="lasting">Null: until somebody marks it anew.</param>
    public void Mark(Mariner fleet, int type, TimeSpan? lasting = null)
    {
        if (type == 0) marks.Remove(fleet);
        else marks[fleet] = new(type, lasting is { } time ? calendar.Now + time : DateTimeOffset.MaxValue);
    }

    public bool IsWatching(Mariner fleet) => marks.GetValueOrDefault(fleet).Type == AOIType.TYPE_WATCH;

    /// <summary>The captain looks at the sea again, after something that hid it.</summary>
    public void Resume(Captain captain)
    {
        marks.Remove(directory.Of(captain));
        ShowAnew(captain);
    }

    /// <summary>One of the folk leaves the sea for a while.</summary>
    public void Withdraw(Mariner beaten)
    {
        marks.Remove(beaten);
        folk.Withdraw(beaten);
    }

    /// <summary>
    /// For a client whose sea has stood still, as behind a battle: it gets all fleets anew, where they are now. Which of them it shows
    /// nobody may know, since the harbour may have been closed meanwhile.
    /// </summary>
    public void ShowAnew(Captain captain) => Watch(captain, directory.Numbers(captain.Realm));

    /// <summary>Tells all on a sea what has changed in their view.</summary>
    public void Show(string realm, int sea)
    {
        var fleets = On(realm, sea);
        foreach (var own in fleets)
            if (own.Who.Player is { } captain && lookouts.GetValueOrDefault(captain) is { } lookout && lookout.Sea == sea)
                foreach (var news in lookout.Look(own, fleets, calendar.Now)) captain.TellAsItIs(news);
    }

    /// <param name="shown">The numbers of the fleets that the client may show already. A new scene has none.</param>
    internal void Watch(Captain captain, IEnumerable<int> shown)
    {
        if (Helm.IsAtSea(captain)) lookouts[captain] = new Lookout(captain.Seen.zone!.sceneid, shown);
    }

    public void Hear(Beat beat)
    {
        foreach (var (fleet, mark) in marks)
            if (mark.Until > calendar.Now) continue;
            else if (fleet.Player is { } captain) Resume(captain);
            else marks.Remove(fleet);
        foreach (var sea in beat.Here.Select(lookouts.GetValueOrDefault).OfType<Lookout>().Select(static lookout => lookout.Sea).Distinct()) Show(beat.Realm, sea);
    }

    /// <summary>Whatever the captain was busy with, the new log-in has ended it.</summary>
    public void Hear(LoggingIn deed)
    {
        lookouts.Remove(deed.Captain);
        marks.Remove(directory.Of(deed.Captain));
    }

    public void Hear(CameBack deed) => ShowAnew(deed.Captain);

    public void Hear(StateChanged deed)
    {
        var captain = deed.Captain;
        if (!Helm.IsAtSea(captain) || lookouts.GetValueOrDefault(captain)?.Sea != captain.Seen.zone!.sceneid) lookouts.Remove(captain);
    }
}
