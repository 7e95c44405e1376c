namespace Client.caribbean.paper;

/// <summary>The Caribbean's daily paper, also read in Europe. Each tab asks anew whenever it is chosen.</summary>
public sealed class CaribDaily : Panel
{
    private const int News = 0, Goods = 1, Trade = 2, Compete = 3, Report = 4;

    public static void Show(int tab) => InitPanel<CaribDaily>("carib/caribdaily", LayerDistance.Lv1).initTab = tab;

    private readonly CaribDailyModel pm = new();
    private int initTab;
    private TabGroup tab;
    private CaribDailyNewsUI newsUI;
    private CaribDailyGoodsUI goodsUI;
    private CaribDailyTradeUI tradeUI;
    private CaribDailyCompeteUI competeUI;
    private CaribDailyReportUI reportUI;
    private UIItem[] uiList;

    protected override void InitFace()
    {
        tab = new TabGroup(Find("tab"), SelectTab, Find("tabTxtG"));
        tab.SetData([C.c("头条"), C.c("实时需求"), C.c("贸易收益"), C.c("城主战报"), C.c("个人战报")]);
        newsUI = new(Find("news"));
        goodsUI = new(Find("goods"));
        tradeUI = new(Find("trade"));
        competeUI = new(Find("compete"));
        reportUI = new(Find("report"));
        uiList = [newsUI, goodsUI, tradeUI, competeUI, reportUI];
        ShowUI(null);
        SetVisible(true);
    }

    protected override void OnLive() => Unfold(initTab);

    protected override void OnNewDay() => Unfold(tab.selectIdx);

    private void Unfold(int page)
    {
        Write("dateTxt", Txt.Format("{0:yyyy-M-d}", Proxies.date.GetNow()));
        tab.Select(page, must: true);
    }

    private void SelectTab(int idx)
    {
        switch (idx)
        {
            case News: pm.News(NewsDone); break;
            case Goods: pm.Goods(GoodsDone); break;
            case Trade: pm.Trade(TradeDone); break;
            case Compete: pm.Compete(CompeteDone); break;
            case Report: pm.Report(ReportDone); break;
        }
    }

    private void NewsDone(down.YuanyangDailyNews answer)
    {
        if (answer.text.Count > 0) Turn(newsUI).Show(answer.text);
        else
        {
            ShowUI(null);
            Alert.ShowNotice(C.c("目前没有加勒比消息"));
        }
    }

    private void GoodsDone(down.YuanyangDailyGoods answer) => Turn(goodsUI).Show(answer);
    private void TradeDone(down.YuanyangDailyTrade answer) => Turn(tradeUI).Show(answer);
    private void CompeteDone(down.YuanyangDailyCompete answer) => Turn(competeUI).Show(answer);
    private void ReportDone(down.YuanyangDailyReport answer) => Turn(reportUI).Show(answer);

    private T Turn<T>(T to) where T : UIItem
    {
        ShowUI(to);
        return to;
    }

    private void ShowUI(UIItem? shown)
    {
        foreach (var view in uiList) view.SetActive(view == shown);
    }
}

public sealed class CaribDailyModel : Model
{
    public void News(Action<down.YuanyangDailyNews> newsDone) => conn.Ask(new up.YuanyangDailyNews(), newsDone);
    public void Goods(Action<down.YuanyangDailyGoods> goodsDone) => conn.Ask(new up.YuanyangDailyGoods(), goodsDone);
    public void Trade(Action<down.YuanyangDailyTrade> tradeDone) => conn.Ask(new up.YuanyangDailyTrade(), tradeDone);
    public void Compete(Action<down.YuanyangDailyCompete> competeDone) => conn.Ask(new up.YuanyangDailyCompete(), competeDone);
    public void Report(Action<down.YuanyangDailyReport> reportDone) => conn.Ask(new up.YuanyangDailyReport(), reportDone);
}
