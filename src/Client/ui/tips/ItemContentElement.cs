namespace Client.ui.tips;

/// <summary>A line with a title and, as its child "txt", what there is to say.</summary>
public sealed class ItemContentElement(SceneObject node) : UIItem(node)
{
    private readonly Text? titleTxt = node.Get<Text>(), contentTxt = node.Find("txt")?.Get<Text>();

    /// <summary>A hidden line comes up with it.</summary>
    public void Show(string title, string content)
    {
        if (titleTxt is not null) titleTxt.Value = title;
        if (contentTxt is not null) contentTxt.Value = content;
        SetActive(true);
    }
}
