namespace Client.ui.tips;

/// <summary>A few words, without a picture.</summary>
public sealed class TextContent(SceneObject node) : BaseContent(TipsContentType.text, node)
{
    private readonly Text? txt = node.Get<Text>();

    public override void ShowContent(object? record)
    {
        if (txt is not null) txt.Value = record?.ToString() ?? "";
    }
}
