namespace Client.ui;

/// <summary>A long text to scroll through.</summary>
public sealed class ScrollText : UIItem
{
    private readonly Text? txt;

    public ScrollText(SceneObject node) : base(node) => txt = GetChild<Text>("view/content/txt");

    public void SetText(string text)
    {
        if (txt is not null) txt.Value = text;
        if (transform.Find("emptyTxt") is { } emptyTxt) emptyTxt.Active = text == "";
    }

    public void AddText(string text)
    {
        if (txt is not null) txt.Value += text;
    }
}
