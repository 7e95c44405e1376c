using System.Diagnostics;
using System.Numerics;
using Engine.Desktop;
using Engine.device;
using Engine.input;
using Engine.scene;
using Engine.view;
using Tests.engine;

namespace Tests.desktop;

/// <summary>A real window, with a hand that is quicker than its frames.</summary>
public sealed class WindowTests : EngineTest
{
    private sealed class Target : Graphic, IPointerClick, IPointerScroll
    {
        public int Clicks;
        public float Scrolled;
        public string Typed = "";
        public bool IsMarked;
        public void PointerClick(PointerEvent e) => Clicks++;
        public void PointerScroll(Vector2 steps) => Scrolled += steps.Y;
        public override void Draw(in Brush brush) => brush.Picture(Pictures.White, Area, Color.White);

        protected override void OnUpdate()
        {
            Typed += Keys.Typed;
            IsMarked |= Keys.IsHeld(Key.Control) && Keys.IsPressed(Key.A);
            Thread.Sleep(60);   // a slow machine: several clicks fall into one frame
        }
    }

    [Fact]
    public void No_click_no_letter_and_no_turn_of_the_wheel_is_lost()
    {
        var target = Meets("mousemove 400 225 click --repeat 7 --delay 12 1 click --repeat 3 --delay 12 4 type --delay 15 Amber42",
            static it => it is { Clicks: >= 7, Scrolled: >= 3, Typed.Length: >= 7 });
        Assert.Equal((7, 3f, "Amber42"), (target.Clicks, target.Scrolled, target.Typed));
    }

    [Fact]
    public void On_a_Russian_keyboard_control_and_A_is_a_command_and_writes_nothing()
    {
        var target = Meets("keydown ctrl key 38 keyup ctrl key 38 key 39", static it => it.Typed.Length >= 2, layout: "ru");
        Assert.Equal((true, "фы"), (target.IsMarked, target.Typed));
    }

    /// <param name="hand">What xdotool does.</param>
    private static Target Meets(string hand, Func<Target, bool> isDone, string layout = "us")
    {
        using var screen = VirtualScreen.Start(800, 450);
        On(screen, "setxkbmap", layout).WaitForExit();
        var before = Device.Current;
        Target target = null!;
        Process? busy = null;
        var patience = Stopwatch.StartNew();
        try
        {
            screen.Enter();
            Device.Current = new DesktopDevice();
            using var window = new DesktopWindow(() => new WindowPlan("Tests", 800, 450), () =>
            {
                new SceneObject("camera").Add(new Camera { IsInterface = true });
                var canvas = new SceneObject("canvas");
                canvas.Add<Canvas>();
                var it = new SceneObject("target", canvas);
                it.MakeRect().Size = new Vector2(400, 400);
                target = it.Add<Target>();
                Device.Current.TypingAt(new Area(0, 0, 100, 30));
            });
            window.Shown += () =>
            {
                busy ??= On(screen, "xdotool", hand);
                if (isDone(target) || patience.Elapsed > TimeSpan.FromSeconds(20)) Device.Current.Quit();
            };
            window.Run();
        }
        finally
        {
            Device.Current = before;
            busy?.Dispose();
        }
        return target;
    }

    private static Process On(VirtualScreen screen, string program, string words)
    {
        var start = new ProcessStartInfo(program, words);
        start.Environment["DISPLAY"] = screen.Name;
        return Process.Start(start)!;
    }
}
