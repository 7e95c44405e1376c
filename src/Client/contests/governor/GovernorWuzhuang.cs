using Engine.input;

namespace Client.contests.governor;

/// <summary>The player's cards that raise a port's armament, or those that lower it.</summary>
public sealed class GovernorWuzhuang : Panel
{
    private const int spY = 120;

    public static void Show(GovernorModel pm, bool isBuild)
    {
        var window = InitPanel<GovernorWuzhuang>("carib/governorWuzhuang", LayerDistance.Lv2);
        window.pm = pm;
        window.isBuild = isBuild;
    }

    private readonly Listening listening = new();
    private GovernorModel pm;
    private bool isBuild;
    private RowList<GovernorWuzhuangItem> itemList;

    protected override void InitFace() => itemList = new(Find("content/view/content"), spY, row => new(row, card => pm.UseArmValCard(card.stockId)));

    protected override void OnLive()
    {
        SetTitle(isBuild ? C.c("建设城市") : C.c("破坏城市"));
        listening.To(Proxies.item, Refresh, ItemEvent.ITEM_CHANGE);
        Refresh(null);
        SetVisible(true);
    }

    protected override void OnDead() => listening.Stop();

    private void Refresh(Event? _)
    {
        Write("wzTxt", pm.data.armVal);
        List<down.UpdateItem> cards =
        [
            .. from card in Proxies.item.GetItemByType(ItemType.typeWuzhuangCard, false)
               let change = ItemData.Shown(card.itemsn).value * (isBuild ? 1 : -1)
               where change > 0
               orderby change
               select card,
        ];
        itemList.Show(cards, static (row, card) => row.Show(card));
        Find("noneTxt").Active = cards.Count == 0;
    }
}

public sealed class GovernorWuzhuangItem : ContestItem
{
    private readonly Icon icon;
    private down.UpdateItem item = new();

    public GovernorWuzhuangItem(SceneObject node, Action<down.UpdateItem> clickCall) : base(node)
    {
        icon = new Icon(Find("icon")!, 80, 80);
        OnTap("btn", () => clickCall(item));
    }

    public void Show(down.UpdateItem card)
    {
        if (item.stockId != card.stockId) SecondClick.Spare(transform);
        item = card;
        icon.ShowData(card);
        Write("nameTxt", ProtobufUtils.GetName(card, true));
        Write("introTxt", ItemData.Shown(card.itemsn).intro);
    }
}
