using Harbour.ready;

namespace Tests.tour;

public sealed class ReadyTour
{
    [Fact]
    public void A_developer_begins_as_the_veteran_at_night_comes_back_by_day_and_is_warned_before_leaving()
    {
        using var tour = Tour.As(Ready.Veteran, "ready", at: "伦敦", clock: "2026-05-10T23:00:00");
        tour.Sees("伦敦").ComesBack(clock: "2026-05-11T12:00:00").Taps("btnStart").Arrives().Sees("伦敦");

        // Nothing else ties a guest to the captain.
        tour.Taps("sysBtn").Sees("設定").Taps("重新登入").Sees("退出游客帐号可能导致游戏进度丢失");
    }
}
