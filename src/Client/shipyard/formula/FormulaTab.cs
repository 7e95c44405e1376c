using Engine.device;
using Protocol.rules;

namespace Client.shipyard.formula;

/// <summary>One formula a page. Its cards unlock goods; the first are told, the others must be guessed.</summary>
public sealed class FormulaTab : SlotsTab
{
    private const string NewLine = "\n\r";

    private readonly Action<int> checkNum;
    private readonly Icon pIcon;
    private readonly FormulaTabIcon[] iconList;
    private readonly PageUI page;

    private Param.Formula currFormula => FormulaData.formula[page.pagenum - 1];
    private bool IsAvailable => Proxies.player.vo.openGoods.Count >= currFormula.goods_num;

    protected override IEnumerable<CardSlot> Slots => Used;
    private IEnumerable<FormulaTabIcon> Used => iconList.Where(static slot => slot.itemCount is not null);

    /// <param name="checkNum">Tells the grid how many cards a slot takes.</param>
    public FormulaTab(SceneObject node, MoneyLabel money, XButton btn, Action<int> checkNum, FormulaModel pm) : base(node, money, btn, pm)
    {
        this.checkNum = checkNum;
        pm.formulaComboDone = ComboDone;
        pIcon = new Icon(Find("product")!, 148, 148, frontGroup: Find("product"));
        iconList = [.. Find("comboBg/iconGroup")!.Children.Select(slot => new FormulaTabIcon(slot, RefreshCost))];
        page = new PageUI(Find("page")!, PrevHandler, NextHander);
        page.UpdatePage(1, FormulaData.formula.Count);
        _ = new XButton(Find("comboBg/btn")!, null, ClickAuto);
    }

    /// <param name="id">The goods whose formula it turns to. Without one it stays on its page.</param>
    public void Show(int id)
    {
        SetActive(true);
        var place = id > 0 ? FormulaData.formula.ToList().FindIndex(formula => ItemData.Shown(formula.product).value == id) : -1;
        Turn(place < 0 ? page.pagenum : place + 1);
    }

    public void PrevHandler() => Turn(page.pagenum - 1);
    public void NextHander() => Turn(page.pagenum + 1);

    private void Turn(int pagenum)
    {
        page.UpdatePage(pagenum, FormulaData.formula.Count);
        ShowFormula();
    }

    public void ShowFormula()
    {
        var formula = currFormula;
        var product = ItemData.Shown(formula.product);
        var isOpen = Proxies.goods.IsFormulaOpen(formula.id);
        checkNum(formula.material.FirstOrDefault()?.count ?? 0);
        pIcon.ShowData(new down.UpdateItem { itemsn = product.id });
        pIcon.SetBlue(!isOpen);
        Write("nameTxt", product.name);

        Find("comboBg")!.Active = IsAvailable;
        Find("alertTxt")!.Active = !IsAvailable;
        if (formula.material.Count < iconList.Length) EngineLog.Warning($"Formula {formula.id} has fewer materials than the window has slots.");
        foreach (var (i, slot) in iconList.Index()) slot.SetData(formula.material.ElementAtOrDefault(i), isOpen || i < formula.known_num);
        ShowPrice(0);

        Write("comboBg/materialTxt", C.c("需要") + string.Concat(Used.Select(static slot => NewLine + NameOf(slot))) + NewLine);
        Write("comboBg/introTxt", isOpen ? "" : Txt.Format(C.c("首次合成可解锁货物 {0}"), GoodsOf(formula)));
        Write("alertTxt", Txt.Format(C.c("累计解锁{0}个货物后开放"), Style.Green(formula.goods_num)) + NewLine
            + Txt.Format(C.c("（现已解锁{0}个）"), Style.Green(Proxies.player.vo.openGoods.Count)));
    }

    /// <summary>The name of what a formula unlocks, in its colour.</summary>
    public static string GoodsOf(Param.Formula formula) =>
        GoodsData.GetGoodsById(ItemData.Shown(formula.product).value) is { } goods ? DisStyle.GetQualityName(goods.name, goods.quality) : "";

    /// <summary>A card goes where it is known to belong, or else into the first empty slot.</summary>
    public void FillCard(FormulaItem card)
    {
        if (!IsAvailable) return;
        var empty = Used.Where(static slot => slot.item is null).ToList();
        (empty.Find(slot => slot.isKown && slot.itemCount!.itemsn == AsToday(card)) ?? empty.FirstOrDefault())?.Fill(card);
    }

    public void RefreshCost() => ShowPrice(GoodsCards.Price(Laid, FormulaData.cardCost));

    /// <summary>Puts in the cards that are known, as far as they are there.</summary>
    public void ClickAuto()
    {
        Reset();
        var candidates = pm.items.FindAll(static card => card.data.level >= GoodsCards.TopLevel);
        foreach (var slot in Used.Where(static slot => slot.isKown))
        {
            var card = GetIconItem(candidates, slot) ?? candidates.Find(former => AsToday(former) == slot.itemCount!.itemsn);
            if (card is null || card.count < slot.needNum)
            {
                Alert.ShowNotice(Txt.Format(C.c("卡片不足，还需{0}×{1}"), ProtobufUtils.GetName(slot.kownItem, false), slot.needNum - (card?.count ?? 0)));
                return;
            }
            slot.Fill(card);
        }
    }

    /// <summary>Null: the slot's card isn't among them.</summary>
    public static FormulaItem? GetIconItem(List<FormulaItem> items, FormulaTabIcon icon) => items.Find(card => card.data.id == icon.itemCount?.itemsn);

    private int AsToday(FormulaItem card) => FormerCards.Today(currFormula, card.data.id);

    protected override void Combine(List<up.IdNum> list) => pm.FormulaCombo(currFormula.id, list);

    public void ComboDone(AwardVo award, int newGoods)
    {
        Play(Proxies.ani.ShowCombo2, award, newGoods);
        ShowFormula();
    }

    private static string NameOf(FormulaTabIcon slot) =>
        slot.isKown ? ProtobufUtils.GetName(slot.kownItem, true) : DisStyle.GetQualityName("???", ItemData.Shown(slot.kownItem.itemsn).quality);
}
