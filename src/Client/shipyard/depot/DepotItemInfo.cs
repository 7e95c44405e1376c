namespace Client.shipyard.depot;

/// <summary>All that is to be said of the selected stack.</summary>
public sealed class DepotItemInfo(SceneObject node)
{
    private readonly Icon icon = new(node.Find("icon")!, 112, 112, frontGroup: node);
    private readonly Text txt = node.Find("nameTxt")!.Get<Text>()!;
    private readonly ItemContent content = new(node.Find("lines/view/content/item")!);

    /// <summary>Null: it is closed.</summary>
    public down.UpdateItem? item { get; private set; }

    public void Show(down.UpdateItem stack)
    {
        if (stack == item) return;
        item = stack;
        node.Active = true;
        txt.Value = ProtobufUtils.GetName(stack, true);
        icon.ShowData(stack);
        content.ShowContent(stack);
    }

    public void Close()
    {
        item = null;
        node.Active = false;
    }
}
