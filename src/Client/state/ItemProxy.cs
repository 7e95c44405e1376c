namespace Client.state;

/// <summary>The player's warehouse. It opens in a later round.</summary>
public sealed class ItemProxy : Model
{
    public void Init(List<down.UpdateItem> itemlist) { }

    /// <summary>Stacks as they now stand.</summary>
    public void UpdateItems(List<down.UpdateItem> updateItem) { }
}
