using Client.shipyard.formula;

namespace Client.caribbean.crafting;

/// <summary>The Caribbean's card table: ship materials on one tab, promotion cards on the other.</summary>
public sealed class CaribCompose : Panel
{
    private const int Materials = 0, Promotions = 1;

    /// <summary>So many card bags of the table are Europe's.</summary>
    private const int BagsOfEurope = 3;

    private static readonly int[] Qualities = [QualityType.QUALITY5, QualityType.QUALITY6];

    public static void Show(int tab) => InitPanel<CaribCompose>("caribcompose", LayerDistance.Lv1).initTab = tab;

    private readonly FormulaModel pm = new();
    private readonly Listening listening = new();
    private List<FormulaItem> currCards = [];
    private int initTab;

    private TabGroup tab, cardTab;
    private FormulaCardTab cardTabUI;
    private FormulaBuyCardUI buyUI;
    private FormulaCardItem[] itemList;
    private XButton buyBtn;
    private PageUI page;
    private MoneyLabel money1;

    protected override void InitFace()
    {
        pm.showComboDepotChangedAni = () => Core.CallLater(ShowDeal);
        cardTabUI = new FormulaCardTab(Find("cards"), new MoneyLabel(Find("money")), new XButton(Find("comboBtn")), pm, isYY: true);
        buyUI = new FormulaBuyCardUI(Find("buy"), pm, FormulaData.cardbag.Skip(BagsOfEurope));
        tab = new TabGroup(Find("tab"), SelectTab);
        tab.SetData([C.c("船材料合成"), C.c("升阶卡合成", "tab")]);
        cardTab = new TabGroup(Find("cardTab"), _ => Rebuild());
        cardTab.SetData([.. Qualities.Select(static quality => Txt.Format(C.c("{0}", "colour"), QualityType.GetSimpleQualityStr(quality)))]);
        foreach (var (button, quality) in cardTab.btns.Zip(Qualities))
            button.GetChild<Image>("tabBg")!.Picture = Proxies.res.LoadSprite("UI/彩色卡牌", "彩色卡牌_" + (quality - QualityType.QUALITY2));
        page = new PageUI(Find("page"), () => ShowPage(page.pagenum - 1), () => ShowPage(page.pagenum + 1));
        itemList = FormulaCardItem.Grid(Find("depot"), FillCard);
        buyBtn = new XButton(Find("getBtn"), null, GetCards);
        money1 = new MoneyLabel(Find("money1"));
    }

    protected override void OnLive()
    {
        SetVisible(true);
        tab.Select(initTab == Promotions ? Promotions : Materials, must: true);
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
    }

    protected override void OnDead()
    {
        listening.Stop();
        pm.Clear();
    }

    private void ItemChanged(Event _) => Core.CallLater(Rebuild);

    private void ShowDeal() => Proxies.ani.ShowComboDepotChange(itemList.Count(static place => place.item is not null));

    private void SelectTab(int idx)
    {
        var isPromotions = idx == Promotions;
        buyUI.Close();
        buyBtn.SetActive(!isPromotions);
        cardTab.SetActive(isPromotions);
        money1.SetActive(isPromotions);
        if (isPromotions) cardTabUI.ShowHelp(TextData.CAPACITY_COMBO, TextData.CAPACITY_COMBO2);
        else cardTabUI.ShowHelp(TextData.CARIB_COMBO, TextData.CARIB_COMBO2);
        cardTabUI.Show(isPromotions ? ItemType.typeChuanzhangCard : 0);
        cardTab.Select(0, must: true);
    }

    private void Rebuild()
    {
        // The entries are dealt out anew: one that stayed in a slot would stand for another stack.
        cardTabUI.Reset();
        cardTabUI.RefreshCards();
        money1.ShowPearl(Proxies.player.vo.pearl);

        // While the bags are on show no tab is chosen, and what comes out of them is ship material.
        var isPromotions = tab.selectIdx == Promotions;
        pm.InitItemByType(isPromotions ? ItemType.typeChuanzhangCard : ItemType.typeMaterialCard);
        var cards = isPromotions ? pm.GetItems(Qualities[cardTab.selectIdx], 0) : pm.GetAllItems();
        currCards = [.. cards.OrderByDescending(static card => card.data.quality).ThenBy(static card => card.data.value)];
        Find("noCards").Active = currCards.Count == 0;
        ShowPage(page.pagenum);
    }

    private void ShowPage(int number) => FormulaCardItem.Deal(itemList, page.Turn(currCards, number, itemList.Length));

    private void FillCard(FormulaItem card)
    {
        if (!tab.IsSelectedNone()) cardTabUI.FillCard(card);
    }

    private void GetCards()
    {
        buyBtn.SetActive(false);
        buyUI.Show();
        cardTabUI.Close();
        tab.ClearSelected();
    }
}
