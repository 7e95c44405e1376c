namespace Client.shop.mall;

/// <summary>The shop: its tabs at the side, the goods of one of them, and what is chosen.</summary>
public class MallUI : UIItem
{
    private const int TabStep = 80;

    protected readonly MallModel pm;
    private readonly TabGroup tab;
    private readonly MallContent content, contentBig;
    private readonly MallGoodsInfo goodsInfo;
    private readonly MoneyLabel currencyLabel;
    private readonly ScrollText introTxt;
    private readonly XTimer timer;

    private down.ShopEnter data = new();
    private down.ShopTab? currTab;          // null: the shop has none
    private MallGoodsItem? selectedItem;    // null: nothing is chosen
    private long lefttime, pearlLefttime;   // when the goods change, on the clock of XTimer
    private int sTab;                       // 0: no tab was asked for
    private bool isWanted;                  // the player hasn't gone to another top tab meanwhile

    public MallUI(SceneObject view) : base(view)
    {
        pm = new MallModel(ResultShopEnter, ResultShopBuy, Enter);
        tab = new TabGroup(Find("tabG")!, SelectTab);
        content = new MallContent(Find("items")!, SelectGoods);
        contentBig = new MallContent(Find("itemsBig")!, SelectGoods);
        goodsInfo = new MallGoodsInfo(Find("info")!, Buy);
        currencyLabel = new MoneyLabel(Find("pearl")!, Find("pearlTxt"));
        introTxt = new ScrollText(Find("introTxt")!);
        timer = new XTimer(mono, 1000, OnTimer);
        _ = new XButton(Find("leftBar/refreshBtn")!, null, Refresh);
        SetActive(false);
    }

    public void Show(int sTab)
    {
        this.sTab = sTab;
        isWanted = true;
        Enter();
    }

    /// <summary>A day brings other discounts, and limits that are whole again.</summary>
    public void Renew()
    {
        if (isWanted) Enter();
    }

    public void Close()
    {
        isWanted = false;
        timer.Stop();
        SetActive(false);
    }

    protected virtual void Enter() => pm.ShopEnter();
    protected virtual void Buy(int shopid, int count) => pm.ShopBuy(shopid, count);

    private void ResultShopEnter(down.ShopEnter answer)
    {
        if (!isWanted) return;
        data = answer;
        lefttime = XTimer.GetTimer() + answer.lefttime * 1000L;
        pearlLefttime = XTimer.GetTimer() + answer.pearlLefttime * 1000L;
        data.tablist.Sort(static (a, b) => b.id.CompareTo(a.id));
        data.goodslist.RemoveAll(static goods => goods.order < 0);

        var asked = sTab == 0 ? -1 : data.tablist.FindIndex(it => it.id == sTab);
        if (asked >= 0) sTab = 0;
        SetActive(true);
        tab.SetData(data.tablist.ConvertAll(static it => it.name), 0, TabStep);
        if (asked < 0 && tab.selectIdx < data.tablist.Count) asked = tab.selectIdx;
        tab.Select(Math.Max(0, asked), must: true);
    }

    private void SelectTab(int idx)
    {
        currTab = data.tablist.ElementAtOrDefault(idx);
        var id = currTab?.id ?? 0;
        timer.Stop();
        if (Find("leftBar")!.Active = ShopTabId.IsChanging(id))
        {
            if (id == ShopTabId.Random) Proxies.player.hint.randShop = false;
            else Proxies.player.hint.pearlShop = false;
            Proxies.player.UpdateHint();
            ShowCountdown();
            timer.Start();
        }
        introTxt.SetText(currTab?.intro ?? "");
        ShowGoodsList(id);
        ShowCurrency();
        ClearSelected();
    }

    private void ShowGoodsList(int id)
    {
        content.SetActive(false);
        contentBig.SetActive(false);
        var shown = ShopTabId.IsChanging(id) ? contentBig : content;
        shown.Show([.. data.goodslist.Where(goods => currTab is not null && goods.tab == id).OrderByDescending(static goods => goods.order)]);
    }

    private void ClearSelected()
    {
        selectedItem = null;
        goodsInfo.SetActive(false);
        Find("hint")!.Active = true;
    }

    public void ShowCurrency()
    {
        var vo = Proxies.player.vo;
        var (balance, currency) = currTab?.id switch
        {
            ShopTabId.Starfish => (vo.starfish, CurrencyType.TYPE_STARFISH),
            ShopTabId.Pearl => (vo.pearl, CurrencyType.TYPE_PEARL),
            ShopTabId.Glory => (vo.glory, CurrencyType.TYPE_GLORY),
            { } id when SellsForPearls(id) => (vo.pearl, CurrencyType.TYPE_PEARL),
            _ => (Proxies.player.Tongbao, CurrencyType.TYPE_TONGBAO),
        };
        currencyLabel.ShowVaule(balance, currency);
    }

    /// <summary>The Caribbean has such a shelf under an ordinary id, and gold buys nothing there.</summary>
    private bool SellsForPearls(int tabId) =>
        data.goodslist.Where(goods => goods.tab == tabId).Select(static goods => goods.currency).Distinct().SequenceEqual([CurrencyType.TYPE_PEARL]);

    private void SelectGoods(MallGoodsItem cell)
    {
        selectedItem = cell;
        Find("hint")!.Active = false;
        goodsInfo.Show(cell.shopGoods);
        introTxt.SetText(ItemData.Shown(cell.shopGoods.itemsn).intro);
    }

    private void ResultShopBuy(down.ShopGoods? bought)
    {
        if (bought is null) return;
        var place = data.goodslist.FindIndex(goods => goods.id == bought.id);
        if (place >= 0) data.goodslist[place] = bought;
        content.Renew(bought);
        contentBig.Renew(bought);
        if (selectedItem is not null) SelectGoods(selectedItem);
    }

    /// <summary>Only the tick enters again: an answer that brings no time would otherwise ask for the next one at once.</summary>
    private void OnTimer()
    {
        if (ShowCountdown() == 0 && !pm.isEntering) Show(0);
    }

    /// <returns>The seconds left.</returns>
    private int ShowCountdown()
    {
        var left = (int)Math.Max(0, Math.Ceiling(((currTab?.id == ShopTabId.Random ? lefttime : pearlLefttime) - XTimer.GetTimer()) / 1000.0));
        Write("leftBar/lefttimeTxt", Txt.Format(C.c("{0}后,商场道具将发生变化"), TimeFormatter.hhmmss(left)));
        return left;
    }

    private void Refresh()
    {
        var card = currTab!.id == ShopTabId.Random ? ShopTabId.RandomCard : ShopTabId.PearlCard;
        if (Proxies.item.GetItemBySn(card) is not { } stack)
        {
            Alert.ShowNotice(Txt.Format(C.c("需要{0}"), ItemData.Shown(card).name));
            return;
        }
        Alert.Show(
            Txt.Format(C.c("使用{0}立即刷新{1}\n确定吗？\n(当前{0}数量:{2})"), ProtobufUtils.GetName(stack, true), Style.SetColor(currTab.name, "#00FF00"), stack.count),
            () => pm.RefreshShop(Proxies.item.GetItemBySn(card)?.stockId ?? 0));
    }
}
