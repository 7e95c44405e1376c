namespace Client.ui;

/// <summary>A button with a caption and a sound.</summary>
public class XButton : UIItem
{
    private const string Sound = "点击按钮（界面内）";

    /// <summary>Null: the layout has no button here.</summary>
    protected readonly Button? btn;

    /// <summary>Null: it has no caption.</summary>
    protected readonly Text? txt;

    /// <summary>Null: a tap does nothing, and makes no sound.</summary>
    protected Action? clickHandler;

    /// <param name="label">Null: what the layout says.</param>
    /// <param name="txtT">Where the caption lies when it isn't a child of the button.</param>
    public XButton(SceneObject node, string? label = null, Action? clickHandler = null, SceneObject? txtT = null) : base(node)
    {
        this.clickHandler = clickHandler;
        btn = node.Get<Button>();
        txt = (txtT ?? node.Find("txt") ?? node.Find("Text"))?.Get<Text>();
        if (btn is not null)
        {
            btn.Clicked = OnClick;
            if (txt is not null) btn.Carry(txt.Object);
        }
        if (label is not null) SetLabel(label);
    }

    public virtual void OnClick()
    {
        if (clickHandler is null) return;
        Proxies.sound.ShowSound(Sound);
        clickHandler();
    }

    public void SetLabel(string text)
    {
        if (txt is not null) txt.Value = text;
    }

    public void SetAction(Action? callback) => clickHandler = callback;

    /// <summary>For a button that is the main one only at times: while it has something to give, or the window has nothing better.</summary>
    public void SetMain(bool isMain)
    {
        var art = isMain ? "kit/button-main" : "kit/button-plain";
        transform.Get<Image>()!.Picture = Pictures.Get(art);
        btn!.Look = ControlLook.Of(art);
    }

    public void SetDisabel(bool disabled)
    {
        if (btn is null) return;
        btn.IsUsable = !disabled;
        if (transform.Get<Image>() is { } image) Style.SetGray(image, disabled);
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        if (txt is not null) txt.Object.Active = show;
    }
}
