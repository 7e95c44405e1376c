using Harbour.folk;
using Harbour.mail;
using Harbour.mainui;
using Harbour.saves;
using Harbour.time;
using Harbour.world;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.market;

/// <summary>
/// What a player unlocks for the realm by governing a port of the Caribbean. A market of Europe sells it: from ten o'clock a share to
/// each of those who had earned most in that port the day before, and from noon a day's stock to everybody.
/// </summary>
public sealed class Treasures(
    GameData tables, TradeTables numbers, Takings takings, Colonies colonies, CaptainDirectory directory, Notices notices, Saves saves, Calendar calendar)
    : IHears<NewHour>
{
    /// <summary>So many of a day's ranking get a share.</summary>
    public const int Ranked = 10;

    private const int HourOfShares = 10, HourOfStock = 12, OnSchedule = 1;

    /// <summary>The day on which the latest shares were handed out, and that of the latest stock.</summary>
    private DateOnly DayOfShares => calendar.Today.AddDays(-DaysSince(HourOfShares));
    private DateOnly DayOfStock => calendar.Today.AddDays(-DaysSince(HourOfStock));

    /// <summary>What a day brings to Europe of a port's treasure. 0: it is locked.</summary>
    public int StockOf(string realm, int colony) => colonies.PlayersSince(realm, colony) is null ? 0 : StockOf(colony);

    /// <summary>What that day's ranking in a port of the Caribbean brings to each of its first ten. 0: nobody has unlocked it by then.</summary>
    public int ShareOf(string realm, int colony, DateOnly day) =>
        IsUnlocked(realm, colony, calendar.At(day.AddDays(1), new(HourOfShares, 0))) ? StockOf(colony) / Ranked : 0;

    /// <summary>Fills in the row of a treasure as this captain finds it. It stays locked unless a player governs one of its ports.</summary>
    public void Offer(Captain captain, int market, down.BuyInfo row)
    {
        var realm = captain.Realm;
        if (PortsOf(market, row.goodsid).Find(port => colonies.PlayersSince(realm, port.id) is not null) is not { } port) return;
        row.isOpen = true;
        row.governor = Inspections.NameOf(colonies.GovernorOf(realm, port.id)!, captain);
        row.num = ShareLeft(captain, market, row.goodsid) + StockLeft(realm, market, row.goodsid);

        var next = calendar.At(DayOfStock.AddDays(1), new(HourOfStock, 0));
        row.hightype = OnSchedule;
        row.opentime = $"{next:yyyy-MM-dd}";
        row.starttime = $"{next:HH:mm}";
    }

    /// <summary>The captain's own share goes first.</summary>
    public void HandOut(Captain captain, int market, int goods, int count)
    {
        var own = Math.Min(count, ShareLeft(captain, market, goods));
        if (own > 0) captain.Keeps<Sales>().Add(MarkSince(HourOfShares), goods, own);
        Restock(captain.Realm, goods, own - count);
    }

    public void Restock(string realm, int goods, int count) => saves.Open<Sales>(realm).Add(MarkSince(HourOfStock), goods, -count);

    public void Hear(NewHour deed)
    {
        if (calendar.IsCatchingUp) return;
        if (calendar.Now.Hour == HourOfShares) TellOfShares(deed.Realm);
        if (calendar.Now.Hour != HourOfStock) return;
        foreach (var port in tables.yuanyang_gcity.Where(port => colonies.PlayersSince(deed.Realm, port.id) is not null).DistinctBy(static port => port.goods))
        {
            var notice = Notices.About(colonies.GovernorOf(deed.Realm, port.id)!.Player!, NoticeDoc.GovernorsGoods);
            notice.id = port.id;
            notice.num = port.gcity;
            notice.goodslist = [new() { id = port.goods, num = Stock(port.goods) }];
            notices.Announce(deed.Realm, notice);
        }
    }

    /// <summary>
    /// Who has earned shares in several ports is named once for each market that sells them, with the best rank and all that lies there.
    /// The folk fetch theirs unseen.
    /// </summary>
    private void TellOfShares(string realm)
    {
        var day = DayOfShares.AddDays(-1);
        var shares = from port in tables.yuanyang_gcity
                     let share = ShareOf(realm, port.id, day)
                     where share > 0
                     from row in takings.On(realm, port.id, day).Take(Ranked).Index()
                     where row.Item.Who.Player is not null
                     group (Port: port, Rank: row.Index + 1, Share: share) by (row.Item.Who, port.gcity, port.goods);
        foreach (var own in shares)
        {
            var best = own.MinBy(static it => it.Rank);
            var notice = Notices.About(own.Key.Who.Player!, NoticeDoc.DemandShare);
            (notice.id, notice.rank, notice.capacity) = (best.Port.id, best.Rank, own.Key.gcity);
            notice.goodslist = [new() { id = own.Key.goods, num = own.Sum(static it => it.Share) }];
            notices.Announce(realm, notice);
        }
    }

    private int ShareLeft(Captain captain, int market, int goods)
    {
        var realm = captain.Realm;
        var day = DayOfShares.AddDays(-1);
        var who = directory.Of(captain);
        var earned = PortsOf(market, goods).Sum(port =>
            ShareOf(realm, port.id, day) is > 0 and var share && takings.On(realm, port.id, day).Take(Ranked).Any(row => row.Who == who) ? share : 0);
        return earned - (captain.Peek<Sales>()?.Since(MarkSince(HourOfShares), goods) ?? 0);
    }

    private int StockLeft(string realm, int market, int goods)
    {
        var cameAt = calendar.At(DayOfStock, new(HourOfStock, 0));
        if (!PortsOf(market, goods).Exists(port => IsUnlocked(realm, port.id, cameAt))) return 0;
        return Stock(goods) - (saves.Peek<Sales>(realm)?.Since(MarkSince(HourOfStock), goods) ?? 0);
    }

    private bool IsUnlocked(string realm, int colony, DateTimeOffset by) => colonies.PlayersSince(realm, colony) <= calendar.MarkOf(by);

    /// <summary>Of the Caribbean: several may yield the same treasure.</summary>
    private List<Param.YuanyangGcity> PortsOf(int market, int goods) => [.. tables.yuanyang_gcity.Where(port => port.gcity == market && port.goods == goods)];

    private int DaysSince(int hour) => calendar.Now.Hour < hour ? 1 : 0;

    private int MarkSince(int hour) => calendar.DayMark - DaysSince(hour);

    private int StockOf(int colony) => Stock(tables.yuanyang_gcity.Find(colony)!.goods);

    private int Stock(int goods) => numbers.Goods.Find(goods)!.stock;

    /// <summary>How many pieces of each good have been sold since the last delivery: of a captain's shares, or of the realm's stock.</summary>
    [ProtoContract, SavedAs("treasures sold")]
    private sealed class Sales
    {
        [ProtoMember(1)] public int day;    // the mark of that delivery
        [ProtoMember(2)] public Dictionary<int, int> byGoods = [];

        public int Since(int delivery, int goods) => day >= delivery ? byGoods.GetValueOrDefault(goods) : 0;

        public void Add(int delivery, int goods, int count)
        {
            if (day < delivery) byGoods = [];
            day = Math.Max(day, delivery);
            byGoods[goods] = byGoods.GetValueOrDefault(goods) + count;
        }
    }
}
