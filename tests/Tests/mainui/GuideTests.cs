using System.Numerics;
using Client.boot;
using Client.boot.guide;
using Client.data;
using Client.framework;
using Client.framework.gui;
using Engine.input;
using Engine.layouts;
using Engine.ui;
using Engine.view;
using Harbour.assets;
using Harbour.ready;
using Protocol;
using Protocol.codes;
using Tests.voyage;

namespace Tests.mainui;

public sealed class GuideTests : VoyageTest
{
    private const int Market = 101, Buy = 102, Sell = 103, Card = 105;

    private static int? Pointed => Core.dialog!.Pointed?.btnId;
    private static int? Line => Core.dialog!.dialog?.id;

    private static Voyage AtTheArrow()
    {
        var game = Voyage.As(Ready.Newcomer, guided: true).Sees("醒醒").Plays(1);
        while (Pointed is null) game.FollowsTheGuide();
        return game;
    }

    /// <summary>Lines that let touches pass, by their numbers from 1.</summary>
    /// <param name="btn">What the arrow shows. 0: there is none.</param>
    private static void SaysInPassing(int lines, int btn = 0)
    {
        List<int> ids = [.. Enumerable.Range(1, lines)];
        DialogData.InitData([.. ids.Select(id => new protobufdata.Param.Dialog { id = id, resid = "0", btn = btn, mode = btn == 0 ? DialogBlocker.Passes : DialogBlocker.Reminds })], [new() { type = 3, data = ids }], [.. DialogData.btn]);
        Proxies.dialog.TouchEvent(3);
    }

    [Fact]
    public void Every_button_that_a_line_points_at_is_marked_in_a_layout()
    {
        Voyage.As(Ready.Newcomer);
        var marked = new HashSet<int> { 0 };
        Layouts.MarkForGuide = (_, id) => marked.Add(id);
        foreach (var layout in Layouts.Names) Layouts.Check(layout);
        Assert.Empty(DialogData.dialog.Select(static line => line.btn).Except(marked));
    }

    [Fact]
    public void Only_the_button_under_the_arrow_goes_on_wherever_the_window_has_put_it()
    {
        var game = AtTheArrow();
        game.TapsAt(Voyage.PixelOf(Client.mainui.MainUI.instance!.top.Find("sysBtn")!));
        Assert.Equal((Market, null), (Pointed, Panel.Front));

        // The back key's question lies above the guide.
        game.Presses(Key.Back).Sees("确定退出游戏").Taps("cancelBtn").SeesNoMore("确定退出游戏");
        Assert.Equal(Market, Pointed);

        Screen.Resize(1024, 900);
        game.Plays(Voyage.Moment).TapsAt(Voyage.PixelOf(Core.dialog!.Find("ring"))).Sees("城市货物");
        Assert.Equal(Buy, Pointed);

        game.FollowsTheGuide().Plays(1);
        Assert.Equal(DialogBtn.Close, Pointed);
        game.FollowsTheGuide();
        Assert.Equal(Card, Pointed);

        // Without the market the same line needs no close button.
        game.LogsInAgain().Plays(1);
        Assert.Equal(Card, Pointed);
    }

    [Fact]
    public void The_card_leads_where_Tom_waits_for_the_player()
    {
        var game = AtTheArrow();
        game.TapsAt(Voyage.PixelOf(Voyage.Guided(Card)!.Object)).Sees("城市货物").Plays(Voyage.Moment);
        Assert.Equal(Buy, Pointed);
    }

    [Fact]
    public void The_arrow_shows_what_Tom_speaks_of_and_not_its_neighbour()
    {
        const int toTheCog = 8, toTheForge = 9, shipCard = 6501, captainCard = 6601, prow = 101, cannon = 201, firstPiece = 123, plusSign = 143;
        var game = Voyage.As(Ready.Newcomer, guided: true, prepare: static captain =>
        {
            captain.State.mainTask = new() { id = toTheCog, status = TaskStage.Running };
            captain.Grant(Award.Item(shipCard, 3) + Award.Item(captainCard, 3) + Award.Item(prow, 1) + Award.Item(cannon, 1) + new Award { Silver = 5000 });
            captain.Fleet.Launch(1);
        }).Sees("醒醒").LogsInAgain();
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_12, toTheCog, TaskStage.Running);
        Proxies.menu.ShowDepot();
        game.Until("the arrow is in the depot", static () => Pointed is not null && Panel.Front is not null);
        Proxies.menu.ShowCaptainExpUp();
        game.Sees("使用经验卡").Plays(1);
        Assert.Null(Pointed);
        Proxies.menu.ShowShipLvUp();
        game.Plays(1);
        Assert.Equal(plusSign, Pointed);

        game.AtHarbour(static captain => captain.State.mainTask = new() { id = toTheForge, status = TaskStage.Running }).LogsInAgain();
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_12, toTheForge, TaskStage.Running);
        Proxies.menu.ShowStrengthen();
        game.Until("the arrow is in the forge", static () => Pointed == firstPiece).FollowsTheGuide().Sees("生铁炮");
    }

    [Fact]
    public void A_double_click_turns_one_line_over()
    {
        var game = Voyage.As(Ready.Newcomer, guided: true).Sees("醒醒").Plays(1);
        var second = DialogData.GetDialog(Proxies.dialog.currDialogSet!.data)[1];
        game.TapsTwice("more");
        Assert.Equal(second, Core.dialog!.dialog);
    }

    [Fact]
    public void A_double_click_on_the_plus_sign_orders_no_more_boats_than_Tom_has_asked_for()
    {
        const int secondBoat = 6, more = 121;
        var game = Voyage.As(Ready.Newcomer, guided: true, prepare: static captain =>
            (captain.State.roleLevel, captain.State.money, captain.State.mainTask) = (5, 5000, new() { id = secondBoat, status = TaskStage.Running })).Sees("醒醒").LogsInAgain();
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_10, secondBoat - 1);
        while (Pointed != more) game.FollowsTheGuide().Plays(.5);
        game.TapsTwice("nextBtn");
        Assert.Equal("2", game.Reads("makeNumTxt"));
    }

    [Fact]
    public void A_talk_is_told_again_to_who_has_quit_before_its_end()
    {
        var game = Voyage.As(Ready.Newcomer, guided: true).Sees("醒醒").Plays(1).FollowsTheGuide().LogsInAgain().Sees("醒醒");

        // After a voyage its booty comes first, and Tom doesn't point past it.
        game.AtHarbour(static captain =>
        {
            captain.State.mainTask = new() { id = 11, status = TaskStage.Done };
            captain.State.rawTreasure.Add(new() { id = 1, itemsn = 2101, count = 1 });
        }).LogsInAgain(closesWindows: false).Sees("副本结算").Plays(1);
        Assert.False(game.IsSpokenTo);
        game.Taps("一键拾取").Sees("钟上刻着字").LogsInAgain().Sees("钟上刻着字");
        while (!game.Shows("汤要趁热")) game.FollowsTheGuide().Plays(.5);
        game.LogsInAgain().Sees("汤要趁热");
    }

    [Fact]
    public void A_save_in_the_middle_of_the_story_opens_with_the_reason_for_its_step_and_with_nothing_older()
    {
        const int toTheBank = 223;
        var game = Voyage.As(Ready.Trader, guided: true, prepare: static captain => captain.State.mainTask = new() { id = toTheBank, status = TaskStage.Running });
        game.Sees("菜谱").FollowsTheGuide().Plays(1);
        Assert.False(game.IsSpokenTo);
        game.LogsInAgain().Plays(1);
        Assert.False(game.IsSpokenTo);
    }

    [Fact]
    public void The_booty_can_be_sent_home_while_Tom_speaks_of_taking_it()
    {
        const int booty = 135;
        var game = Voyage.As(Ready.Newcomer, guided: true).Sees("醒醒").Plays(1).AtHarbour(static captain =>
        {
            captain.State.mainTask = new() { id = 11, status = TaskStage.Done };
            foreach (var piece in Enumerable.Range(1, 4)) captain.State.rawTreasure.Add(new() { id = piece, itemsn = 2100 + piece, count = 1 });
        }).LogsInAgain(closesWindows: false).Sees("副本结算").Plays(1);
        Proxies.dialog.currDialogSet = new() { data = [booty] };
        Proxies.dialog.TouchSave();
        game.Sees("箱子开着").Plays(1).TapsAt(Voyage.PixelOf(Panel.Front!.Find("btn1")!)).Sees("将上方所有道具");
    }

    [Fact]
    public void Nobody_is_sent_away_from_their_booty()
    {
        var game = Voyage.As(Ready.Trader, guided: true).AtHarbour(static captain => captain.State.rawTreasure.Add(new() { id = 1, itemsn = 2101, count = 1 }))
            .LogsInAgain(closesWindows: false).Sees("副本结算");
        SaysInPassing(lines: 1, btn: Card);
        Assert.False(game.Plays(1).IsSpokenTo);
        game.Taps("一键拾取").Plays(1);
        Assert.Equal(DialogBtn.Close, Pointed);   // of the voyage's summary, where nothing gets lost
    }

    [Fact]
    public void A_line_that_waits_for_its_button_holds_neither_taps_nor_the_back_key()
    {
        var game = AtTheArrow();
        Core.dialog!.Next();
        game.Taps("taskBtn").Sees("立即前往").Presses(Key.Back).SeesNoMore("立即前往");
        Assert.False(game.IsSpokenTo || game.Shows("确定退出游戏"));
        game.Taps("btn1").Sees("头一样货");
    }

    [Fact]
    public void Of_a_button_that_the_player_has_used_he_only_speaks_until_they_stand_about()
    {
        const int hiring = 4, pub = 8, letters = 13;
        var game = Voyage.As(Ready.Newcomer, guided: true).Sees("醒醒").Plays(1);
        game.AtHarbour(static captain => captain.State.mainTask = new() { id = hiring, status = TaskStage.Running }).LogsInAgain();
        while (Pointed != pub) game.FollowsTheGuide();
        game.FollowsTheGuide().Sees("手上有茧");

        // Who taps the words has read them, and a tap elsewhere reaches the game.
        game.LogsInAgain().Sees("捂腰").FollowsTheGuide().SeesNoMore("捂腰");
        Assert.Null(Panel.Front);
        game.LogsInAgain().Sees("捂腰").Plays(1);
        Assert.Null(Pointed);
        game.TapsAt(Voyage.PixelOf(Voyage.Guided(letters)!.Object)).SeesNoMore("捂腰").Until("the letters are open", static () => Panel.Front is { uiName: "mail" }).Taps("closeBtn");

        // The arrow that comes then reminds, and holds nobody either.
        game.Until("the arrow shows the pub", static () => Pointed == pub, within: 12);
        game.TapsAt(Voyage.PixelOf(Voyage.Guided(letters)!.Object)).SeesNoMore("捂腰").Until("the letters are open", static () => Panel.Front is { uiName: "mail" });
    }

    [Fact]
    public void He_looks_at_the_cargo_before_he_sends_anybody_to_buy()
    {
        const int twoTrades = 7, ale = 15;
        var game = Voyage.As(Ready.Trader, at: "伦敦", guided: true, prepare: static captain =>
        {
            captain.State.mainTask = new() { id = twoTrades, status = TaskStage.Running };
            captain.Fleet.Queue[0].cargo = new() { goodsid = ale, num = 10 };
        });
        game.Until("the arrow shows the card", static () => Pointed == Card, within: 25).FollowsTheGuide().Until("the arrow is in the market", static () => Pointed is not null && Panel.Front is not null);
        Assert.Equal(Sell, Pointed);
    }

    [Theory]
    [InlineData("不来梅", null)]
    [InlineData("伦敦", Sell)]
    public void He_speaks_of_selling_only_where_somebody_buys(string port, int? shown)
    {
        const int ale = 15, tapSell = 167;
        var game = Voyage.As(Ready.Trader, port, guided: true, prepare: static captain => captain.Fleet.Queue[0].cargo = new() { goodsid = ale, num = 10 }).Taps("交易所");
        Proxies.dialog.currDialogSet = new() { data = [tapSell] };
        Proxies.dialog.TouchSave();
        game.Plays(1);
        Assert.Equal((shown, shown is not null), (Pointed, game.IsSpokenTo));
    }

    [Fact]
    public void Who_has_asked_where_to_sell_is_still_shown_how()
    {
        const int firstSale = 3, ale = 15;
        var game = Voyage.As(Ready.Newcomer, guided: true, prepare: static captain =>
        {
            captain.State.mainTask = new() { id = firstSale, status = TaskStage.Running };
            captain.Fleet.Queue[0].cargo = new() { goodsid = ale, num = 10 };
        }).Sees("醒醒").LogsInAgain();
        while (game.IsSpokenTo) game.FollowsTheGuide().Plays(.5);
        game.Taps("交易所").Taps("sellBtn").Plays(1);
        Assert.False(Practice.Knows(Sell));
    }

    [Fact]
    public void A_captain_greets_the_ship_once_and_holds_no_tap()
    {
        var game = Voyage.As(Ready.Veteran, guided: true).Taps("舰队");
        void TakesTheHelm() => game.Taps("全部卸下").Taps("搭载船长").Chooses(Proxies.captain.captainlist.Single(static it => it.id == 102));
        TakesTheHelm();
        game.Sees("汤在锅里").Plays(1).TapsAt(Voyage.PixelOf(Panel.Front!.Find("bg/closeBtn"))).SeesNoMore("汤在锅里").SeesNoMore("自动搭载");
        TakesTheHelm();
        Assert.False(game.Plays(1).IsSpokenTo);
    }

    [Fact]
    public void The_way_out_lies_open_when_the_back_key_interrupts_a_captain()
    {
        const int hilda = 102;
        var game = Voyage.As(Ready.Veteran, guided: true).Taps("chatBtn").Sees("发送");
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_6, hilda);
        game.Sees("汤可以盛了").Presses(Key.Back).Sees("退出游戏").SeesNoMore("汤可以盛了").Taps("确定").SeesNoMore("退出游戏").Sees("发送");
    }

    [Fact]
    public void Tom_has_a_word_for_the_first_skill_whoever_learns_it_and_holds_no_tap()
    {
        const int ShieldBook = 3110;
        var game = Voyage.As(Ready.Trader, guided: true, prepare: static captain => captain.Grant(Award.Item(ShieldBook, 3)));
        void Learns(int place) => game.Taps("船长").Chooses(Proxies.captain.captainlist[place]).Taps("副船长技能").Taps("icons/0").Taps("captainskillstudy/btn");
        Learns(1);
        game.Sees("书里的浪不湿脚").Plays(3).TapsAt(Voyage.PixelOf(Panel.Front!.Find("starBtn")!)).Sees("汤锅").Sees("提升").Plays(1);
        while (Panel.Front is { } window) game.TapsAt(Voyage.PixelOf(window.Find("bg/closeBtn")));
        Learns(2);
        Assert.False(game.IsSpokenTo);
    }

    [Fact]
    public void A_passing_word_does_not_lie_over_a_whole_voyage()
    {
        var game = Voyage.As(Ready.Trader, guided: true);
        Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_12, TaskType.TYPE_5);
        game.Sees("舱都满着").Hurries(8, frame: 1 / 144.0);   // a fast screen doesn't shorten it
        Assert.True(game.IsSpokenTo);
        game.Until("it has passed", () => !game.IsSpokenTo, within: 4);
    }

    [Fact]
    public void A_passing_word_fades_and_takes_the_click_that_was_meant_for_it_until_it_is_gone()
    {
        var game = Voyage.As(Ready.Trader, guided: true).PutsToSea();
        SaysInPassing(lines: 1);
        game.Hurries(9.5);
        Assert.InRange(Core.dialog!.Object.Get<FadeGroup>()!.Opacity, .1f, .4f);
        game.TapsAt(Voyage.PixelOf(Core.dialog.Find("intro")));
        Assert.Equal((false, null), (game.IsSpokenTo, Proxies.map.targetPoint));
    }

    [Fact]
    public void For_goods_of_another_port_he_shows_the_card_and_not_the_market()
    {
        var game = Voyage.As(Ready.Newcomer, at: "伦敦", guided: true).Sees("在不来梅的交易所买入麦酒");
        while (game.IsSpokenTo && Pointed is null) game.FollowsTheGuide().Plays(1);
        game.Until("the arrow comes", static () => Pointed is not null, within: 12).Plays(Voyage.Moment);
        Assert.Equal(Card, Pointed);
        game.FollowsTheGuide().Sees("目的地:不来梅");
    }

    [Fact]
    public void Any_touch_turns_one_passing_line_over_and_still_does_its_own_thing()
    {
        var game = Voyage.As(Ready.Veteran, guided: true).Taps("舰队").Taps("全部卸下").Taps("搭载船长").Plays(1);
        var list = Panel.Front!.Find("captain").Get<ScrollView>()!;
        var (row, ground) = (Voyage.PixelOf(list.Content.Owner.Children[2]), Voyage.PixelOf(Panel.Front.Find("bg")));
        int Boarded() => game.Asked.Count(static it => it.cmd == CMD.Equip);
        SaysInPassing(lines: 6);
        game.Plays(1);

        Touches.Down(Touches.Mouse, row);
        for (var way = 0; way <= 100; way += 20)
        {
            game.Plays(.1);
            Touches.Move(Touches.Mouse, row + new Vector2(0, way));
        }
        Touches.Up(Touches.Mouse, row + new Vector2(0, 100));
        game.Plays(1);
        Assert.Equal((2, true, 0), (Line, list.Offset.Y > 0, Boarded()));

        for (var i = 0; i < 3; i++)
        {
            Pointer.Scroll(new Vector2(0, 1));
            game.Plays(.1);
        }
        game.Plays(1);
        Assert.Equal((3, 0), (Line, list.Offset.Y));

        game.TapsAt(ground).TapsAt(ground).Plays(1);
        Assert.Equal(4, Line);
        game.TapsAt(row).Plays(1);
        Assert.Equal((5, 1), (Line, Boarded()));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(Card)]
    public void The_first_tap_on_the_water_sails_there_while_Tom_speaks(int shown)
    {
        var game = Voyage.As(Ready.Trader, guided: true).PutsToSea();
        SaysInPassing(lines: 1, btn: shown);
        game.Plays(1).TapsCell(78, 74).Sees("目的地:北欧(78:74)");
        Assert.Null(Line);
    }

    [Fact]
    public void The_arrow_that_reminds_stays_for_whoever_clicks_twice_or_looks_around()
    {
        var game = Voyage.As(Ready.Trader, guided: true).Taps("交易所");
        SaysInPassing(lines: 1, btn: Card);
        game.Plays(1).TapsTwice("closeBtn").Plays(1);
        Pointer.Scroll(new Vector2(0, 1));
        game.Plays(1);
        Assert.Equal((Card, null), (Pointed, Panel.Front));
    }

    [Fact]
    public void No_touch_turns_a_passing_line_over_that_nobody_can_have_read()
    {
        var game = Voyage.As(Ready.Trader, guided: true);
        var water = new Vector2(960, 540);
        Touches.Down(Touches.Mouse, water);
        game.Plays(1);
        SaysInPassing(lines: 3);
        game.Plays(1);
        Touches.Up(Touches.Mouse, water);
        for (var quick = 0; quick < 9; quick++) game.TapsAt(water);
        Assert.Equal(1, Line);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(144)]
    public void He_comes_back_after_ten_seconds_but_not_while_somebody_looks_around(int framesInSecond)
    {
        var game = Voyage.As(Ready.Newcomer, guided: true).Sees("醒醒").LogsInAgain();
        Core.dialog!.Close();
        void Moves(float way, double seconds)
        {
            for (var i = 0; i < seconds; i++)
            {
                Touches.Move(Touches.Mouse, new Vector2(960 + i % 2 * way, 540));
                game.Hurries(1, 1.0 / framesInSecond);
            }
        }
        Moves(200, seconds: 15);
        Moves(5, seconds: 8);   // a hand that rests trembles
        Assert.False(game.IsSpokenTo);
        Moves(5, seconds: 4);
        Assert.True(game.IsSpokenTo);
    }

    [Fact]
    public void A_zone_lets_only_its_own_taps_through_and_a_passing_line_all()
    {
        var game = Voyage.As(Ready.Trader, guided: true);
        var settings = Voyage.PixelOf(game.Element("sysBtn"));
        DialogData.InitData(
            [new() { id = 1, resid = "0", mode = 3, hit_pos = [settings.X - 960, settings.Y - 540], hit_size = [80, 80] }, new() { id = 2, resid = "0", mode = 1 }],
            [new() { type = 8, captain = [7777] }, new() { type = 3, param = [5, 7], data = [1, 99, 2] }], [.. DialogData.btn]);
        Assert.Equal((true, false, false), (Proxies.dialog.TouchEvent(8), Proxies.dialog.TouchEvent(3, 7, 5), game.IsSpokenTo));

        Proxies.dialog.TouchEvent(3, 5, 7);
        game.TapsAt(new Vector2(960, 540));
        Assert.Equal(1, Core.dialog!.dialog!.id);
        game.TapsAt(settings).Sees("重新登录").Plays(1).TapsAt(Voyage.PixelOf(Panel.Front!.Find("bg/closeBtn"))).SeesNoMore("重新登录");
        Assert.False(game.IsSpokenTo);
    }
}
