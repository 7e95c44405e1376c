namespace Client.state.events;

/// <summary>The warehouse changed.</summary>
public sealed class ItemEvent(string type) : Event(type)
{
    public const string ITEM_CHANGE = "仓库道具改变";
    public const string ITEM_ADD = "仓库道具增加";
    public const string ITEM_RMOVE = "仓库道具减少";
    public const string STOCKNUM_CHANGED = "仓库格子改变";
    public const string TREASURE_CHANGE = "卡袋道具改变";

    /// <summary>The entries that are new, and not only changed.</summary>
    public bool isNewAdd;

    /// <summary>The entries concerned. Null: not told.</summary>
    public List<down.UpdateItem>? item;
}
