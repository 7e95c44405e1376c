using Harbour.ready;
using Protocol.codes;

namespace Tests.tour;

/// <summary>The week's activities, the timed ones and a new server's.</summary>
public sealed class ActivityTour
{
    private const string OddMonday = "2026-05-04T09:00:00", Tuesday = "2026-05-05T09:00:00", EvenMonday = "2026-05-11T09:00:00";

    [Fact]
    public void A_trader_reads_todays_three_and_enters_the_voyage()
    {
        using var tour = Tour.As(Ready.Trader, "week", clock: OddMonday);
        tour.Taps("mapBtn").Looks("the goods in demand").Presses("Escape");
        tour.Taps("actBtn").Taps("每周活动").Sees("黑帆莫甘1世").Taps("斋戒前的鱼市").Sees("倍利润");
        tour.Taps("海雾集市").Sees("首次进入免费").Taps("进入副本").Sees("快速完成");
    }

    /// <summary>The passage is sailed at its real speed, so this one takes two minutes.</summary>
    [Fact]
    public void A_veteran_hunts_the_boss_and_finds_the_bounty_in_the_mail()
    {
        using var tour = Tour.As(Ready.Veteran, "boss", at: "伦敦", camp: CampType.CAMP_W, clock: OddMonday);
        tour.Taps("mapBtn").Taps("items/city2").Taps("航行前往").Sees("黑帆莫甘1世").Taps("黑帆莫甘").Taps("攻击").SeesNoMore("赏金总额");
        tour.SailsUntil("赏金总额").SeesNoMore("100.00%").SailsUntil("交易所").Taps("actBtn").Taps("每周活动").Sees("黑帆莫甘1世");
        tour.ComesBack(Tuesday).Taps("btnStart").Arrives().Taps("mailBtn").Taps("公海BOSS赏金").Sees("总赏金");
    }

    [Fact]
    public void A_trader_claims_collects_and_is_ranked()
    {
        using var tour = Tour.As(Ready.Trader, "timed", clock: OddMonday);
        tour.Taps("limitBtn").Taps("每日登船礼").Taps("领取").Sees("(已领取)");
        tour.Taps("收藏家的清单").Taps("row0/btn").Sees("剩余:4").Taps("擂台争锋").Sees("当前第1名").Presses("Escape");
        tour.Taps("newBtn").Taps("领取").Sees("(已领取)").Taps("第一桶金").Sees("当前获利");
    }

    [Fact]
    public void A_trader_spends_until_a_tier_can_be_claimed()
    {
        using var tour = Tour.As(Ready.Trader, "tier", clock: EvenMonday);
        tour.Taps("snumBtn");   // a permit costs 5 gold, and the first tier 60
        for (var i = 0; i < 60 / 5; i++) tour.Taps("购买");
        tour.Presses("Escape").Taps("limitBtn").Taps("今日豪客").Sees("可领取").Taps("领取").Sees("已领取");
    }
}
