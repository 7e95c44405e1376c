using System.Numerics;
using Client.caribbean;
using Client.caribbean.bars;
using Client.mainui.bars;
using Client.mainui.news;
using Client.mainui.tracker;

namespace Client.mainui;

/// <summary>
/// The main screen: what lies at the window's edges in port and on open water. It is made once for the whole run, and gives way
/// to other scenes, to battles and to modules that fill the screen.
/// </summary>
public sealed partial class MainUI : MonoWapper
{
    /// <summary>Null: nobody has logged in yet.</summary>
    public static MainUI? instance => Core.mainUI;

    // Made when the screen is first seen: until isStart none of them exists.
    public MainTopUI top { get; private set; } = null!;
    public MainBottomUI bottom { get; private set; } = null!;
    public MainInfoUI info { get; private set; } = null!;
    private MainTaskUI task = null!;
    private MainLeftUI left = null!;
    private MainCampProfitUI campProfit = null!;

    private CaribBars? carib;   // null: the player is in Europe
    private float notch;

    /// <summary>It shows the Caribbean's bars in place of Europe's.</summary>
    public bool isCarib { get; private set; }

    public MainUI()
    {
        Proxies.scene.AddEventListener(SceneProxy.SCENE_CHANGED, ShowInItsScenes);
        Proxies.fight.AddEventListener(FightEvent.FIGHT_SHOW, GiveWay);
        Proxies.fight.AddEventListener(FightEvent.FIGHT_CLOSE, ShowInItsScenes);
        Proxies.scene.AddEventListener(SceneProxy.FACTORY_SHOW, GiveWay);
        Proxies.scene.AddEventListener(SceneProxy.FACTORY_CLOSE, ShowInItsScenes);
        Proxies.carib.AddEventListener(CaribProxy.READY_ENTER_EVENT, EnterCarib);
        Proxies.carib.AddEventListener(CaribProxy.READY_EXIT_EVENT, LeaveCarib);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, ClearData);
    }

    /// <summary>At every log-in after the first.</summary>
    public void ReAwake()
    {
        Object.Active = true;
        LeaveCarib(null);
    }

    /// <summary>Where things fly that the player gains.</summary>
    public Vector3 GetDepotPos() => BottomInUse.GetDepotPos();

    /// <summary>Where the world boss's drops fly.</summary>
    public Vector3 GetActPos() => BottomInUse.GetActPos();

    private FoldingBar BottomInUse => (FoldingBar?)carib?.bottom ?? bottom;

    protected override void InitStart()
    {
        top = new MainTopUI(Find("top"));
        bottom = new MainBottomUI(Find("bottom"));
        info = new MainInfoUI(Find("info"));
        task = new MainTaskUI(Find("task"));
        left = new MainLeftUI(Find("left"));
        _ = new MainTips(Object);
        _ = new MainNoticeUI(GetView("notice", Object.Parent));
        campProfit = new MainCampProfitUI(Find("campProfit"));
        if (isCarib) EnterCarib(null);
    }

    protected override void OnActive()
    {
        OnResized();
        info.OnActive();
        task.OnActive();
        (isCarib ? Proxies.caribTask : Proxies.task).AddEventListener(TaskEvent.TASK_NEW_WANTED, NewWanted1);
        carib?.OnActive();
        if (isCarib) return;

        Proxies.dialog.AddEventListener(DialogEvent.SHOW_DIALOG, DiaLogUpdate);
        top.OnActive();
        left.OnActive();
        bottom.OnActive();
        campProfit.OnActive();
        GreetOnce();
        RefreshBtns(Proxies.save.GetUsedDialog());
    }

    protected override void Disabled()
    {
        info.Disabled();
        carib?.Disabled();
        Proxies.task.RemoveEventListener(TaskEvent.TASK_NEW_WANTED, NewWanted1);
        Proxies.caribTask.RemoveEventListener(TaskEvent.TASK_NEW_WANTED, NewWanted1);
        task.Disabled();
        Proxies.dialog.RemoveEventListener(DialogEvent.SHOW_DIALOG, DiaLogUpdate);
        top.Disabled();
        bottom.Disabled();
        campProfit.Disabled();
    }

    // In a window wider than the design all parts keep off the sides together, so that they stay in line.
    protected override void OnResized()
    {
        var wanted = MathF.Min(DisStyle.GetNotchOffset() / 2, ScreenSize.Notch);
        if (wanted == notch) return;
        notch = wanted;
        Object.Rect!.Fill(inset: new Vector2(2 * notch, 0));
    }

    private void ShowInItsScenes(Event _) =>
        Object.Active = Proxies.scene.currScene is SceneName.City or SceneName.Map && !FullScreenView.Shown.Any() && !Proxies.fight.IsInFight;

    private void GiveWay(Event _) => Object.Active = false;

    private void ClearData(Event _)
    {
        Object.Active = false;
        if (!isStart) return;
        top.ClearData();
        bottom.ClearData();
        left.ClearData();
        task.ClearData();
    }

    private void DiaLogUpdate(Event _) => RefreshBtns([Proxies.dialog.currDialog!.id]);

    private void RefreshBtns(List<int> usedDialogList)
    {
        top.RefreshBtns(usedDialogList);
        bottom.RefreshBtns(usedDialogList);
    }

    private void EnterCarib(Event? _)
    {
        isCarib = true;
        if (!isStart) return;
        ShowEurope(false);
        top.Disabled();
        bottom.Disabled();
        campProfit.Disabled();
        left.Disabled();
        info.EnterYY();
        carib?.Dispose();
        carib = new CaribBars(Object);
        if (isActive) carib.OnActive();
    }

    private void LeaveCarib(Event? _)
    {
        isCarib = false;
        if (!isStart) return;
        carib?.Dispose();
        carib = null;
        info.EnterMain();
        ShowEurope(true);
        top.OnActive();
        bottom.OnActive();
        campProfit.OnActive();
    }

    private void ShowEurope(bool show)
    {
        foreach (var part in (UIItem[])[top, bottom, campProfit, left]) part.SetActive(show);
    }
}
