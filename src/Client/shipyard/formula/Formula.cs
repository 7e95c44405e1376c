using Protocol.rules;

namespace Client.shipyard.formula;

/// <summary>The goods cards: merging them, unlocking goods with them, and buying more.</summary>
public sealed class Formula : Panel
{
    private const int Last = -1, Synthesis = 0, Unlocking = 1, Details = 2;   // tabs
    private const string QualityTabs = "UI/彩色卡牌";

    private static readonly int[] tabQuality0 = [2, 3, 4, 5, 6], tabQuality1 = [4, 5, 6];

    /// <param name="tab">-1: that of the last time.</param>
    /// <param name="id">The goods whose formula is shown, if it is above 0.</param>
    public static void Show(int tab, int id)
    {
        var window = InitPanel<Formula>("formula", LayerDistance.Lv1);
        window.initTab = tab;
        window.initId = id;
    }

    private readonly FormulaModel pm = new();
    private readonly Listening listening = new();
    private readonly Dictionary<int, int> pageTabDict = [];   // by the place of the quality tab
    private List<FormulaItem> currCards = [];
    private int[] tabQuality = tabQuality0;
    private int initTab, initId;

    private FormulaCardTab cardTabUI;
    private FormulaTab formulaTabUI;
    private FormulaIntroTab introTabUI;
    private FormulaBuyCardUI buyUI;
    private TabGroup tab, cardTab;
    private PageUI page;
    private FormulaCardItem[] itemList;
    private XButton buyBtn;

    protected override void InitFace()
    {
        pm.showComboDepotChangedAni = ShowComboDepotChangedAni;
        pm.changeQualityTab = ChangeQualityTab;
        var money = new MoneyLabel(Find("money"));
        var comboBtn = new XButton(Find("comboBtn"));
        cardTabUI = new FormulaCardTab(Find("cards"), money, comboBtn, pm, isYY: false);
        cardTabUI.ShowHelp(TextData.FREE_COMBO2, TextData.FREE_COMBO);
        formulaTabUI = new FormulaTab(Find("formula"), money, comboBtn, CheckNum, pm);
        introTabUI = new FormulaIntroTab(Find("intro"), pm);
        buyUI = new FormulaBuyCardUI(Find("buy"), pm, FormulaData.cardbag);

        tab = new TabGroup(Find("tab"), SelectTab);
        tab.SetData([C.c("卡片合成"), C.c("货物解锁"), C.c("解锁详情")]);
        cardTab = new TabGroup(Find("cardTab"), SelectCardTab);
        page = new PageUI(Find("page"), PagePrev, PageNext);
        itemList = FormulaCardItem.Grid(Find("depot"), fillCard);
        buyBtn = new XButton(Find("getBtn"), null, GetCards);
    }

    protected override void OnLive()
    {
        FillPool();
        SetVisible(true);
        if (initTab is < Synthesis or > Details) initTab = tab.selectIdx == Last ? Synthesis : tab.selectIdx;
        tab.Select(initTab, must: true);
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
    }

    protected override void OnDead()
    {
        listening.Stop();
        pm.Clear();
    }

    /// <summary>The cards, with all that belongs to them.</summary>
    public void ShowDepot(bool show)
    {
        cardTab.SetActive(show);
        foreach (var part in (string[])["shelf", "depot", "page"]) Find(part).Active = show;
    }

    private void ItemChanged(Event _) => Core.CallLater(Refresh);

    private void Refresh()
    {
        FillPool();
        cardTab.Select(cardTab.selectIdx, must: true);
    }

    // The pool's entries are dealt out anew: one that stayed in a slot would stand for another stack.
    private void FillPool()
    {
        cardTabUI.Reset();
        formulaTabUI.Reset();
        pm.InitItems();
    }

    private void ShowComboDepotChangedAni() => Core.CallLater(() => Proxies.ani.ShowComboDepotChange(itemList.Count(static place => place.item is not null)));

    private void ChangeQualityTab(int quality) => cardTab.Select(Math.Max(0, Array.IndexOf(tabQuality, quality)));

    private void SelectTab(int idx)
    {
        CloseTabs(showsBags: false);
        switch (idx)
        {
            case Synthesis:
                cardTabUI.Show(0);
                CheckNum(1);
                break;
            case Unlocking: formulaTabUI.Show(initId); break;
            case Details: introTabUI.Show(); break;
        }
        SetTabQuality(idx == Unlocking ? tabQuality1 : tabQuality0, 0);
    }

    private void GetCards()
    {
        tab.ClearSelected();
        CloseTabs(showsBags: true);
        SetTabQuality(tabQuality0, Array.IndexOf(tabQuality0, QualityType.QUALITY4));
    }

    private void CloseTabs(bool showsBags)
    {
        cardTabUI.Close();
        formulaTabUI.Close();
        introTabUI.Close();
        if (showsBags) buyUI.Show();
        else buyUI.Close();
        buyBtn.SetActive(!showsBags);
    }

    private void SetTabQuality(int[] qList, int position)
    {
        tabQuality = qList;
        ShowDepot(tab.selectIdx != Details);
        cardTab.SetData([.. qList.Select(static quality => Txt.Format(C.c("{0}", "colour"), QualityType.GetSimpleQualityStr(quality)))]);
        foreach (var (button, quality) in cardTab.btns.Zip(qList))
            button.GetChild<Image>("tabBg")!.Picture = Proxies.res.LoadSprite(QualityTabs, "彩色卡牌_" + (quality - QualityType.QUALITY2));
        cardTab.Select(position, must: true);
    }

    private void SelectCardTab(int position)
    {
        currCards = pm.GetItems(tabQuality[position], tab.selectIdx == Unlocking ? GoodsCards.TopLevel : 0);
        Find("noCards").Active = currCards.Count == 0 && tab.selectIdx != Details;
        ShowList(pageTabDict.GetValueOrDefault(position, page.pagenum));
    }

    private void PagePrev() => ShowList(page.pagenum - 1);
    private void PageNext() => ShowList(page.pagenum + 1);

    private void ShowList(int pagenum)
    {
        FormulaCardItem.Deal(itemList, page.Turn(currCards, pagenum, itemList.Length));
        pageTabDict[cardTab.selectIdx] = page.pagenum;
    }

    private void CheckNum(int num)
    {
        foreach (var place in itemList) place.SetMinNum(num);
    }

    private void fillCard(FormulaItem card)
    {
        if (tab.selectIdx == Synthesis) cardTabUI.FillCard(card);
        else if (tab.selectIdx == Unlocking) formulaTabUI.FillCard(card);
    }
}
