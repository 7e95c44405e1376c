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
        (useDone, useItem) = (doneFunc, item);
        conn.Fetch(CMD.UseDepot, ResultUseDepot, new up.UseDepot { stockId = item.stockId });
    }

    /// <summary>Sells pieces of a stack, if anybody buys such things.</summary>
    public void Recycle(down.UpdateItem item, int num, Action? doneFunc)
    {
        if (item.data is not { is_recycle: true }) return;
        recycleDone = doneFunc;
        conn.Fetch(CMD.Recycle, ResultRecycle, new up.Recycle { stocklist = [new() { id = item.stockId, num = num }] });
    }

    /// <summary>Takes pieces of a stack apart.</summary>
    public void Resolve(down.UpdateItem item, int num, Action? doneFunc)
    {
        resolveDone = doneFunc;
        conn.Fetch(CMD.Resolve, ResultResolve, new up.Resolve { stocklist = [new() { id = item.stockId, num = num }] });
    }

    public void BuyDirect(int sn, int count) =>
        conn.Fetch(CMD.BuyDirect, ResultBuyDirect, new up.BuyDirect { itemlist = [new() { id = sn, num = count }] });

    /// <summary>Buys so many more slots.</summary>
    public void StockUnlock(int n) => conn.Fetch(CMD.StockUnlock, ResultStockUnlock, new up.StockUnlock { num = n });

    private void ResultUseDepot(RecvEvent answer)
    {
        var done = DoneAction.Take(ref useDone);
        if (!Errors.CheckOk(answer)) return;
        if (useItem?.data is { } used) Proxies.plat.UseItem(used.name, 1);
        useItem = null;
        TakeSlots(((down.UseDepot)answer.param).stockNum);
        Award(answer);
        done?.Invoke();
    }

    private void ResultRecycle(RecvEvent answer) => Settle(answer, DoneAction.Take(ref recycleDone));
    private void ResultResolve(RecvEvent answer) => Settle(answer, DoneAction.Take(ref resolveDone));
    private static void ResultBuyDirect(RecvEvent answer) => Settle(answer, null);

    private void ResultStockUnlock(RecvEvent answer)
    {
        if (!Errors.CheckOk(answer)) return;
        TakeSlots(((down.StockUnlock)answer.param).stockNum);
        Award(answer);
        DispatchEvent(new ItemEvent(ItemEvent.STOCKNUM_CHANGED));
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

    private static void Settle(RecvEvent answer, Action? done)
    {
        if (!Errors.CheckOk(answer)) return;
        Award(answer);
        done?.Invoke();
    }

    private static void Award(RecvEvent answer) => Proxies.player.TakeAssets(answer.param);
}
