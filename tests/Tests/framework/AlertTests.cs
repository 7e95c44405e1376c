using System.Numerics;
using Client.battle.hud;
using Client.framework;
using Client.framework.alerts;
using Client.framework.gui;
using Client.framework.touch;
using Engine.device;
using Engine.frames;
using Engine.input;
using Engine.view;

namespace Tests.framework;

public sealed class AlertTests : ClientTest
{
    private readonly List<string> answers = [];
    private Action Say(string answer) => () => answers.Add(answer);

    private static Panel Box(string name) => Panel.GetPanel(name)!;

    [Fact]
    public void An_alert_takes_an_answer_from_its_buttons_alone()
    {
        Alert.Show("启航吗?", Say("yes"), Say("no"));
        Play(.1);
        Assert.Equal(("启航吗?", "提示", "确定", "取消"), (Reads("Alert/txt"), Reads("Alert/titleTxt"), Reads("Alert/btnTxt"), Reads("Alert/cancelTxt")));
        TapAt(new Vector2(5, 5));
        Assert.True(Box("Alert").isLiving);
        Tap(Box("Alert").Find("okBtn"));
        Assert.Null(Reads("Alert/txt"));
        Alert.Show("启航吗?", Say("yes"), Say("no"));
        Play(.1);
        Tap(Box("Alert").Find("cancelBtn"));
        Assert.Equal(["yes", "no"], answers);
    }

    [Fact]
    public void The_back_key_says_no_and_goes_no_other_way()
    {
        Core.InitLogicUI();
        Alert.Show("付款?", Say("yes"), Say("no"));
        Play(.1);
        Press(Key.Back);
        Alert.Show("先绑定账号?", Say("bind"), Say("pay"), cancelLabel: "继续充值");
        Play(.1);
        Press(Key.Back);
        Assert.Equal(["no"], answers);
        Assert.Empty(Panel.GetLivePanels());
    }

    [Fact]
    public void An_answer_may_ask_the_next_question()
    {
        Alert.Show("一", () => Alert.Show("二", Say("done")));
        Play(.1);
        Tap(Box("Alert").Find("okBtn"));
        Assert.Equal("二", Reads("Alert/txt"));
        Tap(Box("Alert").Find("okBtn"));
        Assert.Equal(["done"], answers);
    }

    [Fact]
    public void A_double_click_answers_one_question()
    {
        Alert.Show("一", () => Alert.Show("二", Say("done")));
        Play(.1);
        var ok = PixelOf(Box("Alert").Find("okBtn"));
        Touch(ok);
        Play(.2);
        Touch(ok);
        Play(.2);
        Assert.Equal("二", Reads("Alert/txt"));
        Assert.Empty(answers);
    }

    [Fact]
    public void The_enter_key_pressed_quickly_again_and_again_answers_one_question()
    {
        Alert.Show("一", () => Alert.Show("二", Say("done")));
        Play(.1);
        for (var press = 0; press < 4; press++)
        {
            Press(Key.Enter);
            Play(.15);
        }
        Assert.Equal("二", Reads("Alert/txt"));
        Assert.Empty(answers);
        Play(.3);
        Press(Key.Enter);
        Assert.Equal(["done"], answers);
    }

    [Fact]
    public void The_enter_key_gives_the_main_answer_to_the_question_on_top_and_to_no_other()
    {
        Alert.Show("一", () => { answers.Add("one"); Alert.Show("二", Say("two")); });
        Play(.1);
        Press(Key.Enter);
        Assert.Equal(["one"], answers);
        Assert.Equal("二", Reads("Alert/txt"));
        AlertConfirm.Show("三", Say("three"));
        Play(.1);
        Press(Key.Enter);
        Press(Key.Enter);
        Assert.Equal(["one", "three"], answers);
    }

    [Fact]
    public void Asking_again_while_it_is_open_changes_text_and_action_together()
    {
        Alert.Show("旧", Say("old"));
        Play(.2);
        Alert.Show("新", Say("new"));
        Play(.1);
        Assert.Equal("新", Reads("Alert/txt"));
        Tap(Box("Alert").Find("okBtn"));
        Assert.Equal(["new"], answers);
    }

    [Fact]
    public void A_global_question_can_be_answered_while_touches_are_off_and_leaves_them_off()
    {
        Core.useWaiting = true;
        Core.FetchBegin();
        Play(2);
        AlertGlobla.Show("退出?", Say("yes"));
        Play(.1);
        Tap(Box("AlertGlobla").Find("okBtn"));
        Assert.Equal(["yes"], answers);
        Assert.False(TouchUtils.isInteractive);
        Core.FetchDone();
        Assert.True(TouchUtils.isInteractive);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Confirming_a_notice_closes_everything(bool byTheBackKey)
    {
        Core.InitLogicUI();
        Alert.Show("还开着");
        Play(.1);
        AlertConfirm.Show("连接已断开", Say("ok"));
        Play(.1);
        if (byTheBackKey) Press(Key.Back);
        else Tap(Box("AlertConfirm").Find("okBtn"));
        Assert.Empty(Panel.GetLivePanels());
        Assert.Equal(["ok"], answers);
    }

    [Fact]
    public void Toasts_make_room_for_each_other_and_vanish()
    {
        AlertNotice.Show("一");
        AlertNotice.Show("二");
        Play(.5);
        var toasts = Core.aniCanvas.gameObject.Children.Where(c => c.Name == "warning").ToArray();
        Assert.True(toasts[0].Position.Y > toasts[1].Position.Y + toasts[1].Rect!.Height);
        AlertNotice.Show("一");
        Play(.1);
        Assert.True(toasts[0].IsDestroyed);
        Assert.False(toasts[1].IsDestroyed);
        Play(5);
        Assert.All(toasts, t => Assert.True(t.IsDestroyed));
    }

    [Fact]
    public void A_notice_stays_as_long_in_a_fast_battle_as_anywhere()
    {
        Clock.Scale = FightUI.Fast;
        AlertNotice.Show("一");
        Play(1.3);
        Assert.NotNull(Core.aniCanvas.gameObject.Find("warning"));
        Play(1);
        Assert.Null(Core.aniCanvas.gameObject.Find("warning"));
    }

    [Fact]
    public void The_scene_does_not_flash_up_from_one_window_to_the_next()
    {
        Alert.Show("启航吗?");
        Play(.5);
        var cover = Core.uiCanvas.gameObject.Find("panelBlocker")!;
        Box("Alert").Close();
        Play(.05);   // until the server has answered
        Assert.True(cover.Active && cover.Get<FadeGroup>()!.Opacity > .5f);
        Alert.Show("付款?");
        Play(.1);
        Assert.Equal(("付款?", 1), (Reads("Alert/txt"), cover.Get<FadeGroup>()!.Opacity));
        Box("Alert").Close();
        Play(.2);
        Assert.False(cover.Active);
    }

    [Fact]
    public void Leaving_asks_first()
    {
        Device.Current = new Device();
        Press(Key.Back);
        Assert.Equal("确定退出游戏?", Reads("AlertGlobla/txt"));
        Assert.False(Device.Current.HasQuit);
        Tap(Box("AlertGlobla").Find("okBtn"));
        Assert.True(Device.Current.HasQuit);
    }
}
