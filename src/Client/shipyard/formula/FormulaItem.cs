namespace Client.shipyard.formula;

/// <summary>A card in a grid: a stack with what is left of it beside the slots, or only a row of the catalogue.</summary>
public sealed class FormulaItem : EventDispatcher
{
    public const string COUNT_CHANGED = "countChanged";

    /// <summary>Null: it stands for no stack.</summary>
    public down.UpdateItem? item { get; private set; }
    public Param.Item? pItem { get; private set; }

    /// <summary>The cards that lie in no slot.</summary>
    public int count { get; private set; }

    public Param.Item data => item?.data ?? pItem!;

    public FormulaItem SetItem(down.UpdateItem stack)
    {
        item = stack;
        count = stack.count;
        return this;
    }

    public FormulaItem SetItem(Param.Item row)
    {
        pItem = row;
        count = 1;
        return this;
    }

    public void AddCount(int cards) => Count(count + cards);
    public void RemoveCount(int cards) => Count(count - cards);
    public void ResetCount() => Count(item?.count ?? count);

    private void Count(int cards)
    {
        count = cards;
        DispatchEvent(COUNT_CHANGED);
    }
}
