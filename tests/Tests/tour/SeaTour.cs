using Harbour.ready;

namespace Tests.tour;

/// <summary>From Bremen to Copenhagen, and home at once.</summary>
public sealed class SeaTour
{
    [Fact]
    public void A_trader_sails_to_Copenhagen()
    {
        using var tour = Tour.As(Ready.Trader, "sea", at: "不来梅");
        tour.Taps("出港").Sees("前往西欧").TapsBeside("player_leader/shipIntro/face/plate/txt", right: 480, down: 200).Sees("目的地").TurnsWheel(-12);
        tour.Taps("watchBtn").Sees("附近船只").Presses("Escape");
        tour.Taps("snumBtn").Sees("每小时恢复").Taps("购买").Presses("Escape");
        tour.Taps("地图").Taps("items/city4").Sees("預計航行時間").Taps("航行前往").Sees("目的地:哥本哈根").Looks("under sail");
        tour.Taps("地图").Looks("the fleet on the chart").Presses("Escape").PutsAwayUntil("交易所").Sees("哥本哈根");
        tour.Taps("地图").Taps("items/city2").Taps("立即到达").SeesNoMore("哥本哈根").Sees("不来梅");
    }
}
