using Engine.input;

namespace Client.framework;

/// <summary>
/// The root of the client: binds what the first scene brings, creates the services that live for the whole run, and turns
/// every frame into work.
/// </summary>
public static class Core
{
    public static SceneObject gameObject { get; private set; } = null!;

    /// <summary>Windows lie on this one, everything that covers them on the other.</summary>
    public static MyCanvas uiCanvas { get; private set; } = null!;
    public static MyCanvas aniCanvas { get; private set; } = null!;

    /// <summary>Its UPDATE is the client's frame.</summary>
    public static MonoEventObject mono { get; private set; } = null!;

    public static Camera uiCamera { get; private set; } = null!;
    public static XLater xLater { get; private set; } = null!;
    public static Delay delay { get; private set; } = null!;

    /// <summary>Requests cover the screen while they wait. On from the log-in on.</summary>
    public static bool useWaiting { get; set; }

    public static bool useDebug { get; set; }

    /// <summary>Once, when the first scene stands.</summary>
    public static void Init()
    {
        gameObject = Keep("core");
        uiCanvas = new MyCanvas(Keep("uiCanvas"));
        aniCanvas = new MyCanvas(Keep("aniCanvas"));
        uiCamera = gameObject.Find("uiCamera")!.Get<Camera>()!;

        // The order of the frame: input first, then what is due, then whoever joins later.
        mono = gameObject.Find("frame")!.Add<MonoEventObject>();
        xLater = new XLater(mono);
        mono.AddEventListener(MonoEvent.UPDATE, OnFrame);
        delay = new Delay(mono);
    }

    /// <summary>At the next frame, once, however often it is asked for until then.</summary>
    public static void CallLater(Action func) => xLater.CallLater(func);

    private static SceneObject Keep(string root)
    {
        var it = Scenes.Find(root) ?? throw new InvalidOperationException($"The first scene has no root \"{root}\".");
        it.IsKept = true;
        return it;
    }

    private static void OnFrame(Event _)
    {
    }
}
