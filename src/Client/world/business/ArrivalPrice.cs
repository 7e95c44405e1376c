namespace Client.world.business;

/// <summary>What an instant arrival will take: a free one, else a card, else gold. It follows the depot while its window is open.</summary>
public sealed class ArrivalPrice(MoneyLabel gold, Text instead)
{
    public void OnLive()
    {
        Proxies.item.AddEventListener(ItemEvent.ITEM_CHANGE, ItemChanged);
        Show();
    }

    public void OnDead() => Proxies.item.RemoveEventListener(ItemEvent.ITEM_CHANGE, ItemChanged);

    private void ItemChanged(Event _) => Show();

    public void Show()
    {
        var free = Proxies.player.vo.freeArrivenum;
        var cards = Proxies.item.GetItemCountByType(ItemType.typefeicard);
        var costsGold = free <= 0 && cards <= 0;
        gold.SetActive(costsGold);
        gold.ShowTongbao(Proxies.player.vo.arrivenowTongbao);
        instead.Object.Active = !costsGold;
        instead.Value = free > 0 ? Txt.Format(C.c("今日免费次数:{0}"), free) : Txt.Format(C.c("瞬移卡:{0}"), cards);
    }
}
