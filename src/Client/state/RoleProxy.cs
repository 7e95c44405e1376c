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
        conn.Ask<down.SceneWatch>(new up.SceneWatch { id = id }, fleet => sceneDone?.Invoke(fleet));
    }

    public void CaptainBrief(string roleid, int id, Action<down.CaptainBrief>? doneFunc)
    {
        captainWatchDone = doneFunc;
        conn.Ask<down.CaptainBrief>(new up.CaptainBrief { roleid = roleid, assignedId = id },
            captain => DoneAction.Take(ref captainWatchDone)?.Invoke(captain), () => captainWatchDone = null);
    }

    public void ShipBrief(string roleid, int id, Action<down.ShipBrief>? doneFunc)
    {
        shipWatchDone = doneFunc;
        conn.Ask<down.ShipBrief>(new up.ShipBrief { roleid = roleid, assignedId = id },
            ship => DoneAction.Take(ref shipWatchDone)?.Invoke(ship), () => shipWatchDone = null);
    }

    public void UserBrief(string roleid, Action<down.UserBrief>? doneFunc)
    {
        dataDone = doneFunc;
        conn.Ask<down.UserBrief>(new up.UserBrief { roleid = roleid }, player => dataDone?.Invoke(player));
    }

    /// <summary>Shows a player's teams in the Caribbean.</summary>
    public void UserBriefYY(string roleid) =>
        conn.Ask<down.UserBriefYY>(new up.UserBriefYY { roleid = roleid }, static teams => Proxies.menu.ShowSiegeQueue(teams.helperlist, teams.masterList2));

    /// <param name="hasGone">Follows the refusal if nothing is there any more.</param>
    public void Rob(int id, Action? hasGone = null) => conn.AskQuietly<object>(Proxies.player.InCarib() ? new up.RobYY { id = id } : new up.Rob { id = id },
        static _ => Proxies.sound.ShowSound(SoundType.m9), refusal =>
        {
            Errors.ShowGameError(refusal.status);
            if (refusal.status == Status.NoTarget) hasGone?.Invoke();
        });

    /// <summary>The helper sees nothing of the battle, so a word says that the help has come.</summary>
    public void Help(int id) => conn.Ask<down.Help>(new up.Help { id = id }, static _ => Alert.ShowNotice(C.c("来得正好，对方的货保住了")));

    public void Look(int id) => conn.Ask<down.Look>(new up.Look { id = id });
}
