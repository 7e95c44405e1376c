using Client.boot.exit;
using Client.boot.loading;
using Client.boot.patch;
using Client.boot.signin;
using Client.boot.version;
using Protocol.data;

namespace Client.boot;

/// <summary>
/// Where the client begins: the first scene's own root. It shows the loading screen and goes step by step to the sign-in; each
/// step calls the next one when it is done. It goes with that scene; what the core keeps stays.
/// </summary>
public sealed class Main : Behaviour
{
    /// <summary>What the sign-in will show.</summary>
    public static IReadOnlyList<Sheet> Ahead { get; private set; } = [];

    private MainLoading loader = null!;
    private ResChecker resChecker = null!;

    /// <summary>For the program, once the window stands and the settings are read.</summary>
    public static void Start()
    {
        LoadRoots();
        new SceneObject("Main").Add<Main>();
    }

    /// <summary>The first scene without its start-up, as tests and gallery pages want it.</summary>
    public static void LoadRoots()
    {
        Scenes.Builder = Layouts.BuildScene;
        Scenes.Load(SceneName.Main);
    }

    protected override void OnAwake()
    {
        Core.Init();
        Log.C(URLData.Client);
        Log.C(Proxies.conf.plat.appid);
        C.Init();
        loader = MainLoading.Init();
        loader.ShowIfItLasts();
        loader.AddEventListener(LoadingEvent.INIT_START, CheckVersion);
        Ahead = [.. Layouts.Sheets(SceneName.Signin), SigninUI.Title.Sheet];
    }

    private void CheckVersion(Event e)
    {
        loader.RemoveEventListener(LoadingEvent.INIT_START, CheckVersion);
        loader.ShowTips(C.c("正在连接服务器..."), .15f);
        loader.ShowIntro();
        Pictures.Foresee(Ahead.Except([SigninUI.Title.Sheet]));   // the title fades in a moment later; the sign-in fetches it
        Proxies.point.Record(PointProxy.Start);
        _ = new VersionChecker(CheckHotfix);
    }

    private void CheckHotfix() => new HotFixChecker(CheckRes).LoadLua();

    private void CheckRes() => resChecker = new ResChecker(ResCheckDone);

    private void ResCheckDone()
    {
        Log.C("检查资源完成");
        loader.ShowTips(C.c("正在检查资源..."), .6f);
        if (resChecker.loadList.Count == 0)
        {
            Log.C("不需要更新");
            CheckSignin();
            return;
        }
        Log.C($"需要更新{string.Concat(resChecker.loadList.Select(static item => "\n" + item.res))}\n=============");
        loader.ShowLoading(resChecker.loadList);
        loader.AddEventListener(LoadingEvent.MAIN_LOADED, MainResLoaded);
    }

    private void MainResLoaded(Event _)
    {
        loader.RemoveEventListener(LoadingEvent.MAIN_LOADED, MainResLoaded);
        Log.C("资源下载完成");
        CheckSignin();
    }

    private void CheckSignin()
    {
        Log.C("检查账户");
        try
        {
            loader.ProcessData();
        }
        catch (DataFileException damaged)
        {
            // Without its tables there is no game, and a new try reads the same file.
            AlertConfirm.Show(DataProxy.Explain(damaged), ExitGame.QuitGame);
            return;
        }
        // The sign-in scene hides the loading screen once it stands.
        Proxies.scene.LoadScene(SceneName.Signin);
    }
}
