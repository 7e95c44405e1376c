using Engine.device;

namespace Client.boot.login;

/// <summary>
/// Brings the player into the game: connects, fills all managers with the player's state, and fetches what goes on in these
/// days. Ends in COMPLETE, or in ERROR when the server refuses.
/// </summary>
[Patchable]
public sealed class LoginPM : Model
{
    /// <summary>Seconds that the lists of activities may take.</summary>
    private const float Patience = 8;

    private SceneObject? login;   // null: not begun, or over
    private PlayGameHelper? playGameHelper;
    private Delay delay;

    public void Login()
    {
        login = new SceneObject("login", Core.gameObject);
        delay = new Delay(login.Add<MonoFrameObject>());
        playGameHelper = new PlayGameHelper(delay, this, ResultPlayGame, GiveUp);
        Connect();
    }

    public void Connect()
    {
        Proxies.plat.SetData("enterServer");
        conn.ClearAll();
        conn.AddSocket(Proxies.conf.serverHost, Proxies.conf.serverPort, Proxies.conf.roleid, Connection.main);
        playGameHelper!.Begin();
    }

    public void Clear()
    {
        playGameHelper?.End();
        login?.Destroy();
        login = null;
    }

    private void GiveUp()
    {
        conn.ClearAll();
        DispatchEvent(Event.ERROR);
    }

    private void ResultPlayGame(RecvEvent recv)
    {
        Log.C("ResultPlayGame");
        if (!Errors.CheckOk(recv))
        {
            GiveUp();
            return;
        }
        try
        {
            var snapshot = (down.PlayGame)recv.param;
            if (snapshot.zone is null) throw new InvalidDataException("It doesn't say where the player is");
            Proxies.Init(snapshot);
        }
        catch (Exception failure)
        {
            // Half of it is taken over. The next log-in fills everything again.
            EngineLog.Error("The snapshot can't be taken in: " + failure);
            Proxies.player.Logout();
            Alert.ShowNotice(C.c("无法读取角色数据，请重新登录"));
            DispatchEvent(Event.ERROR);
            return;
        }
        delay.SetTimeOut(Complete, Patience);
        // A list that is lost would keep the waiting cover up for minutes. The newcomers' may still come when the game has begun.
        var socket = conn.GetSocket();
        Core.delay.SetTimeOut(() => socket?.Forget(CMD.NewbieActUI, CMD.TimedActUI), Patience);

        // Without them the game is as good: nothing special goes on then.
        conn.Ask<down.NewbieActUI>(new up.NewbieActUI(), ResultNewbieActUI, static () => Proxies.act.newbieActData = null);
        conn.Ask<down.TimedActUI>(new up.TimedActUI(), ResultTimedActUI, Complete);
    }

    private static void ResultNewbieActUI(down.NewbieActUI runs) => Proxies.act.newbieActData = runs;

    private void ResultTimedActUI(down.TimedActUI runs)
    {
        Proxies.act.timedActData = runs;
        Complete();
    }

    private void Complete()
    {
        delay.ClearTimeOut();
        DispatchEvent(Event.COMPLETE);
    }
}
