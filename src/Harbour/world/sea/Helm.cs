using Harbour.saves;
using Harbour.state;
using Harbour.time;
using ProtoBuf;

namespace Harbour.world.sea;

/// <summary>
/// Where players are on their sea. The zone has the cell on which the last line began, and the line is saved beside it; whoever sets
/// another zone has ended it.
/// </summary>
public sealed class Helm(Calendar calendar) : IHears<StateChanged>
{
    public static bool IsAtSea(Captain captain) => captain.Seen.zone?.type is ZoneType.ZONE_TYPE_SEA or ZoneType.ZONE_TYPE_YY;

    /// <summary>Of a captain at sea.</summary>
    public Course CourseOf(Captain captain) => Saved(captain) ?? new Course([Cell.Of(captain.Seen.zone!.pos)], DateTimeOffset.UnixEpoch, 0);

    public Cell PlaceOf(Captain captain) => CourseOf(captain).At(calendar.Now);

    public void Steer(Captain captain, Course course)
    {
        var zone = captain.State.zone!;
        zone.pos = [course.Start.X, course.Start.Y];
        var kept = captain.Keeps<Kept>();
        kept.sea = zone.sceneid;
        kept.course = course;
    }

    public void Hear(StateChanged deed)
    {
        if (deed.Captain.Peek<Kept>()?.course != null && Saved(deed.Captain) == null) deed.Captain.Keeps<Kept>().course = null;
    }

    private static Course? Saved(Captain captain) =>
        IsAtSea(captain) && captain.Seen.zone is { } zone && captain.Peek<Kept>() is { course: { } course } kept
        && kept.sea == zone.sceneid && course.Start == Cell.Of(zone.pos) ? course : null;

    [ProtoContract, SavedAs("course at sea")]
    private sealed class Kept
    {
        [ProtoMember(1)] public int sea;
        [ProtoMember(2)] public Course? course;    // null: the captain isn't at sea, or has only just come
    }
}
