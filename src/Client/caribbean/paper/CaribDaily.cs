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

    protected override void InitFace()
    {
        tab = new TabGroup(Find("tab"), SelectTab, Find("tabTxtG"));
        tab.SetData([C.c("头条"), C.c("实时需求"), C.c("贸易收益"), C.c("城主战报"), C.c("个人战报")]);
        (newsUI, goodsUI, tradeUI) = (new(Find("news")), new(Find("goods")), new(Find("trade")));
        (competeUI, reportUI) = (new(Find("compete")), new(Find("report")));
        ShowOnly(null);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        GetChild<Text>("dateTxt").Value = Txt.Format("{0:yyyy-M-d}", Proxies.date.GetNow());
        tab.Select(initTab, must: true);
    }

    private void SelectTab(int idx)
    {
        switch (idx)
        {
            case News: pm.News(NewsDone); break;
            case Goods: pm.Goods(answer => Turn(goodsUI).Show(answer)); break;
            case Trade: pm.Trade(answer => Turn(tradeUI).Show(answer)); break;
            case Compete: pm.Compete(answer => Turn(competeUI).Show(answer)); break;
            case Report: pm.Report(answer => Turn(reportUI).Show(answer)); break;
        }
    }

    private void NewsDone(down.YuanyangDailyNews answer)
    {
        if (answer.text.Count > 0) Turn(newsUI).Show(answer.text);
        else
        {
            ShowOnly(null);
            Alert.ShowNotice(C.c("目前没有加勒比消息"));
        }
    }

    private T Turn<T>(T to) where T : UIItem
    {
        ShowOnly(to);
        return to;
    }

    private void ShowOnly(UIItem? shown)
    {
        foreach (var view in (UIItem[])[newsUI, goodsUI, tradeUI, competeUI, reportUI]) view.SetActive(view == shown);
    }
}

public sealed class CaribDailyModel() : WindowModel(null)
{
    public void News(Action<down.YuanyangDailyNews> done) => Ask(CMD.YuanyangDailyNews, new up.YuanyangDailyNews(), done);
    public void Goods(Action<down.YuanyangDailyGoods> done) => Ask(CMD.YuanyangDailyGoods, new up.YuanyangDailyGoods(), done);
    public void Trade(Action<down.YuanyangDailyTrade> done) => Ask(CMD.YuanyangDailyTrade, new up.YuanyangDailyTrade(), done);
    public void Compete(Action<down.YuanyangDailyCompete> done) => Ask(CMD.YuanyangDailyCompete, new up.YuanyangDailyCompete(), done);
    public void Report(Action<down.YuanyangDailyReport> done) => Ask(CMD.YuanyangDailyReport, new up.YuanyangDailyReport(), done);
}
