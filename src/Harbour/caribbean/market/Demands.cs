using Harbour.mail;
using Harbour.saves;
using Harbour.time;
using Harbour.world;
using ProtoBuf;
using protobufdata;
using Protocol.data;

namespace Harbour.caribbean.market;

/// <summary>What each port of a realm still wants, and how far trade has brought it.</summary>
public sealed class Demands(GameData tables, Trade trade, Colonies colonies, Visits visits, Notices notices, Saves saves, Calendar calendar) : IHears<NewHour>
{
    /// <summary>Its amount is what is left of it.</summary>
    public Demand Of(string realm, int port)
    {
        var demand = trade.Demand(port, calendar.Now);
        var kept = saves.Peek<Kept>(realm);
        if (kept == null || kept.until != Until) return demand;
        var times = kept.isRaised ? 2 : 1;
        return demand with { Amount = demand.Amount * times - kept.met.GetValueOrDefault(port), Extra = demand.Extra * times };
    }

    /// <summary>Until all ports want something else. Never 0, at which clients ask again.</summary>
    public int SecondsLeft => (int)Math.Max(1, Until - calendar.Stamp);

    public int Development(string realm, int port) => saves.Peek<Kept>(realm)?.development.GetValueOrDefault(port) ?? 0;

    /// <param name="wanted">Those of the pieces that met its demand.</param>
    public void TakeIn(string realm, int port, int pieces, int wanted)
    {
        var kept = Open(realm);
        kept.met[port] = kept.met.GetValueOrDefault(port) + wanted;
        kept.development[port] = Math.Min(tables.Setting("biz_max"), Development(realm, port) + pieces);
    }

    /// <summary>A card doubles what all ports want and pay on top, once, until they want something else.</summary>
    public void Raise(Captain captain, Param.Item card)
    {
        Region.MustBeIn(captain);
        var kept = Open(captain.Realm);
        if (kept.isRaised) throw new Refusal(Status.NotOverYet);
        kept.isRaised = true;
        var news = Notices.About(captain, NoticeDoc.DemandRaised);
        news.id = CampType.CAMP_CARIB;
        news.itemlist = [new() { id = card.id, num = 1 }];
        notices.Announce(captain.Realm, news);
    }

    public void Hear(NewHour deed)
    {
        if (calendar.IsCatchingUp || trade.Demand(colonies.Ports[0].id, deed.At.AddSeconds(-1)).Until > deed.At) return;
        foreach (var port in colonies.Founded(deed.Realm))
        {
            var demand = Of(deed.Realm, port.id);
            visits.Here(deed.Realm).Tell(new down.Fsa
            {
                type = NoticeType.Chat, isChat = true, doc = NoticeDoc.PortWants, id = port.id, goodslist = [new() { id = demand.Goods, num = demand.Amount }],
            });
        }
    }

    private long Until => trade.Demand(colonies.Ports[0].id, calendar.Now).Until.ToUnixTimeSeconds();

    private Kept Open(string realm)
    {
        var kept = saves.Open<Kept>(realm);
        if (kept.until == Until) return kept;
        kept.until = Until;
        kept.met = [];
        kept.isRaised = false;
        return kept;
    }

    [ProtoContract, SavedAs("demands of the Caribbean")]
    private sealed class Kept
    {
        /// <summary>The end, in Unix seconds, of the demands that the next two speak of.</summary>
        [ProtoMember(1)] public long until;
        [ProtoMember(2)] public Dictionary<int, int> met = [];
        [ProtoMember(3)] public bool isRaised;
        [ProtoMember(4)] public Dictionary<int, int> development = [];
    }
}
