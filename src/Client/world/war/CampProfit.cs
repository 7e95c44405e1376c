namespace Client.world.war;

/// <summary>The trade war: its last champion, and both camps' rankings of today and the days before.</summary>
[Patchable]
public sealed class CampProfit : Panel
{
    private const int Today = 0;

    public static void Show() => InitPanel<CampProfit>("campProfit", LayerDistance.Lv1);

    private readonly CampProfitModel pm = new();
    private PageUI page;
    private CampProfitCampUI camp1, camp2;

    protected override void InitFace()
    {
        pm.championDone = ChampionDone;
        pm.championRefused = Close;
        pm.watchDone = WathDone;
        SetTitle(C.c("贸易战"));
        page = new PageUI(Find("page"), PrevHandler, NextHandler);
        (camp1, camp2) = (Column(CampType.CAMP_N), Column(CampType.CAMP_W));

        CampProfitCampUI Column(int camp) => new(camp, Find($"camp{camp}"), Find($"camp{camp}Page"), Find($"pageTxt{camp}"), WatchCamp);
    }

    protected override void OnLive()
    {
        // What it holds may be of another day.
        SetVisible(false);
        ShowDay(Today, Rules.WarDaysBack);
        pm.CampProfitChampion();
    }

    protected override void OnNewDay()
    {
        camp1.AskAgain();
        camp2.AskAgain();
        pm.CampProfitChampion();
    }

    private void ChampionDone(down.CampProfitChampion data)
    {
        Write("roleTxt", Markup.Plain(data.rolename));
        GetChild<Image>("championFlag").Picture = data.rolename.Length > 0 ? PlayerFace.FlagOf(data.rolename) : null;
        Write("moneyTxt", data.profit);
        Write("introTxt", Txt.Format(C.c("(总共获得过{0}次贸易冠军)"), data.num));
        Find("campImg1").Active = data.winCampid != CampType.CAMP_W;
        Find("campImg2").Active = data.winCampid == CampType.CAMP_W;
        SetVisible(true);
    }

    private void WathDone(down.CampProfitWatch data)
    {
        UpdatePage(data.day, data.daycount);
        (data.campid == camp1.camp ? camp1 : camp2).Show(data);
    }

    private void UpdatePage(int day, int pageCount)
    {
        Write("pageTxt", day == Today ? C.c("今日贸易情况") : Txt.Format(C.c("{0}日前贸易情况"), day));
        page.UpdatePage(day, pageCount, Today);
    }

    private void PrevHandler() => ShowDay(page.pagenum - 1, page.pagecount);
    private void NextHandler() => ShowDay(page.pagenum + 1, page.pagecount);

    private void ShowDay(int day, int pageCount)
    {
        UpdatePage(day, pageCount);
        WatchCamp(CampType.CAMP_W, 1);
        WatchCamp(CampType.CAMP_N, 1);
    }

    private void WatchCamp(int campid, int pagenum) => pm.CampProfitWatch(campid, pagenum, page.pagenum);
}
