namespace Client.quests.activities.views;

/// <summary>The draw among those who are on line: its rule and its gift.</summary>
public sealed class ActWelfareUI(SceneObject node) : ActView(node)
{
    private readonly Icon awardIcon = new(node.Find("awardIcon")!, 164, 164);

    public void ShowAct(down.TimedWelfareWatch data)
    {
        if (ProtobufUtils.GetItems(data.item) is not [var gift, ..])
        {
            Refuse("a draw without a gift");
            return;
        }
        if (!Knows([gift.itemsn])) return;
        Write("introTxt", Txt.Format(TextData.GetTxt(TextData.WELFARE), MathF.Round(data.interval / 60f), data.num));
        Write("nameTxt", ProtobufUtils.GetName(gift, true));
        awardIcon.ShowData(gift);
        SetActive(true);
    }
}
