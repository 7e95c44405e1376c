using System.Numerics;
using Client.boot;
using Client.boot.plat;
using Client.boot.saves;
using Dravenholt.developing;
using Engine.input;
using Harbour.mail;
using Harbour.ready;
using Protocol;
using Tests.voyage;

namespace Tests.ui;

/// <summary>Many people click everything twice.</summary>
public sealed class SecondClickTests : VoyageTest
{
    [Fact]
    public void Two_clicks_buy_two_though_the_server_answers_in_between()
    {
        var game = Voyage.As(Ready.Veteran).Taps("交易所").TapsTwice("btnG/0").Plays(1).AgreesWithHarbour();
        Assert.Equal(2, game.Asked.Count(static it => it.cmd == CMD.ExBuy));
    }

    [Fact]
    public void The_next_question_waits_for_a_click_of_its_own()
    {
        var game = Voyage.As(Ready.Newcomer);
        AccountsFile.Write(new() { dReg = new() { accountPlat = PlatPlugins.GUEST_SIGN } });
        game.Taps("sysBtn").Taps("重新登录").TapsTwice("okBtn").Plays(1).Taps("仍然退出").Plays(2);
        Assert.Equal(SceneName.Signin, Proxies.scene.currScene);
    }

    [Fact]
    public void Silver_for_one_buys_one_and_the_second_click_hears_why() =>
        Voyage.As(Ready.Newcomer, prepare: static captain => captain.State.money = 130).Taps("交易所").TapsTwice("btnG/0").Sees("银币不够");

    [Theory]
    [InlineData("交易所", "btnG/0", CMD.ExBuy)]
    [InlineData("snumBtn", "snumAddPanel/btn", CMD.ExAddSnum)]
    public void Every_click_counts_while_the_button_stands_for_the_same(string way, string button, string asks) =>
        Assert.Equal(10, After(way, null).Hammers(button).Asked.Count(it => it.cmd == asks));

    /// <summary>The next captain, letter, title, find and opponent, the piece that was just taken out, and what would cost gold once more.</summary>
    [Theory]
    [InlineData("招募", "bgGroupLite/0/hireBtn", CMD.Hire)]
    [InlineData("招募", "hireUI/btn", CMD.RefreshPub)]
    [InlineData("mailBtn", "delBtn", CMD.DeleteMail)]
    [InlineData("舰队 变更装备 iconGroup1/0 iconGroup/0", "equipchange/btn", CMD.Equip)]
    [InlineData("船长 upBtn", "captainlvup/reloadBtn", CMD.CaptainDemote)]
    [InlineData("船长 upBtn captainlvup/s1", "captainlvup/upBtn", CMD.CaptainExcite)]
    [InlineData("商城 道具商店 content/row0", "info/btn", CMD.ShopBuy)]
    [InlineData("合成 获得卡片", "bagG/0/getBtn", CMD.OpenCardBag)]
    [InlineData("爵位", "caribTitle/btn", CMD.UpTitle, "哈瓦那")]
    [InlineData("寻宝", "goBtn", CMD.XunbaoGo, "哈瓦那")]
    [InlineData("交易所", "caribexchange/sellBtn", CMD.ExSellYY, "哈瓦那")]
    [InlineData("armyBtn", "army/refreshBtn", CMD.RefreshNpcArmy, "哈瓦那")]
    [InlineData("天梯", "tianti/refreshBtn", CMD.TiantiChange, "哈瓦那")]
    public void What_has_come_up_under_the_hand_is_spared(string way, string button, string asks, string? port = null) =>
        Assert.Single(After(way, port).Hammers(button).Asked, it => it.cmd == asks);

    [Fact]
    public void Who_double_clicks_to_fight_is_not_told_that_the_captain_is_busy()
    {
        var game = After("天梯", "哈瓦那");
        var at = Sight.Reach("fightBtn", out _)!.Value.At;
        for (var i = 0; i < 2; i++)
        {
            Touches.Down(Touches.Mouse, at);
            Touches.Up(Touches.Mouse, at);
            game.Hurries(.08, 1 / 60.0);
        }
        Assert.Single(game.Asked, static it => it.cmd == CMD.TiantiDare);
    }

    [Fact]
    public void Who_claims_all_letters_is_not_asked_at_once_whether_to_delete_them() =>
        Assert.False(Voyage.As(Ready.Newcomer).Taps("mailBtn").Plays(1).TapsTwice("btnDelAll").Plays(1).Shows("删除所有已读和已领取的邮件"));

    [Fact]
    public void A_second_click_beside_a_window_leaves_open_what_lay_below()
    {
        var beside = new Vector2(40, 500);
        After("舰队 变更装备 iconGroup1/0", null).TapsAt(beside).TapsAt(beside).Sees("变更装备");
    }

    /// <param name="way">Taps, with blanks between them.</param>
    private static Voyage After(string way, string? port)
    {
        var game = Voyage.As(Ready.Veteran, port, prepare: static captain => captain.Depot.Add(203));
        game.AtHarbour(captain =>
        {
            for (var i = 0; i < 2; i++) game.Get<Letters>().Send(captain, new Letter(20));
            captain.State.pubnum = 0;   // the pub's next guests cost gold
        });
        if (port is not null) game.LoadsWhatIsWanted();
        foreach (var step in way.Split(' ')) game.Taps(step);
        return game.Plays(1);
    }
}
