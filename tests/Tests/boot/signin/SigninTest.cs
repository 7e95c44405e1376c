using Client.boot;
using Client.framework.text;
using Engine.device;
using Engine.frames;
using Engine.scene;
using Engine.ui;
using Harbour.net;

namespace Tests.boot.signin;

/// <summary>A player before the screens of the sign-in, and a harbour behind them that can be made to fail.</summary>
public abstract class SigninTest : StartTest
{
    protected const string Name = "isabel_vane", Password = "amber-1670";

    protected Faults Faults => Harbour.Get<Faults>();

    /// <summary>Exceptions that nobody caught.</summary>
    protected List<string> Failures { get; } = [];

    protected SigninTest() => EngineLog.Received += Note;

    public override void Dispose()
    {
        EngineLog.Received -= Note;
        base.Dispose();
    }

    private void Note(LogLine line)
    {
        if (line.Kind == LogKind.Exception) lock (Failures) Failures.Add(line.Text + line.Stack);
    }

    /// <summary>Starts the game, again if it runs already, and waits for the sign-in screen.</summary>
    protected void Start()
    {
        Loop.Reset(Time, new Random(1));
        Main.Start();
        Until("the sign-in stands", () => Scenes.ActiveName == SceneName.Signin);
        Play(1);
    }

    protected void Register(string name = Name, string password = Password)
    {
        Tap("login/btn0");
        Type("reg/aTxt", name);
        Type("reg/pTxt", password);
        Type("reg/p1Txt", password);
        Tap("reg/btn0");
    }

    protected void LogIn(string name = Name, string password = Password)
    {
        Type("login/aTxt", name);
        Type("login/pTxt", password);
        Tap("login/btn1");
    }

    protected void NewCaptain()
    {
        Register();
        UntilIn(Name);
        Tap("btnStart");
        Until("the captain can be made", () => View("RoleCreate") is not null);
        Play(1);
    }

    /// <summary>An element of the sign-in screen.</summary>
    protected static SceneObject At(string path) => Scenes.Find("Canvas/Signin/" + path) ?? throw new ArgumentException(path);

    /// <summary>Null: no such view is open.</summary>
    protected static SceneObject? View(string layout) => Client.framework.Core.uiCanvas.gameObject.Children.FirstOrDefault(it => it.Name == "module/" + layout || it.Name == layout);

    protected void Tap(string path) => Tap(At(path));
    protected static void Type(string path, string text) => At(path).Get<TextField>()!.Value = text;
    protected static string Read(string path) => At(path).Get<Text>()!.Value;

    protected void UntilIn(string name) => Until(name + " is signed in", () => Read("statusTxt") == name);
    protected void UntilSaid(string text, int unanswered = 0) => UntilRead(C.c(text), unanswered);
    protected static bool Says(string text) => Shown.Any(it => it.Contains(C.c(text)));
}
