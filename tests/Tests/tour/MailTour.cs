using Harbour.ready;

namespace Tests.tour;

/// <summary>The chat, letters, announcements and private messages.</summary>
public sealed class MailTour
{
    [Fact]
    public void A_newcomer_is_welcomed_and_takes_the_gift()
    {
        using var tour = Tour.As(Ready.Newcomer, "gift", at: "伦敦");
        tour.Sees("欢迎来到").ListensToTom().Presses("Escape");
        tour.Taps("chatBtn").Sees("才能聊天");
        tour.Taps("mailBtn").Sees("送上一份大礼").Sees("批量领取").Taps("okBtn").Sees("(已领取)").Sees("批量删除").Presses("Escape").Sees("船长经验卡");
    }

    [Fact]
    public void A_trader_follows_an_announcement()
    {
        using var tour = Tour.As(Ready.Trader, "talk");
        tour.ComesBack().Taps("btnStart").Sees("愿你一路顺风").Taps("出港之前先看行情").Taps("立即前往").Sees("贸易导航");
    }

    [Fact]
    public void A_trader_double_clicks_everything_and_writes_a_report_of_two_lines()
    {
        using var tour = Tour.As(Ready.Trader, "report");
        tour.TapsTwice("客服").TapsTwice("btnRepot").Sees("请输入您遇到的问题").TapsTwice("bao/input").Types("tea").Presses("Return").Types("rum");
        tour.Presses("Home").Types("old ").Sees("tea old rum").Presses("Up").Presses("End").Types("s").Sees("teas old rum");
        tour.Presses("ctrl+a").Looks("both lines are marked").Types("x").SeesNoMore("old rum").Presses("Escape").Presses("Escape").SeesNoMore("btnRepot");
    }

    [Fact]
    public void A_trader_talks_and_writes_to_a_name_met_at_sea()
    {
        using var tour = Tour.As(Ready.Trader, "whisper");
        var line = tour.Taps("chatBtn").Taps("input").Spells("起錨").Presses("Return").Reads("the own line", static text => text.EndsWith(":起錨"));
        var met = tour.Taps("body/closeBtn").Taps("出港").Reads("another fleet's name", text => text.Contains('·') && !text.Contains(':') && !line.Contains(text));
        tour.Taps("mailBtn").Taps("私信").Taps("inputTitle").Spells(met).Presses("Return");
        tour.Taps("inputBar").Types("Ahoy").Presses("Return").Sees(met + ": ");
    }
}
