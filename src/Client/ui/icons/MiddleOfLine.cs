namespace Client.ui.icons;

/// <summary>Keeps a sign and the text on its right in the middle of where the layout put the sign.</summary>
public sealed class MiddleOfLine : Behaviour
{
    private float home, textWidth;
    private UIRect? txt;

    protected override void OnAwake()
    {
        txt = Object.Find("txt")?.Rect;
        home = Object.Rect!.AnchoredPosition.X;
    }

    protected override void OnLateUpdate()
    {
        if (txt is null || txt.Width == textWidth) return;
        textWidth = txt.Width;
        var right = txt.AnchoredPosition.X + textWidth - Object.Rect!.Width;   // how far the text reaches beyond the sign
        Object.Rect.AnchoredPosition = Object.Rect.AnchoredPosition with { X = home - right / 2 };
    }
}
