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

/// <summary>What a window opens with. A width or height of 0: as large as the screen lets it be in comfort.</summary>
/// <param name="Icon">The name of a picture. Null: the system's own.</param>
public sealed record WindowPlan(string Title, int Width = 0, int Height = 0, string? Icon = null);

/// <summary>The window: one frame of the engine after the other, drawn, played and listened for.</summary>
public sealed class DesktopWindow : Game
{
    private static readonly TimeSpan LongestHold = TimeSpan.FromMilliseconds(300);

    /// <summary>Often enough to sail on while nobody looks.</summary>
    private static readonly TimeSpan UnseenFrame = TimeSpan.FromMilliseconds(250);

    private readonly Action begin;
    private readonly WindowPlan plan;
    private readonly GraphicsDeviceManager graphics;
    private long lastUpdate, lastFrame, lastPicture;
    private long holdSince;   // 0: the last frame was whole
    private int emptyFrames;   // how many of the last ones had nothing but their cover
    private TimeSpan shortestFrame;
    private bool isAway;

    static DesktopWindow() => Hints.Give();

    /// <param name="begin">Called when there is something to draw on; the first scene must stand when it returns.</param>
    /// <param name="makePlan">Asked only once the system has made a window, which takes a while.</param>
    /// <exception cref="NoWindowException">There is no display.</exception>
    public DesktopWindow(Func<WindowPlan> makePlan, Action begin)
    {
        // Where no display answers, the library takes one that nobody sees.
        if (Sdl.VideoDriver is "offscreen" or "dummy" or "evdev" && Environment.GetEnvironmentVariable("SDL_VIDEODRIVER") is null)
            throw new NoWindowException($"No window can open: nobody serves the display \"{Environment.GetEnvironmentVariable("DISPLAY")}\".");

        (this.begin, plan) = (begin, makePlan());
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredDepthStencilFormat = DepthFormat.Depth24Stencil8, GraphicsProfile = GraphicsProfile.HiDef,
            // On a Mac the library would wait for the display's next beat, and once the display has slept, that may never come.
            SynchronizeWithVerticalRetrace = !OperatingSystem.IsMacOS(),
        };
        Window.Title = plan.Title;
        Window.AllowUserResizing = true;
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        InactiveSleepTime = TimeSpan.Zero;   // a game that sails on must not stutter behind another window

        // The screen never dims or sleeps while the window is in use.
        Activated += static (_, _) => Sdl.SDL_DisableScreenSaver();
        Deactivated += static (_, _) => Sdl.SDL_EnableScreenSaver();
    }

    public Painter Painter { get; private set; } = null!;   // there from Initialize on

    /// <summary>Reads the sounds of the game. Set before the window runs; without it, there are none.</summary>
    public Func<string, Stream?> Sounds { get; set; } = static _ => null;

    /// <summary>Raised when a frame has come to the screen, or would have if the last picture didn't last.</summary>
    public event Action? Shown;

    /// <summary>Raised with true when the player has minimised the window, and with false when it is back.</summary>
    public event Action<bool>? PutAway;

    /// <summary>Draws no more often than this, whatever the screen could show.</summary>
    public void Pace(double framesPerSecond) => shortestFrame = TimeSpan.FromSeconds(.97 / framesPerSecond);

    /// <summary>So long the last picture may stand while the game goes on, unless a new one <see cref="IsWanted"/>. For those who seldom look.</summary>
    public TimeSpan PictureLasts { get; set; }

    /// <summary>Whether somebody waits for a picture; false again once one without holes is on the screen.</summary>
    public bool IsWanted { get; set; }

    /// <exception cref="NoWindowException">The machine can't draw.</exception>
    public new void Run()
    {
        try
        {
            base.Run();
        }
        catch (NoSuitableGraphicsDeviceException e)
        {
            throw new NoWindowException("The game draws with OpenGL, which this machine doesn't offer. Its graphics card's driver brings it; on Debian, libgl1-mesa-dri does without a card.", e);
        }
    }

    protected override void Initialize()
    {
        base.Initialize();
        TakeSize();   // not earlier: where a busy desktop is slow to grant it, MonoGame goes back to its own small size
        Painter = new Painter(GraphicsDevice);
        Snapshot.Lend(GraphicsDevice, Painter);
        SoundPlayer.Current = new Speaker(Sounds);
        Listener.WindowSize = () => (Window.ClientBounds.Width, Window.ClientBounds.Height);
        Listener.Begin();
        Pace(Sdl.RefreshRate);
        begin();
        Fit();
        if (plan.Icon is { } icon && Pictures.Find(icon) is { } picture) WindowIcon.Show(Window.Handle, picture);
    }

    protected override void Update(GameTime time)
    {
        if (Device.Current.HasQuit)
        {
            Exit();
            return;
        }
        Fit();
        var awake = Stopwatch.GetElapsedTime(lastUpdate);
        lastUpdate = Stopwatch.GetTimestamp();
        Loop.Step();
        if (Clock.RealDelta > awake.TotalSeconds + 1) Painter.Renew();   // the computer has slept: the game's clock ran on, and this one didn't
        (SoundPlayer.Current as Speaker)?.NextFrame();
    }

    private void Fit() => Screen.Resize(GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);

    /// <summary>That of the plan, or the game's own shape with room left for the system's bars.</summary>
    private void TakeSize()
    {
        var screen = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        var scale = Math.Min(screen.Width * .95f / Screen.DesignWidth, screen.Height * .88f / Screen.DesignHeight);
        (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = plan is { Width: > 0, Height: > 0 }
            ? (plan.Width, plan.Height)
            : ((int)(Screen.DesignWidth * scale), (int)(Screen.DesignHeight * scale));
        graphics.ApplyChanges();
    }

    protected override bool BeginDraw()
    {
        if (isAway != Listener.IsMinimized)
        {
            isAway = Listener.IsMinimized;
            Painter.LooksAhead = !isAway;
            PutAway?.Invoke(isAway);
        }
        if (isAway && !IsWanted)
        {
            Screen.AwaitsPictures = false;   // whatever waits for them goes on
            Shown?.Invoke();
            Thread.Sleep(UnseenFrame);
            return false;
        }
        if (IsWanted || Screen.IsCovered || Screen.AwaitsPictures || Stopwatch.GetElapsedTime(lastPicture) >= PictureLasts) return base.BeginDraw();
        Shown?.Invoke();
        Rest();
        return false;
    }

    protected override void Draw(GameTime time)
    {
        Painter.Begin(Painting.Background);
        Painting.Draw(Painter);
        Painter.End();
        Screen.AwaitsPictures = Painter.Missing > 0;
    }

    protected override void EndDraw()
    {
        // Rather the last frame a moment longer than one with holes where its pictures belong.
        if (Painter.Missing == 0 || Screen.IsCovered) holdSince = 0;
        else if (holdSince == 0) holdSince = Stopwatch.GetTimestamp();
        // Empty frames look all the same, and it is the start that would wait for them. The first may still have the window's old size.
        emptyFrames = Screen.IsCovered && Painter.Calls <= 1 ? emptyFrames + 1 : 0;
        if (emptyFrames > 2)
        {
            IsWanted = false;
            Thread.Sleep(1);
            return;
        }
        if (holdSince == 0 || Stopwatch.GetElapsedTime(holdSince) > LongestHold)
        {
            base.EndDraw();
            lastPicture = Stopwatch.GetTimestamp();
            if (holdSince == 0) IsWanted = false;
            Shown?.Invoke();
        }
        Rest();
    }

    /// <summary>Where the screen doesn't hold the frames back, drawing more than it shows would only heat the machine.</summary>
    private void Rest()
    {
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
            Painter = null!;
        }
        base.Dispose(disposing);
    }
}
