using Harbour.state;
using Harbour.time;

namespace Harbour.world.passage;

/// <summary>Sails the players' fleets along the passage and the voyages, by the harbour's clock.</summary>
public sealed class Routes(Calendar calendar) : IHears<Beat>, IHears<LoggingIn>, IHears<LoggedOut>
{
    /// <summary>A program that is killed says no goodbye, so the place is written down this often (in milliseconds).</summary>
    private const int LogEvery = 2000;

    /// <summary>A quarter of the ships' average.</summary>
    public static int SpeedOf(IReadOnlyList<down.ShipDetail> fleet) => Math.Max(1, fleet.Sum(static ship => ship.speed) / Math.Max(1, fleet.Count) / 4);

    /// <summary>Of a captain on a route.</summary>
    public int PlaceOf(Captain captain) => captain.Peek<Crossing>()!.leg.At(calendar.Now);

    /// <summary>The fleet lies at the beginning of the route until its scene stands.</summary>
    /// <param name="zone">With its direction.</param>
    /// <param name="opponents">Their x counts from the fleet's start.</param>
    public down.Zone Begin(Captain captain, down.Zone zone, int length, down.Zone exit, IEnumerable<Waylayer> opponents)
    {
        var (start, goal) = zone.dir > 0 ? (0, length) : (length, 0);
        var crossing = captain.Keeps<Crossing>();
        crossing.leg = new Leg(start, goal, 0, 0);
        crossing.goal = goal;
        crossing.exit = exit;
        crossing.awaitsArrival = false;
        crossing.lostFights = 0;
        crossing.wonFights = 0;
        crossing.opponents = [.. opponents.OrderBy(static it => it.x)];
        foreach (var (i, opponent) in crossing.opponents.Index())
        {
            opponent.id = Crossing.FirstOpponent + i;
            opponent.x = start + zone.dir * opponent.x;
        }
        zone.pos = [start, Rules.OwnLane];
        return captain.State.zone = zone;
    }

    /// <summary>On a voyage it sails only as far as the next opponent.</summary>
    /// <param name="speed">Null: as before.</param>
    public void Start(Captain captain, int? speed = null)
    {
        var crossing = captain.Keeps<Crossing>();
        var to = Crossing.IsOnVoyage(captain) && crossing.opponents is [var next, ..] ? next.x : crossing.goal;
        crossing.leg = crossing.leg.Resumed(calendar.Now) with { To = to, Speed = speed ?? crossing.leg.Speed };
    }

    /// <param name="at">Null: where it is now.</param>
    public void Halt(Captain captain, int? at = null)
    {
        var crossing = captain.Keeps<Crossing>();
        crossing.leg = crossing.leg with { From = at ?? PlaceOf(captain), Since = 0 };
    }

    /// <summary>The captain's zone, with the present place written into it.</summary>
    public down.Zone Located(Captain captain)
    {
        var zone = captain.State.zone!;
        zone.pos = [PlaceOf(captain), Rules.OwnLane];
        return zone;
    }

    /// <summary>Back to open water. A client leaves its scene by this message only.</summary>
    public void End(Captain captain)
    {
        var crossing = captain.Keeps<Crossing>();
        captain.State.zone = crossing.exit;
        crossing.exit = new();
        crossing.opponents = [];
        captain.Tell(new down.Arrive { zone = captain.State.zone });
    }

    public void Hear(Beat beat)
    {
        foreach (var captain in beat.Here)
            if (Crossing.Of(captain)?.leg is { IsUnderWay: true } leg && leg.From != leg.To && calendar.Now.ToUnixTimeMilliseconds() - leg.Since >= LogEvery)
                Start(captain);
    }

    // The fleet isn't stopped: the link may only have broken, and the client sails on meanwhile.
    public void Hear(LoggedOut deed)
    {
        if (Crossing.Of(deed.Captain)?.leg.IsUnderWay == true) Start(deed.Captain);
    }

    /// <summary>The time away doesn't count: the fleet is where it was last written down.</summary>
    public void Hear(LoggingIn deed)
    {
        if (Crossing.Of(deed.Captain) is not { } crossing) return;
        Halt(deed.Captain, crossing.leg.From);
        deed.Captain.Keeps<Crossing>().awaitsArrival = false;
        Located(deed.Captain);
    }
}
