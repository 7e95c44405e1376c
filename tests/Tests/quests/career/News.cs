using Client.boot;
using Client.state;
using Protocol.data;

namespace Tests.quests.career;

/// <summary>What a captain has for the first time, and when. The first hours live on it.</summary>
public sealed class News(GameData tables)
{
    /// <param name="Minute">That the captain had been played then.</param>
    public sealed record Entry(double Minute, string What);

    private readonly HashSet<string> seen = [];
    private readonly List<Entry> entries = [];

    public IReadOnlyList<Entry> Entries => entries;

    public void Looks(double minute)
    {
        foreach (var what in Belongings(Proxies.player.vo).Where(seen.Add)) entries.Add(new(minute, what));
    }

    private IEnumerable<string> Belongings(down.PlayGame me) =>
    [
        .. me.shiplist.Select(static ship => $"ship {ship.data!.name}"),
        .. me.captainlist.Select(static member => $"captain {member.id} with {member.quality} stars"),
        .. me.itemlist.Where(static stack => stack.shipid != 0).Select(static piece => $"equipment {piece.data!.name}"),
        .. me.itemlist.Where(static stack => stack.data!.kungfuid != 0).Select(static book => $"skill {book.data!.name}"),
        .. me.openCities.Select(port => $"port {tables.city.Find(port)!.name}"),
        .. me.openGoods.Select(goods => $"goods {tables.goods.Find(goods)!.name}"),
        .. tables.btn.Where(button => button.level <= me.roleLevel).Select(static button => $"button {button.name}"),
        $"present for levels {me.fuliLevelTask?.id}",
        .. me.zone is { fubenid: not 0 } at ? [$"voyage {tables.fuben.Find(at.fubenid)!.name}"] : Array.Empty<string>(),
    ];

    public void Leaves(string file) => Ledger.Writes(file, ["minute\tnew", .. entries.Select(static entry => $"{entry.Minute:0.0}\t{entry.What}")]);
}
