using Client.battle.teams;

namespace Client.contests.boss;

/// <summary>The boss that was tapped at sea: what is left of it, and who took the rest.</summary>
public sealed class CaribBossInfo : Panel
{
    public static void Show(down.SceneWatch data) => InitPanel<CaribBossInfo>("carib/caribBossInfo", LayerDistance.Lv1).ShowData(data);

    private readonly CaribBossModel pm = new();
    private down.SceneWatch data = new();
    private RowList<LuckyDrawItem> itemList;
    private CaribBossTeamItem[] teamList;

    protected override void InitFace()
    {
        GetChild<Image>("shipImg").Picture = CaribBossModel.Ship;
        itemList = LuckyDrawItem.ListIn(Find("item/view/content"));
        teamList = [.. Find("teams").Children.Select(static row => new CaribBossTeamItem(row))];
        _ = new XButton(Find("attackBtn"), null, AttackBoss);
    }

    public void ShowData(down.SceneWatch boss)
    {
        data = boss;
        pm.Act4BossSceneWatch(boss.id, ResultAct4BossSceneWatch);
    }

    private void ResultAct4BossSceneWatch(down.Act4BossSceneWatch param)
    {
        var attackers = param.damageInfo?.ranklist ?? [];
        var whole = param.damageInfo?.damageSum ?? 0;
        itemList.Show(attackers, (row, attacker) => row.Show(attacker, whole));

        var left = whole > 0 ? Math.Max(0, 1 - attackers.Sum(static one => (double)one.damage) / whole) : 0;
        Write("bossNameTxt", data.name);
        Write("txt4", Txt.Format(C.c("BOSS剩余总耐久：{0}%"), Txt.Format("{0:F2}", left * 100)));
        GetChild<Bar>("life").Value = (float)left;
        foreach (var (i, row) in teamList.Index()) row.ShowData(TeamLook.In(param.masterList2, param.helperlist, i));
        SetVisible(true);
    }

    private void AttackBoss() => Proxies.role.Rob(data.id);
}

/// <summary>One of the boss's teams, and its life.</summary>
public sealed class CaribBossTeamItem(SceneObject node) : ContestItem(node)
{
    /// <param name="data">Null: the place is empty.</param>
    public void ShowData(down.YuanyangTeam? data)
    {
        SetActive(data is not null);
        if (data is null) return;
        Write("teamName", TeamLook.NameOf(data));
        var face = GetChild<Image>("teamFace")!;
        var resid = TeamLook.FaceOf(data);
        Style.SetGray(face, data.life <= 0);
        PlayerFace.Show(face, resid == "" ? ResidData.UNKOWN : resid, data.rolename);
        GetChild<Bar>("hp")!.Value = data.lifemax > 0 ? (float)data.life / data.lifemax : 0;
    }
}
