using Client.battle.playback;
using Client.battle.settlement;
using Client.battle.teams;
using Engine.input;

namespace Client.battle;

/// <summary>
/// The road of a battle. The server has decided it and sends the whole account; this has it played back, reports the end, shows
/// the settlement that comes then, and applies it.
/// </summary>
[Patchable]
public sealed class FightProxy : Model
{
    private readonly Report report = new();
    private Action? savedAct, sosDone;

    public FightProxy() => BattleView.Reset();

    /// <summary>The ship battle that is open. Null: none.</summary>
    public down.Pk? pkData { get; private set; }

    /// <summary>The team battle that is open. Null: none.</summary>
    public down.PkYY? pkYYData { get; private set; }

    /// <summary>Null: the server hasn't told the end yet.</summary>
    public down.PkEnd? pkEndData { get; private set; }

    /// <summary>Null: nothing was plundered, or they are still choosing.</summary>
    public down.ChooseEnd? chooseEndData { get; private set; }

    /// <summary>The last ranking match, for its window to show and to take away. Null: there is none to show.</summary>
    public down.DareEnd? dareEndData { get; set; }

    /// <summary>What the last battle of a dungeon voyage brought. Null: the last one was fought elsewhere.</summary>
    public List<down.Booty>? fubenBootyItem { get; set; }

    /// <summary>The supplies that the battle began with. The region's snapshot may be renewed in the middle of it.</summary>
    public int wuziBefore { get; private set; }

    /// <summary>The player only looks on.</summary>
    public bool isWatch { get; private set; }

    /// <summary>The playback that reported its end last was a team battle's.</summary>
    public bool caribAniEnd { get; private set; }

    /// <summary>From the moment that a battle view begins to open until it has closed. Dialogs and notices wait that long.</summary>
    public bool IsInFight { get; set; }

    /// <summary>The server has moved on, and its word closes the windows: an end panel has nothing to report then.</summary>
    public bool isMovingOn { get; private set; }

    private bool IsOpen => pkData is not null || pkYYData is not null;

    public void Init()
    {
        conn.AddEventListener(CMD.Pk, ResultPK);
        conn.AddEventListener(CMD.PkYY, ResultPkYY);
        conn.AddEventListener(CMD.PkEnd, ResultPkEnd);
        conn.AddEventListener(CMD.ChooseEnd, ResultChooseEnd);
        conn.AddEventListener(CMD.ShowExpEnd, ResultShowExpEnd);
        conn.AddEventListener(CMD.DareEnd, ResultDareEnd);
        Proxies.player.AddEventListener(PlayerEvent.CLEAR_DATA, LoggedOut);

        // A log-in finds every battle settled, and its snapshot has the outcome.
        var wasOpen = IsOpen;
        Forget();
        if (!wasOpen) return;
        CloseWindows();
        BattleView.Current?.Hide();
    }

    private void LoggedOut(Event _)
    {
        Forget();
        dareEndData = null;
        fubenBootyItem = null;
        savedAct = sosDone = null;
        isWatch = caribAniEnd = false;
        BattleView.Current?.Abandon();
    }

    private void ResultPK(Event e)
    {
        if (Checked<down.Pk>(e) is not { } account) return;
        MakeWay();
        pkData = account;
        pkYYData = null;
        isWatch = account.isWatcher;
        Fight.Show();
    }

    private void ResultPkYY(Event e)
    {
        if (Checked<down.PkYY>(e) is not { } account) return;
        MakeWay();
        pkData = null;
        pkYYData = account;
        isWatch = account.isWatcher;
        caribAniEnd = false;
        FightYY.Show();
    }

    private void ResultPkEnd(Event e)
    {
        if (Checked<down.PkEnd>(e) is not { } end) return;
        if (IsOpen && pkEndData is not null) return;   // told once more over a new link
        report.Answered(CMD.PkAniEnd);
        pkEndData = end;
        ShowPkEndAni();
    }

    private void ResultChooseEnd(Event e)
    {
        if (Checked<down.ChooseEnd>(e) is not { } end) return;
        report.Answered(CMD.ChooseEnd);
        chooseEndData = end;
        CloseWindows();
        ShowExp();
    }

    private void ResultShowExpEnd(Event e)
    {
        if (!Errors.CheckOk((RecvEvent)e, false)) return;
        if (IsOpen) CloseWindows();
        FightDone();
    }

    private void ResultDareEnd(Event e) => dareEndData = (down.DareEnd)((RecvEvent)e).param;

    private static T? Checked<T>(Event e) where T : class => Errors.CheckOk((RecvEvent)e) ? (T)((RecvEvent)e).param : null;

    /// <summary>A playback has ended. What is only watched, quick or forced is over with that; all else waits for the server.</summary>
    public void PkAniEnd(bool caribAniEnd)
    {
        this.caribAniEnd = caribAniEnd;
        if (isWatch) FightDone();
        var isOver = pkData switch
        {
            null => !caribAniEnd,   // a team battle, or a ship battle that was only watched
            { zone: ZoneType.ZONE_TYPE_FORCE_FIGHT } => true,
            _ => pkData.isQuick && !caribAniEnd,
        };
        if (isOver) FightDone();
        else if (IsOpen && pkEndData is null) report.Send(CMD.PkAniEnd, new up.PkAniEnd());
        else conn.Send(CMD.PkAniEnd, new up.PkAniEnd());   // nobody waits for an answer
    }

    /// <summary>As soon as the server has told the end; of a team battle, not before its playback is over.</summary>
    public void ShowPkEndAni()
    {
        if (pkYYData is not null && !caribAniEnd || pkEndData is not { } end) return;
        Proxies.sound.ShowSound(end.win == Verdict.Lost ? SoundType.m6 : SoundType.m7);
        if (end.win == Verdict.Won) Proxies.ani.ShowWin();
        if (end.win == Verdict.Lost) Proxies.ani.ShowLose();
        if (end.isSelectbooty)
        {
            FightRob.Show();
            return;
        }
        fubenBootyItem = Proxies.player.vo.zone?.type == ZoneType.ZONE_TYPE_FUBTN ? end.bootyItem : null;
        ShowExp();
    }

    public void ShowExp()
    {
        if (pkEndData is null) ShowExpEnd();
        else FightEndExp.Show();
    }

    /// <summary>The player has taken what they want.</summary>
    public void ChooseEnd()
    {
        if (pkEndData is not null) report.Send(CMD.ChooseEnd, new up.ChooseEnd());
    }

    /// <summary>The player has seen the result.</summary>
    public void ShowExpEnd()
    {
        if (IsOpen) report.Send(CMD.ShowExpEnd, new up.ShowExpEnd());
    }

    /// <summary>Applies what the battle has changed, closes its view and forgets it.</summary>
    public void FightDone()
    {
        ApplyEnd();
        if (!IsOpen) return;
        if (pkData is { isRobbed: true }) Proxies.dialog.GetEvent(DialogData.EVENT_TYPE_8);
        BattleView.Current?.Hide();
        Forget();
    }

    private void ApplyEnd()
    {
        if (pkEndData is null) return;
        Proxies.player.UpdateAssets(pkEndData);
        if (Proxies.player.InCarib() && Proxies.carib.data is not null) Proxies.carib.UpdateWuzi(pkEndData.wuzi);

        // The end names only what changed hands, and the chart reminds of treasure by what the hold has.
        var hasHoldChanged = chooseEndData?.updateTreasure.Count > 0 || pkEndData.bootyItem.Count > 0;
        if (hasHoldChanged && Proxies.scene.currScene == SceneName.Map) Proxies.player.TreasureWatch();
    }

    /// <summary>The next battle doesn't wait for the last one's panels, and must not take their end for its own.</summary>
    private void MakeWay()
    {
        if (IsOpen) ApplyEnd();
        if (pkEndData is not null) CloseWindows();
        ForgetEnd();
        wuziBefore = Proxies.carib.data?.wuzi ?? 0;
        SecondClick.Spare(Core.uiCanvas.gameObject);   // a double-click began it, and would be told that the player is busy
    }

    private void Forget()
    {
        pkData = null;
        pkYYData = null;
        ForgetEnd();
    }

    private void ForgetEnd()
    {
        pkEndData = null;
        chooseEndData = null;
        report.Drop();
    }

    private void CloseWindows()
    {
        isMovingOn = true;
        try { Panel.CloseLv(LayerDistance.Lv1); }
        finally { isMovingOn = false; }
    }

    /// <summary>For the moment when the battle view closes. Only the last one counts.</summary>
    public void Save(Action act) => savedAct = act;

    public void TouchSave()
    {
        var act = savedAct;
        savedAct = null;
        act?.Invoke();
    }

    /// <summary>Calls the camp for help. Who comes is told later.</summary>
    public void Sos(Action done)
    {
        sosDone = done;
        conn.Ask<down.Sos>(new up.Sos(), ResultSos);
    }

    private void ResultSos(down.Sos _) => sosDone?.Invoke();

    /// <summary>Tells everybody how the battle went.</summary>
    public void Bao() => conn.Send(CMD.Bao, new up.Bao());

    public void RobQuick(int id) => conn.Send(CMD.RobQuick, new up.RobQuick { id = id });

    public void RobQuickYY(int id) => conn.Send(CMD.RobQuickYY, new up.RobQuickYY { id = id });
}
