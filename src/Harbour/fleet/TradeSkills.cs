using Harbour.data;
using Harbour.world;
using Harbour.world.market;
using messages.down;
using protobufdata;
using Protocol.data;

namespace Harbour.fleet;

/// <summary>What captains are good for at the market. Each skill aboard a ship is rolled when that ship's hold is filled or sold.</summary>
public sealed class TradeSkills(GameData tables, Stalls stalls, Random chance) : IHears<Buying>, IHears<Selling>
{
    private const int SparesStock = 7, Sells = 8, FindsSupply = 13;    // the types of skills
    private const int Silver = 1, Permits = 2, Finds = 3;              // what a selling skill brings: its n3

    public void Hear(Buying deed)
    {
        var (captain, load) = (deed.Captain, deed.Load);
        foreach (var (member, skill) in Lucky(captain, deed.Ship, SparesStock).Take(1))
        {
            stalls.Restock(captain.Realm, load.From, load.Goods, load.Count);
            deed.Answer.saving = int.CreateSaturating(deed.Cost * (int)skill.n2 / 100);
            Tell(captain, NoticeDoc.SkillSparedStock, member, skill, notice => notice.fooId = load.Goods);
        }
        foreach (var (member, skill) in Lucky(captain, deed.Ship, FindsSupply))
        {
            var offers = stalls.Sources(captain).Where(it => it.Port != load.From).ToList();
            if (offers.Count == 0) continue;
            var (port, goods) = chance.OneOf(offers);
            stalls.Restock(captain.Realm, port, goods, (int)skill.n2);
            Tell(captain, NoticeDoc.SkillSupplied, member, skill, notice =>
            {
                notice.fooId = load.Goods;
                notice.goodslist = [new() { id = goods, num = (int)skill.n2 }];
            });
        }
    }

    public void Hear(Selling deed)
    {
        var captain = deed.Captain;
        var answer = deed.Answer;
        var canSparePermit = deed.HasTakenPermit;
        foreach (var ((ship, sale), load) in deed.Holds.Zip(deed.Loads))
            foreach (var (member, skill) in Lucky(captain, ship, Sells))
                switch ((int)skill.n3)
                {
                    case Silver:
                        answer.kungfuProfit = int.CreateSaturating(answer.kungfuProfit + sale * (int)skill.n2 / 100);
                        break;
                    case Permits when canSparePermit:
                        canSparePermit = false;
                        captain.Grant(new Award { Permits = 1 });
                        Tell(captain, NoticeDoc.SkillSparedPermits, member, skill, notice => (notice.fooId, notice.foo) = (load.Goods, 1));
                        break;
                    case Finds:
                        var things = tables.item.Where(item => item.type == ItemType.typeMaterial && item.quality <= skill.n2).ToList();
                        var found = new IdNum { id = chance.OneOf(things).id, num = 1 };
                        captain.Grant(Award.Item(found.id));
                        answer.kungfuItem.Add(found);
                        Tell(captain, NoticeDoc.SkillFound, member, skill, notice =>
                        {
                            // This notice calls who was promoted by the name of that step.
                            notice.id = tables.upcapacity.FirstOrDefault(step => step.captainsn == member.id && step.up_capacity == member.capacity)?.id ?? member.id;
                            notice.itemlist = [found];
                        });
                        break;
                }
    }

    /// <summary>The main captain's own skills and the vice captains' assisting ones that come off this time.</summary>
    private List<(CaptainInfo Member, Param.Kungfu Skill)> Lucky(Captain captain, ShipDetail ship, int type) =>
    [
        .. from member in captain.Seen.captainlist
           where member.shipid == ship.shipid
           from id in member.captainid == ship.captain ? member.kungfulist : member.kungfulist2
           let skill = tables.kungfu.Find(id)
           where skill?.type == type && chance.Next(100) < skill.n
           select (member, skill),
    ];

    private static void Tell(Captain captain, int doc, CaptainInfo member, Param.Kungfu skill, Action<Fsa> fill)
    {
        var notice = CrewNotices.Of(captain, doc, member);
        notice.type = NoticeType.Chat;
        notice.num = skill.id;
        fill(notice);
        captain.TellAsItIs(notice);
    }
}
