using Client.boot;
using Client.caribbean.honours;
using Client.caribbean.market;
using Client.caribbean.paper;
using Client.data;
using Client.framework.gui;
using Client.shop.mall;
using Client.state;
using Client.world.business;
using Harbour.assets;
using Harbour.net;
using Harbour.ready;
using Harbour.shop.pay;
using Harbour.time;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.state;

public sealed class NewDayTests : VoyageTest
{
    private const int None = MenuProxy.None, London = 13;

    private static MenuProxy Menu => Proxies.menu;

    private static int DaysGift => Proxies.act.timedActData!.actlist.Find(static run => run is { type: ActType.Login, status: ActStatus.Open })!.id;

    /// <summary>How each window is opened that tells of the day.</summary>
    private static readonly Dictionary<string, Action<Voyage>> Windows = new()
    {
        ["the pub"] = static game => Menu.ShowHire(),
        ["the pub's run of refreshes"] = static game => { Menu.ShowHire(); game.Taps("btnAuto"); },
        ["a port's card"] = static game => game.Taps("mapBtn").Taps($"items/city{London}"),
        ["the question on instant arrival"] = static _ => CityGoAlert.Show(CityData.GetCityById(London)!),
        ["the events"] = static _ => Menu.ShowLimitAct(DaysGift),
        ["the week's activities"] = static _ => Menu.ShowWeekAct(),
        ["the voyages"] = static game => { Menu.ShowFuben(None); game.Taps("tab/1"); },
        ["the ranking match"] = static _ => Menu.ShowDare(),
        ["the trade war"] = static _ => Menu.ShowCampProfit(),
        ["the reminder"] = static _ => Client.boot.exit.ExitGame.Show(),
        ["the gold packs"] = static _ => Menu.ShowMall(Mall.PackTab, 0),
        ["the cards"] = static _ => Menu.ShowMall(Mall.CardTab, 0),
    };

    private static readonly Dictionary<string, Action<Voyage>> InTheCaribbean = new()
    {
        ["the paper"] = static _ => CaribDaily.Show(2),
        ["a port's traders"] = static _ => CaribExchangeRank.Show(),
        ["the day's profits"] = static game => { CaribRank.Show(); game.Taps("mainTab/2"); },
    };

    public static TheoryData<string> Names => [.. Windows.Keys, .. InTheCaribbean.Keys];

    /// <summary>The voyage begins on a Monday. After a week's end other activities are on.</summary>
    [Theory]
    [InlineData(Ready.Newcomer, null, 1)]
    [InlineData(Ready.Trader, null, 7)]
    [InlineData(Ready.Veteran, null, 7)]
    [InlineData(Ready.Veteran, "哈瓦那", 1)]
    public void Who_stays_over_midnight_has_all_that_a_new_log_in_would_bring(Ready ready, string? at, int day) =>
        Voyage.As(ready, at).StaysUntil(day, .1).Plays(2).AgreesInEverything();

    [Theory]
    [InlineData(Ready.Trader, null)]
    [InlineData(Ready.Veteran, "哈瓦那")]
    public void So_has_whose_link_was_down_at_midnight(Ready ready, string? at)
    {
        var game = Voyage.As(ready, at).StaysUntil(0, 23.9);
        game.WithoutALink(() => game.StaysUntil(1, .1)).Plays(5).AgreesInEverything();
    }

    /// <summary>The newcomers' gifts end on the fourteenth day.</summary>
    [Fact]
    public void A_server_that_is_busy_at_midnight_is_asked_again()
    {
        var game = Voyage.As(Ready.Newcomer).StaysUntil(13, .1).Plays(2);
        game.Faults.Next(CMD.NewbieActUI, Faults.Kind.Refused, Status.Busy);
        game.StaysUntil(14, .1).Plays(7).AgreesInEverything();
    }

    [Theory, MemberData(nameof(Names))]
    public void An_open_window_shows_at_midnight_what_a_new_opening_would(string name)
    {
        var isInEurope = Windows.TryGetValue(name, out var open);
        var game = (isInEurope ? SpendsTheDay(Voyage.As(Ready.Veteran)).LogsInAgain() : Voyage.InHavana()).StaysUntil(0, 23.9);
        string Opened()
        {
            (open ?? InTheCaribbean[name])(game);
            return game.Plays(1).InFront;
        }

        var yesterday = Opened();
        var renewed = game.StaysUntil(1, .1).Plays(2).InFront;
        Panel.CloseLv(LayerDistance.Lv1);
        Assert.Equal(Opened(), renewed);
        Assert.NotEqual(yesterday, renewed);
    }

    [Fact]
    public void A_client_whose_clock_is_behind_waits_for_its_own_midnight()
    {
        var game = Voyage.InHavana();
        Proxies.date.Init((game.Time.GetUtcNow() - DateTimeOffset.UnixEpoch - TimeSpan.FromSeconds(1)).Ticks * 100, serverTimezone: 0);
        game.StaysUntil(0, 23.999);
        CaribDaily.Show(2);
        game.Plays(1).Sees("2026-5-4").Plays(10).Sees("2026-5-5", within: 0);
    }

    /// <summary>By then the newcomers' activities are over, and their window closes before anybody sees it.</summary>
    [Fact]
    public void A_window_that_had_nothing_to_show_closes_no_other_at_midnight()
    {
        var game = Voyage.As(Ready.Veteran).StaysUntil(14, 23.9);
        Menu.ShowNewbieAct(None);
        game.Plays(1);
        Menu.ShowMail();
        game.Plays(1).StaysUntil(15, .1).Plays(2);
        Assert.IsType<Client.mainui.mail.Mail>(Panel.Front);
    }

    [Fact]
    public void A_window_closes_whose_last_activity_has_ended()
    {
        var game = Voyage.As(Ready.Veteran).StaysUntil(13, 23.9);
        Menu.ShowNewbieAct(None);
        game.Plays(1).Sees("新服活动").StaysUntil(14, .1).Sees("目前未开放活动").SeesNoMore("新服活动");
    }

    /// <summary>For newcomers each day on which gold is spent has awards, which come by letter at midnight.</summary>
    [Fact]
    public void Awards_that_went_by_letter_have_no_red_dot()
    {
        var game = Voyage.As(Ready.Veteran).AtHarbour(static captain => captain.Pay(Price.Gold(captain.Seen.feiqian)));
        Assert.True(Proxies.player.hint.newbieCostDay);
        game.StaysUntil(1, .1).Plays(2);
        Assert.False(Proxies.player.hint.newbieCostDay);
    }

    [Fact]
    public void An_open_window_offers_the_new_day_at_once() =>
        Voyage.InHavana(supplies: 20).Taps("物资").Taps("领取").Sees("已领取").StaysUntil(1, .1).Taps("领取").Sees("已领取").AgreesWithHarbour();

    /// <summary>Nothing that is free is left, and the day's gift is claimed.</summary>
    private static Voyage SpendsTheDay(Voyage game)
    {
        game.Asks(new up.TimedLoginAward { id = DaysGift });
        return game.AtHarbour(captain =>
        {
            (captain.State.pubnum, captain.State.freeArrivenum, captain.State.fbnum) = (0, 0, 0);
            var (bought, products) = (captain.Keeps<Purchases>(), game.Get<Products>());
            bought.today[products.OfKind(Product.Gold)[0].id] = 1;
            bought.cards[products.OfKind(Product.Card)[0].id] = game.Get<Calendar>().Today.DayNumber + 9;
        });
    }
}
