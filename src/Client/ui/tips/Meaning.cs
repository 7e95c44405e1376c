namespace Client.ui.tips;

/// <summary>Written into a part of a layout, it lets that part say in a tooltip what it is.</summary>
public sealed class Meaning : TipsUsedBehaviour
{
    /// <summary>The number of a long text. 0: the words are all there is to say.</summary>
    public int text;
    public string words = "";

    protected override void OnAwake() => (ShowTips, CloseTips) = (Show, Tips.CloseItemTips);

    private void Show() => Tips.ShowTips(text > 0 ? TextData.GetTxt(text) : C.c(words), Object.Rect);
}
