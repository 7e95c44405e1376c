namespace Client.shop;

// The goods of a purchase. They may come in any scene, and long after the window that sold them has closed.
public sealed partial class PayProxy
{
    private long giftEnds;   // on the clock of XTimer

    /// <summary>Seconds until the gift pack's offer ends.</summary>
    public int GiftLefttime => (int)Math.Max(0, (giftEnds - XTimer.GetTimer()) / 1000);

    private void ListenToPurchases()
    {
        conn.AddEventListener(CMD.PurchaseOK, ResultPurchaseOK);
        conn.AddEventListener(CMD.PurchaseCardOK, ResultPurchaseCardOK);
        conn.AddEventListener(CMD.PurchaseGiftOK, ResultPurchaseGift);
        conn.AddEventListener(CMD.PurchaseNewbieOK, ResultPurchaseNB);
        conn.AddEventListener(CMD.DailyUpdate, ResultDailyUpdate);
        CountDown(Proxies.player.vo.fuliIapGift);
    }

    private void ResultPurchaseOK(Event e)
    {
        if (Accepted<down.PurchaseOK>(e) is not { } push) return;
        Credit(push, push.firstRecharge);
        Core.FetchDone();
    }

    private void ResultPurchaseCardOK(Event e)
    {
        if (Accepted<down.PurchaseCardOK>(e) is { } push) Credit(push, push.firstRecharge);
    }

    private void Credit(object push, int firstRecharge)
    {
        Proxies.player.UpdateFirstRecharge(firstRecharge);
        Proxies.player.TakeAssets(push);
        DispatchEvent(PayEvent.PRUCHASED);
    }

    private void ResultPurchaseGift(Event e)
    {
        if (Accepted<down.PurchaseGiftOK>(e) is not { } push) return;
        CountDown(Proxies.player.vo.fuliIapGift = push.fuliIapGift);
        PointToLetter(push.firstRecharge);
    }

    private void ResultPurchaseNB(Event e)
    {
        if (Accepted<down.PurchaseNewbieOK>(e) is not { } push) return;
        Proxies.player.vo.fuliIapNewbie = push.fuliIapNewbie;
        PointToLetter(push.firstRecharge);
    }

    private static void PointToLetter(int firstRecharge)
    {
        Proxies.player.UpdateFirstRecharge(firstRecharge);
        Alert.Show(C.c("购买成功！"), Proxies.menu.ShowMail, null, C.c("购买成功"), C.c("前往领取"));
    }

    private void ResultDailyUpdate(Event e)
    {
        if (e is RecvEvent { status: Status.OK, param: down.DailyUpdate day }) CountDown(day.fuliIapGift);
    }

    private void CountDown(down.IapGiftInfo? gift) => giftEnds = XTimer.GetTimer() + (gift?.lefttime ?? 0) * 1000L;

    private static T? Accepted<T>(Event e) where T : class => e is RecvEvent recv && Errors.CheckOk(recv) ? recv.param as T : null;
}
