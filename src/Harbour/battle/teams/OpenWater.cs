using Harbour.caribbean;
using Harbour.caribbean.paper;

namespace Harbour.battle.teams;

/// <summary>On the Caribbean's open water anybody may attack anybody, and both read of it in the paper.</summary>
public sealed class OpenWater(TeamBattles teamBattles, Robbery robbery, Visits visits, Paper paper) : IHears<BattleOver>
{
    public down.RobYY RobYY(Captain captain, up.RobYY ask)
    {
        teamBattles.MustBeFree(captain);
        var encounter = robbery.Target(captain, ask.id);
        // The fleet of one who still looks at the loading screen lies at the gate already.
        if (encounter.Rival?.Player is { } player && !visits.IsVisiting(player)) throw new Refusal(Status.TheyAreBusy);
        teamBattles.Begin(captain, encounter);
        return new() { id = ask.id };
    }

    /// <summary>An attack in the Caribbean, from a client that waits for no answer.</summary>
    public void RobQuickYY(Captain captain, up.RobQuickYY ask) => RobYY(captain, new up.RobYY { id = ask.id });

    public void Hear(BattleOver deed)
    {
        if (deed is not { WasOfTeams: true, Rival: { } rival }) return;
        var report = paper.About(rival, deed.HasAttacked ? NoticeDoc.AttackedInCaribbean : NoticeDoc.WasAttackedInCaribbean);
        report.num = deed.Win;
        report.itemlist = [.. deed.Plundered.Select(static stack => new down.IdNum { id = stack.itemsn, num = stack.count })];
        paper.Report(deed.Captain, report);
    }
}
