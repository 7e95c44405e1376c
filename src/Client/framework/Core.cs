using Client.boot.exit;
using Client.mainui;
using Client.mainui.chat;
using Client.quests.tasks;
using Engine.device;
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
    public static WaitingCore waitingCore { get; private set; } = null!;

    /// <summary>The layers of the game itself. Null: nobody has logged in yet.</summary>
    public static DialogCore? dialog { get; private set; }
    public static Chat? chat { get; private set; }
    public static MainUI? mainUI { get; private set; }

    /// <summary>Requests cover the screen while they wait. On from the log-in on.</summary>
    public static bool useWaiting { get; set; }

    /// <summary>A captain has been in the game since the start.</summary>
    public static bool isInitLogic { get; private set; }

    public static bool useDebug => Settings.Current.Debug;

    /// <summary>Once, when the first scene stands.</summary>
    public static void Init()
    {
        Log.C("useDebug:" + useDebug);
        Log.C("systemLanguage:" + Device.Current.Language);
        Begin();

        gameObject = Keep("core");
        uiCanvas = new MyCanvas(Keep("uiCanvas"));
        aniCanvas = new MyCanvas(Keep("aniCanvas"));
        uiCamera = gameObject.Find("uiCamera")!.Get<Camera>()!;

        // The order of the frame: input first, then what is due, then whoever joins later.
        mono = gameObject.Find("frame")!.Add<MonoEventObject>();
        Model.conn = new Connection(gameObject, FetchBegin, FetchDone);
        xLater = new XLater(mono);
        mono.AddEventListener(MonoEvent.UPDATE, OnFrame);
        delay = new Delay(mono);
        waitingCore = aniCanvas.gameObject.Find("waiting")!.Add<WaitingCore>();
        waitingCore.Object.Active = true;
        Tips.Init();
        foreach (var layer in (string[])["dialog", "chat", "mainui"]) Layer(layer).Active = false;
    }

    /// <summary>After each log-in: the layers of the game itself come up, made at the first one and woken at the others.</summary>
    public static void InitLogicUI()
    {
        if (isInitLogic)
        {
            chat!.ReAwake();
            mainUI!.ReAwake();
            return;
        }
        isInitLogic = true;
        dialog = Furnish("dialog").Add<DialogCore>();
        chat = Layer("chat").Add<Chat>();
        chat.Object.Active = true;
        mainUI = Furnish("mainui").Add<MainUI>();
    }

    private static SceneObject Layer(string name) => uiCanvas.gameObject.Find(name)!;

    /// <summary>Puts the layout of a layer's name in its place. Until the log-in it is empty, so that a start reads none of its pictures.</summary>
    private static SceneObject Furnish(string name)
    {
        var empty = Layer(name);
        var view = Layouts.Build(name, uiCanvas.gameObject);
        view.SiblingIndex = empty.SiblingIndex;
        empty.DestroyNow();
        return view;
    }

    // Nothing may be left of an earlier start: tests start the client many times.
    private static void Begin()
    {
        Panel.Reset();
        FullScreenView.Reset();
        SceneChangeAni.Reset();
        C.Reset();
        useWaiting = isInitLogic = false;
        dialog = null;
        chat = null;
        mainUI = null;
        Layouts.MarkForGuide = static (button, id) => button.Add(new DialogBtn { btnId = id });
        Plat.Init();
        Proxies.Begin();
        Proxies.conf.plat = Plat.GetPlatByName(Plat.NameOfThisRun())!;
        URLData.Init();
        BinaryCodec.key = Settings.Current.SigningKey;
        BinaryCodec.clock = Clock.Source;
        Log.C("===========");
        Log.C("channel:" + Proxies.plugin.GetChannel());
    }

    /// <summary>For a build that holds several editions: its next start takes the one that is played now.</summary>
    public static void SaveLastPlat() =>
        XFile.SaveProtubfFile(Path.Combine(Device.Current.DataFolder, URLData.lastplat), new ServerLastVo { plat = Proxies.conf.plat.name });

    /// <summary>At the next frame, once, however often it is asked for until then.</summary>
    public static void CallLater(Action func) => xLater.CallLater(func);

    /// <summary>An answer is on its way.</summary>
    public static void FetchBegin()
    {
        Log.C("FetchBegin");
        if (useWaiting) waitingCore.Begin();
    }

    /// <summary>No answer is on its way any more.</summary>
    public static void FetchDone()
    {
        Log.C("FetchDone");
        if (useWaiting) waitingCore.Done();
    }

    public static void ShowWait(int second)
    {
        if (useWaiting) waitingCore.Show(second);
    }

    public static bool IsWaiting() => waitingCore.isFetch || waitingCore.isShow;

    private static SceneObject Keep(string root)
    {
        var it = Scenes.Find(root) ?? throw new InvalidOperationException($"The first scene has no root \"{root}\".");
        it.IsKept = true;
        return it;
    }

    private static void OnFrame(Event _)
    {
        if (Keys.AnyInput) Proxies.player.ClickRoot();
        if (!Keys.IsPressed(Key.Back) || TextField.TakesKeys) return;
        // Whoever is asked whether to leave, and presses it again, stays.
        if (Panel.Front is AlertGlobla question) question.ClickClose();
        // Before the first log-in there is nothing to go back to, and nothing is touched below a guide who holds the player.
        else if (dialog?.IsDialogCanTouch() != true) ExitGame.ShowExit();
        else if (TaskNew.TurnNext()) return;
        else if (Panel.GetLivePanels().Count > 0) Panel.Back();
        else if (chat?.body?.Object.ActiveInTree == true) chat.CloseBody();
        else if (FullScreenView.Shown.Any()) FullScreenView.CloseAll();
        else ExitGame.ShowExit();
    }
}
