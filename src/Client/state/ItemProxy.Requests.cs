namespace Client.state;

// What the player does in the depot. Of two requests of a kind that wait together, only the later one's action is kept.
public sealed partial class ItemProxy
{
    private Action? useDone, recycleDone, resolveDone;
    private down.UpdateItem? useItem;

    /// <summary>Nothing happens with an item that can't be used.</summary>
    public void UseDepot(down.UpdateItem item, Action? doneFunc)
    {
        if (item.data is not { is_usable: true }) return;
        useDone = doneFunc;
        useItem = item;
        conn.Ask<down.UseDepot>(new up.UseDepot { stockId = item.stockId }, ResultUseDepot, () => useDone = null);
    }

    /// <summary>Sells pieces of a stack, if anybody buys such things.</summary>
    public void Recycle(down.UpdateItem item, int num, Action? doneFunc)
    {
        if (item.data is not { is_recycle: true }) return;
        recycleDone = doneFunc;
        conn.Claim<down.Recycle>(new up.Recycle { stocklist = [new() { id = item.stockId, num = num }] },
            _ => DoneAction.Take(ref recycleDone)?.Invoke(), () => recycleDone = null);
    }

    /// <summary>Takes pieces of a stack apart.</summary>
    public void Resolve(down.UpdateItem item, int num, Action? doneFunc)
    {
        resolveDone = doneFunc;
        conn.Claim<down.Resolve>(new up.Resolve { stocklist = [new() { id = item.stockId, num = num }] },
            _ => DoneAction.Take(ref resolveDone)?.Invoke(), () => resolveDone = null);
    }

    public void BuyDirect(int sn, int count) => conn.Claim<down.BuyDirect>(new up.BuyDirect { itemlist = [new() { id = sn, num = count }] });

    /// <summary>Buys so many more slots.</summary>
    public void StockUnlock(int n) => conn.Ask<down.StockUnlock>(new up.StockUnlock { num = n }, answer =>
    {
        TakeSlots(answer.stockNum);
        Proxies.player.TakeAssets(answer);
        DispatchEvent(new ItemEvent(ItemEvent.STOCKNUM_CHANGED));
    });

    private void ResultUseDepot(down.UseDepot answer)
    {
        if (useItem?.data is { } used) Proxies.plat.UseItem(used.name, 1);
        useItem = null;
        TakeSlots(answer.stockNum);
        Proxies.player.TakeAssets(answer);
        DoneAction.Take(ref useDone)?.Invoke();
    }

    /// <summary>Tells how many slots are new, so it comes before they are stored.</summary>
    public void ShowStockNumAni(int stockNum)
    {
        var more = stockNum - Proxies.player.vo.stockNum;
        if (more <= 0) return;
        var line = Txt.Format(C.c("仓库格子增加{0}"), more);
        Proxies.ani.ShowPropAni(new PropItem(PropAniType.Type4, line));
        Proxies.notice.NoticeToChat([line]);
    }

    private void TakeSlots(int stockNum)
    {
        ShowStockNumAni(stockNum);
        Proxies.player.vo.stockNum = stockNum;
    }
}
