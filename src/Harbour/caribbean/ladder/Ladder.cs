using Harbour.battle;
using Harbour.battle.teams;
using Harbour.caribbean.mercenaries;
using Harbour.data;
using Harbour.folk;
using Harbour.mail;
using Harbour.mainui;
using Harbour.time;
using Protocol.data;

namespace Harbour.caribbean.ladder;

/// <summary>Matches against one of the folk who is about the player's equal.</summary>
public sealed class Ladder(
    LadderStandings standings, TeamBattles teamBattles, Teams teams, Queues queues, Visits visits, CaptainDirectory directory, Notices notices,
    GameData tables, Calendar calendar, Random chance) : IHears<BattleOver>
{
    private const int ForAVictory = 100, ForADefeat = -20;
    private const int Card = 7801, Gold = 20;      // what a match takes when the free ones are gone
    private const int NearestInPower = 5;

    /// <summary>
    /// Of the player's power. The folk have learned their skills, so that equals beat four of five players: here who has just ended the story
    /// wins about every other match, and who has well-equipped ships of the highest grades nearly nine of ten.
    /// </summary>
    private const double Handicap = .8;

    public down.TiantiUI TiantiUI(Captain captain, up.TiantiUI ask)
    {
        var climb = Open(captain);
        var ladder = standings.Of(captain.Realm);
        var own = RungOf(captain, ladder);
        return Records.Fill(new down.TiantiUI
        {
            point = own.Points, rank = own.Rank, dan = own.Dan.id, lastWin = climb.lastWin,
            lastPlayer = directory.Numbered(captain.Realm, climb.lastOpponent) is { } last ? Inspections.NameOf(last, captain) : null,
            freeTiantinum = FreeMatches(captain), tiantiCardnum = captain.Depot.Count(Card), tiantiTongbao = Gold,
        }, Match(captain, ladder));
    }

    public down.TiantiChange TiantiChange(Captain captain, up.TiantiChange ask)
    {
        var climb = Open(captain);
        captain.Pay(Price.Gold(tables.Setting("tianti_change_cost")));
        Draw(captain, climb);
        return Match(captain, standings.Of(captain.Realm));
    }

    public down.TiantiDare TiantiDare(Captain captain, up.TiantiDare ask)
    {
        var climb = Open(captain);
        if (FreeMatches(captain) > 0) climb.matches++;
        else if (captain.Depot.Count(Card) > 0) captain.Depot.Take(Card);
        else captain.Pay(Price.Gold(Gold));
        climb.hasFoughtThisWeek = true;   // even if its end is only seen in the next one
        teamBattles.Begin(captain, new Encounter(BattleKind.Ladder, climb.opponent, SideOfOpponent(captain)));
        return new() { freeTiantinum = FreeMatches(captain), tiantiCardnum = captain.Depot.Count(Card), tiantiTongbao = Gold };
    }

    public down.TiantiWatch TiantiWatch(Captain captain, up.TiantiWatch ask)
    {
        teamBattles.MustBeFree(captain);
        var ladder = standings.Of(captain.Realm);
        var own = RungOf(captain, ladder);
        return new()
        {
            point = own.Points, dan = own.Dan.id,
            people = [.. ladder.CountBy(static rung => rung.Dan.id).Select(static dan => new down.IdNum { id = dan.Key, num = dan.Value })],
            ranklist =
            [
                .. from rung in ladder
                   where rung.Dan == standings.Diamond
                   let state = rung.Who.State
                   select new down.TiantiWatch.RankInfo
                   {
                       rank = rung.Rank, point = rung.Points, rolename = state.name, server = state.server, plat = state.plat, titleId = state.titleId,
                   },
            ],
        };
    }

    public void Hear(BattleOver deed)
    {
        if (deed.Against != BattleKind.Ladder) return;
        var captain = deed.Captain;
        var climb = captain.Keeps<Climb>();
        var hasWon = deed.Win == Verdict.Won;
        var before = RungOf(captain, standings.Of(captain.Realm));
        climb.points = Math.Max(0, climb.points + deed.Win switch { Verdict.Won => ForAVictory, Verdict.Lost => ForADefeat, _ => 0 });
        climb.lastOpponent = deed.Key;
        climb.lastWin = deed.Win;
        Draw(captain, climb);
        if (hasWon) captain.Grant(Award.Things(before.Dan.win_item));
        captain.Did(new LadderFought(captain, before.Dan.id, hasWon));

        var ladder = standings.Of(captain.Realm);
        var now = RungOf(captain, ladder);
        if (visits.IsVisiting(captain))
            captain.Tell(new down.TiantiDareEnd
            {
                win = deed.Win, point = now.Points, rank = now.Rank, dan = now.Dan.id, addPoint = now.Points - before.Points, prevPoint = before.Points, oldRank = before.Rank,
            });
        if (now.Dan.id > before.Dan.id) Announce(captain, NoticeDoc.NewDan, now, null);
        else if (now.Dan == standings.Diamond && now.Rank < before.Rank) Announce(captain, NoticeDoc.Overtaken, now, ladder[now.Rank].Who);
    }

    private void Announce(Captain captain, int doc, Rung rung, Mariner? passed)
    {
        var notice = Notices.About(captain, doc);
        notice.id = rung.Dan.id;
        notice.num = rung.Rank;
        notice.player2 = passed is null ? null : new() { name = passed.Name, server = passed.State.server };
        notices.Announce(captain.Realm, notice);
    }

    private Climb Open(Captain captain)
    {
        teamBattles.MustBeFree(captain);
        var climb = captain.Keeps<Climb>();
        if (climb.day < calendar.DayMark)
        {
            climb.day = calendar.DayMark;
            climb.matches = 0;
        }
        if (climb.opponent == 0) Draw(captain, climb);
        return climb;
    }

    /// <summary>Never the same twice in a row.</summary>
    private void Draw(Captain captain, Climb climb)
    {
        var power = directory.Of(captain).Power;
        var nearest = directory.Folk(captain.Realm).OrderBy(one => Math.Abs(one.Power - power * Handicap)).Take(NearestInPower);
        Mariner[] equals = [.. nearest.Where(one => one.Number != climb.opponent)];
        climb.opponent = chance.OneOf(equals).Number;
    }

    /// <summary>For each team that the player has hired the opponent has a company like it, but none that sails with the player.</summary>
    private down.Fighter SideOfOpponent(Captain captain)
    {
        var opponent = OpponentOf(captain);
        var hired = Queues.HiredBy(directory.Of(captain));
        var rows = queues.Companies;
        opponent.Chance("companies on the ladder").Shuffle(rows);
        var free = rows.Where(row => !hired.Exists(team => team.fooId == row.id));
        return queues.SideOf(opponent, hired.Zip(free, (team, row) => teams.Company(team.id, row, team.quality, team.power, opponent.Level)));
    }

    private down.TiantiChange Match(Captain captain, List<Rung> ladder)
    {
        var opponent = OpponentOf(captain);
        var side = SideOfOpponent(captain);
        var rung = ladder.Find(rung => rung.Who == opponent)!;
        var brief = Inspections.NameOf(opponent, captain);
        brief.power = side.power;
        return new()
        {
            objPoint = rung.Points, objRank = rung.Rank, objDan = rung.Dan.id, objPlayer = brief,
            objShipresid = opponent.Fleet.MaxBy(ship => tables.ship.Find(ship.id)?.grade)!.id,
            objHelperlist = side.helperlist.ConvertAll(Teams.Listed), objMasterList2 = side.masterList2,
            winItem = [.. RungOf(captain, ladder).Dan.win_item.Select(static item => new down.IdNum { id = item.itemsn, num = item.count })],
        };
    }

    private Mariner OpponentOf(Captain captain) => directory.Numbered(captain.Realm, captain.Keeps<Climb>().opponent)!;

    private static Rung RungOf(Captain captain, List<Rung> ladder) => ladder.Find(rung => rung.Who.Player == captain)!;

    private static int FreeMatches(Captain captain) => Math.Max(0, captain.Vip.tianti - captain.Keeps<Climb>().matches);
}
