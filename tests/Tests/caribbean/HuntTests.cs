using Client.boot;
using Client.caribbean.hunt;
using Harbour;
using Harbour.caribbean.finds;
using Harbour.net;
using Harbour.ready;
using Harbour.time;
using Protocol.codes;
using Protocol;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class HuntTests : VoyageTest
{
    private const int Havana = 43, StepsOfTheDay = 20, UsualPower = 9900;

    private static readonly up.XunbaoAct Act = new() { cityid = Havana };

    private static Voyage InHavana() => Voyage.As(Ready.Veteran, at: "哈瓦那");

    private static Voyage Meets(Voyage game, int type, int? power = null) => game.AtHarbour(captain =>
    {
        var trail = captain.Keeps<Hunter>().In(Havana);
        game.Get<HuntEvents>().Lay(captain, trail, type);
        trail.met.power = power ?? trail.met.power;
    });

    private static down.XunbaoUI Hunt(Voyage game) => game.Gets<down.XunbaoUI>(new up.XunbaoUI { cityid = Havana });

    [Fact]
    public void Steps_bring_all_four_and_cost_silver_then_gold_and_the_morning_gives_new_ones()
    {
        var game = InHavana().Taps("寻宝").Sees("点击【前进】开始寻宝");
        var (silver, gold) = (game.Silver, game.Gold);
        var steps = Enumerable.Range(0, 40).Select(_ => game.Taps("goBtn").Plays(Voyage.Moment).LastTold<down.XunbaoGo>()).ToList();

        Assert.Superset(new HashSet<int> { HuntEvent.Chest, HuntEvent.Pirates, HuntEvent.Merchant, HuntEvent.Rival }, steps.Select(static step => step.type).ToHashSet());
        Assert.All(steps.Where(static step => step.power > 0), step => Assert.InRange(step.power, UsualPower * 60 / 100, UsualPower));
        Assert.Equal((silver - StepsOfTheDay * 1000, gold - 20 * 10), (game.Silver, game.Gold));
        game.Taps("bg/closeBtn").Sees("佣兵").AgreesWithHarbour();
        Assert.Equal(StepsOfTheDay, Hunt(game.AtHarbour(static captain => captain.Did(new Morning(captain, default, null)))).freeXunnum);
    }

    [Theory]
    [InlineData(HuntEvent.Chest, "打开", "1/100")]
    [InlineData(HuntEvent.Merchant, "购买", "0/100")]
    [InlineData(HuntEvent.Rare, "打开", "2个秘宝")]
    public void What_is_offered_is_had_once(int type, string button, string after)
    {
        var game = Meets(InHavana(), type);
        var (offer, gold) = (Hunt(game), game.Gold);
        var owned = Proxies.item.GetItemCount(offer.itemlist[0].id);
        game.Taps("寻宝").Sees(button).Taps("actBtn").SeesNoMore("? ? ?").Sees(after).AgreesWithHarbour();

        Assert.Equal((owned + offer.itemlist[0].num, gold - offer.cost), (Proxies.item.GetItemCount(offer.itemlist[0].id), game.Gold));
        Assert.All(["actBtn", "price"], static name => Assert.False(Xunbao.instance!.Find(name).Active));
        Assert.Equal(Status.NothingThere, game.Asks(Act).Status);
    }

    [Theory]
    [InlineData(HuntEvent.Pirates, 100, HuntStatus.Taken, StepsOfTheDay)]
    [InlineData(HuntEvent.Rival, 100, HuntStatus.Taken, StepsOfTheDay + 3)]
    [InlineData(HuntEvent.Rival, 5_000_000, HuntStatus.Gone, StepsOfTheDay)]
    public void After_a_fight_the_view_shows_what_has_come_of_it(int type, int power, int status, int steps)
    {
        var game = Meets(InHavana(), type, power);
        var prize = Hunt(game).itemlist.ConvertAll(static thing => (thing.id, Count: Proxies.item.GetItemCount(thing.id) + thing.num));
        game.Taps("寻宝").Taps("actBtn").EntersBattle().Plays(2).SeesNoMore("行动力").FightsItOut().Sees("行动力").Plays(1).AgreesWithHarbour();

        var shown = game.LastTold<down.XunbaoUI>();
        Assert.Equal((status, steps), (shown.status, shown.freeXunnum));
        Assert.All(prize, static thing => Assert.Equal(thing.Count, Proxies.item.GetItemCount(thing.id)));
        Assert.False(Xunbao.instance!.Find("actBtn").Active);
    }

    [Fact]
    public void The_report_names_the_pirates_who_were_beaten() =>
        Meets(InHavana(), HuntEvent.Pirates, power: 100).Taps("寻宝").Taps("actBtn").WatchesTheBattle().Taps("发送战报").FightsItOut().Sees("攻击<color=#04d1ff>海盗</color>,胜利");

    [Fact]
    public void A_port_has_three_rare_treasures_a_week_and_lists_their_finders()
    {
        var game = InHavana();
        Assert.Equal([0, 0, 0, 190], Enumerable.Range(0, 4).Select(_ => (int)Meets(game, HuntEvent.Rare).Asks(Act).Status));
        game.Taps("寻宝").Taps("miBtnR").Sees("发现者");
        Assert.Equal(3, game.LastTold<down.XunbaoRareWatch>().ranklist.Count(static finder => finder.rolename == Proxies.player.vo.name));
        Assert.Equal(0, Hunt(game.AtHarbour(captain => game.Get<Deeds>().Tell(new NewWeek(captain.Realm, game.Get<Calendar>().Today)))).rareNum);
    }

    [Fact]
    public void Another_ports_hunt_is_refused_and_the_view_closes_when_it_is_refused_or_the_fleet_leaves()
    {
        var game = InHavana();
        Assert.Equal(Status.WrongPlace, game.Asks(new up.XunbaoGo { cityid = 44 }).Status);
        game.Faults.Next("XunbaoUI", Faults.Kind.Refused, 15);
        game.Taps("寻宝").Sees("位置错误").SeesNoMore("行动力").Sees("佣兵");

        game.Taps("寻宝").Sees("开始寻宝").SailsTo("皇家港").SeesNoMore("行动力").Sees("佣兵");
        game.Taps("寻宝").Sees("开始寻宝");
        Assert.Equal(44, game.LastTold<down.XunbaoUI>().cityid);
    }
}
