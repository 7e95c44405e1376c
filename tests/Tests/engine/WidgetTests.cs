using System.Numerics;
using Engine.device;
using Engine.input;
using Engine.layouts;
using Engine.scene;
using Engine.ui;
using Engine.view;

namespace Tests.engine;

/// <summary>Widgets under a finger and a keyboard. The canvas is the window's size, so a layout's centre is at 960, 540.</summary>
public sealed class WidgetTests : EngineTest
{
    private readonly SceneObject canvas;

    public WidgetTests()
    {
        new SceneObject("camera").Add(new Camera { IsInterface = true });
        canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
    }

    private SceneObject Build(string layout) => Layouts.BuildText(layout, canvas);

    private void Tap(float x, float y) => Drag((x, y), (x, y));

    private void Drag((float X, float Y) from, (float X, float Y) to)
    {
        Touches.Down(Touches.Mouse, new Vector2(from.X, from.Y));
        Frame();
        for (var i = 1; i <= 10 && from != to; i++)
        {
            Touches.Move(Touches.Mouse, Vector2.Lerp(new(from.X, from.Y), new(to.X, to.Y), i / 10f));
            Frame();
        }
        Touches.Up(Touches.Mouse, new Vector2(to.X, to.Y));
        Frame();
    }

    private void Press(params Key[] keys)
    {
        foreach (var key in keys) Keys.Down(key);
        Frame();
        foreach (var key in keys) Keys.Up(key);
        Frame();
    }

    private void Type(string text)
    {
        Keys.Type(text);
        Frame();
    }

    [Fact]
    public void A_button_answers_within_the_frame_and_only_while_it_is_usable()
    {
        var button = Build("""<group size="400"><button name="ok" size="200 80" at="center">好</button></group>""").Find("ok")!.Get<Button>()!;
        var clicks = 0;
        button.Clicked = () => clicks++;

        Touches.Down(Touches.Mouse, new Vector2(960, 540));
        Frame();
        Assert.Equal(ControlState.Pressed, button.State);
        Touches.Up(Touches.Mouse, new Vector2(960, 540));
        Frame();
        button.IsUsable = false;
        Tap(960, 540);

        Assert.Equal((1, ControlState.Disabled), (clicks, button.State));
    }

    [Fact]
    public void A_button_under_the_mouse_takes_its_new_look_at_once()
    {
        var button = Build("""<group size="400"><button name="ok" size="200 80" at="center">好</button></group>""").Find("ok")!.Get<Button>()!;
        Touches.Move(Touches.Mouse, new Vector2(960, 540));
        Frame();
        var lit = Pictures.Get("lit");
        button.Look = new ControlLook(lit, null, null);
        Assert.Same(lit, button.Object.Get<Image>()!.Instead);
    }

    [Fact]
    public void A_caption_beside_its_button_lets_taps_through_and_goes_down_with_it()
    {
        var page = Build("""<group size="400"><button name="ok" size="200 80" at="center" sinks="3"/><label name="txt" over="ok">好</label></group>""");
        var (clicks, caption) = (0, page.Find("txt")!.Rect!);
        page.Find("ok")!.Get<Button>()!.Clicked = () => clicks++;
        var at = caption.AnchoredPosition.Y;
        Touches.Down(Touches.Mouse, new Vector2(960, 540));
        Frame();
        Assert.Equal(at - 3, caption.AnchoredPosition.Y);
        Touches.Up(Touches.Mouse, new Vector2(960, 540));
        Frame();
        Assert.Equal((1, at), (clicks, caption.AnchoredPosition.Y));
    }

    [Fact]
    public void Of_a_group_of_toggles_one_is_on()
    {
        var page = Build("""
            <row name="group" size="300 100"><ToggleGroup/><toggle name="a" size="100" chosen="true"/><toggle name="b" size="100"/><toggle name="c" size="100"/></row>
            """);
        Tap(1060, 540);
        Tap(1060, 540);   // the chosen one stays on
        Assert.Equal("c", string.Concat(page.Children.Where(c => c.Get<Toggle>()!.IsChosen)));
    }

    [Fact]
    public void A_slider_moves_in_whole_steps_and_tells_each_step_once()
    {
        var slider = Build("""<group size="400 100"><slider name="s" min="1" max="5" whole="true" size="400 40" at="center"/></group>""").Find("s")!.Get<Slider>()!;
        var told = new List<float>();
        slider.Changed = told.Add;
        Drag((760, 540), (1200, 540));
        Assert.Equal([2, 3, 4, 5], told);
        slider.Max = 3;
        Assert.Equal((3f, 3f), (slider.Value, told[^1]));
    }

    [Fact]
    public void Typing_goes_into_the_touched_field_alone_and_ends_with_a_tap_elsewhere()
    {
        var page = Build("""
            <column size="400 200" gap="20"><field name="ship" height="60" limit="4" placeholder="船名"/><field name="count" height="60" takes="digits"/></column>
            """);
        var (ship, count) = (page.Find("ship")!.Get<TextField>()!, page.Find("count")!.Get<TextField>()!);
        var ended = new List<string>();
        ship.Ended = ended.Add;

        Tap(960, 610);
        Keys.Compose("xin");
        Frame();
        Assert.Equal("xin", page.Find("ship/view/txt")!.Get<Text>()!.Value);
        Keys.Compose("");
        Type("信天翁号一二");
        Tap(960, 530);
        Type("1a２");

        Assert.Equal(("信天翁号", "12"), (ship.Value, count.Value));
        Assert.Equal(["信天翁号"], ended);
        Tap(960, 530);
        Type("7");
        Assert.Equal("7", count.Value);
    }

    [Fact]
    public void A_field_is_edited_with_the_usual_keys()
    {
        Device.Current.Clipboard = "";
        var field = Build("""<group size="400 60"><field name="f"/></group>""").Find("f")!.Get<TextField>()!;
        field.Value = "amber";
        Tap(960, 540);
        Press(Key.Home);
        Press(Key.Delete);
        Type("A");
        Press(Key.End);
        Press(Key.Backspace);
        Assert.Equal("Ambe", field.Value);

        Keys.Down(Key.Control);
        Frame();
        Keys.Down(Key.A);
        Keys.Up(Key.A);
        Keys.Up(Key.Control);   // within the same frame
        Frame();
        Press(Key.Control, Key.X);
        Assert.Equal(("", "Ambe"), (field.Value, Device.Current.Clipboard));
        Press(Key.Control, Key.V);
        Press(Key.Control, Key.Alt, Key.A);   // writes a letter on some keyboards
        Press(Key.Control, Key.V);
        Press(Key.Back);
        Type("more");
        Assert.Equal(("AmbeAmbe", false), (field.Value, field.IsFocused));
    }

    [Fact]
    public void Pasted_lines_become_one_line_with_its_words_apart()
    {
        var field = Build("""<group size="400 60"><field name="f"/></group>""").Find("f")!.Get<TextField>()!;
        field.Focus();
        Device.Current.Clipboard = "rum\tin Lisbon,\u2028at noon\t\r\n";   // browsers and editors end lines in many ways
        Press(Key.Control, Key.V);
        Assert.Equal("rum in Lisbon, at noon", field.Value);
    }

    [Fact]
    public void A_click_leaves_a_word_that_is_being_composed_where_it_was_begun()
    {
        var field = Build("""<group size="400 60"><field name="f" font="20"/></group>""").Find("f")!;
        field.Get<TextField>()!.Value = "前后";
        Tap(960, 540);
        Press(Key.Home);
        Press(Key.Right);
        Keys.Compose("zhongjian");
        Frame();
        Tap(940, 540);   // behind its last letter
        Assert.Equal("前zhongjian后", field.Find("view/txt")!.Get<Text>()!.Value);
        Keys.Compose("");
        Type("中间");
        Assert.Equal("前中间后", field.Get<TextField>()!.Value);
    }

    [Fact]
    public void What_a_long_word_pushes_aside_comes_back_when_it_has_become_a_short_one()
    {
        var field = Build("""<group size="100 60"><field name="f" font="20"/></group>""").Find("f")!;
        float Place() => field.Find("view/txt")!.Rect!.AnchoredPosition.X;
        field.Get<TextField>()!.Focus();
        Keys.Compose("zhongguozhongguo");
        Frame();
        Assert.True(Place() < 0);
        Keys.Compose("");
        Type("中国");
        Assert.Equal(0, Place());
    }

    [Fact]
    public void A_word_that_is_given_up_while_it_is_composed_takes_nothing_along()
    {
        var field = Build("""<group size="400 60"><field name="f" font="20"/></group>""").Find("f")!.Get<TextField>()!;
        field.Value = "前后";
        Tap(960, 540);
        foreach (var key in (Key[])[Key.Backspace, Key.Back])
        {
            Keys.Compose("z");
            Frame();
            Keys.Down(key);   // a Mac tells the key first, and then what it did to the word
            Keys.Compose("");
            Frame();
            Keys.Up(key);
            Frame();
        }
        Assert.Equal(("前后", true), (field.Value, field.IsFocused));
        Press(Key.Backspace);
        Assert.Equal("前", field.Value);
    }

    // A line holds five Chinese letters or ten Latin ones. "|" is the caret, and in the end replaces what is selected.
    [Theory]
    [InlineData("一二三四五六七|八", "Home", "一二三四五|六七八")]
    [InlineData("一|二三四五六七八", "End End", "一二三四五|六七八")]
    [InlineData("一|二三四五六七八", "End Home", "|一二三四五六七八")]
    [InlineData("一二三四五六七|八", "Up", "一二|三四五六七八")]
    [InlineData("一二|三四五六七八", "Up Down", "一二三四五六七|八")]
    [InlineData("一二三四|\n五\n六七八九", "Down Down", "一二三四\n五\n六七八九|")]
    [InlineData("一二|三四五六七八", "Shift+Down", "一二|八")]
    [InlineData("一二三\n四|五六", "Shift+Home", "一二三\n|五六")]
    [InlineData("an amber r|ing", "Up", "a|n amber ring")]
    [InlineData("一二三\n四|五六", "Control+Home", "|一二三\n四五六")]
    [InlineData("一二三\n四|五六", "Control+Shift+End", "一二三\n四|")]
    public void The_caret_goes_by_the_lines_that_are_shown(string before, string keys, string after)
    {
        var field = Build("""<group size="100 200"><field name="f" lines="true" font="20" inset="0"/></group>""").Find("f")!.Get<TextField>()!;
        field.Value = before.Replace("|", "");
        field.Focus();
        Press(Key.Control, Key.Home);
        for (var i = before.IndexOf('|'); i > 0; i--) Press(Key.Right);
        foreach (var chord in keys.Split(' ')) Press([.. chord.Split('+').Select(Enum.Parse<Key>)]);
        Type("|");
        Assert.Equal(after, field.Value);
    }

    [Fact]
    public void A_tap_puts_the_caret_between_letters_on_any_line()
    {
        var field = Build("""<group size="400 200"><field name="f" lines="true" font="20" inset="0" height="200"/></group>""").Find("f")!.Get<TextField>()!;
        field.Value = "第一行\n\n第三行很长";
        Tap(760 + 41, 640 - 10);
        Type("A");
        Tap(900, 640 - 35);
        Type("B");
        Tap(760 + 19, 640 - 60);
        Type("C");
        Assert.Equal("第一A行\nB\n第C三行很长", field.Value);
    }

    [Fact]
    public void A_double_click_marks_a_word()
    {
        var field = Build("""<group size="400 60"><field name="f" font="20" inset="0"/></group>""").Find("f")!.Get<TextField>()!;
        field.Value = "Zoe Morningstar";
        Tap(760 + 60, 540);
        Tap(760 + 60, 540);
        Type("Vane");
        Assert.Equal("Zoe Vane", field.Value);
    }

    [Fact]
    public void A_slow_hand_marks_from_the_letter_where_it_came_down()
    {
        var field = Build("""<group size="400 60"><field name="f" font="20" inset="0"/></group>""").Find("f")!.Get<TextField>()!;
        field.Value = "海上生明月";   // 20 units each
        Touches.Down(Touches.Mouse, new Vector2(760 + 21, 540));
        for (var x = 21; x <= 61; x += 2, Frame()) Touches.Move(Touches.Mouse, new Vector2(760 + x, 540));
        Touches.Up(Touches.Mouse, new Vector2(760 + 61, 540));
        Frame();
        Type("·");
        Assert.Equal("海·明月", field.Value);
    }

    [Theory]
    [InlineData(1, 0, "7")]
    [InlineData(2, 0, "7")]
    [InlineData(1, 1, "127345")]
    public void A_number_is_marked_when_it_is_entered_and_the_next_click_places_the_caret(int clicks, int later, string after)
    {
        var field = Build("""<group size="400 60"><field name="f" font="20" inset="0" takes="digits"/></group>""").Find("f")!.Get<TextField>()!;
        field.Value = "12345";
        var behindTheTwo = 760 + field.Object.Find("view/txt")!.Get<Text>()!.PreferredWidth * 2 / 5;
        for (; clicks > 0; clicks--) Tap(behindTheTwo, 540);
        Play(.4);
        for (; later > 0; later--) Tap(behindTheTwo, 540);
        Type("7");
        Assert.Equal(after, field.Value);
    }

    [Fact]
    public void A_list_follows_the_finger_stops_at_its_ends_and_keeps_its_buttons_quiet()
    {
        var page = Build("""
            <scroll name="list" size="400 300" art="" pad="0"><rows count="10" row="100"><button name="buyG" height="100" width="400"/></rows></scroll>
            """);
        var scroll = page.Get<ScrollView>()!;
        var clicks = 0;
        foreach (var button in page.GetBelow<Button>()) button.Clicked = () => clicks++;

        Drag((960, 480), (960, 640));
        Assert.InRange(scroll.Offset.Y, 130, 400);
        Drag((960, 480), (960, 2000));
        Play(3);
        Assert.Equal(700, scroll.Offset.Y);
        Assert.Equal(0, clicks);
        scroll.Reveal(page.Find("view/content/buyG/2")!);
        Assert.Equal(200, scroll.Offset.Y);

        scroll.Content.Height = 200;   // everything fits now
        Play(3);
        Assert.Equal(0, scroll.Offset.Y);
    }

    [Fact]
    public void What_a_click_has_brought_up_can_be_dragged_at_once()
    {
        Build("""<button size="400 300"/>""");
        Tap(960, 540);
        var scroll = Build("""<scroll size="400 300" art="" pad="0"><group height="900"/></scroll>""").Get<ScrollView>()!;
        Drag((960, 540), (960, 640));
        Assert.True(scroll.Offset.Y > 50);
    }

    [Fact]
    public void A_bar_that_is_dragged_past_its_end_waits_there_for_the_pointer()
    {
        var scroll = Build("""<scroll size="400 300" art="" pad="0"><group height="900"/></scroll>""").Get<ScrollView>()!;
        var bar = scroll.Object.Find("bar/thumb")!;
        Frame();
        var at = Vector2.Transform(bar.Rect!.Area.Center, bar.WorldMatrix * canvas.Get<Canvas>()!.Camera!.ToPixels);
        Touches.Down(Touches.Mouse, at);
        Frame();
        float DraggedBy(float down)
        {
            Touches.Move(Touches.Mouse, at - new Vector2(0, down));
            Frame();
            return scroll.Offset.Y;
        }
        var halfWay = DraggedBy(100);
        Assert.Equal((600, halfWay), (DraggedBy(900), DraggedBy(100)));
    }

    [Theory]
    [InlineData(1, 0)]
    [InlineData(0, -1)]
    public void A_list_that_runs_sideways_follows_both_ways_of_a_touchpad(float right, float up)
    {
        var scroll = Build("""<scroll size="400 300" sideways="true" art="" pad="0"><group width="900" height="300"/></scroll>""").Get<ScrollView>()!;
        Touches.Move(Touches.Mouse, new Vector2(960, 540));
        Pointer.Scroll(new Vector2(right, up));
        Frame();
        Assert.Equal(90, scroll.Offset.X);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(240)]
    public void On_any_screen_a_flick_throws_a_list_as_far_and_a_finger_that_rests_throws_nothing(int framesInSecond)
    {
        FramesInSecond = framesInSecond;
        var scroll = Build("""<scroll size="400 900" art="" pad="0"><rows count="50" row="60"><button name="buyG" height="60" width="400"/></rows></scroll>""").Get<ScrollView>()!;
        var clicks = 0;
        foreach (var button in scroll.Object.GetBelow<Button>()) button.Clicked = () => clicks++;

        // A touch screen tells of 60 moves in a second, whatever is drawn. These are five, over 100 units.
        float Flicked(double rest)
        {
            scroll.ToStart();
            Touches.Down(Touches.Mouse, new Vector2(960, 400));
            var moves = 0;
            for (var now = 0.0; now < 3; now += 1.0 / framesInSecond, Frame())
            {
                while (moves < 5 && (moves + 1) / 60.0 <= now) Touches.Move(Touches.Mouse, new Vector2(960, 400 + 20 * ++moves));
                if (moves == 5 && 5 / 60.0 + rest <= now) Touches.Up(Touches.Mouse, new Vector2(960, 500));
            }
            return scroll.Offset.Y;
        }
        Assert.InRange(Flicked(rest: 0), 240, 340);
        Assert.InRange(Flicked(rest: .4), 80, 101);
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void A_stack_is_as_long_as_what_it_shows()
    {
        var page = Build("""
            <stack size="300 10" pad="20" gap="10">
              <panel hold="wide high"/>
              <label name="intro" wraps="true" hugs="height" width="260" font="20">短</label>
              <label name="rob" height="30">不可抢夺</label>
            </stack>
            """);
        Frame();
        Assert.Equal(25 + 10 + 30 + 40, page.Rect!.Height);
        page.Find("intro")!.Get<Text>()!.Value = "一行放不下的长长的说明文字";   // 13 letters on lines of 13
        page.Find("rob")!.Active = false;
        Frame();
        Assert.Equal(25 + 40, page.Rect.Height);
    }

    [Fact]
    public void A_steady_frame_leaves_no_garbage()
    {
        new SceneObject("sea").Add<Camera>();
        var window = Build("""
            <window title="控件" size="1700 940">
              <row gap="32">
                <column gap="16"><heading>按钮</heading><button style="main">出售</button><label style="text">里斯本的葡萄酒最受北欧欢迎。</label><slider value=".4"/><bar value=".5"/><field name="f" placeholder="船名"/></column>
                <scroll name="list"><rows count="20" row="64"><panel name="rowG" style="row" height="64"><label name="txt">一行货物</label></panel></rows></scroll>
                <stack name="s" size="300 100"><label name="a" height="40">甲</label><label name="b" height="40">乙</label></stack>
              </row>
            </window>
            """);
        window.GetBelow<TextField>().First().Focus();
        var painter = new NoPainter();
        void Draw(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                Engine.frames.Loop.Step();
                Painting.Draw(painter);
            }
        }
        Touches.Move(Touches.Mouse, new Vector2(960, 540));
        Draw(3);
        Assert.InRange(Garbage.Of(() => Draw(100)), 0, 100);   // far less than a byte for each element
    }
}
