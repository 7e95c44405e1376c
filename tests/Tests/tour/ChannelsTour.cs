using Gallery.harbour;
using Harbour;
using Harbour.folk;
using Harbour.ready;
using Harbour.shop.rewards;

namespace Tests.tour;

public sealed class ChannelsTour
{
    private const string Trader = "\"ready\": \"trader\", \"clock\": \"2026-05-04T10:00:00\",";

    private static Tour Begins(Tour tour) => tour.Taps("确认登录").Sees("演示账号").Taps("btnStart").Taps("啟程").Arrives();

    [Fact]
    public void A_player_signs_in_by_a_pretend_channel_and_is_found_again()
    {
        using var tour = new Tour("channel", developer: Trader);
        Begins(tour.Taps("platBtns/facebook").Taps("取消").Taps("platBtns/谷歌").Sees("不需要密码"));
        tour.ComesBack().Sees("谷歌演示账号").Taps("btnStart").Arrives();
    }

    [Fact]
    public void One_guest_binds_an_own_account_and_another_a_channel()
    {
        using var tour = Tour.As(Ready.Trader, "binding");
        tour.Taps("账号").Taps("platBtns/游客").Types("isabel").Presses("Tab").Types("amber").Presses("Tab").Types("amber").Presses("Return")
            .Sees("恭喜您完成账号绑定").Sees("绑定账号")
            .Taps("邮件").Sees("账号绑定奖励");

        tour.ComesBack().Taps("btnStatus").Taps("退出帐号").Taps("btnStart").Taps("platBtns/游客").Sees("guest-").Taps("btnStart").Taps("啟程").Arrives()
            .Taps("账号").Taps("platBtns/facebook").Taps("确认登录").Sees("恭喜您完成账号绑定");

        tour.ComesBack().Taps("btnStatus").Taps("退出帐号").Taps("btnStart")
            .Types("isabel").Presses("Tab").Types("amber").Presses("Return").Sees("登出").Taps("btnStart").Arrives();
    }

    [Fact]
    public void A_player_of_WeChat_buys_by_either_button_enters_a_code_and_shares_the_card()
    {
        using var home = new ReadyHarbour(new ManualTime());
        var code = home.Get<Turns>().Take(() => Invitations.CodeOf(home.Get<CaptainDirectory>().Folk(home.Realm.Id)[0]));

        using var tour = new Tour("wechat", developer: Trader + """ "channels": ["微信登录", "微信支付", "支付宝"], """);
        Begins(tour.Taps("platBtns/微信登录")).Taps("商城");
        foreach (var (pack, way) in new[] { ("row0/btn", "ways/btnWx"), ("row1/btn", "ways/btnAli") })
            tour.Taps("获得金币").Taps(pack).TapsBeside("slider", 85, 0).Taps(way).Sees("×3").Taps("确认支付").Sees("已达到此VIP等级");
        tour.Presses("Escape").Taps("邀请").Taps("填邀请码").Taps("input").Types(code).Taps("确定").SeesNoMore("确定")
            .Taps("邀请好友").Taps("wxBtn0").Sees("图片没有发给任何人");
    }

    [Fact]
    public void YiJie_asks_at_every_start_and_before_the_end()
    {
        using var tour = new Tour("yijie", developer: Trader + """ "channels": ["易接"], """);
        Begins(tour).ComesBack().Taps("确认登录").Taps("btnStart").Arrives()
            .Presses("Escape").Sees("演示退出界面").Taps("取消").Presses("Escape").Taps("okBtn").Ends();
    }
}
