using System.Numerics;
using Client.world.sea.fleets;
using Protocol.sea;

namespace Client.world.sea.places;

/// <summary>Beads on the water from the player's bow to the anchor. They stay where they lie, and go as the ship comes to them.</summary>
public sealed class Course : Behaviour
{
    private const float Apart = .4f, BeforeBow = .7f;   // world units

    /// <summary>More than any way on the map needs. A server may have put the ship far beyond it.</summary>
    private const int MostBeads = 2000;

    private readonly List<SceneObject> beads = [];   // counted from the end of the route
    private MapRoleItem? ship;                       // null: nothing has been shown yet
    private int shown;

    public void Show(MapRoleItem leader, List<NodeO> path)
    {
        Close();
        ship = leader;
        Vector2[] backwards = [.. path.Select(static node => MapUtils.GetPoint(node.x, node.y)).Reverse(), leader.GetPos()];
        var next = Apart;
        foreach (var (from, to) in backwards.Zip(backwards.Skip(1)))
        {
            var length = Vector2.Distance(from, to);
            for (; next < length && shown < MostBeads; next += Apart) Lay(Vector2.Lerp(from, to, next / length));
            next -= length;
        }
    }

    public void Close() => Shorten(0);

    protected override void OnLateUpdate()
    {
        if (shown > 0) Shorten(ship!.WayLeft - BeforeBow);
    }

    private void Shorten(float length)
    {
        while (shown > 0 && shown * Apart > length) beads[--shown].Active = false;
    }

    private void Lay(Vector2 at)
    {
        if (shown == beads.Count)
        {
            var dot = new Sprite { Picture = Pictures.Get("map/route_dot"), Layer = SeaLayer.Course };
            beads.Add(new SceneObject("bead", Object).Add(dot).Object);
        }
        beads[shown].Position = new Vector3(at, 0);
        beads[shown].Active = true;
        shown++;
    }
}
