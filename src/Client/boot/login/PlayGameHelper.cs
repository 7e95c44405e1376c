namespace Client.boot.login;

/// <summary>Asks the game server for the player's state, every two seconds until it comes or the player gives up.</summary>
internal sealed class PlayGameHelper(Delay delay, EventDispatcher dispatcher, Action<RecvEvent> result, Action giveUp) : Model
{
    private const float Pause = 2;   // seconds
    private const int total = 5;     // from this attempt on it counts as stuck

    private readonly LoginEvent evt = new();
    private int count;
    private bool isOffered;   // the way back is on the screen

    public void Begin()
    {
        conn.AddEventListener(CMD.PlayGame, ResultPlayGame);
        PlayGame();
    }

    /// <summary>Whatever still comes is not for this log-in.</summary>
    public void End()
    {
        conn.RemoveEventListener(CMD.PlayGame, ResultPlayGame);
        delay.ClearTimeOut();
        if (isOffered) Panel.CloseLv(LayerDistance.Lv1);
        isOffered = false;
    }

    private void PlayGame()
    {
        count++;
        if (count == 1) ShowIntro(C.c("正在获取角色数据"));
        else if (count < total) ShowIntro(C.c("重新获取角色数据"));
        else Proxies.point.Record(PointProxy.NoRoleData);
        if (count == total)
        {
            // Once: the whole log goes along, and the server is in trouble as it is.
            Proxies.log.Report("卡在获取角色", false);
            isOffered = true;
            AlertConfirm.Show(C.c("无法获取角色数据，请返回重新登录"), GoBack);
        }
        conn.Send(CMD.PlayGame, new up.PlayGame());
        delay.SetTimeOut(PlayGame, Pause);
    }

    private void GoBack()
    {
        isOffered = false;
        End();
        giveUp();
    }

    // Several attempts may be answered; the first answer counts.
    private void ResultPlayGame(Event e)
    {
        End();
        result((RecvEvent)e);
    }

    private void ShowIntro(string text)
    {
        evt.intro = text;
        evt.done = .4f;
        dispatcher.DispatchEvent(evt);
    }
}
