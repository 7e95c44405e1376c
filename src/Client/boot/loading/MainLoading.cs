namespace Client.boot.loading;

/// <summary>
/// The screen with a ship and its story, shown while the game starts and while a player comes in. It outlives the change of
/// scenes and goes when the player is in the game.
/// </summary>
public sealed class MainLoading : UIWapper
{
    public static MainLoading? instance { get; private set; }   // null: the player is in the game

    private LoginPM? loginPm;   // null: nobody is coming in
    private Text progressText = null!;

    /// <summary>The one that lives, or a new one.</summary>
    public static MainLoading Init() => instance ??= InitUI<MainLoading>("module/MainLoading", Core.uiCanvas, (float)LayerDistance.Lv1);

    protected override void InitAwake()
    {
        progressText = GetChild<Text>("txt");
        GetChild<Text>("versionTxt").Value = $"{Config.version}({Config.versionCode})";
    }

    protected override void InitStart() => DispatchEvent(LoadingEvent.INIT_START);

    protected override void OnDispose()
    {
        loginPm?.Clear();
        if (instance == this) instance = null;
    }

    /// <summary>Another ship each time.</summary>
    public void ShowIntro()
    {
    }

    public void ShowTips(string text) => progressText.Value = text;

    /// <summary>Takes the player into the game. LOGIN_DONE or LOGIN_FAILED tells how that ended.</summary>
    public void ShowLogin()
    {
        loginPm?.Clear();
        loginPm = new LoginPM();
        loginPm.AddEventListener(LoginEvent.LOGIN_STEP, LoginStep);
        loginPm.AddEventListener(Event.COMPLETE, LoginDone);
        loginPm.AddEventListener(Event.ERROR, LoginFailed);
        loginPm.Login();
        ShowIntro();
        SetVisible(true);
    }

    private void LoginStep(Event e) => ShowTips(((LoginEvent)e).intro);

    private void LoginDone(Event _)
    {
        EndLogin();
        DispatchEvent(LoadingEvent.LOGIN_DONE);
        instance = null;
        Object.Destroy();
    }

    private void LoginFailed(Event _)
    {
        EndLogin();
        SetVisible(false);
        DispatchEvent(LoadingEvent.LOGIN_FAILED);
    }

    private void EndLogin()
    {
        loginPm?.RemoveAllListener();
        loginPm?.Clear();
        loginPm = null;
    }
}
