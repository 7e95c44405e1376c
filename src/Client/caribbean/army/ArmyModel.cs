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
    public Action<int>? refreshStatus;
    public Action<string[]>? noticeDone;

    public void NpcArmyWatch() => conn.Ask<down.NpcArmyWatch>(new up.NpcArmyWatch(), ResultNpcArmyWatch);

    public void RefreshNpcArmy() => conn.Claim<down.RefreshNpcArmy>(new up.RefreshNpcArmy(), ResultRefreshNpcArmy);

    public void ArmyWatch(int pagenum) => conn.Ask<down.ArmyWatch>(new up.ArmyWatch { pagenum = pagenum }, ResultArmyWatch);

    public void ArmyWatchMe() => conn.Ask<down.ArmyWatchMe>(new up.ArmyWatchMe(), ResultArmyWatchMe);

    public void JoinArmy(int price) => conn.AskQuietly<down.JoinArmy>(new up.JoinArmy { price = price }, ResultJoinArmy, JoinRefused);

    public void QuitArmy() => conn.Ask<down.QuitArmy>(new up.QuitArmy(), ResultQuitArmy);

    public void HireArmy(string roleid) => conn.Ask<down.HireArmy>(new up.HireArmy { roleid = roleid }, ResultHireArmy);

    /// <param name="card">Null: all of it is paid.</param>
    public void HireNpcArmy(int id, down.UpdateItem? card) => conn.Ask<down.HireNpcArmy>(
        new up.HireNpcArmy { id = id, stocklist = card is null ? [] : [new() { id = card.stockId, num = 1 }] }, ResultHireNpcArmy);

    public void FireArmy(int id) => conn.Ask<down.FireArmy>(new up.FireArmy { id = id }, ResultFireArmy);

    public void GetArmyText() => conn.Ask<down.GetArmyText>(new up.GetArmyText(), ResultGetArmyText);

    private void ResultNpcArmyWatch(down.NpcArmyWatch list) => ShowCompanies(list.army, list.lefttime);
    private void ResultRefreshNpcArmy(down.RefreshNpcArmy list) => ShowCompanies(list.army, list.lefttime);
    private void ResultArmyWatch(down.ArmyWatch page) => armyWatchDone?.Invoke(page.army, page.status, page.pagenum, page.pagecount);
    private void ResultArmyWatchMe(down.ArmyWatchMe page) => armyWatchDone?.Invoke(page.army, page.status, page.pagenum, page.pagecount);
    private void ResultQuitArmy(down.QuitArmy answer) => refreshStatus?.Invoke(answer.status);
    private void ResultHireArmy(down.HireArmy hire) => Hired(hire, hire.newHelper, hire.masterList2, hire.updateArmy);
    private void ResultHireNpcArmy(down.HireNpcArmy hire) => Hired(hire, hire.newHelper, hire.masterList2, hire.updateArmy);
    private static void ResultFireArmy(down.FireArmy answer) => Proxies.carib.RemoveHelper(answer.id, answer.masterList2);
    private void ResultGetArmyText(down.GetArmyText news) => noticeDone?.Invoke([.. news.text.Select(Proxies.notice.GetFsa)]);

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
