using Client.mainui.bars;

namespace Client.caribbean.bars;

/// <summary>The large buttons of the Caribbean, with their red dots.</summary>
public sealed class CaribBottomUI : FoldingBar, IDisposable
{
    /// <summary>The next visit's bar begins as the player has left this one.</summary>
    public static bool LAST_EXPAND
    {
        get => !Proxies.carib.isBarFolded;
        private set => Proxies.carib.isBarFolded = !value;
    }

    private readonly CaribArmyAlert armyAlert;

    public CaribBottomUI(SceneObject parent) : base(MonoWapper.GetView("module/carib/caribBottom", parent))
    {
        AddPlain(Row);
        AddPlain(Column);
        list.ForEach(static button => button.SetActive(true));
        armyAlert = new CaribArmyAlert(Find("armyAlert")!);
        if (!LAST_EXPAND) BeginFolded();
    }

    public void OnActive()
    {
        listening.To(Proxies.caribTask, TaskUpdated, TaskEvent.TASK_UPDATE);
        listening.To(Proxies.act, ActUpdate, CaribProxy.ACT_POINT_UPDATE);
        TaskUpdated(null);
        ActUpdate(null);
        armyAlert.OnActive();
    }

    public override void Disabled()
    {
        armyAlert.Disabled();
        base.Disabled();
    }

    public void Dispose()
    {
        Disabled();
        transform.Destroy();
    }

    protected override void ClickExpand()
    {
        base.ClickExpand();
        LAST_EXPAND = isExpand;
    }

    private void TaskUpdated(Event? _) => Point(Column + "/taskBtn", Proxies.caribTask.Lists.Any(static list => Proxies.caribTask.GetDoneTask(list) is not null));

    private void ActUpdate(Event? _) => Point(Column + "/actBtn", Proxies.carib.data?.hintAct4 == true || Proxies.carib.actPointAct);
}

/// <summary>After a defeat it points to the mercenaries, until the next touch.</summary>
public sealed class CaribArmyAlert(SceneObject view)
{
    private const int Lost = -1;

    private readonly Listening listening = new();

    public void OnActive() => listening.To(Proxies.fight, FightLose, FightEvent.PK_LOSE);

    public void Disabled()
    {
        listening.Stop();
        view.Active = false;   // nothing would hide it any more
    }

    private void FightLose(Event _)
    {
        if (Proxies.fight.pkEndData?.win != Lost) return;
        view.Active = true;
        listening.To(Proxies.player, ClickRoot, PlayerEvent.CLICK_ROOT);
    }

    private void ClickRoot(Event _) => view.Active = false;
}
