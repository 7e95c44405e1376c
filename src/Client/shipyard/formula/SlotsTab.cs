namespace Client.shipyard.formula;

/// <summary>A tab on which cards are put into slots and combined. The button and the price are the window's, and serve the tab that is shown.</summary>
public abstract class SlotsTab(SceneObject node, MoneyLabel money, XButton btn, FormulaModel pm) : UIItem(node)
{
    private const float Synthesis = 2;   // seconds, after which the award is told

    protected MoneyLabel money { get; } = money;
    protected FormulaModel pm { get; } = pm;

    protected abstract IEnumerable<CardSlot> Slots { get; }

    /// <summary>One entry for each card in the slots.</summary>
    protected IEnumerable<Param.Item> Laid =>
        Slots.Where(static slot => slot.item is not null).SelectMany(static slot => Enumerable.Repeat(slot.item!.data, slot.needNum));

    protected abstract void Combine(List<up.IdNum> list);

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        money.SetActive(show);
        btn.SetActive(show);
        if (show) btn.SetAction(ClickCombo);
    }

    public void Close()
    {
        SetActive(false);
        Reset();
    }

    /// <summary>The cards go back.</summary>
    public virtual void Reset()
    {
        foreach (var slot in Slots) slot.Reset();
        ShowPrice(0);
    }

    public void ClickCombo()
    {
        if (Slots.Any(static slot => slot.item is null)) Alert.ShowNotice(C.c("请放入卡片"));
        else Combine([.. Slots.Select(static slot => new up.IdNum { id = slot.item!.item!.stockId, num = slot.needNum })]);
    }

    protected void ShowPrice(long price, int currency = CurrencyType.TYPE_MONEY)
    {
        money.ShowVaule(price, currency);
        money.SetActive(price > 0);
    }

    /// <summary>The cards in the slots become the last thing that was gained.</summary>
    protected void Play(Action<List<Param.Item>, Param.Item> synthesis, AwardVo award, int newGoods)
    {
        if (award.updateItems?.FindLast(static change => !change.isLost)?.item.data is { } result)
            synthesis([.. Slots.Select(static slot => slot.item?.data).OfType<Param.Item>()], result);
        Core.delay.SetTimeOut(() =>
        {
            Proxies.ani.ShowAward(award);
            Proxies.ani.ShowUnlockGoods(newGoods);
        }, Synthesis);
    }
}
