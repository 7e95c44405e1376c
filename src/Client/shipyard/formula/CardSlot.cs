namespace Client.shipyard.formula;

/// <summary>A place that takes cards of one entry, and gives them back when it is tapped.</summary>
public abstract class CardSlot : Icon
{
    private readonly Action refreshCost;

    /// <summary>Null: it is empty.</summary>
    public FormulaItem? item { get; private set; }

    /// <summary>How many cards it takes.</summary>
    public int needNum { get; protected set; } = 1;

    protected CardSlot(SceneObject node, int size, Action refreshCost) : base(node, size, size, frontGroup: node)
    {
        this.refreshCost = refreshCost;
        OnClick = _ => TakeOut();
    }

    /// <summary>What is said when an entry has too few cards.</summary>
    protected abstract string TooFew { get; }

    /// <summary>With or without a card.</summary>
    protected abstract void Draw();

    public void Fill(FormulaItem entry)
    {
        if (entry.count < needNum)
        {
            Alert.ShowNotice(TooFew);
            return;
        }
        entry.RemoveCount(needNum);
        Hold(entry);
        refreshCost();
    }

    /// <summary>For all slots at once: the entry has its whole stack again.</summary>
    public void Reset()
    {
        item?.ResetCount();
        Hold(null);
    }

    private void TakeOut()
    {
        if (item is null) return;
        item.AddCount(needNum);
        Hold(null);
        refreshCost();
    }

    private void Hold(FormulaItem? entry)
    {
        item = entry;
        ShowNone();
        Draw();
    }
}

/// <summary>A slot of a free synthesis.</summary>
public sealed class FormulaCardTabIcon(SceneObject node, Action refreshCost) : CardSlot(node, 148, refreshCost)
{
    protected override string TooFew => C.c("数量不足");

    public void SetNeedNum(int num)
    {
        needNum = num;
        ShowIntro(num < 2 ? "" : num);
    }

    protected override void Draw()
    {
        if (item is not null) ShowData(item.item);
        SetNeedNum(needNum);
    }
}

/// <summary>A slot of a formula. Where its card is known, the empty slot shows it in blue.</summary>
public sealed class FormulaTabIcon(SceneObject node, Action refreshCost) : CardSlot(node, 112, refreshCost)
{
    /// <summary>Null: the formula has fewer materials than the window has slots.</summary>
    public Param.ItemCount? itemCount { get; private set; }
    public bool isKown { get; private set; }

    public down.UpdateItem kownItem => new() { itemsn = itemCount?.itemsn ?? 0 };

    protected override string TooFew => C.c("货物卡不足");

    public void SetData(Param.ItemCount? material, bool isKnown)
    {
        itemCount = material;
        isKown = isKnown && material is not null;
        needNum = material?.count ?? 0;
        SetActive(material is not null);
        Reset();
    }

    protected override void Draw()
    {
        if (item is not null || isKown) ShowData(item?.item ?? kownItem);
        SetBlue(item is null && isKown);
        ShowIntro(needNum);
        Find("unknown")!.Active = item is null && !isKown;
    }
}
