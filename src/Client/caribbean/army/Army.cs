namespace Client.caribbean.army;

/// <summary>Where mercenaries are hired and dismissed, and where the player offers their own fleet.</summary>
public sealed class Army : Panel
{
    public static void Show() => RegionOnly.Open(static () => InitPanel<Army>("army", LayerDistance.Lv1));

    private readonly ArmyModel pm = new();
    private TabGroup tab = null!;
    private ArmyQueue queue = null!;

    protected override void InitFace()
    {
        var turnUI = new TurnTextUI(Find("turnTxt"));
        pm.noticeDone = turnUI.ShowStr;
        queue = new ArmyQueue(Object, pm);
        tab = new TabGroup(Find("tab"), new ArmyShop(Object, pm).ShowTab);
        tab.SetData([C.c("加勒比佣兵"), C.c("玩家佣兵")]);
    }

    protected override void OnLive()
    {
        tab.Select(ArmyShop.Companies, must: true);
        SetVisible(true);
        pm.GetArmyText();
        Proxies.carib.AddEventListener(CaribProxy.ARMY_QUEUE_CHANGED, UpdateQueue);
        queue.Show();
    }

    protected override void OnDead() => Proxies.carib.RemoveEventListener(CaribProxy.ARMY_QUEUE_CHANGED, UpdateQueue);

    private void UpdateQueue(Event _) => queue.Show();
}
