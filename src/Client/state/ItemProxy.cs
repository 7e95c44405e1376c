using Engine.device;

namespace Client.state;

/// <summary>The player's warehouse: every stack, in the depot or fitted to a ship. A stack that changes is a new record.</summary>
public sealed partial class ItemProxy : Model
{
    private readonly Dictionary<int, down.UpdateItem> itemidDict = [];

    /// <summary>The snapshot's own list. New stacks come last, changed ones keep their place.</summary>
    public List<down.UpdateItem> itemList { get; private set; } = [];

    public void Init(List<down.UpdateItem> itemlist)
    {
        itemList = itemlist;
        itemidDict.Clear();
        foreach (var stack in itemlist) itemidDict[stack.stockId] = stack;
    }

    /// <summary>Nothing to do: the next log-in replaces all.</summary>
    public void Clear() { }

    /// <param name="updateItem">Stacks as they now stand; one without pieces is gone.</param>
    /// <returns>What came and went, in the same order.</returns>
    public List<AwardItemVO> UpdateItems(List<down.UpdateItem> updateItem)
    {
        List<AwardItemVO> changes = [];
        List<down.UpdateItem> grown = [], added = [], removed = [];
        foreach (var stack in updateItem)
        {
            var old = itemidDict.GetValueOrDefault(stack.stockId);
            if (!Store(stack, old)) continue;
            var gain = Math.Max(0, stack.count) - (old?.count ?? 0);
            if (gain != 0) changes.Add(new AwardItemVO(stack, Math.Abs(gain), isLost: gain < 0));
            if (old is null) added.Add(stack);
            else if (stack.count <= 0) removed.Add(stack);
            else if (gain > 0) grown.Add(stack);
        }

        if (grown.Count > 0) DispatchEvent(new ItemEvent(ItemEvent.ITEM_ADD) { item = grown });
        if (added.Count > 0) DispatchEvent(new ItemEvent(ItemEvent.ITEM_ADD) { item = added, isNewAdd = true });
        if (removed.Count > 0) DispatchEvent(new ItemEvent(ItemEvent.ITEM_RMOVE) { item = removed });
        if (updateItem.Count > 0) DispatchEvent(new ItemEvent(ItemEvent.ITEM_CHANGE));
        return changes;
    }

    /// <returns>False: there was nothing to store.</returns>
    private bool Store(down.UpdateItem stack, down.UpdateItem? old)
    {
        if (stack.count <= 0) return old is not null && itemidDict.Remove(old.stockId) && itemList.Remove(old);
        if (stack.data is null)
        {
            EngineLog.Warning($"Stack {stack.stockId} is skipped: the tables have no item {stack.itemsn}.");
            return false;
        }
        itemidDict[stack.stockId] = stack;
        if (old is null) itemList.Add(stack);
        else itemList[itemList.IndexOf(old)] = stack;
        return true;
    }

    /// <summary>Null: there is no such stack.</summary>
    public down.UpdateItem? GetItemByStock(int stockId) => itemList.Find(stack => stack.stockId == stockId);

    /// <summary>The first stack of this item. Null: the player has none.</summary>
    public down.UpdateItem? GetItemBySn(int sn) => itemList.Find(stack => stack.itemsn == sn);

    public List<down.UpdateItem> GetItemsBySn(int sn) => itemList.FindAll(stack => stack.itemsn == sn);

    /// <summary>Fitted pieces count too.</summary>
    public int GetItemCount(int sn) => GetItemsBySn(sn).Sum(stack => stack.count);

    /// <param name="hasShip">Also what is fitted to ships.</param>
    public List<down.UpdateItem> GetItemByType(int type, bool hasShip) =>
        itemList.FindAll(stack => stack.data?.type == type && (hasShip || stack.shipid == 0));

    /// <summary>Only what lies in the depot.</summary>
    public int GetItemCountByType(int type) => GetItemByType(type, hasShip: false).Sum(stack => stack.count);

    /// <summary>The item ids of the stacks on a ship. Null: 0 is no ship.</summary>
    public List<int>? GetItemsByShip(int shipid) =>
        shipid == 0 ? null : [.. itemList.Where(stack => stack.shipid == shipid).Select(stack => stack.itemsn)];

    /// <summary>What lies in the depot.</summary>
    public List<down.UpdateItem> GetStockList() => itemList.FindAll(stack => stack.shipid == 0);
}
