namespace Tests.tour;

/// <summary>The game played through. Each step is a line; add yours where a player would meet it.</summary>
public sealed class TourTests
{
    [Fact]
    public void A_visitor_looks_at_the_title_and_leaves()
    {
        using var tour = new Tour("visitor");
        tour.Sees("立即登入").Presses("Escape").SeesNoMore("立即登入");
        tour.Presses("Escape").Sees("退出").Taps("取消").SeesNoMore("退出");
        tour.Presses("Escape").Sees("退出").Presses("Return").Ends();
    }

    [Fact]
    public void A_new_player_makes_a_captain()
    {
        using var tour = new Tour("captain");
        tour.Taps("login/btn0").Taps("reg/aTxt").Types("isabel_vane");
        tour.Presses("Tab").Types("amber-1670").Presses("Tab").Types("amber-1670").Presses("Return");
        tour.Sees("isabel_vane").SeesNoMore("確認密碼").Taps("serverBtn").Sees("伺服器列表").Taps("白帆港").SeesNoMore("伺服器列表");
        tour.TapsTwice("btnStart").Sees("你的船長").Taps("camp1Btn").Taps("sexBtn1").Taps("rollBtn").Looks("a name has been rolled");
        tour.Taps("啟程").SeesNoMore("你的船長").Sees("不來梅").Looks("in port");

        tour.Sees("醒醒").Presses("Escape").Sees("退出").Presses("Return").Ends();
        tour.ComesBack().Sees("isabel_vane").Taps("btnStart").Sees("不來梅").Looks("in port again");

        // Who has interrupted old Tom reads on the story's card what to do.
        tour.Sees("在不來梅的交易所買入麥酒").Taps("btn1").Sees("城市貨物").Taps("btnG/0").Sees("裝好了").Presses("Escape").SeesNoMore("城市貨物").Taps("more").Sees("專發賞錢").Taps("ring");
        tour.Sees("自家的貨").Taps("more").Sees("扶好帽子").Taps("task/main").SailsUntil("現位於:倫敦");
    }

    [Fact]
    public void A_visitor_tries_what_windows_are_made_of()
    {
        using var tour = new Tour("toolkit", page: "sampleWindow");
        tour.HoldsUntil("iconG/0", "松脂").Taps("nextBtn").Sees("2/8");
        tour.Taps("buyBtn").Sees("120").Taps("btn0").SeesNoMore("120");
        tour.Presses("Escape").SeesNoMore("2/8");
    }
}
