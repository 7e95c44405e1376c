namespace Client.quests.activities.views;

/// <summary>What may be found on top, a row for each thing that a player can do.</summary>
public sealed class ActMagicFindUI(SceneObject node) : ActView(node)
{
    private const int spY = 124, HeadingHeight = 64;

    private readonly RowList<ActMagicFindUIItem> itemList = new(node.Find("list")!, spY, static row => new(row));

    public void ShowAct(down.TimedYuanyangLostWatch data)
    {
        if (!Knows(data.awardlist.SelectMany(static source => source.item).Select(static item => item.id))) return;
        itemList.Show(data.awardlist, static (row, source) => row.Show(source));
        ShowList(HeadingHeight);
    }
}

public sealed class ActMagicFindUIItem(SceneObject row) : UIItem(row)
{
    private readonly ActIcons icons = new(row.Find("iconGroup")!, 80);

    public void Show(down.TimedYuanyangLostWatch.AwardInfo source)
    {
        Write("txt", YuanyangData.GetLostType(source.id)?.name ?? "");
        icons.Show(source.item);
    }
}
