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
        conn.Ask<down.SceneWatch>(new up.SceneWatch { id = id }, ResultSceneWatch);
    }

    public void CaptainBrief(string roleid, int id, Action<down.CaptainBrief>? doneFunc)
    {
        captainWatchDone = doneFunc;
        conn.Ask<down.CaptainBrief>(new up.CaptainBrief { roleid = roleid, assignedId = id }, ResultCaptainBrief, () => captainWatchDone = null);
    }

    public void ShipBrief(string roleid, int id, Action<down.ShipBrief>? doneFunc)
    {
        shipWatchDone = doneFunc;
        conn.Ask<down.ShipBrief>(new up.ShipBrief { roleid = roleid, assignedId = id }, ResultShipBrief, () => shipWatchDone = null);
    }

    public void UserBrief(string roleid, Action<down.UserBrief>? doneFunc)
    {
        dataDone = doneFunc;
        conn.Ask<down.UserBrief>(new up.UserBrief { roleid = roleid }, ResultUserBrief);
    }

    /// <summary>Shows a player's teams in the Caribbean.</summary>
    public void UserBriefYY(string roleid) => conn.Ask<down.UserBriefYY>(new up.UserBriefYY { roleid = roleid }, ResultUserBriefYY);

    public void Rob(int id) => conn.Ask<object>(Proxies.player.InCarib() ? new up.RobYY { id = id } : new up.Rob { id = id }, ResultRob);

    public void Help(int id) => conn.Ask<down.Help>(new up.Help { id = id }, Result);

    public void Look(int id) => conn.Ask<down.Look>(new up.Look { id = id }, Result);

    private void ResultSceneWatch(down.SceneWatch fleet) => sceneDone?.Invoke(fleet);
    private void ResultCaptainBrief(down.CaptainBrief captain) => DoneAction.Take(ref captainWatchDone)?.Invoke(captain);
    private void ResultShipBrief(down.ShipBrief ship) => DoneAction.Take(ref shipWatchDone)?.Invoke(ship);
    private void ResultUserBrief(down.UserBrief player) => dataDone?.Invoke(player);
    private static void ResultUserBriefYY(down.UserBriefYY teams) => Proxies.menu.ShowSiegeQueue(teams.helperlist, teams.masterList2);
    private static void ResultRob(object _) => Proxies.sound.ShowSound(SoundType.m9);

    /// <summary>The map shows the rest. A patch may say more.</summary>
    private static void Result(object _) { }
}
