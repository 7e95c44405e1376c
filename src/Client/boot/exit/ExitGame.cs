using Client.battle.ranking;
using Protocol.rules;

namespace Client.boot.exit;

/// <summary>Before the player leaves: what is left to do today, and what tomorrow brings.</summary>
[Patchable]
public sealed class ExitGame : Panel
{
    private const int FaceSize = 100, DailyTab = 1;

    /// <summary>Seconds that the window waits to learn the player's rank.</summary>
    private const float Patience = 3;

    /// <summary>Channels that insist on a dialog of their own.</summary>
    private static readonly string[] AskThemselves = [PlatPlugins.YIJIE_SIGN, PlatPlugins.YIDU_SIGN, PlatPlugins.OPPO_SIGN, PlatPlugins.ALIGAME_SIGN];

    /// <summary>The back key with nothing left to close.</summary>
    public static void ShowExit()
    {
        if (AskThemselves.Any(Proxies.plat.HasSign)) QuitGame();
        // After a log-out there is no connection, and no captain to remind.
        else if (!Proxies.isLogin || Model.conn.GetSocket() is null || Core.IsWaiting() || Proxies.player.IsNewbie())
        {
            Core.FetchDone();
            AlertGlobla.Show(C.c("确定退出游戏?"), QuitGame);
        }
        else
        {
            // Whoever speaks would lie over the window, and hold the player in front of it.
            if (Core.dialog?.IsDialogCanTouch() == false) Core.dialog.Close();
            Open(showExit: true);
        }
    }

    /// <summary>As a reminder, without the way out.</summary>
    public static void Show() => Open(showExit: false);

    public static void QuitGame() => Proxies.plat.ExitGame();

    private static void Open(bool showExit) => InitPanel<ExitGame>("exitGame", LayerDistance.Lv11).showExit = showExit;

    private readonly DareModel pm = new();
    private ExitGameItem itemBusiness, itemFuben, itemHire, itemTask;
    private List<Icon> iconList;
    private XButton exitBtn;
    private XTimer patience;
    private bool showExit;

    protected override void InitFace()
    {
        pm.enterDone = EnterDone;
        pm.enterRefused = () => ShowTomorrow(null);
        patience = new XTimer(Core.mono, (int)(Patience * 1000), GiveUp);
        _ = new XButton(Find("btn4"), null, Close);
        exitBtn = new XButton(Find("btn5"), null, QuitGame);
        iconList = [.. Find("iconGroup").Children.Select(static frame => new Icon(frame, FaceSize, FaceSize))];
        itemBusiness = GetItem(0, GuideBusiness);
        itemFuben = GetItem(1, GuideFuben);
        itemHire = GetItem(2, GuideHire);
        itemTask = GetItem(3, GuideTask);
    }

    private ExitGameItem GetItem(int i, Action action) => new(new XButton(Find($"btn{i}"), null, action), GetChild<Text>($"intro{i}"));

    protected override void OnLive()
    {
        SetVisible(false);
        pm.DareEnter();
        patience.Start();
        exitBtn.SetActive(showExit);
        var vo = Proxies.player.vo;
        itemBusiness.Show(C.c("今天还可以进行 {0} 次贸易(可获得银币)"), vo.snum);
        itemFuben.Show(C.c(" 今天还可以进入 {0} 次副本(可获得船材料、装备、技能书)"), vo.fbnum);
        itemHire.Show(C.c("今天还可以刷新 {0} 次船长(有机会获得橙色五星船长)"), vo.pubnum);
        itemTask.Show(C.c("今天还有 {0} 个日常任务未完成(可获得任务奖励)"), Proxies.task.dailyTask.Count(static task => task.status == TaskStage.Running));
    }

    protected override void OnDead()
    {
        patience.Stop();
        pm.DareLeave();
    }

    protected override void OnNewDay() => OnLive();

    private void EnterDone(down.DareEnter answer) => ShowTomorrow(RankAwards.Of(CampFightData.dareAward, answer.rank, Proxies.player.vo.roleLevel));

    /// <summary>Nobody must be kept from quitting by a server that doesn't answer.</summary>
    private void GiveUp()
    {
        pm.GiveUp();
        ShowTomorrow(null);
    }

    /// <param name="forRank">Null: there is none, or the rank isn't known.</param>
    private void ShowTomorrow(Param.DareAward? forRank)
    {
        patience.Stop();
        var days = Proxies.player.vo.signlist;
        var sign = (days.Find(static day => day.num == 0) ?? days.FirstOrDefault()) is { } next ? ActData.GetSign(next.id) ?? new() : new();
        DisStyle.ShowAwardIcons(new AwardIconVo
        {
            iconList = iconList, fbnum = sign.fb_num, feiqian = sign.feiqian, honor = sign.honor, money = sign.money, snum = sign.sell_num, shelly = sign.shell,
            items = [.. sign.item.Concat(forRank?.item ?? []).Select(static it => new down.UpdateItem { itemsn = it.itemsn, count = it.count })],
        });
        SetVisible(true);
    }

    private static void GuideBusiness() => Proxies.menu.ShowBusiness();
    private static void GuideFuben() => Proxies.menu.ShowFuben(MenuProxy.None);
    private static void GuideHire() => Proxies.menu.ShowHire();
    private static void GuideTask() => Proxies.menu.ShowTask(DailyTab);
}

/// <summary>Something that is left to do today, and the way there.</summary>
public sealed class ExitGameItem(XButton btn, Text txt)
{
    public void Show(string template, int left)
    {
        txt.Value = Txt.Format(template.TrimStart(), Style.Green(left));
        btn.SetActive(!Proxies.player.InCarib());
    }
}
