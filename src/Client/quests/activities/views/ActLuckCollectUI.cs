using Exchange = messages.down.TimedCollectionWatch.AwardInfo;

namespace Client.quests.activities.views;

/// <summary>The collections that can be handed in, a row for each.</summary>
public sealed class ActLuckCollectUI(SceneObject node, ActModel pm) : ActView(node)
{
    private const int spY = 170;

    private readonly RowList<ActLuckCollectUIItem> itemList = new(node.Find("list")!, spY, static row => new(row));

    public void ShowAct(down.TimedCollectionWatch data)
    {
        if (!Knows(data.awardlist.SelectMany(static info => info.item.Select(static need => need.id).Append(info.product)))) return;
        itemList.Show(data.awardlist, (row, info) => row.Show(info, clickAward));
        ShowList();

        void clickAward(Exchange info) => pm.TimedCollectionAward(data.id, info);
    }
}

public sealed class ActLuckCollectUIItem(SceneObject row) : UIItem(row)
{
    private readonly ActIcons icons = new(row.Find("iconGroup")!, 80);
    private readonly Icon awardIcon = new(row.Find("awardIcon")!, 88, 88);
    private readonly MoneyLabel money = new(row.Find("money")!);
    private readonly XButton btn = new(row.Find("btn")!);

    public void Show(Exchange info, Action<Exchange> call)
    {
        awardIcon.ShowData(new down.UpdateItem { itemsn = info.product });
        Write("numTxt", Txt.Format(C.c("剩余:{0}"), info.limitNum - info.usedNum));
        icons.Show(info.item.Select(static need => need.id));
        foreach (var (i, label) in Find("txtGroup")!.Children.Index()) label.Get<Text>()!.Value = i < info.item.Count ? Held(info.item[i]) : "";
        money.SetActive(info.price > 0);
        if (info.price > 0) money.ShowVaule(info.price, info.currency);
        btn.SetMain(info.usedNum < info.limitNum && info.item.TrueForAll(static need => Proxies.item.GetItemCount(need.id) >= need.num));
        btn.SetAction(() => call(info));
    }

    private static string Held(down.IdNum need)
    {
        var held = Proxies.item.GetItemCount(need.id);
        return Style.SetColor(Txt.Format("{0}/{1}", held, need.num), held < need.num ? Style.less : Style.extraNum);
    }
}
