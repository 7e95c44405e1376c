using System.Diagnostics;
using Engine.Desktop.drawing;
using Engine.Desktop.listening;
using Engine.Desktop.playing;
using Engine.device;
using Engine.frames;
using Engine.view;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Engine.Desktop;

/// <summary>What a window opens with.</summary>
public sealed record WindowPlan(string Title, int Width = 1600, int Height = 900);

/// <summary>The window: one frame of the engine after the other, drawn, played and listened for.</summary>
public sealed class GameWindow : Game
{
    private readonly WindowPlan plan;
    private readonly Action begin;
    private readonly GraphicsDeviceManager graphics;
    private long lastFrame;
    private TimeSpan shortestFrame;

    /// <param name="begin">Builds the first scene, once there is something to draw it on.</param>
    public GameWindow(WindowPlan plan, Action begin)
    {
        (this.plan, this.begin) = (plan, begin);
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = plan.Width, PreferredBackBufferHeight = plan.Height,
            PreferredDepthStencilFormat = DepthFormat.Depth24Stencil8, GraphicsProfile = GraphicsProfile.HiDef,
        };
        Window.Title = plan.Title;
        Window.AllowUserResizing = true;
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;   // a game that sails on must not stutter behind another window
    }

    public Painter Painter { get; private set; } = null!;   // there from Initialize on

    /// <summary>Reads the sounds of the game. Set before the window runs; without it, there are none.</summary>
    public Func<string, Stream?> Sounds { get; set; } = static _ => null;

    /// <summary>Raised after each frame was drawn.</summary>
    public event Action? Drawn;

    protected override void Initialize()
    {
        base.Initialize();
        Painter = new Painter(GraphicsDevice);
        SoundPlayer.Current = new Speaker(Sounds);
        Listener.WindowSize = () => (Window.ClientBounds.Width, Window.ClientBounds.Height);
        Listener.Begin();
        shortestFrame = TimeSpan.FromSeconds(.97 / Sdl.RefreshRate);
        Screen.Resize(plan.Width, plan.Height);
        begin();
    }

    protected override void Update(GameTime time)
    {
        if (Device.Current.HasQuit)
        {
            Exit();
            return;
        }
        Screen.Resize(GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);
        Loop.Step();
        (SoundPlayer.Current as Speaker)?.NextFrame();
    }

    protected override void Draw(GameTime time)
    {
        Painter.Begin(Painting.Background);
        Painting.Draw(Painter);
        Painter.End();
        Drawn?.Invoke();
    }

    protected override void EndDraw()
    {
        base.EndDraw();
        // Where the screen doesn't hold the frames back, drawing more than it shows would only heat the machine.
        var left = shortestFrame - Stopwatch.GetElapsedTime(lastFrame);
        if (lastFrame != 0 && left > TimeSpan.Zero) Thread.Sleep(left);
        lastFrame = Stopwatch.GetTimestamp();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        Loop.Quit();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing && Painter is not null)
        {
            Listener.End();
            (SoundPlayer.Current as Speaker)?.Dispose();
            SoundPlayer.Current = new SoundPlayer();
            Painter.Dispose();
        }
        base.Dispose(disposing);
    }
}
