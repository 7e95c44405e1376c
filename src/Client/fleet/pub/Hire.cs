namespace Client.fleet.pub;

/// <summary>The pub, and the catalogues of captains, combos and skills.</summary>
public sealed class Hire : Panel
{
    public static void Show(int initTab) => InitPanel<Hire>("hire", LayerDistance.Lv1).initTab = initTab;

    private int initTab;
    private HireUI hireUI;
    private TabGroup tab;
    private (UIItem View, Action Show)[] views;

    protected override void InitFace()
    {
        SetTitle(C.c("招募"));
        hireUI = new HireUI(Find("hireUI"));
        var capView = new CaptainView(Find("captain"));
        var capCombo = new CaptainCombo(Find("combo"));
        var capSkill = new CaptainSkillLook(Find("skill"));
        views = [(hireUI, hireUI.Show), (capView, capView.Show), (capCombo, capCombo.Show), (capSkill, capSkill.Show)];
        tab = new TabGroup(Find("TabGroup"), SelectTab, Find("TabGroupTxt"));
        tab.SetData([C.c("招募船长"), C.c("船长一览"), C.c("组合一览"), C.c("技能一览")]);
        SetVisible(true);
    }

    protected override void OnLive() => tab.Select(initTab, must: true);

    protected override void OnNewDay()
    {
        if (hireUI.transform.Active) hireUI.Show();
    }

    public void SelectTab(int index)
    {
        if (index < 0 || index >= views.Length) return;
        foreach (var (view, _) in views) view.SetActive(false);
        views[index].Show();
    }
}
