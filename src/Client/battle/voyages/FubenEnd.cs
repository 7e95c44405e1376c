namespace Client.battle.voyages;

/// <summary>How a voyage has changed the captain's run.</summary>
public sealed class FubenEnd : Panel
{
    public static void Show(int fubenid, int leftBoss, int oldPassNum, int passNum)
    {
        var panel = InitPanel<FubenEnd>("fubenEnd", LayerDistance.Lv1);
        panel.fubenid = fubenid;
        panel.leftBoss = leftBoss;
        panel.oldPassNum = oldPassNum;
        panel.passNum = passNum;
    }

    private int fubenid, leftBoss, oldPassNum, passNum;

    protected override void InitFace()
    {
        _ = new XButton(Find("btn0"), null, Proxies.menu.ShowFactory);
        _ = new XButton(Find("btn1"), null, Proxies.menu.ShowStrengthen);
        _ = new XButton(Find("okBtn"), null, Close);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        var fuben = FubenData.GetFuben(fubenid) ?? new();
        foreach (var (i, run) in ((int[])[oldPassNum, passNum]).Index())
        {
            Write($"perfectTxt{i}", run);
            Write($"bossTxt{i}", FubenData.GetFubenBossNum(fuben, run));
        }
        foreach (var name in (string[])["okBtn", "introTxt", "perfectAni"]) Find(name).Active = leftBoss == 0;
        foreach (var name in (string[])["btn0", "btn1", "loseAni"]) Find(name).Active = leftBoss != 0;
    }

    protected override void OnDead()
    {
        // A log-out closes it too, and then nobody is there to be spoken to.
        if (Model.conn.GetSocket() is not null) FubenEndDialog(leftBoss);
    }

    /// <summary>The story may have something to say, or else one of the crew.</summary>
    public static void FubenEndDialog(int leftBoss)
    {
        if (Proxies.task.mainTask is { } task && Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_11, task.id)) return;
        var crew = ObjectUtils.Clone(Proxies.player.vo.captainlist);
        ObjectUtils.Shuffle(crew);
        foreach (var captain in crew)
            if (Proxies.dialog.TouchEvent(leftBoss != 0 ? DialogData.EVENT_TYPE_7 : DialogData.EVENT_TYPE_6, captain.id)) return;
    }
}
