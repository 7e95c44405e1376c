using Harbour.ready;

namespace Tests.tour;

public sealed class ShopTour
{
    [Fact]
    public void A_trader_shops_pays_at_the_pretend_store_and_takes_his_gifts()
    {
        using var tour = Tour.As(Ready.Trader, "shop", clock: "2026-05-11T09:00:00", hasBought: false);
        tour.Taps("客服").Taps("礼包").Taps("entry/input").Types("fairwind").Taps("兑换礼包").Taps("兑换礼包").Sees("该领奖码有误或已使用").Presses("Escape");

        tour.Taps("商城").Taps("道具商店").Taps("content/row0").Taps("page/nextBtn").Taps("page/nextBtn").Taps("info/btn").Sees("每日限购:17")
            .Taps("随机商店").Taps("content/row0").Taps("info/btn").Sees("已购").Taps("refreshBtn").Taps("确定").SeesNoMore("已购");

        tour.Taps("获得金币").Taps("row1/btn").Taps("继续充值").Taps("ways/btnWx").Sees("不会收取任何真实费用").Taps("取消")
            .Taps("row1/btn").Taps("继续充值").Taps("ways/btnWx").Taps("确认支付").Sees("VIP2 特权").Taps("vip/btn").Sees("已领取")
            .Taps("超值月卡").Taps("row0/btn").Taps("继续充值").Taps("ways/btnWx").Taps("确认支付").Sees("VIP2 特权").Presses("Escape")
            .Taps("首充").Taps("btn0");

        tour.Taps("福利").Taps("level/btn").Taps("leftBtn").Taps("newbee/btn").Taps("继续充值").Taps("ways/btnWx").Taps("确认支付")
            .Taps("前往领取").Sees("大礼包奖励").Presses("Escape")
            .Taps("actBtn").Taps("签到奖励").Taps("领取").Presses("Escape")
            .Taps("攻略").Taps("升贸易等级").Taps("row2/go").Sees("等级大礼包");

        tour.ComesBack("2026-05-12T09:00:00").Taps("btnStart").Arrives()
            .Taps("福利").Taps("vip/btn").Sees("VIP2 特权").Presses("Escape").Taps("邮件").Taps("每日返利").Sees("剩余29天");
    }
}

public sealed class CaribMallTour
{
    [Fact]
    public void A_veteran_spends_glory_and_pearls()
    {
        using var tour = Tour.As(Ready.Veteran, "caribmall", at: "哈瓦那");
        tour.Taps("商城").Taps("content/row0").Taps("info/btn").Sees("每日限购:2").Taps("珍珠商店").Taps("content/row0").Taps("info/btn").Sees("每日限购:19");
    }
}
