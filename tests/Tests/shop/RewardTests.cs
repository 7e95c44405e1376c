using Client.boot;
using Client.boot.plat;
using Client.framework;
using Client.net;
using Client.shop.friends;
using Client.shop.pay;
using Engine.device;
using Engine.input;
using Engine.ui;
using Harbour.folk;
using Harbour.net;
using Harbour.ready;
using Harbour.shop.rewards;
using Protocol;
using Protocol.codes;
using StbImageSharp;
using Tests.voyage;

namespace Tests.shop;

public sealed class RewardTests : VoyageTest
{
    private static readonly TimeSpan Day = TimeSpan.FromDays(1);

    [Fact]
    public void Offers_open_at_the_log_in_only_for_those_who_have_bought_nothing()
    {
        var game = Voyage.AsCustomer().LogsInAgain(closesWindows: false).Sees("首充福利").Taps("closeBtn").Sees("等级大礼包").Taps("closeBtn").SeesNoMore("等级大礼包");
        game.AtHarbour(static captain => captain.State.rewardTask.Clear()).LogsInAgain(Day, closesWindows: false);
        game.Sees("首充福利").Presses(Key.Back).SeesNoMore("首充福利").Sees("新的悬赏");
        Assert.False(Voyage.As(Ready.Trader).LogsInAgain(closesWindows: false).Plays(2).Shows("等级大礼包"));
    }

    [Fact]
    public void A_pack_bought_in_port_leads_to_its_letter_and_is_off_sale()
    {
        var game = Voyage.AsCustomer().Taps("福利").Sees("次日登录免费送").Taps("leftBtn").Taps("newbee/btn").Taps("ways/btnWx").Taps("确认支付")
            .Taps("前往领取").Sees("大礼包奖励").Taps("closeBtn").Taps("福利").Taps("leftBtn").Sees("已购买");
        game.Taps("leftBtn").Sees("后结束").Plays(10.5).Sees("已购买");
        game.LogsInAgain();
        Assert.Null(Proxies.player.vo.fuliIapNewbie);
    }

    [Fact]
    public void The_offers_stand_still_under_the_chooser_and_take_turns_again_after_it() =>
        Voyage.AsCustomer().Taps("福利").Taps("leftBtn").Taps("newbee/btn").Plays(11).Taps("closeBtn").Sees("启航大礼包").Plays(10.5).Sees("次日登录免费送");

    [Fact]
    public void The_permanent_card_is_sold_once_and_the_next_day_brings_its_gold_and_the_vip_gift()
    {
        var game = Voyage.AsCustomer().Taps("福利").Taps("vip/btn").Sees("明日登录游戏即可领取");
        Assert.Equal(Status.ComeTomorrow, game.Asks(new up.GetFuliVip()).Status);
        game.Taps("rightBtn").Sees("4940VIP经验").Taps("立即购买").Taps("ways/btnWx").Taps("确认支付").Sees("(已购买)");
        Assert.False(game.CanTap("立即购买"));

        game.LogsInAgain(after: Day).Taps("福利").Taps("vip/btn").Sees("VIP5 特权").AgreesWithHarbour();
        Assert.Equal(140, game.LettersOf(4).Single().Award.Gold);
        Assert.Contains(game.LettersOf(13), static letter => letter.Award.Silver == 5000);
        Assert.Equal(Status.Claimed, game.Asks(new up.GetFuliVip()).Status);
    }

    [Fact]
    public void The_vip_gifts_button_is_plain_until_it_can_be_claimed()
    {
        var game = Voyage.AsCustomer().StaysUntil(0, 23.9).Taps("福利");
        string Button() => game.Sees("次日登录免费送", within: 60).Element("vip/btn").Get<Image>()!.Picture!.Name;
        Assert.Equal("kit/button-plain", Button());
        game.StaysUntil(1, .1);
        Assert.Equal("kit/button-main", Button());
    }

    [Fact]
    public void A_newcomer_hears_of_no_trades_to_the_next_level()
    {
        var game = Voyage.As(Ready.Newcomer);
        Proxies.menu.ShowFuli();
        game.Sees("完成主线任务可升级");
    }

    [Fact]
    public void Level_awards_are_claimed_in_order_up_to_the_captains_level()
    {
        var game = Voyage.As(Ready.Trader).Taps("福利");
        foreach (var level in (int[])[5, 10, 15, 20]) game.Until($"level {level} is next", () => game.Reads("level/t1").Contains($">{level}<")).Taps("level/btn");
        game.Sees("次贸易可升级").Taps("level/btn").Sees("升至25等级可领取").AgreesWithHarbour();
        Assert.Equal(Status.LevelTooLow, game.Asks(new up.LevelTaskSubmit()).Status);

        game.AtHarbour(static captain => (captain.State.roleLevel, captain.State.fuliLevelTask) = (100, new() { id = 20, status = TaskStage.Running }));
        Assert.Equal(TaskStage.Finished, game.Gets<down.LevelTaskSubmit>(new up.LevelTaskSubmit()).updateLevelTask!.status);
        Assert.Equal(Status.Claimed, game.Asks(new up.LevelTaskSubmit()).Status);
    }

    [Fact]
    public void One_day_of_the_sign_in_falls_due_for_each_day_with_a_log_in_and_the_eighth_begins_anew()
    {
        var game = Voyage.As(Ready.Trader);
        var silver = game.Silver;
        game.Taps("actBtn").Taps("签到奖励").Taps("领取").Plays(1).Taps("领取").Sees("无奖励").AgreesWithHarbour();
        Assert.Equal(silver + game.Get<Protocol.data.GameData>().sign[0].money, game.Silver);
        for (var day = 2; day <= 8; day++)
            Assert.Equal((day - 1) % 7 + 1, game.LogsInAgain(after: 3 * Day).Gets<down.SignAward>(new up.SignAward()).id);
    }

    [Fact]
    public void A_help_entry_jumps_to_its_window() =>
        Voyage.As(Ready.Trader).Taps("攻略").Taps("升贸易等级").Taps("row2/go").Sees("等级大礼包").Taps("closeBtn").Taps("攻略").Taps("VIP特权").Sees("VIP1 特权");

    [Fact]
    public void A_code_is_redeemed_once_whatever_its_case_and_the_last_one_puts_out_the_dot()
    {
        var game = Voyage.As(Ready.Trader).Taps("客服").Taps("礼包").Taps("兑换礼包").Sees("请输入兑换码");
        var gold = game.Gold;
        game.Types("input", "ahoy").Presses(Key.Enter).Taps("兑换礼包").Sees("该领奖码有误或已使用");
        Assert.Equal((gold + 50, true), (game.Gold, Proxies.player.vo.hintAwardCode));
        game.Types("input", "FairWind").Taps("兑换礼包").Types("input", "AMBER").Taps("兑换礼包").Sees("您已领取该礼包").AgreesWithHarbour();
        Assert.False(game.CanTap("input") || Proxies.player.vo.hintAwardCode);
    }

    [Fact]
    public void Whoever_enters_a_code_is_its_owners_friend()
    {
        var game = Voyage.As(Ready.Trader);
        var (host, code) = (game.RoleId, Proxies.player.vo.inviteCode);
        Assert.Matches("^[0-9]{8}$", code);
        Assert.Equal(Status.WrongInvitation, game.Asks(new up.FillInviteCode { code = code }).Status);

        game.LogsOut().LogsIn(game.Home.NewCaptain(Ready.Trader));
        Proxies.menu.ShowInvite();
        game.Taps("填邀请码").Types("input", "1").Presses(Key.Enter).Sees("邀请码无效").Types("input", code).Taps("确定").Plays(1).AgreesWithHarbour();
        Assert.True(Proxies.player.vo.inviteCodeFilled && !Core.IsWaiting());
        Assert.Equal(Status.InvitedBefore, game.Asks(new up.FillInviteCode { code = code }).Status);

        game.LogsOut().LogsIn(host).Until("the dot is lit", static () => Proxies.player.hint.invite);
        Proxies.menu.ShowInvite();
        game.Sees("1/3").Taps("row0/btn").Sees("已领取").AgreesWithHarbour();
        Assert.False(Proxies.player.hint.invite);
        Assert.Equal([107, 106], [game.Asks(new up.GetFriendGift { id = 1 }).Status, game.Asks(new up.GetFriendGift { id = 2 }).Status]);
    }

    [Fact]
    public void The_cover_waits_for_the_push_that_settles_a_code_and_ends_when_that_fails()
    {
        var game = Voyage.As(Ready.Trader);
        var code = game.Harbours(captain => Invitations.CodeOf(game.Get<CaptainDirectory>().Folk(captain.Realm)[0]));
        game.Faults.Next(CMD.FillInviteCode, Faults.Kind.Refused, Status.OK);
        Proxies.menu.ShowInvite();
        game.Taps("填邀请码").Types("input", code).Taps("确定");
        Assert.True(Core.IsWaiting());
        Model.conn.DispatchEvent(new RecvEvent(CMD.FillInviteCodeOK, new down.FillInviteCodeOK(), 155, 0));
        game.Sees("邀请码无效");
        Assert.False(Core.IsWaiting() || Proxies.player.vo.inviteCodeFilled);

        // A push may be lost with its link.
        game.Faults.Next(CMD.FillInviteCode, Faults.Kind.Refused, Status.OK);
        game.Taps("确定").Plays(11);
        Assert.False(Core.IsWaiting());
    }

    [Fact]
    public void One_share_a_day_brings_one_of_the_folk()
    {
        var game = Voyage.As(Ready.Trader);
        int FriendsAfterSharing()
        {
            game.Asks(new up.CompleteShare());
            return game.Gets<down.InviteUI>(new up.InviteUI()).awardlist2.Single(static it => it.id == 4).num;
        }
        Assert.Equal([1, 1], [FriendsAfterSharing(), FriendsAfterSharing()]);
        game.LogsInAgain(after: Day);
        Assert.Equal(2, FriendsAfterSharing());
    }

    [Fact]
    public void The_card_is_a_picture_named_by_a_plain_code_and_drawn_once()
    {
        Voyage.As(Ready.Newcomer);
        Assert.All(["", "../up", "a.b", new string('1', 33)], static code => Assert.Null(ShareCapture.GetSharePic(code)));
        var path = ShareCapture.GetSharePic("12345678")!;
        using (var file = File.OpenRead(path)) Assert.True(ImageInfo.FromStream(file) is { Width: 1080, Height: 1920 });
        Assert.Equal(Path.Combine(Device.Current.DataFolder, "12345678.jpg"), path);

        File.WriteAllText(path, "kept");
        Assert.Equal("kept", File.ReadAllText(ShareCapture.GetSharePic("12345678")!));
    }

    [Fact]
    public void The_choosers_total_follows_whole_steps()
    {
        var game = Voyage.As(Ready.Trader);
        Proxies.conf.plat = Proxies.conf.plat with { payPlugins = [PayPlugins.WX_PAY, PayPlugins.ALIPAY] };
        PayChooseCn.Show("gold60", "{0}元", 1234, 0, 5, canChangeNum: true);
        game.Sees("微信支付").Sees("支付宝支付").Element("slider").Get<Slider>()!.Value = 3.3f;
        game.Sees("37.02元");
    }
}
