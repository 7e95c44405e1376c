using Client.battle.playback;

namespace Client.battle.teams;

/// <summary>Plays the account of a team battle back, round by round. It decides nothing: every number is the server's.</summary>
[Patchable]
public sealed class FightYY : BattleView
{
    private const int len = Formation.Slots;
    private const float Pause = 1;   // before the first round and after the last

    private readonly List<FightYYShipGroup> group1List = [], group2List = [];
    private readonly FightYYActionModel actPm = new();
    private Delay delay = null!;
    private FightYYEffect eft = null!;
    private FightYYUI ui = null!;
    private bool isSendPkEnd;

    /// <summary>Null: this scene has seen no team battle yet.</summary>
    public static FightYY? instance { get => field is { Object.IsDestroyed: false } ? field : null; private set; }

    public static void Show()
    {
        instance ??= Make<FightYY>("module/fightyy");
        instance.isSendPkEnd = false;
        instance.ShowBegin();
    }

    public static void Close() => instance?.Hide();

    /// <summary>Gives up the view and all that it has pooled. The next battle makes a new one.</summary>
    public static void Dispose()
    {
        instance?.Destroy();
        instance = null;
    }

    protected override void Init()
    {
        FightYYPool.Begin(Object);
        delay = new Delay(new SceneObject("delay", Object).Add<MonoFrameObject>());
        ui = new FightYYUI(PKEnd);
        for (var i = 0; i < len; i++)
        {
            group1List.Add(new FightYYShipGroup(Find("ships/l" + i), Find("cubes/l" + i), isLeft: true));
            group2List.Add(new FightYYShipGroup(Find("ships/r" + i), Find("cubes/r" + i), isLeft: false));
        }
        eft = new FightYYEffect(group1List, group2List, ActDone, ShowCurrLife, delay);
    }

    protected override void Play()
    {
        var data = Proxies.fight.pkYYData!;
        var (left, right) = (data.fighter1 ?? new(), data.fighter2 ?? new());
        ui.Active();
        ui.Show(data.isQuick, left, right);
        SetGroup(group1List, left);
        SetGroup(group2List, right);
        eft.leftId = left.id;
        actPm.SetAction(data.battlelist);
        delay.SetTimeOut(BeginDone, Pause);
    }

    private static void SetGroup(List<FightYYShipGroup> groups, down.Fighter fighter)
    {
        foreach (var (i, group) in groups.Index())
            if (TeamLook.In(fighter.masterList2, fighter.helperlist, i) is { } team) group.ShowData(team, isAlone: i == 0 && fighter.helperlist.Count == 1);
    }

    private void BeginDone() => Stage();

    private void Stage()
    {
        if (actPm.currBattle is not { } battles)
        {
            Log.C("远洋战斗完成了的");
            delay.SetTimeOut(PKEnd, Pause);
            return;
        }
        ui.ShowRound(actPm.round);
        eft.ShowBattle(battles);
        ui.ShowKungfu(battles);
    }

    private void ShowCurrLife(List<down.Battle> battles) => ui.ShowCurrLife(battles);

    private void ActDone()
    {
        ui.Update(actPm.currBattle!);
        actPm.NextBattle();
        Stage();
    }

    /// <summary>Also by the end button. The guns fire on until the view is closed.</summary>
    private void PKEnd()
    {
        if (isSendPkEnd) return;
        isSendPkEnd = true;
        Proxies.fight.PkAniEnd(true);
        Proxies.fight.ShowPkEndAni();
    }

    protected override void Clear()
    {
        ui.Disable();
        foreach (var group in group1List.Concat(group2List)) group.Clear();
        delay.ClearTimeOut();
    }

    protected override void Closed()
    {
        if (Proxies.fight.pkEndData?.win == Verdict.Lost) Proxies.fight.DispatchEvent(FightEvent.PK_LOSE);
    }

    // The server still waits for the end of the playback.
    protected override void Interrupted()
    {
        if (Proxies.fight.pkYYData is not null) PKEnd();
    }

    protected override void Release()
    {
        ui.Dispose();
        FightYYPool.Clear();
    }
}
