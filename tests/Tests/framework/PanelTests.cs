using System.Numerics;
using Client.boot;
using Client.framework;
using Client.framework.gui;
using Engine.input;
using Engine.layouts;

namespace Tests.framework;

public sealed class PanelTests : ClientTest
{
    private static readonly List<string> Diary = [];

    /// <summary>Shows itself at once, or when its answer comes.</summary>
    private abstract class Page : Panel
    {
        protected override void InitFace() => Write("face");
        protected override void OnLive() => Write("live");
        protected override void OnDead() => Write("dead");
        private void Write(string what) => Diary.Add($"{uiName[(uiName.LastIndexOf('/') + 1)..]} {what}");
    }

    private sealed class Ready : Page
    {
        protected override void OnLive()
        {
            base.OnLive();
            SetVisible(true);
        }
    }

    private sealed class Waiting : Page;

    public PanelTests()
    {
        Diary.Clear();
        foreach (var name in "abcdefg") LayoutFile.Add(name.ToString(), """<group size="400 300"><panel name="bg" color="#FFFFFF" touch="true"><button name="closeBtn" size="40" at="right top"/></panel></group>""");
    }

    public override void Dispose()
    {
        Layouts.Forget();
        base.Dispose();
    }

    private T Open<T>(string name, LayerDistance lv = LayerDistance.Lv1) where T : Panel, new()
    {
        var panel = Panel.InitPanel<T>(name, lv);
        Play(.1);
        return panel;
    }

    private static string Seen => string.Join(" ", Panel.GetLivePanels().Select(p => p.uiName));

    private string Told
    {
        get
        {
            var told = string.Join(", ", Diary);
            Diary.Clear();
            return told;
        }
    }

    [Fact]
    public void A_window_is_made_once_and_lives_at_each_opening()
    {
        var a = Open<Ready>("a");
        a.Close();
        Assert.Same(a, Open<Ready>("a"));
        Assert.Equal("a face, a live, a dead, a live", Told);
    }

    [Fact]
    public void A_newer_window_covers_the_older_one_and_gives_it_back()
    {
        Open<Ready>("a");
        var b = Open<Ready>("b", LayerDistance.Lv2);
        Assert.Equal("b", Seen);
        b.Close();
        Assert.Equal("a", Seen);
        Open<Ready>("b").Close();
        Assert.Equal("", Seen);
        Assert.Equal("a face, a live, b face, b live, b dead, b live, b dead, a dead", Told);
    }

    [Fact]
    public void A_window_covers_and_blocks_nothing_before_it_can_be_seen()
    {
        var a = Open<Ready>("a");
        var b = Open<Waiting>("b", LayerDistance.Lv2);
        Assert.Equal("a", Seen);
        b.SetVisible(true);
        Assert.Equal("b", Seen);
        b.SetVisible(false);
        Assert.Equal("a", Seen);
        TapAt(new Vector2(100, 100));
        Assert.False(a.isLiving);
    }

    [Fact]
    public void An_answer_that_comes_late_shows_its_window_behind_the_newer_one()
    {
        var a = Open<Waiting>("a");
        var b = Open<Ready>("b", LayerDistance.Lv2);
        a.SetVisible(true);
        Assert.Equal("b", Seen);
        b.Close();
        Assert.Equal("a", Seen);
    }

    [Fact]
    public void A_reopened_window_shows_nothing_old_while_its_answer_is_on_the_way()
    {
        var a = Open<Ready>("a");
        a.Close();
        Panel.InitPanel<Ready>("a", LayerDistance.Lv1);
        Assert.Equal("", Seen);
        Play(.1);
        Assert.Equal("a", Seen);
    }

    [Fact]
    public void A_window_that_waited_for_its_answer_waits_again_at_its_next_opening()
    {
        Open<Waiting>("a").SetVisible(true);
        Panel.CloseLv(LayerDistance.Lv1);
        Open<Waiting>("a");
        Assert.Equal("", Seen);
    }

    [Fact]
    public void The_only_window_takes_its_shade_along_when_it_hides()
    {
        var a = Open<Ready>("a");
        a.SetVisible(false);
        TapAt(new Vector2(100, 100));
        Assert.True(a.isLiving);
    }

    [Fact]
    public void A_window_opened_just_before_a_nearer_layer_closes_comes_to_the_front()
    {
        Open<Ready>("a");
        var question = Open<Ready>("b", LayerDistance.Lv10);
        Panel.InitPanel<Ready>("c", LayerDistance.Lv2);
        question.Close();
        Play(.1);
        Assert.Equal("c", Seen);
    }

    private sealed class Tree : FullScreenView;

    [Fact]
    public void A_log_out_destroys_cached_windows_and_full_screen_views()
    {
        foreach (var news in (string[])[SceneProxy.FACTORY_SHOW, SceneProxy.FACTORY_CLOSE]) Proxies.scene.AddEventListener(news, e => Diary.Add(e.type));
        var tree = FullScreenView.Open<Tree>("a");
        Play(.1);
        tree.Close();
        Assert.Same(tree, FullScreenView.Open<Tree>("a"));
        Assert.Equal("FACTORY_SHOW, FACTORY_CLOSE, FACTORY_SHOW", Told);
        Open<Ready>("b").Close();

        Proxies.player.Logout();
        Play(.1);
        Assert.Null(Panel.GetPanel("b"));
        Assert.EndsWith("FACTORY_CLOSE", Told);
        Assert.NotSame(tree, FullScreenView.Open<Tree>("a"));
    }

    [Fact]
    public void A_full_screen_view_lies_over_the_signs_of_the_scene_and_under_the_chat()
    {
        var canvas = Core.uiCanvas.gameObject;
        var sign = new Engine.scene.SceneObject("sign", canvas);
        sign.ToBack();
        var view = FullScreenView.Open<Tree>("a").Object;
        Assert.Equal([sign, view, canvas.Find("chat")], canvas.Children.Where(it => it == sign || it == view || it.Name == "chat"));
    }

    [Fact]
    public void The_seventh_window_pushes_out_the_first_and_closes_it_properly()
    {
        foreach (var name in "abcdefg") Open<Ready>(name.ToString());
        Assert.Null(Panel.GetPanel("a"));
        Assert.NotNull(Panel.GetPanel("b"));
        Assert.Contains("a dead", Told);
        Panel.Clear();
        Assert.Equal("g dead, f dead, e dead, d dead, c dead, b dead", Told);
        Assert.Equal("", Seen);
    }

    [Fact]
    public void Taps_beside_the_newest_window_and_on_its_button_close_it()
    {
        var a = Open<Ready>("a");
        TapAt(new Vector2(960, 540));
        Assert.Equal("a", Seen);
        Tap(a.Find("bg/closeBtn"));
        Assert.Equal("", Seen);
        Open<Ready>("a");
        TapAt(new Vector2(10, 10));
        Assert.Equal("", Seen);
    }

    [Fact]
    public void A_window_that_comes_up_under_quick_taps_stays_open()
    {
        var beside = new Vector2(10, 10);
        Open<Ready>("a").Close();
        Play(1);
        Touch(beside);
        Open<Ready>("a");
        TapAt(beside);
        Assert.Equal("a", Seen);
        TapAt(beside);
        Assert.Equal("", Seen);
    }

    [Fact]
    public void The_back_key_closes_every_window_then_the_view_below_and_then_asks_to_leave()
    {
        Core.InitLogicUI();
        FullScreenView.Open<Tree>("c");
        Open<Ready>("a");
        Open<Ready>("b", LayerDistance.Lv2);
        Press(Key.Back);
        Assert.Equal("", Seen);
        Assert.Single(FullScreenView.Shown);
        Press(Key.Back);
        Assert.Equal("", Seen);
        Assert.Empty(FullScreenView.Shown);
        Press(Key.Back);
        Assert.Equal("AlertGlobla", Seen);
    }

    [Fact]
    public void Before_the_first_login_the_back_key_only_asks_to_leave_and_takes_the_question_back()
    {
        Open<Ready>("a");
        Press(Key.Back);
        Assert.Equal("AlertGlobla", Seen);
        Press(Key.Back);
        Assert.Equal("a", Seen);
    }
}
