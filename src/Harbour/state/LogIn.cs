using Harbour.boot;
using Harbour.world;
using Protocol.codes;
using Protocol.data;

namespace Harbour.state;

/// <summary>Hands captains over to their players, and keeps what the client wants kept.</summary>
public sealed class LogIn(GameData tables, Realms realms, HarbourSettings settings) : IRoom
{
    private const int NoTask = 3;
    private const int Bought = 3;

    private const int CaribbeanMap = 3;

    /// <summary>Asked every two seconds until the snapshot arrives, so it must not matter how often.</summary>
    public down.PlayGame PlayGame(Captain captain, up.PlayGame ask)
    {
        var state = captain.State;
        if (state.name == "") throw new Refusal(Status.NoRole);

        var now = settings.Clock.GetUtcNow();
        var log = captain.Keeps<LogBook>();
        state.firstLogin = log.lastPlayed == 0;
        log.lastPlayed = now.ToUnixTimeSeconds();

        state.roleid = captain.RoleId;
        state.serverTimestamp = (now - DateTimeOffset.UnixEpoch).Ticks * 100;    // nanoseconds
        state.serverTimezone = (int)settings.Clock.LocalTimeZone.GetUtcOffset(now).TotalHours;
        // No client can begin in a forced fight or in the Caribbean.
        if (state.zone is not { type: not (ZoneType.ZONE_TYPE_FORCE_FIGHT or ZoneType.ZONE_TYPE_YY), sceneid: not CaribbeanMap })
            state.zone = Berth.AtHome(tables, state.campid);

        // The Caribbean is served where the captain's realm is, so clients stay on the one connection.
        state.caribHost = realms.Host;
        state.caribPort = realms.Find(state.zoneId) is { } realm ? realms.PortOf(realm) : 0;

        // Whoever has no story, or has come to its end, finds every port open: nothing else would open it.
        state.mainTask ??= new down.TaskInfo { status = NoTask };
        if (state.mainTask.status == NoTask) state.openCities = [.. Ports.All(tables).Select(port => port.id)];

        // No shop is open yet that might ask for attention.
        state.firstRecharge = Bought;
        state.fuliPurchaseCard = true;
        return state;
    }

    /// <summary>The player's settings, so that they are the same on any device.</summary>
    public void MySave(Captain captain, up.MySave kept)
    {
        var state = captain.State;
        (state.data1, state.data2, state.data3, state.data4, state.data5) = (kept.data1, kept.data2, kept.data3, kept.data4, kept.data5);
    }
}
