using Client.caribbean;

namespace Client.contests.boss;

/// <summary>The world boss's window: the bosses, their draws, and the two awards.</summary>
public sealed class CaribBoss : Panel
{
    private const int NoActivity = 0;

    public static void Show(int initTab) => InitPanel<CaribBoss>("carib/caribBoss", LayerDistance.Lv1).initTab = initTab;

    private readonly CaribBossModel pm = new();
    private int initTab;
    private TabGroup tab;
    private (UIItem View, Action Show)[] views;

    protected override void InitFace()
    {
        var overView = new OverView(Find("OverView"));
        var luckyDraw = new LuckyDraw(Find("LuckyDraw"));
        var damageAward = new DamageAward(Find("DamageAward"), pm);
        var attackAward = new AttackAward(Find("AttackAward"), pm);
        views =
        [
            (overView, () => overView.Show(pm.data)),
            (luckyDraw, () => luckyDraw.Show(pm.data)),
            (damageAward, damageAward.Show),
            (attackAward, attackAward.Show),
        ];
        pm.bossDone = OnLive1;
        pm.getAct4DamageAwardDone += hintUpdate;
        pm.getAct4AttackAwardDone += hintUpdate;
        tab = new TabGroup(Find("tab"), SelectTab, Find("tabTxt"));
        tab.SetData([C.c("总览"), C.c("抽奖"), C.c("伤害奖励", "tab"), C.c("攻击奖励", "tab")]);
    }

    protected override void OnLive() => pm.Act4BossUI(YuanyangData.yuanyangActivity.FirstOrDefault()?.id ?? CaribBossModel.Activity);

    private void OnLive1(down.Act4BossUI data)
    {
        if (data.peopleStatus == NoActivity)
        {
            Alert.ShowNotice(Errors.ReadError(Status.NotYet));
            CloseLv(LayerDistance.Lv1);
        }
        if (data.peopleStatus != Rules.TakesPart) return;
        SetVisible(true);
        tab.Select(initTab, must: true);
    }

    private void SelectTab(int index)
    {
        if (index >= 0 && index < views.Length)
        {
            foreach (var (i, (view, _)) in views.Index()) view.SetActive(i == index);
            views[index].Show();
        }
        hintUpdate();
    }

    private void hintUpdate()
    {
        var hasTier = pm.data.damageStatus == AwardStage.Due;
        var hasDrops = pm.data.attackAward.Count > 0;
        Find("alertPoint").Active = Find("DamageAward/alertPoint").Active = hasTier;
        Find("alertPoint2").Active = Find("AttackAward/alertPoint").Active = hasDrops;
        Proxies.carib.actPointAct = hasTier || hasDrops;
        // The snapshot's hint would keep the main screen's dot lit for the rest of the visit.
        Proxies.carib.data?.hintAct4 = false;
        Proxies.act.DispatchEvent(CaribProxy.ACT_POINT_UPDATE);
    }
}
