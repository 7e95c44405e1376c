using Harbour.boot;
using Harbour.caribbean;
using Harbour.mail;
using Harbour.time;
using Protocol.data;

namespace Harbour.state;

/// <summary>Hands captains over to their players, and keeps what the client wants kept.</summary>
public sealed class LogIn(GameData tables, Realms realms, Calendar calendar, Visits visits) : IRoom
{
    /// <summary>A client keeps a few switches and the guide lines that it has seen.</summary>
    private const int MostKept = 2000;

    /// <summary>Asked every two seconds until the snapshot arrives, so it must not matter how often.</summary>
    public down.PlayGame PlayGame(Captain captain, up.PlayGame ask)
    {
        var state = captain.State;
        var now = calendar.Now;
        var log = captain.Keeps<LogBook>();
        state.firstLogin = log.lastPlayed == 0;
        log.lastPlayed = now.ToUnixTimeSeconds();

        state.roleid = captain.RoleId;
        log.firstDay = Math.Max(log.firstDay, Math.Max(state.cTime, DateOfWelcome(captain)));
        state.cTime = log.lastPlayed >= log.firstDay ? log.firstDay : Math.Min(state.cTime, log.lastPlayed);
        state.serverTimestamp = (now - DateTimeOffset.UnixEpoch).Ticks * 100;    // nanoseconds
        state.serverTimezone = (int)now.Offset.TotalHours;

        var realm = realms.Find(state.zoneId);
        state.server = realm?.Name ?? state.server;    // in another language it has another one
        state.caribHost = realms.Host;
        state.caribPort = realms.CaribbeanPort ?? (realm is null ? 0 : realms.PortOf(realm));

        // A visit to the Caribbean ends first, or what the log-in settles would push the region's records.
        visits.BringBack(captain);
        captain.Did(new LoggingIn(captain));

        // No client can begin in a forced fight.
        if (state.zone is null or { type: ZoneType.ZONE_TYPE_FORCE_FIGHT }) state.zone = Berth.AtHome(tables, state.campid);
        return state;
    }

    /// <summary>In older saves a log-in on a false date has taken the place of the first day, and only this letter still tells it. 0: it was thrown away.</summary>
    private static long DateOfWelcome(Captain captain) =>
        captain.Peek<Mailbox>()?.letters is [{ Id: 1, Doc: LetterDoc.Welcome, Date: var date }, ..] ? date : 0;

    /// <summary>The player's settings, so that they are the same on any device.</summary>
    public void MySave(Captain captain, up.MySave kept)
    {
        if (kept.data1.Count + kept.data2.Count + kept.data3.Count + kept.data4.Count + kept.data5.Count > MostKept) throw new Refusal(Status.BadRequest);
        var state = captain.State;
        state.data1 = kept.data1;
        state.data2 = kept.data2;
        state.data3 = kept.data3;
        state.data4 = kept.data4;
        state.data5 = kept.data5;
    }
}
