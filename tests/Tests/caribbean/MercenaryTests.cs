using Client.boot;
using Harbour.folk;
using Harbour.mail;
using Harbour.ready;
using messages.down;
using Protocol;
using Protocol.rules;
using Tests.mail;
using Tests.voyage;

namespace Tests.caribbean;

public sealed class MercenaryTests : VoyageTest
{
    private static List<int> Order => Proxies.carib.data!.masterList2;

    private static int[] Letters(Voyage game, string roleid)
    {
        int[] docs = [];
        game.Home.With(roleid, captain => docs = [.. captain.Keeps<Mailbox>().letters.Select(static letter => letter.Doc)]);
        return docs;
    }

    [Fact]
    public void A_veteran_hires_with_a_card_and_for_gold_orders_the_queue_and_dismisses()
    {
        var game = Voyage.InHavana().Taps("armyBtn").Sees("下次刷新");
        var offered = game.LastTold<NpcArmyWatch>().army;
        var company = offered.First(static team => team.quality > 1);
        var (gold, own, cards) = (game.Gold, Proxies.carib.GetMaxPower(), Proxies.item.GetItemCount(8000 + company.quality));
        Assert.Equal(own * (.5 + company.quality / 10.0), company.power, own / 200.0);

        game.Taps($"shop/{offered.IndexOf(company)}/btn").Sees("雇佣期:2天").Sees("可抵用").Taps("确定").Sees("已雇佣").Sees("剩余时间:");
        Assert.Equal((gold - company.price / 2, cards - 1), (game.Gold, Proxies.item.GetItemCount(8000 + company.quality)));

        game.Taps("玩家佣兵").Taps("page/nextBtn").Sees("2/10").Taps("shop/0/btn").Taps("确定").Sees("雇佣者");
        Assert.Equal(gold - company.price / 2 - game.LastTold<HireArmy>().updateArmy!.price, game.Gold);
        Assert.False(game.CanTap("queue/0/body/btn"));

        game.Taps("army/bg/closeBtn").Taps("queueBtn").Taps("rows/2/downBtn").Taps("rows/1/upBtn");
        Assert.Equal([2, 1, 0, 3, 0], Order);
        game.Taps("雇佣佣兵").Sees("收入麾下").Taps("queue/0/body/btn").Sees("确定要解雇").Taps("确定").AgreesWithHarbour();
        Assert.Equal([0, 1, 0, 3, 0], Order);
    }

    [Fact]
    public void A_term_ends_with_a_letter_and_its_id_no_longer_counts()
    {
        var game = Voyage.InHavana().HiresCaptains(1);
        game.Gets<HireNpcArmy>(new up.HireNpcArmy { id = game.Gets<NpcArmyWatch>(new up.NpcArmyWatch()).army[0].id });
        game.Taps("queueBtn").Sees("剩余时间").Waits(TimeSpan.FromHours(48.1)).SeesNoMore("剩余时间");
        Assert.Equal([15, 16], Letters(game, game.RoleId).Where(static doc => doc is 15 or 16));
        game.Taps("rows/0/downBtn");
        Assert.Equal([0, 1, 0, 0, 0], Order);
    }

    [Fact]
    public void A_mightier_mercenary_leaves_the_players_own_power_as_it_is()
    {
        var game = Voyage.InHavana().HiresCaptains(1);
        var own = Proxies.carib.GetMaxPower();
        Assert.True(Proxies.carib.data!.helperlist[1].power > own);
        Assert.Equal(own, game.Gets<PlayYuanyang>(new up.PlayYuanyang()).power);
    }

    [Fact]
    public void The_folk_hire_a_modest_player_whose_fee_comes_by_mail()
    {
        var game = Voyage.InHavana().Taps("armyBtn").Taps("玩家佣兵").Taps("成为佣兵").Sees("你的当前最高战力");
        game.Taps("input").Types("input", "-").Taps("armySellMe/btn").Sees("退出佣兵").Taps("查看自己").Sees(Proxies.player.vo.name);
        var fee = game.LastTold<ArmyWatchMe>().army.Single(team => team.roleid == game.RoleId).price;
        Assert.Equal((Proxies.carib.GetMaxPower() + 199) / 200, fee);

        game.Waits(TimeSpan.FromMinutes(10)).Taps("查看自己").Sees("雇佣者").Taps("退出佣兵").Sees("你正被雇佣").Taps("确定");
        game.Taps("成为佣兵").Taps("armySellMe/btn").Sees("1天23小时");
        Assert.Equal(fee, game.Harbours(static captain => captain.Keeps<Mailbox>().letters.Single(static letter => letter.Doc == 14).Award.Gold));
        game.LogsInAgain(after: TimeSpan.FromDays(2));
        Assert.Contains(35, Letters(game, game.RoleId));
    }

    [Fact]
    public void A_player_is_hired_by_the_public_id_and_waits_out_the_term_when_dismissed()
    {
        var game = Voyage.InHavana();
        var other = new BareCaptain(game, game.Home.NewCaptain(Ready.Veteran, "哈瓦那", name: "Morgan"));
        other.Asks(new up.PlayYuanyang());
        Assert.Equal([1, 1, 1, 0, 135], new[] { -5, 100, 900, 500, 500 }.Select(fee => (int)other.Asks(new up.JoinArmy { price = fee }).Status));
        Assert.Equal(Status.HiresOneself, other.Asks(new up.HireArmy { roleid = other.RoleId }).Status);

        var id = game.Harbours(captain => game.Get<CaptainDirectory>().Named(captain.Realm, "Morgan")!.PublicId);
        Assert.Equal(138, game.StatusOf(new up.HireArmy { roleid = other.RoleId }));
        var hired = game.Gets<HireArmy>(new up.HireArmy { roleid = id }).newHelper!;
        Assert.Equal((id, 137), (hired.roleid, game.StatusOf(new up.HireArmy { roleid = id })));
        Assert.Equal([game.RoleId, id], game.Gets<UserBriefYY>(new up.UserBriefYY { roleid = game.RoleId }).helperlist.Select(static team => team.roleid));
        Assert.DoesNotContain(other.RoleId, game.Gets<UserBriefYY>(new up.UserBriefYY { roleid = id }).helperlist.Select(static team => team.roleid));

        game.Gets<FireArmy>(new up.FireArmy { id = hired.id });
        Assert.Equal([14, 36], Letters(game, other.RoleId).TakeLast(2));
        Assert.Equal((199, 138), (other.Asks(new up.JoinArmy { price = 500 }).Status, game.StatusOf(new up.HireArmy { roleid = id })));
    }

    [Fact]
    public void Who_asks_more_or_grows_weaker_meanwhile_is_hired_only_once_that_was_seen()
    {
        var game = Voyage.InHavana();
        var other = new BareCaptain(game, game.Home.NewCaptain(Ready.Veteran, "哈瓦那", name: "Morgan"));
        other.Asks(new up.PlayYuanyang());
        other.Asks(new up.JoinArmy { price = 300 });
        game.Taps("armyBtn").Taps("玩家佣兵").Taps("page/nextBtn").Taps("page/nextBtn").Sees("Morgan").Taps("shop/0/btn").Sees("雇佣期");

        foreach (var ask in (object[])[new up.QuitArmy(), new up.JoinArmy { price = 500 }]) Assert.Equal(Status.OK, other.Asks(ask).Status);
        var gold = game.Gold;
        game.Taps("确定").Sees("未成为佣兵").Taps("page/prevBtn").Taps("page/nextBtn").Sees("500").Taps("shop/0/btn");
        game.Home.With(other.RoleId, static captain => captain.State.shiplist[0].level--);
        game.Taps("确定").Sees("未成为佣兵");
        Assert.Equal(gold, game.Gold);
        game.Taps("page/prevBtn").Taps("page/nextBtn").Sees("Morgan").Taps("shop/0/btn").Taps("确定").Sees("雇佣者");
        Assert.Equal(gold - 500, game.Gold);
    }

    [Fact]
    public void What_is_wrong_is_refused_and_changes_nothing()
    {
        var game = Voyage.InHavana().HiresCaptains(3);
        var company = game.Gets<NpcArmyWatch>(new up.NpcArmyWatch()).army[0];
        var biscuit = new up.IdNum { id = Proxies.item.GetItemBySn(1472)!.stockId, num = 1 };
        (object Ask, int Status)[] cases =
        [
            (new up.ReplaceArmy { masterList2 = [1, 2, 3, 3, 4] }, 1), (new up.ReplaceArmy { masterList2 = [1, 2, 3, 4, 9] }, 1), (new up.ReplaceArmy { masterList2 = [2, 3, 4] }, 1),
            (new up.ReplaceArmy { masterList2 = [1, 2, 3, 4, 0, 0] }, 1), (new up.FireArmy { id = 1 }, 140), (new up.FireArmy { id = 9 }, 1), (new up.QuitArmy(), 138),
            (new up.ArmyWatchMe(), 138), (new up.HireNpcArmy { id = 999 }, 138), (new up.HireNpcArmy { id = company.id, stocklist = [biscuit] }, 28),
            (new up.UserBriefYY { roleid = "nobody" }, 84),
        ];
        Assert.All(cases, it => Assert.Equal(it.Status, game.StatusOf(it.Ask)));
        Assert.Equal([1, 2, 3, 4, 0], game.AgreesWithHarbour().Gets<PlayYuanyang>(new up.PlayYuanyang()).masterList2);
        Assert.Equal([0, 137, 136], new[] { company.id, company.id, company.id + 1 }.Select(id => (int)game.StatusOf(new up.HireNpcArmy { id = id })));
    }

    [Fact]
    public void In_Europe_the_windows_stay_shut()
    {
        var game = Voyage.As(Ready.Veteran);
        foreach (var open in new Action[] { Proxies.menu.ShowWuzi, Proxies.menu.ShowCaribQueue, Proxies.menu.ShowArmy, Proxies.menu.ShowTianti })
        {
            open();
            game.Sees("不能在这里使用").SeesNoMore("不能在这里使用");
        }
        Assert.All(new object[] { new up.GetDayWuzi(), new up.NpcArmyWatch(), new up.TiantiDare(), new up.RobYY(), new up.Siege { id = 4501 } },
            ask => Assert.Equal(Status.WrongPlace, game.StatusOf(ask)));
    }

    [Theory]
    [InlineData(0, 124)]
    [InlineData(500, 500)]
    [InlineData(7000, 6172)]
    [InlineData(100_001, 100_000)]
    public void A_fee_is_held_within_its_bounds(int typed, int asked) => Assert.Equal(asked, new HireFee(100, .5f, 100_000).Clamp(typed, power: 12_345));
}
