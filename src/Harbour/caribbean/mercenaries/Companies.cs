using Harbour.battle;
using Harbour.battle.teams;
using Harbour.data;
using Harbour.folk;
using Harbour.saves;
using Harbour.time;
using messages.down;
using ProtoBuf;
using Protocol.data;

namespace Harbour.caribbean.mercenaries;

/// <summary>The three companies that wait for a captain, new each hour.</summary>
public sealed class Companies(Queues queues, Guild guild, Battles battles, CaptainDirectory directory, GameData tables, Calendar calendar, Random chance) : IRoom
{
    private const int Waiting = 3, Hour = 3600, SilverForOneStar = 100_000;

    /// <summary>How often each number of stars comes.</summary>
    private static readonly int[] Stars = [1, 1, 1, 1, 2, 2, 2, 2, 2, 3, 3, 3, 3, 3, 4, 4, 4, 5, 5, 6];

    public down.NpcArmyWatch NpcArmyWatch(Captain captain, up.NpcArmyWatch ask) => new() { army = Shown(captain, Open(captain)), lefttime = (int)(Hour - calendar.Stamp % Hour) };

    public down.RefreshNpcArmy RefreshNpcArmy(Captain captain, up.RefreshNpcArmy ask)
    {
        var list = Open(captain);
        captain.Pay(Price.Gold(tables.Setting("pub_army_cost")));
        Renew(captain, list);
        return new() { army = Shown(captain, list), lefttime = (int)(Hour - calendar.Stamp % Hour) };
    }

    public down.HireNpcArmy HireNpcArmy(Captain captain, up.HireNpcArmy ask)
    {
        var company = Open(captain).waiting.Find(one => one.id == ask.id) ?? throw new Refusal(Status.NotOnOffer);
        if (company.isHired) throw new Refusal(Status.IsHired);
        var (team, order) = queues.Take(captain, TeamOf(captain, company), null, tables.Setting("npc_army_time_limit"));
        var fee = FeeFor(company.stars);
        captain.Pay(fee with { Amount = Math.Max(0, fee.Amount - UseCard(captain, ask.stocklist, company.stars)) });
        company.isHired = true;
        guild.TellOfCompany(captain, team);
        return new() { updateArmy = Shown(captain, company), newHelper = team, masterList2 = order };
    }

    /// <returns>What it takes off the fee.</returns>
    private int UseCard(Captain captain, List<up.IdNum> offered, int stars)
    {
        if (offered.Count == 0) return 0;
        if (offered is not [{ num: 1 } named]) throw new Refusal(Status.NoItem);
        var stack = captain.Depot.Stack(named.id);
        if (tables.Thing(stack.itemsn) is not { type: ItemType.typeYongbiCard } card || card.quality != stars) throw new Refusal(Status.NoItem);
        captain.Depot.Take(stack);
        return card.value;
    }

    /// <summary>A card pays half.</summary>
    private Price FeeFor(int stars) =>
        tables.item.FirstOrDefault(item => item.type == ItemType.typeYongbiCard && item.quality == stars) is { } card
            ? Price.Gold(2 * card.value) : Price.Silver(SilverForOneStar);

    private Tavern Open(Captain captain)
    {
        TeamBattles.MustBeFree(captain, battles);
        var list = captain.Keeps<Tavern>();
        if (list.hour < calendar.Mark / Hour) Renew(captain, list);
        return list;
    }

    /// <summary>A company that sails with the captain doesn't wait for them as well.</summary>
    private void Renew(Captain captain, Tavern list)
    {
        var hired = Queues.HiredBy(directory.Of(captain));
        var rows = Array.FindAll(queues.Companies, row => !hired.Exists(team => team.fooId == row.id));
        chance.Shuffle(rows);
        list.hour = calendar.Mark / Hour;
        list.waiting = [.. rows.Take(Waiting).Select(row => new Company { id = ++list.lastId, row = row.id, stars = chance.OneOf(Stars) })];
    }

    private YuanyangTeam TeamOf(Captain captain, Company company) => queues.Company(directory.Of(captain), company.id, tables.name.Find(company.row)!, company.stars);

    private List<YuanyangTeam> Shown(Captain captain, Tavern list) => list.waiting.ConvertAll(company => Shown(captain, company));

    private YuanyangTeam Shown(Captain captain, Company company) =>
        Guild.Priced(TeamOf(captain, company), FeeFor(company.stars), company.isHired ? directory.Of(captain) : null);

    [ProtoContract, SavedAs("companies for hire")]
    private sealed class Tavern
    {
        [ProtoMember(1)] public long hour;   // the mark of one
        [ProtoMember(2)] public List<Company> waiting = [];
        [ProtoMember(3)] public int lastId;
    }

    [ProtoContract]
    private sealed class Company
    {
        [ProtoMember(1)] public int id;
        [ProtoMember(2)] public int row;     // of the table name
        [ProtoMember(3)] public int stars;
        [ProtoMember(4)] public bool isHired;
    }
}
