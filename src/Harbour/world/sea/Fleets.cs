using Harbour.folk;

namespace Harbour.world.sea;

/// <summary>A captain's fleet as others meet it under sail.</summary>
public static class Fleets
{
    /// <summary>On open water, in hundredths of a world unit a second: a tenth of the ships' average.</summary>
    public static int SpeedOf(Mariner mariner) => mariner.Fleet is { Count: > 0 } ships ? Math.Max(1, ships.Sum(static ship => ship.speed) / ships.Count / 10) : 0;

    /// <summary>All but where it is and what it does.</summary>
    public static down.EnterInfo InfoOf(Mariner mariner) => new()
    {
        id = mariner.Number, name = mariner.Name, campid = mariner.Camp, power = mariner.Power, speed = SpeedOf(mariner),
        plat = mariner.State.plat, server = mariner.State.server, isWendrake = mariner.State.isWendrake, titleId = mariner.State.titleId,
        teamres = [.. mariner.Fleet.Select(static ship => new down.EnterInfo.TeamRes { id = ship.id, shipid = ship.shipid })],
    };
}

/// <summary>A fleet on a sea, at this moment.</summary>
/// <param name="Type">What it is busy with, see AOIType; 0: nothing.</param>
public sealed record Sail(Mariner Who, Course Course, Cell At, int Type, int Sos);
