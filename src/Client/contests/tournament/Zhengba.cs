
namespace Client.contests.tournament;

/// <summary>The tournament: the ladders of both groups, and between them the knockout of the last eight.</summary>
public sealed partial class Zhengba : FullScreenView
{
    private const int PageA = 1, PageTop8 = 2, PageB = 3;

    /// <summary>Null: it hasn't been opened yet.</summary>
    public static Zhengba? instance => Existing<Zhengba>();

    public static void Show()
    {
        Open<Zhengba>("carib/zhengba");
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private readonly ZhengbaModel pm = new();
    private PageUI page;
    private Bracket bracket;
    private TimerTxt timer;

    /// <summary>The player's place as it was last drawn. Null: none.</summary>
    private down.ZhengbaEnter.RankInfo? myRole;

    private bool isAmyRole;

    private down.ZhengbaEnter data => pm.data!;

    protected override void InitStart()
    {
        pm.done = DataDone;
        pm.rankUpdate = RankUpdate;
        page = new PageUI(Find("page"), () => ShowPage((page.pagenum + 1) % PageB + 1), () => ShowPage(page.pagenum % PageB + 1), txtT: Find("pageTxt"));
        page.useloop = true;
        rowsA = RowsOf("GroupA");
        rowsB = RowsOf("GroupB");
        bracket = new Bracket(Find("Top8"), OnWatchBtnClick);
        timer = new TimerTxt(Find("timeTxt"), () => Find("timeTxt").Active = false);
        _ = new XButton(Find("bg/closeBtn"), null, Close);
        AddButtons("GroupA", ZhengbaAward.Show, BattleLog);
        AddButtons("GroupB", ZhengbaAward.Show, BattleLog);
        AddButtons("Top8", ZhengbaAwardTop8.Show, ShowChampions);
    }

    private void AddButtons(string root, Action awards, Action list)
    {
        _ = new XButton(Find(root + "/awardBtn"), null, awards);
        _ = new XButton(Find(root + "/ruleBtn"), null, ShowRule);
        _ = new XButton(Find(root + "/listBtn"), null, list);
    }

    protected override void OnActive()
    {
        base.OnActive();
        pm.Init();
    }

    protected override void Disabled()
    {
        base.Disabled();
        pm.Clear();
    }

    protected override void OnDispose()
    {
        base.OnDispose();
        pm.Dispose();
    }

    private void DataDone()
    {
        if (data.status is < TournamentStage.None or > TournamentStage.Finished) return;
        var inA = data.A.Find(IsMine);
        isAmyRole = inA is not null;
        myRole = inA ?? data.B.Find(IsMine);

        bracket.Show(data);
        ShowPage(data.status switch { TournamentStage.None => 0, TournamentStage.Groups => isAmyRole ? PageA : PageB, _ => PageTop8 });
    }

    /// <param name="number">0: none, since there is no tournament.</param>
    private void ShowPage(int number)
    {
        page.UpdatePage(number, PageB);
        SetBgActive(number != 0);
        Find("GroupA").Active = number == PageA;
        Find("Top8").Active = number == PageTop8;
        Find("GroupB").Active = number == PageB;

        var isWaiting = number == PageTop8 && data is { status: TournamentStage.Knockout, start: MatchStage.NotBegun };
        Find("matchTxt").Active = number != 0 && !isWaiting;
        Find("timeTxt").Active = isWaiting;
        if (isWaiting) timer.ShowLefttime((int)Math.Ceiling(VariableData.Zhengba_start1() - Proxies.date.GetServerNow().TimeOfDay.TotalSeconds));

        var (title, before, after) = number switch
        {
            PageA => (C.c("小组赛A组"), C.c("B组"), C.c("八强", "page")),
            PageTop8 => (C.c("八强赛"), C.c("A组"), C.c("B组")),
            _ => (C.c("小组赛B组"), C.c("八强", "page"), C.c("A组")),
        };
        Write("titleTxt", title);
        Write("page/prevBtn/txt", before);
        Write("page/nextBtn/txt", after);
        Write("matchTxt", number == PageTop8
            ? Txt.Format(C.c("八强赛每周六{0}自动开战"), VariableData.Zhengba_start())
            : C.c("小组赛于每周一~周五进行,小组赛前4名将进入周六的淘汰赛"));
        if (number is PageA or PageB) ShowPlayers(number == PageA ? data.A : data.B, isA: number == PageA);
    }

    private void SetBgActive(bool bl)
    {
        foreach (var part in (string[])["page", "titlebg1", "titleTxt"]) Find(part).Active = bl;
        Find("warnTxt").Active = !bl;
    }

    private static bool IsMine(down.ZhengbaEnter.RankInfo row) => row.roleid == Proxies.player.vo.roleid;

    private void OnWatchBtnClick(string fightId)
    {
        pm.FightWatch(fightId);
        Close();
    }

    private static void ShowRule() => AlertTxt.Show(C.c("争霸赛规则"), TextData.GetTxt(TextData.ZHENGBA));

    private void BattleLog()
    {
        pm.ZhengbaGroupWatch();
        ZhengbaList.Show(pm);
    }

    private void ShowChampions()
    {
        pm.ZhengbaChampion();
        ChampionList.Show(pm);
    }
}
