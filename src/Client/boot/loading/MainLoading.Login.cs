using Client.boot.login;

namespace Client.boot.loading;

// Taking the player into the game.
public sealed partial class MainLoading
{
    private LoginPM? loginPm;   // null: nobody is coming in

    /// <summary>LOGIN_DONE or LOGIN_FAILED tells how it ended.</summary>
    public void ShowLogin()
    {
        EndLogin();
        passage?.Stop();
        StandWhole();
        card.Stand(0);
        loginPm = new LoginPM();
        loginPm.AddEventListener(LoginEvent.LOGIN_STEP, LoginStep);
        loginPm.AddEventListener(Event.COMPLETE, LoginDone);
        loginPm.AddEventListener(Event.ERROR, LoginFailed);
        loginPm.Login();
        ShowIntro();
        SetVisible(true);
    }

    private void LoginStep(Event e)
    {
        var step = (LoginEvent)e;
        ShowTips(step.intro, step.done);
    }

    private void LoginDone(Event _)
    {
        EndLogin();
        instance = null;
        // Stays before the player's eyes until the scene that they come into stands.
        Proxies.scene.AddEventListener(SceneProxy.SCENE_CHANGED, Leave);
        DispatchEvent(LoadingEvent.LOGIN_DONE);
    }

    private void Leave(Event _)
    {
        Proxies.scene.RemoveEventListener(SceneProxy.SCENE_CHANGED, Leave);
        GiveWay(Object.Destroy);
    }

    private void LoginFailed(Event _)
    {
        EndLogin();
        SetVisible(false);
        DispatchEvent(LoadingEvent.LOGIN_FAILED);
    }

    public void EndLogin()
    {
        loginPm?.RemoveAllListener();
        loginPm?.Clear();
        loginPm = null;
    }
}
