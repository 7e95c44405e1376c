/*
 * Runs the siege of the one town that lies open in a realm, from the list of its pirates to its
 * founding. Siege charges the captain and starts a battle; the result comes back later through
 * Hear, matched by the pirate's id. A win is saved as the captain's own progress, and beating the
 * last pirate founds the town if nobody else has. Founding lays the next town open and spreads the
 * news. Requests pass MustBeBesieged first, so they are refused for other towns and while the
 * captain isn't free.
 */
using Harbour.battle;
using Harbour.battle.teams;
using Harbour.caribbean.paper;
using Harbour.folk;
using Harbour.mail;
using Harbour.saves;
using ProtoBuf;

namespace Harbour.caribbean.siege;

/// <summary>Each captain beats a town's pirates one after the other. The first to beat the last founds it.</summary>
public sealed class Sieges(TeamBattles teamBattles, Garrisons garrisons, Colonies colonies, Visits visits, CaptainDirectory directory, Notices notices, Paper paper)
    : IHears<EnteringCaribbean>, IHears<BattleOver>
{
    public down.SiegeUI SiegeUI(Captain captain, up.SiegeUI ask)
    {
        MustBeBesieged(captain, ask.cityid);
        // Made once and handed to Shown, which counts each pirate's victors from it.
        var ranking = Ranking(captain.Realm, ask.cityid);
        return new()
        {
            cityid = ask.cityid, powerPercent = garrisons.AlertIn(captain.Realm, ask.cityid), dayPercent = garrisons.AlertFall,
            piratelist = [.. Enumerable.Range(1, Pirate.InATown).Select(place => Shown(captain, new Pirate(ask.cityid, place), ranking))],
            ranklist =
            [
                .. ranking.Select(static (row, i) => new down.SiegeUI.RankInfo
                {
                    rank = i + 1, rolename = row.Who.Name, server = row.Who.State.server, plat = row.Who.State.plat, titleId = row.Who.State.titleId, num = row.Beaten,
                }),
            ],
        };
    }

    public down.SiegeWatch SiegeWatch(Captain captain, up.SiegeWatch ask)
    {
        var side = garrisons.SideOf(captain.Realm, Named(captain, ask.id));
        return new() { id = ask.id, helperlist = side.helperlist.ConvertAll(Teams.Listed), masterList2 = side.masterList2 };
    }

    public down.Siege Siege(Captain captain, up.Siege ask)
    {
        var pirate = Named(captain, ask.id);
        var next = BeatenBy(directory.Of(captain), pirate.Port) + 1;
        // With 3 beaten only the fourth can be fought: the third is refused as beaten, the fifth
        // as out of turn.
        if (pirate.Place != next) throw new Refusal(pirate.Place < next ? Status.IsBeaten : Status.OutOfTurn);
        // The price is for the attempt: nothing in Hear gives it back after a defeat.
        captain.Pay(Price.Silver(garrisons.CostOf(pirate)));
        // The id travels as the battle's key, and Hear turns it back into port and place: 4503 is
        // the third pirate of town 45.
        teamBattles.Begin(captain, new Encounter(BattleKind.Siege, pirate.Id, garrisons.SideOf(captain.Realm, pirate)));
        return new() { id = ask.id };
    }

    /// <summary>The first town lies open from the first visit on.</summary>
    public void Hear(EnteringCaribbean deed) => RaiseAlert(deed.Captain.Realm);

    // Only now, so that nobody reads of a founding while the founder still watches the guns.
    public void Hear(BattleOver deed)
    {
        if (deed.Against != BattleKind.Siege) return;
        var captain = deed.Captain;
        var pirate = Pirate.Of(deed.Key);
        var hasWon = deed.Win == Verdict.Won;
        if (hasWon)
        {
            var progress = captain.Keeps<SiegeProgress>();
            // Overwrites the progress made in an earlier town, since a captain has only one
            // record.
            progress.port = pirate.Port;
            progress.beaten = pirate.Place;
            captain.Grant(Award.Item(garrisons.PrizeFor(pirate)));
            // Another captain may have founded the town while this battle went on. The win and the
            // prize still count, but the town isn't founded again.
            if (pirate.IsLast && !colonies.IsFounded(captain.Realm, pirate.Port)) Found(captain, pirate.Port);
        }
        // Progress, prize and founding are settled by now, so a captain who has left the Caribbean
        // misses only the message.
        if (!visits.IsVisiting(captain)) return;
        captain.Tell(new down.SiegeEnd
        {
            win = deed.Win, cityid = pirate.Port, isOpened = colonies.IsFounded(captain.Realm, pirate.Port), updateCity = colonies.Shown(captain),
            updatePirate = new() { id = pirate.Id, isKilled = hasWon },
        });
    }

    private void Found(Captain captain, int port)
    {
        var founder = directory.Of(captain);
        // Must come before RaiseAlert, which looks for the first town not yet founded and would
        // otherwise find this one again.
        colonies.Found(founder, port);
        RaiseAlert(captain.Realm);

        var notice = Notices.About(captain, NoticeDoc.PortFounded);
        var headline = paper.About(founder, NoticeDoc.HeadlineFounding);
        notice.id = headline.id = port;
        notices.Announce(captain.Realm, notice);
        paper.Print(captain.Realm, headline);
        // The founder is left out, as Hear sends the same change in SiegeEnd. The others each get
        // the colonies as shown to them.
        foreach (var other in visits.Here(captain.Realm).Where(other => other != captain))
            other.TellAsItIs(new down.CityOpened { cityid = port, isOpened = true, updateCity = colonies.Shown(other) });
    }

    private void RaiseAlert(string realm)
    {
        // The percentage is dropped: the call is made so that Garrisons notes today as the day
        // from which the alert falls. Asking again about the same town leaves that day alone,
        // while asking about a different one would start it afresh. Once all towns are founded,
        // nothing happens.
        if (colonies.Ports.FirstOrDefault(port => !colonies.IsFounded(realm, port.id)) is { } next) garrisons.AlertIn(realm, next.id);
    }

    private down.SiegeUI.Pirate Shown(Captain captain, Pirate pirate, List<(Mariner Who, int Beaten)> ranking)
    {
        var side = garrisons.SideOf(captain.Realm, pirate);
        // The side is represented by its first team and that team's first ship, so both must
        // exist. For winPeople, a ranking of 7, 4 and 2 beaten gives the fourth pirate 2 victors.
        return new()
        {
            id = pirate.Id, order = pirate.Place, fooId = side.fooId, power = side.power, quality = side.helperlist[0].quality, shipresid = side.helperlist[0].shiplist[0].id,
            cost = garrisons.CostOf(pirate), item = [new() { id = garrisons.PrizeFor(pirate), num = 1 }],
            isKilled = pirate.Place <= BeatenBy(directory.Of(captain), pirate.Port), winPeople = ranking.Count(row => row.Beaten >= pirate.Place),
        };
    }

    /// <summary>
    /// Folk and players in one list, without those who have beaten nobody here. The sort keeps the
    /// order of equals, so folk stand before players with the same count.
    /// </summary>
    private List<(Mariner Who, int Beaten)> Ranking(string realm, int port) =>
    [
        .. garrisons.FolkBefore(realm, port).Concat(directory.Players(realm).Select(player => (Who: player, Beaten: BeatenBy(player, port))))
            .Where(static row => row.Beaten > 0).OrderByDescending(static row => row.Beaten),
    ];

    private Pirate Named(Captain captain, int id)
    {
        // Any number splits into a port and a place, so both are checked: 4500 and 4511 give
        // places 0 and 11 and are refused.
        var pirate = Pirate.Of(id);
        MustBeBesieged(captain, pirate.Port);
        return pirate.Place is >= 1 and <= Pirate.InATown ? pirate : throw new Refusal(Status.NotLaidOpen);
    }

    private void MustBeBesieged(Captain captain, int port)
    {
        teamBattles.MustBeFree(captain);
        var status = colonies.StatusOf(captain.Realm, port);
        if (status != ColonyStatus.Besieged) throw new Refusal(status == ColonyStatus.Founded ? Status.IsFounded : Status.NotLaidOpen);
    }

    /// <summary>
    /// Progress in another town counts as none, so each captain starts a new town at its first
    /// pirate.
    /// </summary>
    private static int BeatenBy(Mariner player, int port) => player.Peek<SiegeProgress>() is { } progress && progress.port == port ? progress.beaten : 0;

    /// <summary>Only one town is besieged at a time.</summary>
    [ProtoContract, SavedAs("siege")]
    private sealed class SiegeProgress
    {
        [ProtoMember(1)] public int port;
        /// <summary>
        /// The place of the last pirate beaten, which is also their number, as Siege lets them be
        /// fought only in turn.
        /// </summary>
        [ProtoMember(2)] public int beaten;
    }
}
