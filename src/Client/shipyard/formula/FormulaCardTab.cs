using Protocol.rules;

namespace Client.shipyard.formula;

/// <summary>Three cards become one: goods cards in Europe, ship materials and captains' cards in the Caribbean.</summary>
public sealed class FormulaCardTab : SlotsTab
{
    /// <summary>Captains' cards in each slot.</summary>
    public const int CAPACITY_NUM = 3;

    private readonly FormulaCardTabIcon[] iconList;
    private readonly TurnTextUI turnTxt;
    private readonly Text? rateTxt, materialTxt;   // null: only the Caribbean's layout has them
    private readonly bool isYY;
    private int cardType, tipsIdx2, autoCost;

    protected override IEnumerable<CardSlot> Slots => iconList;

    private bool TakesCaptains => cardType == ItemType.typeChuanzhangCard;

    /// <param name="isYY">In the Caribbean.</param>
    public FormulaCardTab(SceneObject node, MoneyLabel money, XButton btn, FormulaModel pm, bool isYY) : base(node, money, btn, pm)
    {
        this.isYY = isYY;
        pm.freeComboDone = ComboDone;
        iconList = [.. Find("iconGroup")!.Children.Select(slot => new FormulaCardTabIcon(slot, RefreshCost))];
        turnTxt = new TurnTextUI(Find("ruleT")!);
        rateTxt = Find("rateTxt")?.Get<Text>();
        materialTxt = Find("materialTxt")?.Get<Text>();
        if (Find("btn") is { } oneKey) _ = new XButton(oneKey, null, ClickAutoCombo);
        _ = new XButton(Find("helpBtn")!, null, ClickHelp);
    }

    /// <param name="tipsIdx">The text that rolls by: a list in brackets.</param>
    /// <param name="tips2Idx">The text behind the help button.</param>
    public void ShowHelp(int tipsIdx, int tips2Idx)
    {
        turnTxt.ShowStr(TextData.GetTxt(tipsIdx) is [_, .. var rules, _] ? rules.Split(',') : []);
        tipsIdx2 = tips2Idx;
    }

    /// <param name="cardType">0, or the type of captains' cards.</param>
    public void Show(int cardType)
    {
        this.cardType = cardType;
        materialTxt?.Object.Active = cardType == 0;
        SetActive(true);
        Reset();
    }

    public override void Reset()
    {
        base.Reset();
        foreach (var slot in iconList) slot.SetNeedNum(TakesCaptains ? CAPACITY_NUM : 1);
        rateTxt?.Value = "";
    }

    public void FillCard(FormulaItem card) => Array.Find(iconList, static slot => slot.item is null)?.Fill(card);

    public void RefreshCost()
    {
        int[] cards = [.. iconList.Select(static slot => slot.item?.data.id ?? 0).Order()];
        if (!isYY) ShowPrice(GoodsCards.Price(Laid, FormulaData.cardCost));
        else if (cards.Contains(0)) rateTxt?.Value = "";
        else if (TakesCaptains)
            ShowPrice(cards[0] == cards[^1] ? VariableData.UpcapacitySameCost() : VariableData.UpcapacityDiffCost(), CurrencyType.TYPE_PEARL);
        else
        {
            rateTxt?.Value = FormulaData.GetFormulaMaterial(cards) is { } recipe
                ? Txt.Format(C.c("{0}%的几率合成{1}"), recipe.succ_rate_out, ProtobufUtils.GetName(ItemData.Shown(recipe.product)))
                : C.c("合成随机道具");
            ShowPrice(VariableData.MaterialComboCost());
        }
    }

    /// <summary>How much the player has of what the two legendary ships take.</summary>
    public void RefreshCards() => materialTxt?.Value = string.Concat(
        from ship in (int[])[ShipData.GRADE_9_SHIP, ShipData.GRADE_10_SHIP]
        from material in ShipData.GetShipCompose(ship)?.material ?? []
        select Phrases.Fact(ProtobufUtils.GetName(ItemData.Shown(material.itemsn)), Proxies.item.GetItemCount(material.itemsn)) + "\n");

    public void ChangeMaterial() => RefreshCards();

    protected override void Combine(List<up.IdNum> list)
    {
        if (!isYY) pm.FreeCombo(list);
        else if (TakesCaptains) pm.UpCapacityCombo(list);
        else pm.MaterialCombo(list);
    }

    public void ComboDone(AwardVo award, int newGoods)
    {
        Play(Proxies.ani.ShowCombo1, award, newGoods);
        Reset();
    }

    public void ClickHelp() => Proxies.menu.ShowReadMe(TextData.GetTxt(tipsIdx2));

    public void ClickAutoCombo()
    {
        if (VipData.vipList.FirstOrDefault(static vip => vip.onekey_card) is { level: var needed } && Proxies.player.vo.vipLevel < needed)
        {
            Alert.ShowNotice(Txt.Format(C.c("VIP等级达到{0}即可使用一键合成"), needed));
            return;
        }
        autoCost = pm.OneKeyComboWatch();
        var question = Txt.Format(C.c("自动将所有{0}、{1}货物卡升级为{2}货物卡"),
            DisStyle.GetQualityStr(QualityType.QUALITY2, false), DisStyle.GetQualityStr(QualityType.QUALITY3, false), DisStyle.GetQualityStr(QualityType.QUALITY4, false));
        MoneyAlert.Show(question, OkAutoCombo, null, C.c("确定"), autoCost, CurrencyType.TYPE_MONEY);
    }

    public void OkAutoCombo()
    {
        Reset();
        if (Proxies.player.vo.money > autoCost) pm.OneKeyCombo();
        else Errors.ShowGameError(Status.SilverShort);
    }
}
