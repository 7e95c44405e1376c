namespace Client.ui;

/// <summary>Two buttons in one place: "open" unfolds something, "close" folds it up again. It tells of both with EXPAND.</summary>
public sealed class ExpandBtn : UIItem
{
    private readonly Button? open, close;   // null: the layout lacks it

    public ExpandBtn(SceneObject node) : base(node)
    {
        (open, close) = (GetChild<Button>("open"), GetChild<Button>("close"));
        if (open is not null) open.Clicked = ClickOpen;
        if (close is not null) close.Clicked = ClickClose;
    }

    public void ClickOpen() => Expand(true);
    public void ClickClose() => Expand(false);

    public void Expand(bool expanded)
    {
        if (open is not null) open.Object.Active = !expanded;
        if (close is not null) close.Object.Active = expanded;
        DispatchEvent(new ComponentEvent(ComponentEvent.EXPAND) { isExpand = expanded });
    }
}
