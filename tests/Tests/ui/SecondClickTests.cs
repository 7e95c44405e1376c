using Client.boot;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.ui;

/// <summary>Many people click everything twice, and others quickly again and again.</summary>
public sealed class SecondClickTests : VoyageTest
{
    [Theory]
    [InlineData("伦敦", "船长 定向升级", "reloadBtn", CMD.CaptainDemote, 1)]
    [InlineData("伦敦", "船长 定向升级", "upBtn", CMD.CaptainUpgrade, 1)]
    [InlineData("伦敦", "交易所", "btnG/0", CMD.ExBuy, 2)]
    [InlineData("哈瓦那", "rankBtn", "nextBtn", CMD.RankListYY, 3)]
    [InlineData("哈瓦那", "palaceBtn 航海名人", "nextBtn", CMD.PalacePlayer, 3)]
    [InlineData("哈瓦那", "titleBtn", "nextBtn", CMD.TitleUI, 3)]
    [InlineData("哈瓦那", "造船厂", "rightBtn", CMD.BoatyardYY, 2)]
    [InlineData("伦敦", "fuliBtn", "level/btn", CMD.LevelTaskSubmit, 2)]
    [InlineData("哈瓦那", "城主府 btnAdd", "row0/btn", CMD.UseArmValCard, 1)]
    public void The_second_click_counts_where_quick_hands_mean_it(string port, string way, string button, string order, int times)
    {
        var game = Voyage.As(Ready.Veteran, at: port);
        foreach (var step in way.Split(' ')) game.Taps(step);
        game.TapsTwice(button).Plays(1).AgreesWithHarbour();
        Assert.Equal(times, game.Asked.Count(it => it.cmd == order));
    }

    [Theory]
    [InlineData("伦敦", "snumBtn", "snumAddPanel/btn", CMD.ExAddSnum)]
    [InlineData("哈瓦那", "armyBtn", "refreshBtn", CMD.RefreshNpcArmy)]
    [InlineData("哈瓦那", "tiantiBtn", "刷新", CMD.TiantiChange)]
    [InlineData("伦敦", "强化 atHand/0", "terms/btn1", CMD.Strengthen)]   // a failure costs levels
    public void Quick_hands_pay_for_nothing_that_they_have_not_seen(string port, string way, string button, string order)
    {
        var game = Voyage.As(Ready.Veteran, at: port);
        foreach (var step in way.Split(' ')) game.Taps(step);
        game.TapsQuickly(button, times: 6).AgreesWithHarbour();
        Assert.Single(game.Asked, it => it.cmd == order);
    }

    [Theory, InlineData("upBtn", CMD.CaptainUpgrade), InlineData("reloadBtn", CMD.CaptainDemote)]
    public void Quick_hands_pay_for_nothing_when_what_was_free_is_used_up(string button, string order)
    {
        const int retraining = 4401;
        var game = Voyage.As(Ready.Veteran, prepare: static captain =>
        {
            captain.State.captainlist.ForEach(static it => it.upgradeFreenum = 2);
            captain.Depot.Take(retraining, captain.Depot.Count(retraining) - 2);
        });
        var gold = game.Gold;
        game.Taps("船长").Taps("定向升级").TapsQuickly(button, times: 8).AgreesWithHarbour();
        Assert.Equal((2, gold), (game.Asked.Count(it => it.cmd == order), game.Gold));
    }

    [Fact]
    public void Quick_hands_that_pay_each_time_go_on()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.captainlist.ForEach(static it => it.level = 1));
        game.Taps("船长").Taps("定向升级").TapsQuickly("upBtn", times: 10).AgreesWithHarbour();
        Assert.InRange(game.Asked.Count(static it => it.cmd == CMD.CaptainUpgrade), 4, 6);
    }

    [Fact]
    public void Quick_hands_claim_all_that_is_due_and_hear_of_no_failure()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.signlist.ForEach(static day => day.num = AwardStage.Due));
        game.Taps("actBtn").Taps("签到奖励").TapsQuickly("领取", times: 9).AgreesWithHarbour();
        Assert.Equal((7, false), (game.Asked.Count(static it => it.cmd == CMD.SignAward), game.Shows("无奖励")));
    }

    [Fact]
    public void Quick_hands_hear_that_the_silver_has_run_out() =>
        Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.money = 130).Taps("交易所").TapsTwice("btnG/0").Sees("银币不够");

    [Fact]
    public void Quick_hands_that_have_filled_the_last_hold_hear_of_no_failure()
    {
        var game = Voyage.As(Ready.Newcomer).Taps("交易所").TapsTwice("btnG/0");
        Assert.False(game.Shows("船仓已满"));
        game.Plays(1).Taps("btnG/0").Sees("船仓已满");
    }

    [Fact]
    public void Quick_hands_use_up_no_other_card_than_the_one_that_they_mean()
    {
        const int sandbags = 7701, shoreGun = 7702;
        var game = Voyage.As(Ready.Veteran, at: "哈瓦那", prepare: static captain => captain.Depot.Take(sandbags, captain.Depot.Count(sandbags) - 1));
        var guns = Proxies.item.GetItemCount(shoreGun);
        game.Taps("城主府").Taps("btnAdd").TapsQuickly("row0/btn", times: 6).AgreesWithHarbour();
        Assert.Equal((0, guns), (Proxies.item.GetItemCount(sandbags), Proxies.item.GetItemCount(shoreGun)));
    }
}
