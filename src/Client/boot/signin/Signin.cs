using System.Collections;
using Client.boot.create;
using Client.boot.loading;

namespace Client.boot.signin;

/// <summary>
/// The scene between the start and the game: the sign-in screen, then a new captain if the account has none on the chosen
/// server, then the loading view and the log-in. Signing out leads back here.
/// </summary>
public sealed class Signin : Scene
{
    private SigninUI? ui;         // null: a game server has taken the account
    private MainLoading loader = null!;
    private RoleCreate? create;   // null: no captain is being made

    protected override void InitScene()
    {
        ui = new SigninUI(Scenes.Find("Canvas/Signin")!, SigninDone);
        Proxies.point.Record(PointProxy.SignIn);
        var isShown = MainLoading.instance is { isVisible: true };
        loader = MainLoading.Init();
        if (isShown) loader.GiveWay();
        else loader.SetVisible(false);
        Proxies.plat.AddEventListener(PlatProxy.ON_SIGN_OUT, OnSignOut);
        Run(FetchTitle());
    }

    private static IEnumerator FetchTitle()
    {
        yield return (Func<bool>)(static () => !Screen.IsCovered);
        Pictures.Foresee([SigninUI.Title.Sheet]);
    }

    protected override void OnDispose()
    {
        Proxies.plat.RemoveEventListener(PlatProxy.ON_SIGN_OUT, OnSignOut);
        Proxies.plat.signInDone = null;
        ui?.End();
        create?.RemoveEventListener(Event.COMPLETE, CreateDone);
        create?.Object.Destroy();
        loader.RemoveEventListener(LoadingEvent.LOGIN_DONE, LoginDone);
        loader.RemoveEventListener(LoadingEvent.LOGIN_FAILED, LoginFailed);
        loader.EndLogin();
    }

    private void OnSignOut(Event e) => ui?.OnSignOut(e);

    private void SigninDone(RegDown regDown)
    {
        ui = null;
        if (regDown.role_name.Length > 0)
        {
            Log.C("不需要创建角色");
            Login();
        }
        else
        {
            Log.C("需要创建角色");
            CreateRole(regDown);
        }
    }

    private void CreateRole(RegDown regDown)
    {
        create = RoleCreate.Show(regDown);
        create.AddEventListener(Event.COMPLETE, CreateDone);
    }

    private void CreateDone(Event _)
    {
        create?.RemoveEventListener(Event.COMPLETE, CreateDone);
        create = null;
        Login();
    }

    private void Login()
    {
        Log.C("登录");
        loader.AddEventListener(LoadingEvent.LOGIN_DONE, LoginDone);
        loader.AddEventListener(LoadingEvent.LOGIN_FAILED, LoginFailed);
        loader.ShowLogin();
    }

    private void LoginDone(Event _)
    {
        loader.RemoveEventListener(LoadingEvent.LOGIN_DONE, LoginDone);
        loader.RemoveEventListener(LoadingEvent.LOGIN_FAILED, LoginFailed);
        Core.InitLogicUI();
        Proxies.scene.GoFirstScene();
    }

    // The player has read why. A fresh screen lets them choose another server or account.
    private void LoginFailed(Event _) => Proxies.scene.LoadScene(SceneName.Signin);
}
