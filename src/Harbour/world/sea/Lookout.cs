namespace Harbour.world.sea;

/// <summary>The fleets that one client shows, as it was last told of them.</summary>
/// <param name="before">The numbers of all that it may show from before.</param>
internal sealed class Lookout(int sea, IEnumerable<int> before)
{
    // In cells. A client shows 35 around its fleet, more where the map ends, and a fleet's last ship sails up to 27 behind its leader.
    private const int ComesIntoView = 48, LeavesView = 70;

    /// <summary>A fleet whose new course begins farther from its old one can't sail there: it is put there.</summary>
    private const int Leap = 5;

    /// <summary>Null: a fleet from before, which isn't where it should be.</summary>
    private readonly Dictionary<int, Sail?> shown = before.ToDictionary(static id => id, static _ => (Sail?)null);

    public int Sea => sea;

    public bool Sees(int id) => shown.ContainsKey(id);

    /// <summary>
    /// The pushes that bring the client up to date. Clients read "enter" before "leave" and don't change a fleet that they show, so one
    /// that is renewed leaves in a push of its own.
    /// </summary>
    public List<object> Look(Sail own, List<Sail> fleets, DateTimeOffset now)
    {
        var near = fleets.FindAll(fleet => fleet.Who != own.Who && fleet.At.To(own.At) <= (Sees(fleet.Who.Number) ? LeavesView : ComesIntoView));
        List<int> leave = [.. shown.Where(old => !near.Exists(fleet => Continues(old.Value, fleet, now))).Select(static old => old.Key)];
        leave.ForEach(id => shown.Remove(id));

        var enter = new down.SceneAoi();
        var lines = new down.SceneLineUp();
        foreach (var fleet in near)
        {
            var old = shown.GetValueOrDefault(fleet.Who.Number);
            var rest = fleet.Course.Rest(now);
            shown[fleet.Who.Number] = fleet;
            if (old == null) enter.enter.Add(Entering(fleet));
            if (old == null ? rest.Count > 0 : !old.Course.IsSameAs(fleet.Course)) lines.linelist.Add(Line(fleet, rest));
        }

        List<object> news = [];
        if (leave.Count > 0) news.Add(new down.SceneAoi { leave = leave });
        if (enter.enter.Count > 0) news.Add(enter);
        if (lines.linelist.Count > 0) news.Add(lines);
        return news;
    }

    private static bool Continues(Sail? old, Sail fleet, DateTimeOffset now) => old?.Who == fleet.Who
        && (old.Type, old.Sos, old.Course.Speed) == (fleet.Type, fleet.Sos, fleet.Course.Speed) && old.Course.At(now).To(fleet.At) <= Leap;

    private static down.EnterInfo Entering(Sail fleet)
    {
        var info = Fleets.InfoOf(fleet.Who);
        info.x = fleet.At.X;
        info.y = fleet.At.Y;
        info.speed = fleet.Course.Speed;
        info.type = fleet.Type;
        info.sos = fleet.Sos;
        return info;
    }

    /// <summary>A fleet that has stopped gets the cell where it lies.</summary>
    private static down.SceneLineUp.LineInfo Line(Sail fleet, List<Cell> rest) =>
        new() { id = fleet.Who.Number, line = [.. rest.DefaultIfEmpty(fleet.At).Select(static cell => new down.Pos { x = cell.X, y = cell.Y })] };
}
