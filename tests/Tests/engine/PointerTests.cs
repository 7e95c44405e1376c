using System.Numerics;
using Engine.input;
using Engine.scene;
using Engine.view;

namespace Tests.engine;

public sealed class PointerTests : EngineTest
{
    private sealed class Plate : Graphic, IPointerClick
    {
        public int Clicks;
        public void PointerClick(PointerEvent e) => Clicks++;
        public override void Draw(in Brush brush) { }
    }

    private readonly SceneObject canvas;

    public PointerTests()
    {
        new SceneObject("camera").Add(new Camera { IsInterface = true });
        canvas = new SceneObject("canvas");
        canvas.Add<Canvas>();
    }

    private Plate PlateAt(float x, float y)
    {
        var it = new SceneObject("plate", canvas);
        it.MakeRect().Size = new Vector2(100, 100);
        it.Rect!.AnchoredPosition = new Vector2(x, y);
        return it.Add<Plate>();
    }

    private void Tap(float x, float y)
    {
        Touches.Down(Touches.Mouse, new Vector2(x, y));
        Touches.Up(Touches.Mouse, new Vector2(x, y));
        Frame();
        Frame();
    }

    [Fact]
    public void A_tap_within_one_frame_reaches_the_topmost_element_alone()
    {
        var (below, above) = (PlateAt(0, 0), PlateAt(20, 0));
        Tap(960, 540);
        Tap(920, 540);
        Assert.Equal((1, 1), (below.Clicks, above.Clicks));
        above.Object.Position = above.Object.Position with { Z = -1000 };
        Tap(960, 540);
        Assert.Equal((2, 1), (below.Clicks, above.Clicks));
    }

    [Fact]
    public void A_second_click_is_for_what_the_first_one_met_or_for_nobody()
    {
        var (opener, beside) = (PlateAt(0, 0), PlateAt(200, 0));
        Tap(960, 540);
        var window = PlateAt(0, 0);
        (FramesInSecond, var usual) = (2, FramesInSecond);
        Frame();   // which took half a second to build it
        FramesInSecond = usual;
        Tap(962, 540);
        Tap(1160, 540);
        Assert.Equal((1, 0, 1), (opener.Clicks, window.Clicks, beside.Clicks));
        Play(.4);
        Tap(960, 540);
        window.Object.Destroy();
        Tap(960, 540);
        Assert.Equal((1, 1), (opener.Clicks, window.Clicks));
    }

    [Fact]
    public void Quick_hands_are_heard_whenever_touches_are_on_and_click_nothing_that_takes_its_place()
    {
        var buy = PlateAt(0, 0);
        for (var i = 0; i < 5; i++)
        {
            TouchBlocks.Hold("waiting");
            Tap(960, 540);
            TouchBlocks.Release("waiting");
            Tap(960, 540);
        }
        var next = PlateAt(0, 0);
        for (var i = 0; i < 10; i++) Tap(960, 540);
        Assert.Equal((5, 0), (buy.Clicks, next.Clicks));
        Play(.4);
        Tap(960, 540);
        Assert.Equal(1, next.Clicks);
    }

    [Fact]
    public void What_an_element_stands_for_next_is_spared_however_late_it_comes_and_though_the_hand_trembles()
    {
        var delete = PlateAt(0, 0);
        Tap(960, 540);
        TouchBlocks.Hold("waiting");
        Play(1);
        Tap(960, 540);
        Play(1);
        TouchBlocks.Release("waiting");
        SecondClick.Spare(delete.Object);
        Tap(990, 540);
        Assert.Equal(1, delete.Clicks);
        Play(.4);
        Tap(990, 540);
        Assert.Equal(2, delete.Clicks);
    }

    [Fact]
    public void Calm_hands_are_heard_each_time_though_every_answer_takes_a_while()
    {
        var strengthen = PlateAt(0, 0);
        for (var i = 0; i < 5; i++)
        {
            Touches.Down(Touches.Mouse, new Vector2(960, 540));
            Play(.1);
            Touches.Up(Touches.Mouse, new Vector2(960, 540));
            Frame();
            TouchBlocks.Hold("waiting");
            Play(.25);
            TouchBlocks.Release("waiting");
            SecondClick.Spare(strengthen.Object);
            Play(.13);   // half a second in all
        }
        Assert.Equal(5, strengthen.Clicks);
    }

    [Fact]
    public void What_comes_up_where_nothing_was_is_spared()
    {
        Tap(960, 540);
        var end = PlateAt(0, 0);
        SecondClick.Spare(end.Object);
        Tap(960, 540);
        Assert.Equal(0, end.Clicks);
        Play(.4);
        Tap(960, 540);
        Assert.Equal(1, end.Clicks);
    }

    [Fact]
    public void A_question_that_stays_open_over_a_wait_can_be_answered_and_so_can_the_next_one()
    {
        var yes = PlateAt(0, 0);
        Tap(960, 540);
        TouchBlocks.Hold("waiting");
        TouchBlocks.KeepOpen(yes.Object);
        SecondClick.Spare(yes.Object);
        Play(.4);
        Tap(960, 540);
        Assert.Equal(2, yes.Clicks);
    }

    [Fact]
    public void What_stood_there_all_the_time_is_not_spared()
    {
        var (first, second) = (PlateAt(0, 0), PlateAt(200, 0));
        Tap(960, 540);
        TouchBlocks.Hold("waiting");
        Tap(1160, 540);
        TouchBlocks.Release("waiting");
        SecondClick.Spare(first.Object);
        for (var i = 0; i < 5; i++) Tap(1160, 540);
        Assert.Equal(5, second.Clicks);
    }

    [Fact]
    public void A_press_that_was_down_when_the_next_came_up_is_spared_too()
    {
        var hire = PlateAt(0, 0);
        Tap(960, 540);
        Touches.Down(Touches.Mouse, new Vector2(960, 540));
        Play(.05f);
        SecondClick.Spare(hire.Object);
        Play(.05f);
        Touches.Up(Touches.Mouse, new Vector2(960, 540));
        Play(.1f);
        Assert.Equal(1, hire.Clicks);
    }

    [Theory]
    [InlineData(960, 540, 480, 270)]      // half the size, the same shape
    [InlineData(2560, 1080, 1280, 540)]   // wider: the middle stays the middle
    [InlineData(1080, 1920, 540, 960)]
    public void Elements_stay_under_the_finger_in_a_window_of_any_shape(int width, int height, float x, float y)
    {
        Screen.Resize(width, height);
        var plate = PlateAt(0, 0);
        Tap(x, y);
        Assert.Equal(1, plate.Clicks);
    }

    [Fact]
    public void Touches_return_only_when_the_last_who_held_them_lets_go()
    {
        var plate = PlateAt(0, 0);
        TouchBlocks.Hold("curtain");
        TouchBlocks.Hold("waiting");
        TouchBlocks.Release("curtain");
        Tap(960, 540);
        Assert.Equal(0, plate.Clicks);
        TouchBlocks.KeepOpen(plate.Object);
        Tap(960, 540);
        Assert.Equal(1, plate.Clicks);
    }

    [Theory]
    [InlineData(10)]
    [InlineData(30)]
    [InlineData(240)]
    public void A_turned_wheel_is_a_pinch_over_the_world_and_as_long_on_any_screen(int framesInSecond)
    {
        FramesInSecond = framesInSecond;
        Touches.Move(Touches.Mouse, new Vector2(100, 100));
        Frame();
        Pointer.Scroll(new Vector2(0, 2));
        var apart = new List<float>();
        for (var i = 0; i < framesInSecond; i++)
        {
            Frame();
            if (Touches.Current.Count == 2) apart.Add(Vector2.Distance(Touches.Current[0].Position, Touches.Current[1].Position));
        }
        Assert.True(apart[^1] > apart[0] + 40);
        Assert.InRange((double)apart.Count / framesInSecond, .3, .7);
        Assert.Empty(Touches.Current);
    }

    [Fact]
    public void A_tap_counts_while_the_wheel_still_pinches()
    {
        var plate = PlateAt(0, 0);
        Touches.Move(Touches.Mouse, new Vector2(100, 100));
        Frame();
        Pointer.Scroll(new Vector2(0, 2));
        Play(.1);
        Assert.Equal(2, Touches.Current.Count);
        Tap(960, 540);
        Assert.Equal(1, plate.Clicks);
    }

    [Fact]
    public void A_release_that_was_never_reported_costs_one_tap_at_most()
    {
        var plate = PlateAt(0, 0);
        Touches.Down(Touches.Mouse, new Vector2(960, 540));
        Play(.2);
        Tap(960, 540);
        Play(.1);
        Tap(960, 540);
        Assert.Equal(2, plate.Clicks);
    }

    [Fact]
    public void A_canvas_that_was_hidden_while_the_window_changed_covers_all_of_it()
    {
        canvas.Active = false;
        Screen.Resize(2560, 1080);
        canvas.Active = true;
        Assert.Equal(new Vector2(2560, 1080), canvas.Rect!.Size);
    }
}
