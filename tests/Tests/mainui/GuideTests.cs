using System.Numerics;
using Client.boot;
using Client.boot.guide;
using Client.boot.loading;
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
using Tests.voyage;

namespace Tests.mainui;

public sealed class GuideTests : VoyageTest
{
    private const int Market = 101, Card = 105;

    private static int? Pointed => Voyage.Pointed?.btnId;
    private static int? Line => Core.dialog!.dialog?.id;

    private static Voyage AtTheArrow()
    {
        var game = Voyage.As(Ready.Newcomer, guided: true).Sees("醒醒");
        while (Pointed is null) game.FollowsTheGuide();
        return game;
    }

    /// <summary>Lines that let touches through, by their numbers from 1.</summary>
    private static void SaysInPassing(int lines)
    {
        List<int> ids = [.. Enumerable.Range(1, lines)];
        DialogData.InitData([.. ids.Select(static id => new protobufdata.Param.Dialog { id = id, resid = "0", mode = DialogBlocker.Passes })], [new() { type = 3, data = ids }], [.. DialogData.btn]);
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
    public void A_double_click_turns_one_line_of_the_story_and_quick_hands_get_on()
    {
        var game = Voyage.As(Ready.Newcomer, guided: true).Sees("醒醒").Plays(1).TapsTwice("intro/plate").Plays(1);
        Assert.Equal(102, Line);
        game.Hammers("intro/plate");
        Assert.Equal(Market, Pointed);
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
        game.Plays(Voyage.Moment).TapsAt(Voyage.PixelOf(Core.dialog!.Find("ring"))).Sees("城市货物").Sees("头一样货");
    }

    [Fact]
    public void A_line_whose_button_is_covered_waits_unseen_and_holds_neither_taps_nor_the_back_key()
    {
        var game = AtTheArrow().FollowsTheGuide().Taps("btnG/0").Sees("装好了").FollowsTheGuide().Plays(1);
        Assert.False(game.IsSpokenTo);
        game.Presses(Key.Back).SeesNoMore("城市货物").Sees("专发赏钱");
        Assert.Equal(Card, Pointed);
    }

    [Fact]
    public void Nobody_speaks_over_the_loading_screen()
    {
        var game = Voyage.As(Ready.Newcomer, guided: true);
        game.BeforeEachFrame = () => Assert.False(MainLoading.IsInSight && Core.dialog?.Object.Active == true);
        game.LogsInAgain().Plays(1);
    }

    [Fact]
    public void A_captain_greets_the_ship_each_time_and_holds_no_tap()
    {
        var game = Voyage.As(Ready.Veteran, guided: true).Taps("舰队");
        for (var times = 0; times < 2; times++)
        {
            game.Taps("全部卸下").Taps("搭载船长").Chooses(Proxies.captain.captainlist.Single(static it => it.id == 102));
            game.Sees("汤在锅里").Plays(1).TapsAt(Voyage.PixelOf(Panel.Front!.Find("bg/closeBtn"))).SeesNoMore("汤在锅里").SeesNoMore("自动搭载");
        }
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
    public void Tom_has_a_word_for_what_the_players_own_captain_learns()
    {
        const int ShieldBook = 3110;
        var game = Voyage.As(Ready.Trader, guided: true, prepare: static captain => captain.Grant(Award.Item(ShieldBook, 3)));
        game.Taps("船长").Chooses(Proxies.captain.captainlist[0]).Taps("副船长技能").Taps("icons/0").Taps("captainskillstudy/btn").Sees("书里的浪不湿脚");
    }

    [Fact]
    public void Any_tap_turns_one_passing_line_over_and_still_does_its_own_thing()
    {
        var game = Voyage.As(Ready.Veteran, guided: true).Taps("舰队").Taps("全部卸下").Taps("搭载船长").Plays(1);
        var list = Panel.Front!.Find("captain").Get<ScrollView>()!;
        var (row, ground) = (Voyage.PixelOf(list.Content.Owner.Children[2]), Voyage.PixelOf(Panel.Front.Find("bg")));
        int Boarded() => game.Asked.Count(static it => it.cmd == CMD.Equip);
        SaysInPassing(lines: 4);
        game.Plays(1);

        // A finger that moves the list, and the wheel, leave the line where it is.
        Touches.Down(Touches.Mouse, row);
        for (var way = 0; way <= 100; way += 20)
        {
            game.Plays(.1);
            Touches.Move(Touches.Mouse, row + new Vector2(0, way));
        }
        Touches.Up(Touches.Mouse, row + new Vector2(0, 100));
        game.Plays(1);
        Assert.Equal((1, true, 0), (Line, list.Offset.Y > 0, Boarded()));
        for (var i = 0; i < 3; i++)
        {
            Pointer.Scroll(new Vector2(0, 1));
            game.Plays(.1);
        }
        game.Plays(1);
        Assert.Equal((1, 0), (Line, list.Offset.Y));

        game.TapsAt(ground).TapsAt(ground).Plays(1);   // the second of two clicks has read nothing
        Assert.Equal(2, Line);
        game.TapsAt(row).Plays(1);
        Assert.Equal((3, 1), (Line, Boarded()));
    }

    [Fact]
    public void The_first_tap_on_the_water_sails_there_while_Tom_speaks()
    {
        var game = Voyage.As(Ready.Trader, guided: true).PutsToSea();
        SaysInPassing(lines: 1);
        game.Plays(1).TapsCell(78, 74).Sees("目的地:北欧(78:74)");
        Assert.Null(Line);
    }

    [Fact]
    public void A_touch_that_began_before_a_line_came_does_not_answer_it()
    {
        var game = Voyage.As(Ready.Trader, guided: true);
        var water = new Vector2(960, 540);
        Touches.Down(Touches.Mouse, water);
        game.Plays(1);
        SaysInPassing(lines: 3);
        game.Plays(1);
        Touches.Up(Touches.Mouse, water);
        game.Plays(1);
        Assert.Equal(1, Line);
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
