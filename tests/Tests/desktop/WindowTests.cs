using System.Diagnostics;
using System.Numerics;
using Engine.Desktop;
using Engine.device;
using Engine.input;
using Engine.scene;
using Engine.view;
using Tests.engine;

namespace Tests.desktop;

/// <summary>A real window, with a hand that is quicker than its frames. A process has only one, so all of it is tried at once.</summary>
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
    public void A_window_fits_its_screen_and_hears_all_that_quick_hands_do()
    {
        const string Quick = "xdotool mousemove 400 225 click --repeat 7 --delay 12 1 click --repeat 3 --delay 12 4 type --delay 15 Amber42";
        // There it is the key's place that makes it control and A, and no letter comes of that.
        const string OnRussianKeyboard = "setxkbmap ru; xdotool keydown ctrl key 38 keyup ctrl key 38 key 39";
        using var screen = VirtualScreen.Start(800, 450);
        var before = Device.Current;
        Target target = null!;
        Process? hand = null, other = null;
        var patience = Stopwatch.StartNew();
        try
        {
            screen.Enter();
            Device.Current = new DesktopDevice();
            using var window = new DesktopWindow(() => new WindowPlan("Tests"), () =>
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
                hand ??= Play(Quick, screen);
                if (target.Typed.Length >= 7) other ??= Play(OnRussianKeyboard, screen);   // keys that still wait would be read by the new layout
                if (target is { Clicks: >= 7, Scrolled: >= 3, Typed.Length: >= 9 } || patience.Elapsed > TimeSpan.FromSeconds(20)) Device.Current.Quit();
            };
            window.Run();
        }
        finally
        {
            Device.Current = before;
            hand?.Dispose();
            other?.Dispose();
        }
        Assert.Equal((7, 3f, "Amber42фы", true), (target.Clicks, target.Scrolled, target.Typed, target.IsMarked));
        Assert.Equal((704, 396), (Screen.Width, Screen.Height));   // with room for the system's bars
    }

    private static Process Play(string hand, VirtualScreen screen)
    {
        var start = new ProcessStartInfo("sh", ["-c", hand]);
        start.Environment["DISPLAY"] = screen.Name;
        return Process.Start(start)!;
    }
}
