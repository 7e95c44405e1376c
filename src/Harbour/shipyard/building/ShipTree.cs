using Harbour.data;
using Harbour.folk;
using protobufdata;
using Protocol.data;

namespace Harbour.shipyard.building;

/// <summary>What the yards' windows tell of other builders. Realms are never joined here, so both scopes of the tree are the same.</summary>
public sealed class ShipTree(GameData tables, CaptainDirectory directory, Builders builders) : IRoom
{
    private const int FirstBuilders = 5, RowsOfAPage = 5, Ranked = 50;

    public down.UpgradeTree UpgradeTree(Captain captain, up.UpgradeTree ask)
    {
        var realm = captain.Realm;
        var own = directory.Of(captain);
        var ranking = Seniors(realm).Select(who => (Who: who, Types: builders.TypesOf(who).Count)).Where(static it => it.Types > 0)
            .OrderByDescending(static it => it.Types).ToList();
        var tree = new down.UpgradeTree
        {
            isBirth = ask.isBirth, historylist = [.. builders.TypesOf(own)], lastGrade = builders.LastGrade(captain),
            rank = ranking.FindIndex(it => it.Who == own) is >= 0 and var place ? place + 1 : Rules.Unranked,
            ranklist = [.. ranking.Take(Rules.Podium).Select(it => Row(it.Who, it.Types * 100 / tables.compose.Count))],
            wendrake = builders.Honoured(realm) is { } best ? Honoured(best) : null,
        };
        foreach (var recipe in tables.compose.Where(recipe => !tables.IsLegendary(recipe)))
            if (builders.Of(realm, recipe.id).FirstOrDefault() is { } first)
                tree.ownerlist.Add(new() { id = recipe.id, name = first.Name, server = first.State.server, campid = first.Camp, titleId = first.State.titleId });
            else if (Race(realm, recipe)[0] is { Progress: > 0 } leader) tree.leaderlist.Add(Row(leader.Who, leader.Progress, recipe.id));
        return tree;
    }

    public down.Boatyard Boatyard(Captain captain, up.Boatyard ask)
    {
        var realm = captain.Realm;
        var type = tables.ship.Named(ask.id, Status.NoShip).id;
        return new()
        {
            ownerlist =
            [
                .. from who in builders.Of(realm, type).Take(FirstBuilders)
                   select new down.Boatyard.Owner { name = who.Name, server = who.State.server, campid = who.Camp, titleId = who.State.titleId },
            ],
            num = directory.All(realm).Count(who => who.State.shiplist.Exists(ship => ship.id == type)),
            text = builders.LastBuilds(realm, type), isBirth = ask.isBirth,
        };
    }

    public down.BoatyardYY BoatyardYY(Captain captain, up.BoatyardYY ask)
    {
        var recipe = tables.Legend(ask.id);
        var first = builders.Of(captain.Realm, recipe.id).FirstOrDefault();
        return new()
        {
            id = recipe.id, historylist = [.. builders.TypesOf(directory.Of(captain))],
            owner = first is null ? null : Named(first), leader = first is null ? Named(Race(captain.Realm, recipe)[0].Who) : null,
        };

        static down.BoatyardYY.Owner Named(Mariner who) =>
            new() { rolename = who.Name, server = who.State.server, plat = who.State.plat, titleId = who.State.titleId };
    }

    public down.ComposeProgressYY ComposeProgressYY(Captain captain, up.ComposeProgressYY ask)
    {
        var recipe = tables.Legend(ask.id);
        var rows = Race(captain.Realm, recipe).Take(Ranked).Select(static (it, place) => new down.ComposeProgressYY.RankInfo
        {
            rank = place + 1, num = it.Built, progress = it.Progress,
            rolename = it.Who.Name, server = it.Who.State.server, plat = it.Who.State.plat, titleId = it.Who.State.titleId,
        }).ToList();
        var page = Page.Of(ask.pagenum, rows.Count, RowsOfAPage);
        return new() { id = recipe.id, pagenum = page.Number, pagecount = page.Count, ranklist = [.. page.Cut(rows)] };
    }

    /// <summary>Everybody, by how many of these ships they have built, and then by how near the next one is.</summary>
    private List<(Mariner Who, int Built, int Progress)> Race(string realm, Param.Compose recipe) =>
    [
        .. Seniors(realm).Select(who => (Who: who, Built: who.IsFolk ? 0 : builders.CountOf(who, recipe.id), Progress: tables.Progress(who.State, recipe)))
            .OrderByDescending(static it => (it.Built, it.Progress)),
    ];

    /// <summary>The order among equals.</summary>
    private IEnumerable<Mariner> Seniors(string realm) => directory.All(realm).OrderByDescending(static who => who.Level);

    private static down.UpgradeTree.RankInfo Row(Mariner who, int progress, int type = 0) =>
        new() { id = type, name = who.Name, server = who.State.server, titleId = who.State.titleId, progress = progress };

    private static down.UpgradeTree.Wendrake Honoured(Mariner who) => new()
    {
        name = who.Name, server = who.State.server, resid = who.State.resid, titleId = who.State.titleId,
        masterList = [.. who.Fleet.Select(static ship => new down.UpgradeTree.ShipInfo { id = ship.id, power = ship.power2, level = ship.level })],
    };
}
