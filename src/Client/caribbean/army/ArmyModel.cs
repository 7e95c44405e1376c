namespace Client.caribbean.army;

/// <summary>Asks the server about mercenaries. Who is hired is kept by the region's manager, whether the window is still open or not.</summary>
[Patchable]
public sealed class ArmyModel : Model
{
    /// <summary>A page of captains, the player's own status, the page's number and how many there are.</summary>
    public Action<List<down.YuanyangTeam>, int, int, int>? armyWatchDone;

    /// <summary>The companies, and when they are renewed, on the clock of <see cref="XTimer.GetTimer"/>.</summary>
    public Action<List<down.YuanyangTeam>, long>? npcWatchDone;

    public Action<down.YuanyangTeam>? hireDone;
    public Action? hireRefused;
    public Action<int>? refreshStatus;
    public Action<string[]>? noticeDone;

    public void NpcArmyWatch() => conn.Ask<down.NpcArmyWatch>(new up.NpcArmyWatch(), list => ShowCompanies(list.army, list.lefttime));

    public void RefreshNpcArmy() => conn.Claim<down.RefreshNpcArmy>(new up.RefreshNpcArmy(), list => ShowCompanies(list.army, list.lefttime));

    public void ArmyWatch(int pagenum) =>
        conn.Ask<down.ArmyWatch>(new up.ArmyWatch { pagenum = pagenum }, page => armyWatchDone?.Invoke(page.army, page.status, page.pagenum, page.pagecount));

    public void ArmyWatchMe() =>
        conn.Ask<down.ArmyWatchMe>(new up.ArmyWatchMe(), page => armyWatchDone?.Invoke(page.army, page.status, page.pagenum, page.pagecount));

    public void JoinArmy(int price) => conn.AskQuietly<down.JoinArmy>(new up.JoinArmy { price = price }, ResultJoinArmy, JoinRefused);

    public void QuitArmy() => conn.Ask<down.QuitArmy>(new up.QuitArmy(), answer => refreshStatus?.Invoke(answer.status));

    public void HireArmy(string roleid) =>
        conn.Ask<down.HireArmy>(new up.HireArmy { roleid = roleid }, hire => Hired(hire, hire.newHelper, hire.masterList2, hire.updateArmy),
            () => hireRefused?.Invoke());

    /// <param name="card">Null: all of it is paid.</param>
    public void HireNpcArmy(int id, down.UpdateItem? card) => conn.Ask<down.HireNpcArmy>(
        new up.HireNpcArmy { id = id, stocklist = card is null ? [] : [new() { id = card.stockId, num = 1 }] },
        hire => Hired(hire, hire.newHelper, hire.masterList2, hire.updateArmy));

    public void FireArmy(int id) => conn.Ask<down.FireArmy>(new up.FireArmy { id = id }, static answer => Proxies.carib.RemoveHelper(answer.id, answer.masterList2));

    public void GetArmyText() => conn.Ask<down.GetArmyText>(new up.GetArmyText(), news => noticeDone?.Invoke([.. news.text.Select(Proxies.notice.GetFsa)]));

    private void ShowCompanies(List<down.YuanyangTeam> army, int lefttime) => npcWatchDone?.Invoke(army, XTimer.GetTimer() + lefttime * 1000L);

    private void Hired(object answer, down.YuanyangTeam? newHelper, List<int> masterList2, down.YuanyangTeam? updateArmy)
    {
        Proxies.player.TakeAssets(answer);
        if (newHelper is not null) Proxies.carib.AddHelper(newHelper, masterList2);
        if (updateArmy is not null) hireDone?.Invoke(updateArmy);
    }

    private void ResultJoinArmy(down.JoinArmy answer)
    {
        refreshStatus?.Invoke(answer.status);
        Panel.CloseLv(LayerDistance.Lv2);
    }

    private static void JoinRefused(RecvEvent refusal)
    {
        if (refusal.status != Status.MustWait)
        {
            Errors.ShowGameError(refusal.status);
            return;
        }
        var wait = TimeSpan.FromSeconds((refusal.param as down.JoinArmy)?.lefttime ?? 0);
        Alert.ShowNotice(Txt.Format(Errors.ReadError(Status.MustWait), wait.Days, wait.Hours, wait.Minutes));
    }
}
