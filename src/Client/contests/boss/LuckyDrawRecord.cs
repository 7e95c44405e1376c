namespace Client.contests.boss;

/// <summary>Who has won the last draws.</summary>
public sealed class LuckyDrawRecord : Panel
{
    public static void Show(List<down.Fsa> drawText) => InitPanel<LuckyDrawRecord>("carib/luckyDrawRecord", LayerDistance.Lv2).drawText = drawText;

    private List<down.Fsa> drawText = [];

    protected override void OnLive()
    {
        new ScrollText(Find("historyTxt")).SetText(ContestItem.Lines(drawText));
        SetVisible(true);
    }
}
