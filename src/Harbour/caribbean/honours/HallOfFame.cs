using Harbour.caribbean.market;
using Harbour.data;
using Harbour.folk;
using Harbour.mainui;
using Harbour.ready;
using Harbour.saves;
using Harbour.time;
using Harbour.world;
using ProtoBuf;
using Protocol.data;

namespace Harbour.caribbean.honours;

/// <summary>The region's rankings, and the palace's pages about those with a high title.</summary>
public sealed class HallOfFame(GameData tables, Settlers settlers, Takings takings, Nobility nobility, Calendar calendar) : IHears<Sold>, IHears<MadeReady>
{
    private const int Admitted = 3;

    /// <summary>What one of the folk has earned, for each level cubed. At level 60 that is about the veteran's silver.</summary>
    private const int FolkFortune = 300;

    public down.RankListYY RankListYY(Captain captain, up.RankListYY ask)
    {
        var rows = Ranking(captain.Realm, ask.type);
        var page = Page.Of(PageAsked(ask.pagenum), rows.Count);
        return new()
        {
            type = ask.type, pagenum = page.Number, pagecount = page.Count,
            userorder = rows.TakeWhile(row => row.Who.Player != captain).Count() + 1,   // who has earned nothing today is below all who have
            ranklist =
            [
                .. page.Cut(rows.Select((row, i) => new down.RankListYY.RankInfo
                {
                    rank = i + 1, value = row.Value, roleid = row.Who.IdFor(captain), rolename = row.Who.Name, campid = row.Who.Camp,
                    server = row.Who.State.server, plat = row.Who.State.plat, titleId = row.Who.State.titleId,
                })),
            ],
        };
    }

    /// <summary>The highest title first, and among equals who has had it longest.</summary>
    public down.PalacePlayer PalacePlayer(Captain captain, up.PalacePlayer ask)
    {
        var nobles = (from one in settlers.All(captain.Realm)
                      where one.State.titleId >= Admitted
                      orderby one.State.titleId descending, nobility.Since(one, one.State.titleId)
                      select one).ToList();
        if (nobles.Count == 0) return new();

        var page = Page.Of(PageAsked(ask.pagenum), nobles.Count, rows: 1).Number;
        var who = nobles[page - 1];
        var state = nobles[page - 1].State;
        int Place(int type) => Ranking(captain.Realm, type).FindIndex(row => row.Who == who) + 1;
        int Crew(int stars) => state.captainlist.Count(member => member.quality == stars);
        int Ships(int grade) => state.shiplist.Count(ship => tables.ship.Find(ship.id)?.grade == grade);
        return new()
        {
            pagenum = page, pagecount = nobles.Count, brief = Inspections.NameOf(who, captain), ts = nobility.Since(who, state.titleId), create = settlers.BeganAt(who),
            profit = FortuneOf(who), profitOrder = Place(CaribRankType.Wealth), power = who.Power, powerOrder = Place(CaribRankType.Power),
            captainQ5 = Crew(5), captainQ6 = Crew(6), shipG8 = Ships(8), shipG9 = Ships(9),
        };
    }

    public void Hear(Sold deed) => deed.Captain.Keeps<Fortune>().earned += Math.Max(0, deed.Profit);

    public void Hear(MadeReady deed) => deed.Captain.Keeps<Fortune>().earned = deed.Captain.Seen.money;

    private List<(Mariner Who, long Value)> Ranking(string realm, int type) => type switch
    {
        CaribRankType.Power => By(realm, static who => who.Power),
        CaribRankType.Wealth => By(realm, FortuneOf),
        CaribRankType.Today => takings.On(realm, calendar.Today).ConvertAll(static row => (row.Who, row.Profit)),
        _ => throw new Refusal(Status.BadRequest),
    };

    private List<(Mariner Who, long Value)> By(string realm, Func<Mariner, long> value) =>
        [.. settlers.All(realm).Select(who => (Who: who, Value: value(who))).OrderByDescending(static row => row.Value)];

    /// <summary>All profit of trade, on both sides of the ocean.</summary>
    private static long FortuneOf(Mariner who) =>
        who.IsFolk ? (long)(FolkFortune * Math.Pow(who.Level, 3) * (.5 + who.Chance("fortune").NextDouble())) : who.Peek<Fortune>()?.earned ?? 0;

    /// <summary>A window begins at page 0, and keeps its page when it turns to a shorter list.</summary>
    private static int PageAsked(int number) => number < 0 ? throw new Refusal(Status.BadRequest) : number;

    [ProtoContract, SavedAs("fortune")]
    private sealed class Fortune
    {
        [ProtoMember(1)] public long earned;
    }
}
