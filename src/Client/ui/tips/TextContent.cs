namespace Client.ui.tips;

/// <summary>A few words, without a picture, and no wider than they are.</summary>
public sealed class TextContent(SceneObject node) : BaseContent(TipsContentType.text, node)
{
    private readonly Text? txt = node.Get<Text>();
    private readonly float widest = node.Rect!.Width;

    public override void ShowContent(object? record)
    {
        if (txt is null) return;
        rect!.Width = widest;   // a height is reckoned at the width that the text has then
        txt.Value = record?.ToString() ?? "";
        rect.Width = MathF.Min(widest, txt.PreferredWidth);
    }
}
