using System.Diagnostics;
using Engine.Desktop;
using Engine.Desktop.drawing;
using Engine.device;
using Engine.frames;
using Engine.layouts;
using Engine.scene;
using Engine.view;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Bench;

/// <summary>From the start of a program to its first frame: ours with a window of the game, and one that only opens and clears.</summary>
public sealed class Starts : IMeasure
{
    private const int Rounds = 5;

    public IEnumerable<Figure> Measure()
    {
        var (bare, ours) = (double.MaxValue, double.MaxValue);
        for (var round = 0; round < Rounds; round++)
        {
            bare = Math.Min(bare, Time("bare"));
            ours = Math.Min(ours, Time("ours"));
        }
        yield return new Figure("start to first frame", ours, "ms", ours / bare);
    }

    /// <summary>In a process of its own: says how old it is when its first frame is on the screen, and ends.</summary>
    public static int Play(string part)
    {
        using Game game = part == "bare" ? new BareWindow() : OurWindow();
        game.Run();
        return 0;
    }

    internal static double Time(string part) => Apart.Run(part)[0].Value;

    private static void SayAge() => Apart.Say("age", (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds);

    private sealed class BareWindow : Game
    {
        public BareWindow() => _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1600, PreferredBackBufferHeight = 900, GraphicsProfile = GraphicsProfile.HiDef };

        protected override void Draw(GameTime time) => GraphicsDevice.Clear(Microsoft.Xna.Framework.Color.Black);

        protected override void EndDraw()
        {
            base.EndDraw();
            SayAge();
            Exit();
        }

        protected override void Dispose(bool disposing)
        {
            LastPicture.Await();
            base.Dispose(disposing);
        }
    }

    private static DesktopWindow OurWindow()
    {
        Device.Current = new DesktopDevice();
        var window = new DesktopWindow(() => new WindowPlan("Bench", 1600, 900), static () =>
        {
            Loop.Reset();
            new SceneObject("camera").Add(new Camera { IsInterface = true });
            var canvas = new SceneObject("canvas");
            canvas.Add<Canvas>();
            Layouts.Build("AlertConfirm", canvas);
        });
        window.Shown += static () =>
        {
            SayAge();
            Device.Current.Quit();
        };
        return window;
    }
}
