using System.Numerics;
using Client.boot;
using Client.data;
using Client.framework;
using Client.mainui;
using Client.mainui.buttons;
using Client.mainui.news;
using Client.mainui.tracker;
using Client.state.events;
using Engine.input;
using Engine.scene;
using Engine.ui;
using Engine.view;
using Gallery.mainui;
using Harbour.assets;
using Harbour.ready;
using Protocol.codes;
using Tests.voyage;

namespace Tests.mainui;

public sealed class MainScreenTests : VoyageTest
{
    private static MainUI Ui => MainUI.instance!;

    private const int Help = 24, Account = 23, Gifts = 25;

    private static IEnumerable<MainBtnItem> All => Ui.top.list.Concat(Ui.bottom.list);

    private static int[] Buttons => Numbers(static it => it.transform.Active);

    private static int[] FromTheStart => Numbers(static it => it.btnData is { dialog: 0, level: 1, btn: not Account });

    private static int[] Numbers(Func<MainBtnItem, bool> which) => [.. All.Where(which).Select(static it => it.btnData!.btn).Order()];

    [Fact]
    public void Buttons_come_with_their_line_or_their_level_and_keep_to_their_own_rules()
    {
        var game = Voyage.As(Ready.Newcomer, guided: true);
        Assert.Equal(FromTheStart, Buttons);

        Proxies.dialog.TouchEvent(10, 3);
        Assert.Equal([12], Buttons.Except(FromTheStart));
        game.FollowsTheGuide().Plays(1).FollowsTheGuide().LogsInAgain();
        Assert.Equal([8, 12], Buttons.Except(FromTheStart));

        // No guest and no network of friends: 23 and 30 stay away, though Tom has had his say.
        Proxies.dialog.TouchEvent(10, 14);
        while (game.IsSpokenTo) game.FollowsTheGuide();
        game.AtHarbour(static captain => captain.State.roleLevel = 12).LogsInAgain();
        Proxies.save.useHelp = false;
        Assert.Equal(Numbers(static it => it.btnData!.level <= 12).Except([Help, Account]), Buttons);
    }

    [Theory]
    [InlineData(OfferStage.NotYet, true)]
    [InlineData(OfferStage.Claimable, false)]
    public void The_gifts_button_comes_with_a_promise_for_tomorrow_unless_that_is_kept_already(int vip, bool isPromised)
    {
        var game = Voyage.As(Ready.Newcomer, prepare: captain => captain.State.fuliVip = vip);
        Proxies.player.UpdateLevel(DialogData.GetBtn(Gifts)!.level);
        Assert.Equal(isPromised, game.Plays(1).Shows("明日登录送VIP"));
    }

    [Fact]
    public void The_next_captain_sees_nothing_of_the_last_one()
    {
        var game = Voyage.As(Ready.Veteran, prepare: static captain => captain.State.timeTask = new() { status = TaskStage.Finished }).Taps("expandBtn").Plays(1);
        var face = Ui.info.GetChild<Image>("headMask/round/head/bust")!.Picture;
        Assert.False(game.CanTap("depotBtn") || game.CanTap("mainTimeAward/face"));
        Assert.Equal(Ui.bottom.Find("expandBtn")!.WorldPosition, Ui.GetDepotPos());

        var next = game.Home.NewCaptain(Ready.Newcomer, camp: CampType.CAMP_W);
        game.Home.With(next, static captain => captain.State.sex = SexType.MALE);
        game.LogsOut().LogsIn(next).Sees("现位于:伦敦").Sees("剩余0").Sees("西欧");
        Assert.Equal(FromTheStart, Buttons);
        Assert.NotSame(face, Ui.info.GetChild<Image>("headMask/round/head/bust")!.Picture);
        Assert.False(game.CanTap("task/day"));
        game.Taps("taskBtn").Sees("每天都有新任务");
    }

    [Fact]
    public void A_captain_may_leave_before_the_screen_was_ever_seen()
    {
        Voyage.As(Ready.Newcomer).Home.StartClient(null);
        Core.InitLogicUI();
        Proxies.player.Logout();
        Core.InitLogicUI();
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    [InlineData(1024, 768)]
    public void Everything_fits_and_leaves_the_port_and_the_chat_line_free(int width, int height)
    {
        var game = Voyage.As(Ready.Veteran, prepare: MainScreenPage.Everything).Taps("expandBtn").Plays(1);
        MainScreenPage.LightTheRest();
        Screen.Resize(width, height);
        game.Plays(1).Taps("expandBtn").Plays(1);

        var buttons = Ui.Object.GetBelow<Button>().Where(static it => it.Object.ActiveInTree).Select(static it => it.Object).ToList();
        Assert.Equal(All.Count(), Buttons.Length);
        var places = Scenes.Find("sceneCanvas")!.Children[^1];
        Assert.All([.. buttons, places.Find("btn1")!, places.Find("btn2")!, game.Element("chatBtn")], button =>
        {
            var area = button.Rect!.Area;
            foreach (var corner in (Vector2[])[new(area.X + 4, area.Y + 4), new(area.Right - 4, area.Top - 4)])
            {
                var pixel = Core.uiCamera.WorldToScreen(button.ToWorld(corner));
                Assert.True(pixel is { X: > 0, Y: > 0 } && pixel.X < width && pixel.Y < height, $"{button.Path} reaches out of the window.");
                var hit = Pointer.AllAt(pixel).Select(static it => it.GetAbove<Button>()?.Object).ToList();
                Assert.Contains(button, hit);
                Assert.DoesNotContain(hit, other => other != button && buttons.Contains(other!));
            }
        });
    }

    [Fact]
    public void The_bar_follows_purse_level_and_place_and_gives_way_to_a_battle()
    {
        var game = Voyage.As(Ready.Newcomer).AtHarbour(static captain =>
        {
            captain.Grant(new Award { Silver = 7501, BoughtGold = 7, Honor = 40 });
            captain.Tell(new down.MainTaskSubmit());
        });
        Proxies.player.UpdateAssets(game.LastTold<down.MainTaskSubmit>());
        game.Plays(Voyage.Moment);
        Assert.Equal(("10K", "2", .5f), (game.Reads("moneyTxt"), game.Reads("lvTxt"), Ui.info.GetChild<Bar>("honorBar")!.Value));

        game.PutsToSea().TapsCell(78, 82).Sees("点击这里进行任务").ComesToRest().Sees("现位于:北欧(78,82)");
        Proxies.fight.DispatchEvent(FightEvent.FIGHT_SHOW);
        game.SeesNoMore("现位于");
        Proxies.fight.DispatchEvent(FightEvent.FIGHT_CLOSE);
        game.Taps("task/main").SeesNoMore("点击这里进行任务").Moors("不来梅");
    }

    [Fact]
    public void Who_rises_in_port_is_shown_the_spyglass_until_the_place_changes()
    {
        var game = Voyage.As(Ready.Trader).AtHarbour(static captain =>
        {
            captain.Grant(new Award { Honor = LvData.GetHonorByLv(captain.State.roleLevel + 1) });
            captain.Tell(new down.MainTaskSubmit());
        });
        var level = game.Reads("lvTxt");
        Proxies.player.UpdateAssets(game.LastTold<down.MainTaskSubmit>());
        game.Plays(Voyage.Moment);
        Assert.NotEqual(level, game.Reads("lvTxt"));
        Assert.True(Ui.info.Find("watchBtn")!.Active);
        Proxies.map.DispatchEvent(MapEvent.POS_CHANGE);
        Assert.False(Ui.info.Find("watchBtn")!.Active);
    }

    [Fact]
    public void Announcements_slide_by_one_after_the_other()
    {
        var game = Voyage.As(Ready.Trader);
        foreach (var text in (string[])["first", "second"]) Proxies.notice.DispatchEvent(new NoticeEvent(NoticeEvent.NOTICE) { notice = text });
        Assert.False(game.Plays(6).Sees("first", within: 0).Shows("second"));
        game.Sees("second", within: 3).SeesNoMore("second");
    }

    [Fact]
    public void The_ticker_shows_who_has_traded_and_opens_the_war_to_all_but_newcomers()
    {
        var toast = new down.CampProfitToast { rolename = "<size=999>Mallory", campid = 2, profit = 70, profit1 = 500, profit2 = 501 };
        var game = Voyage.As(Ready.Newcomer).AtHarbour(captain => captain.TellAsItIs(toast)).Sees("西欧+70");
        Assert.Equal(("501", "500"), (game.Reads("camp1Txt"), game.Reads("camp2Txt")));
        Assert.Equal(Markup.Plain(toast.rolename), game.Reads("roleTxt"));
        game.SeesNoMore("西欧+70").AtHarbour(captain => captain.TellAsItIs(toast)).Sees("西欧+70");
        Assert.Single(Ui.Object.GetBelow<PlayerAni>());
        game.Taps("campProfit/bg").Sees("暂时不能查看贸易战");

        Voyage.As(Ready.Trader).Taps("campProfit/bg").Until("the trade war opens", static () => Client.framework.gui.Panel.Front is not null);
    }

    [Fact]
    public void A_captain_gives_a_hint_on_coming_into_port()
    {
        var game = Voyage.As(Ready.Trader).SailsTo("卑尔根").Taps("maintips/closeBtn");
        Assert.False(game.CanTap("maintips/closeBtn"));

        Proxies.goods.tipsBuyGoods = 60;
        Assert.Contains("倫敦", MainTips.GetTipsType(1, CampType.CAMP_N));
        Assert.Null(MainTips.GetTipsType(1, CampType.CAMP_N));
        Assert.Null(MainTips.GetTipsType(77, CampType.CAMP_N));
        Assert.Equal(["剩餘59:59", "剩餘1小時", "剩餘24小時", "剩餘1天"], new[] { 3599, 3600, 89999, 90000 }.Select(MainTimeAwardUI.GetTimeStr));
    }
}
