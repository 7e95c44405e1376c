using Harbour.battle;
using Harbour.time;

namespace Harbour.world.sea;

/// <summary>
/// A client sails its line whether or not the harbour has heard of it, and nothing can call it back. So the harbour's fleet sails
/// after it, at its usual speed, until both are in one place again.
/// </summary>
public sealed class Strays(Calendar calendar, Charts charts, Helm helm, Battles battles) : IHears<Beat>
{
    /// <summary>In memory, since the turn that learns of it is refused.</summary>
    private readonly Dictionary<string, (int Sea, Cell Goal)> goals = [];

    public void Follow(Captain captain, Cell goal) => goals[captain.RoleId] = (captain.Seen.zone!.sceneid, goal);

    public void Forget(Captain captain) => goals.Remove(captain.RoleId);

    public void Hear(Beat beat)
    {
        foreach (var captain in beat.Here)
        {
            if (!goals.Remove(captain.RoleId, out var stray) || !Helm.IsAtSea(captain) || captain.Seen.zone!.sceneid != stray.Sea) continue;
            var chart = charts.Of(stray.Sea);
            var course = helm.CourseOf(captain);
            if (course.End == stray.Goal || battles.IsFighting(captain) || chart.Afloat(stray.Goal) is not { } goal) continue;
            if (chart.Afloat(helm.PlaceOf(captain)) is not { } here) continue;
            captain.Did(new SettingSail(captain));
            helm.Steer(captain, new Course(chart.Route(here, goal), calendar.Now, course.Speed));
        }
    }
}
