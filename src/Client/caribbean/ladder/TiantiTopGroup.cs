namespace Client.caribbean.ladder;

/// <summary>The diamond ranking, however long, in a few rows that move along as it scrolls.</summary>
public sealed class TiantiTopGroup : UIItem
{
    private const float Noticed = 2;

    private readonly ScrollView scroll;
    private readonly TiantiTopItem[] itemList;
    private List<down.TiantiWatch.RankInfo> dataList = [];
    private float lastY;

    public TiantiTopGroup(SceneObject node) : base(node)
    {
        scroll = node.Get<ScrollView>()!;
        itemList = [.. Find("view/content/rows")!.Children.Select(static (row, idx) => new TiantiTopItem(row, idx))];
        mono.AddEventListener(MonoEvent.UPDATE, OnFrame);
    }

    public void RefreshTopRank(down.TiantiWatch data)
    {
        dataList = data.ranklist;
        scroll.Content.Height = dataList.Count * TiantiTopItem.spY;
        scroll.ToStart();
        Refresh();
    }

    private void OnFrame(Event _)
    {
        if (MathF.Abs(lastY - scroll.Offset.Y) >= Noticed) Refresh();
    }

    private void Refresh()
    {
        lastY = scroll.Offset.Y;
        foreach (var item in itemList) item.Refresh(lastY, dataList);
    }
}

public sealed class TiantiTopItem(SceneObject node, int idx) : UIItem(node)
{
    public const int spY = 116;

    private readonly PrizeRow prize = new(node.Find("icons")!);
    private readonly float top = node.Rect!.AnchoredPosition.Y + idx * spY;
    private down.TiantiWatch.RankInfo? info;   // null: it has shown none yet

    public void Refresh(float y, List<down.TiantiWatch.RankInfo> infoList)
    {
        var index = (int)MathF.Floor(y / spY) + idx;
        rect!.AnchoredPosition = rect.AnchoredPosition with { Y = top - index * spY };
        var record = infoList.ElementAtOrDefault(index);
        SetActive(record is not null);
        if (record is not null && record != info) ShowInfo(record);
    }

    private void ShowInfo(down.TiantiWatch.RankInfo rInfo)
    {
        info = rInfo;
        Write("rTxt", info.rank);
        Write("nameTxt", DisStyle.GetRoleName(info.rolename, info.server, titleid: info.titleId));
        Write("pTxt", info.point);
        prize.Show(YuanyangData.GetTTDiamond(info.rank)?.season_item);
    }
}
