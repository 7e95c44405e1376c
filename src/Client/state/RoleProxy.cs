namespace Client.state;

/// <summary>Asks about other players and their fleets, and acts on them. Answers go to whoever asked for that kind last.</summary>
[Patchable]
public sealed class RoleProxy : Model
{
    private Action<down.SceneWatch>? sceneDone;
    private Action<down.CaptainBrief>? captainWatchDone;
    private Action<down.ShipBrief>? shipWatchDone;
    private Action<down.UserBrief>? dataDone;

    /// <param name="id">A fleet's or a monster's on the map.</param>
    public void SceneWatch(int id, Action<down.SceneWatch>? doneFunc)
    {
        sceneDone = doneFunc;
        conn.Fetch(CMD.SceneWatch, ResultSceneWatch, new up.SceneWatch { id = id });
    }

    public void CaptainBrief(string roleid, int id, Action<down.CaptainBrief>? doneFunc)
    {
        captainWatchDone = doneFunc;
        conn.Fetch(CMD.CaptainBrief, ResultCaptainBrief, new up.CaptainBrief { roleid = roleid, assignedId = id });
    }

    public void ShipBrief(string roleid, int id, Action<down.ShipBrief>? doneFunc)
    {
        shipWatchDone = doneFunc;
        conn.Fetch(CMD.ShipBrief, ResultShipBrief, new up.ShipBrief { roleid = roleid, assignedId = id });
    }

    public void UserBrief(string roleid, Action<down.UserBrief>? doneFunc)
    {
        dataDone = doneFunc;
        conn.Fetch(CMD.UserBrief, ResultUserBrief, new up.UserBrief { roleid = roleid });
    }

    /// <summary>Shows a player's teams in the Caribbean.</summary>
    public void UserBriefYY(string roleid) => conn.Fetch(CMD.UserBriefYY, ResultUserBriefYY, new up.UserBriefYY { roleid = roleid });

    public void Rob(int id)
    {
        if (Proxies.player.InCarib()) conn.Fetch(CMD.RobYY, ResultRob, new up.RobYY { id = id });
        else conn.Fetch(CMD.Rob, ResultRob, new up.Rob { id = id });
    }

    public void Help(int id) => conn.Fetch(CMD.Help, Result, new up.Help { id = id });
    public void Look(int id) => conn.Fetch(CMD.Look, Result, new up.Look { id = id });

    private void ResultSceneWatch(RecvEvent answer) => Hand(answer, sceneDone);
    private void ResultCaptainBrief(RecvEvent answer) => Hand(answer, DoneAction.Take(ref captainWatchDone));
    private void ResultShipBrief(RecvEvent answer) => Hand(answer, DoneAction.Take(ref shipWatchDone));
    private void ResultUserBrief(RecvEvent answer) => Hand(answer, dataDone);

    private static void ResultUserBriefYY(RecvEvent answer) =>
        Hand<down.UserBriefYY>(answer, teams => Proxies.menu.ShowSiegeQueue(teams.helperlist, teams.masterList2));

    private static void ResultRob(RecvEvent answer)
    {
        if (Errors.CheckOk(answer)) Proxies.sound.ShowSound(SoundType.m9);
    }

    private static void Result(RecvEvent answer) => Errors.CheckOk(answer);

    private static void Hand<T>(RecvEvent answer, Action<T>? done)
    {
        if (Errors.CheckOk(answer)) done?.Invoke((T)answer.param);
    }
}
