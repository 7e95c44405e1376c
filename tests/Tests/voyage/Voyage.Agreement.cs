using Client.boot;

namespace Tests.voyage;

public sealed partial class Voyage
{
    /// <summary>
    /// The client has the balances, stacks, ships and captains that a new log-in would bring. It finds every answer that forgot
    /// something, and every window that didn't hand its answer on.
    /// </summary>
    public Voyage AgreesWithHarbour()
    {
        Plays(Moment);
        var client = Facts(Proxies.player.vo, Proxies.player.vo.masterList).ToList();
        var harbour = Harbours(static captain => Facts(captain.State, captain.State.masterList).ToList());
        return AreTheSame(client, harbour);
    }

    private Voyage AreTheSame(List<string> client, List<string> harbour)
    {
        string[] differences = [.. client.Except(harbour).Select(static fact => fact + "   (client)"), .. harbour.Except(client).Select(static fact => fact + "   (harbour)")];
        Assert.True(differences.Length == 0, "Client and harbour disagree:\n" + string.Join('\n', differences.Order(StringComparer.Ordinal))
            + "\nLast asked: " + string.Join(", ", Asked.Select(static packet => packet.cmd).Reverse().Distinct().Take(30)));
        return this;
    }

    private static readonly string[] Balances =
    [
        "money", "feiqian", "tongbao", "shell", "pearl", "starfish", "glory", "horn", "honor", "roleLevel", "vipLevel", "vtb",
        "snum", "stockNum", "treasureNum", "captainMax",
    ];

    private static IEnumerable<string> Facts(down.PlayGame state, List<int> fleet) =>
    [
        .. Balances.Select(name => $"{name} {typeof(down.PlayGame).GetProperty(name)!.GetValue(state)}"),
        $"fleet {Ids(fleet)}",
        $"{state.itemlist.Count} stacks, {state.shiplist.Count} ships, {state.captainlist.Count} captains",
        .. state.itemlist.Select(static it => $"stack {it.stockId}: {it.count} of {it.itemsn} +{it.strength?.slevel ?? 0} on ship {it.shipid}"),
        .. state.shiplist.SelectMany(static ship => Facts(ship).Select(fact => $"ship {ship.shipid}: {fact}")),
        .. state.captainlist.SelectMany(static captain => Facts(captain).Select(fact => $"captain {captain.captainid}: {fact}")),
    ];

    private static string[] Facts(down.ShipDetail it) =>
    [
        $"type {it.id}, level {it.level}, experience {it.exp}",
        $"life {it.lifemax2}, attack {Ids(it.attack2)}, defence {it.defense2}, firing speed {it.aSpd2}, hold {it.volume}, speed {it.speed}",
        $"captain {it.captain}, vice captains {Ids(it.staff)}",
        $"fitted {(it.equipDetail is { } on ? Ids([.. on.xiang, .. on.pao, .. on.jia, .. on.dan, .. on.cang, .. on.fan]) : "")}",
        it.cargo is { num: > 0 } cargo ? $"cargo {cargo.num} of {cargo.goodsid}" : "no cargo",
    ];

    private static string[] Facts(down.CaptainInfo it) =>
    [
        $"template {it.id}, {it.quality} stars, grade {it.capacity}, on ship {it.shipid}",
        $"level {it.level}, experience {it.exp}",
        $"adds {it.lifeAdd} {it.attackAdd} {it.defenseAdd} {it.aSpdAdd}",
        $"skills {Ids(it.kungfulist)} and {Ids(it.kungfulist2)}",
    ];

    private static string Ids(List<int> ids) => string.Join(' ', ids.Where(static id => id != 0));
}
