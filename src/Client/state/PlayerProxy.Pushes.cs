namespace Client.state;

// What the server tells unasked, and the one thing that the player asks for here.
public sealed partial class PlayerProxy
{
    private readonly Listening listening = new();

    // From the snapshot to the log-out. What is told before the next snapshot would count the last captain's purse against another one's.
    private void Listen()
    {
        listening.To(conn, CampProfitUpdate, CMD.CampProfitUpdate);
        listening.To(conn, ExAddSnum, CMD.ExAddSnum);
        listening.To(conn, HintUpdate, CMD.HintUpdate);
        listening.To(conn, Showmetheitem, CMD.Showmetheitem);
        listening.To(conn, Showmetheship, CMD.Showmetheship);
        listening.To(conn, Showmethecode, CMD.Showmethecode);
        listening.To(conn, DailyUpdate, CMD.DailyUpdate);
    }

    /// <summary>Looks into the booty bag.</summary>
    public void TreasureWatch() => conn.AskQuietly<down.TreasureWatch>(new up.TreasureWatch(), bag =>
    {
        Refill(vo.treasure, bag.treasure);
        Refill(vo.rawTreasure, bag.rawTreasure);
        vo.treasureNum = bag.treasureNum;
    });

    // Windows hold on to these lists.
    private static void Refill<T>(List<T> list, List<T> with)
    {
        list.Clear();
        list.AddRange(with);
    }

    // Crossed, as the server means them.
    private void CampProfitUpdate(Event e)
    {
        var push = Read<down.CampProfitUpdate>(e);
        (camp1Profit, camp2Profit) = (push.profit2, push.profit1);
        DispatchEvent(PlayerEvent.CAMP_PROFIT_UPDATE);
    }

    private void ExAddSnum(Event e)
    {
        if (Errors.CheckOk((RecvEvent)e)) TakeAssets(Read<down.ExAddSnum>(e));
    }

    /// <summary>The server only lights the dots of shops and activities; their windows put them out.</summary>
    private void HintUpdate(Event e)
    {
        var push = Read<down.HintUpdate>(e);
        hint.randShop |= push.randShop;
        hint.pearlShop |= push.pearlShop;
        hint.topupDay |= push.topupDay;
        hint.costDay |= push.costDay;
        hint.topupMulti |= push.topupMulti;
        hint.costMulti |= push.costMulti;
        hint.topupRebate |= push.topupRebate;
        hint.newbieTopupDay |= push.newbieTopupDay;
        hint.newbieCostDay |= push.newbieCostDay;
        hint.newbieTopupMulti |= push.newbieTopupMulti;
        hint.newbieCostMulti |= push.newbieCostMulti;
        hint.newbieTopupRebate |= push.newbieTopupRebate;
        hint.invite = push.invite;
        DispatchEvent(PlayerEvent.HINT_UPDATE);
    }

    private void Showmetheitem(Event e) => Proxies.item.UpdateItems(Read<down.Showmetheitem>(e).updateItem);
    private void Showmetheship(Event e) => Proxies.ship.AddShipList(Read<down.Showmetheship>(e).shiplist);
    private void Showmethecode(Event e) => vo.inviteCode = Read<down.Showmethecode>(e).inviteCode;

    private void DailyUpdate(Event e)
    {
        if (!Errors.CheckOk((RecvEvent)e, false)) return;
        UpdateAssets(Read<down.DailyUpdate>(e));
        NewDay.Begin();
    }

    private static T Read<T>(Event e) => (T)((RecvEvent)e).param;
}
