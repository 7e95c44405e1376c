using Harbour.data;
using Harbour.folk;
using Protocol.data;
using Protocol.rules;
using Row = messages.down.RankList.RankInfo;

namespace Harbour.battle.boards;

/// <summary>The five boards of a realm, players and folk together. Who has nothing to show on one isn't on it.</summary>
public sealed class Leaderboards(GameData tables, CaptainDirectory directory) : IRoom
{
    /// <param name="Fill">Writes the board's own columns into a row.</param>
    private sealed record Board(Func<Mariner, long> Score, Action<Mariner, Row> Fill);

    public down.RankList RankList(Captain captain, up.RankList ask)
    {
        var board = BoardOf(ask.type);
        List<Mariner> ranked = [.. from one in directory.All(captain.Realm) let score = board.Score(one) where score > 0 orderby score descending select one];
        var page = Page.Of(ask.pagenum, ranked.Count);
        return new()
        {
            type = ask.type, pagenum = page.Number, pagecount = page.Count, userorder = ranked.FindIndex(one => one.Player == captain) + 1,
            ranklist = [.. page.From(ranked).Select(RowOf)],
        };

        Row RowOf((int Rank, Mariner Who) entry)
        {
            var who = entry.Who;
            var row = new Row
            {
                rank = entry.Rank, roleid = who.IdFor(captain), rolename = who.Name, server = who.State.server, campid = who.Camp, titleId = who.State.titleId,
                roleLevel = who.Level, power = who.Power,
            };
            board.Fill(who, row);
            return row;
        }
    }

    private Board BoardOf(int type) => type switch
    {
        RankType.Power => new(static who => who.Power, FillPower),
        RankType.Trade => new(static who => Careers.Of(who).profit, FillTrade),
        RankType.Battles => new(static who => Careers.Of(who).Renown, FillBattles),
        RankType.Ships => new(static who => BestShip(who)?.power2 ?? 0, FillShip),
        RankType.Captains => new(static who => BestCaptain(who)?.power ?? 0, FillCaptain),
        _ => throw new Refusal(Status.BadRequest),
    };

    private void FillPower(Mariner who, Row row)
    {
        row.shipmax = Brief(BestShip(who));
        row.captainmax = Brief(BestCaptain(who));
    }

    private static void FillTrade(Mariner who, Row row)
    {
        row.value = Careers.Of(who).profit;
        row.value2 = who.Fleet.Sum(static ship => ship.volume);
    }

    private static void FillBattles(Mariner who, Row row)
    {
        var career = Careers.Of(who);
        row.value = career.battles;
        row.value2 = career.rescues;
        row.value3 = career.victories;
    }

    private static void FillShip(Mariner who, Row row)
    {
        var ship = BestShip(who)!;
        row.assignedId = ship.shipid;
        row.id = ship.id;
        row.power = ship.power2;
        row.captainmax = Brief(who.State.captainlist.Find(member => member.captainid == ship.captain));
    }

    private static void FillCaptain(Mariner who, Row row)
    {
        var member = BestCaptain(who)!;
        row.assignedId = member.captainid;
        row.id = member.id;
        row.power = member.power;
        row.quality = member.quality;
        row.capacity = member.capacity;
        row.kungfulist = SkillSlots.Learnt(member, SkillSlots.MainTab);
    }

    private static down.ShipDetail? BestShip(Mariner who) => who.State.shiplist.MaxBy(static ship => ship.power2);
    private static down.CaptainInfo? BestCaptain(Mariner who) => who.State.captainlist.MaxBy(static member => member.power);

    private down.RankList.RankMax? Brief(down.ShipDetail? ship) => ship is null ? null : new() { id = ship.id, quality = tables.ship.Find(ship.id)!.quality };

    private static down.RankList.RankMax? Brief(down.CaptainInfo? member) =>
        member is null ? null : new() { id = member.id, quality = member.quality, capacity = member.capacity };
}
