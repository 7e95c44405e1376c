namespace Client.contests.boss;

/// <summary>The world boss's activity. Window and tabs share one record, and change it when something has been claimed.</summary>
public sealed class CaribBossModel : Model
{
    /// <summary>Claims name it, whatever the table says.</summary>
    public const int Activity = 1;

    public down.Act4BossUI data { get; private set; } = new();
    public Action<down.Act4BossUI> bossDone = static _ => { };
    public Action getAct4AttackAwardDone = static () => { }, getAct4DamageAwardDone = static () => { };

    /// <summary>The activity's phase, as it was last asked for without an id.</summary>
    public int status { get; private set; }

    /// <summary>One picture serves all bosses.</summary>
    internal static Picture? Ship => Proxies.res.GetRes(ABNAME.SHIP_PIC + "_30");

    public void Act4BossUI(int id) => conn.Ask<down.Act4BossUI>(new up.Act4BossUI { id = id }, ResultAct4BossUI);

    /// <summary>For who only wants to know the status: no window is told.</summary>
    public void Act4BossUI() => conn.Ask<down.Act4BossUI>(new up.Act4BossUI { id = Activity }, ResultAct4BossUI0);

    public void Act4BossSceneWatch(int id, Action<down.Act4BossSceneWatch> done) => conn.Ask(new up.Act4BossSceneWatch { id = id }, done);

    public void GetAct4DamageAward(int id) => conn.Ask<down.GetAct4DamageAward>(new up.GetAct4DamageAward { id = id }, ResultGetAct4DamageAward);

    public void GetAct4AttackAward(int id) => conn.Ask<down.GetAct4AttackAward>(new up.GetAct4AttackAward { id = id }, ResultGetAct4AttackAward);

    private void ResultAct4BossUI(down.Act4BossUI answer) => bossDone(data = answer);

    private void ResultAct4BossUI0(down.Act4BossUI answer) => status = answer.status;

    private void ResultGetAct4DamageAward(down.GetAct4DamageAward answer)
    {
        Proxies.player.TakeAssets(answer);
        getAct4DamageAwardDone();
    }

    private void ResultGetAct4AttackAward(down.GetAct4AttackAward answer)
    {
        Proxies.player.TakeAssets(answer);
        getAct4AttackAwardDone();
    }
}
