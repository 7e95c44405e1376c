namespace Client.fleet.pub;

/// <summary>Asks the pub, and keeps its counters in the player's state current.</summary>
public sealed class HireModel : Model
{
    /// <summary>Null: nobody asks.</summary>
    public Action<down.PubWatch>? watchDone;

    /// <summary>With the templates of every new offer. Null: nobody asks.</summary>
    public Action<List<int>>? refreshPubList;

    public int captainMax { get; private set; }

    /// <summary>Refreshes that cost nothing today.</summary>
    public static int Free => Proxies.player.vo.pubnum + Proxies.player.vo.freeAddpubnum;

    public void PubWatch() => conn.Fetch(CMD.PubWatch, ResultPubWatch, new up.PubWatch());

    public void RefreshPub() => conn.Fetch(CMD.RefreshPub, ResultRefreshPub, new up.RefreshPub());

    public void Hire(int pubid) => conn.Fetch(CMD.Hire, ResultHire, new up.Hire { pubid = pubid });

    /// <summary>At most so many refreshes, until a captain of that quality comes.</summary>
    public void AutoRefreshPub(int quality, int num) => conn.Fetch(CMD.AutoRefreshPub, ResultAutoRefreshPub, new up.AutoRefreshPub { quality = quality, count = num });

    private void ResultPubWatch(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.PubWatch)recv.param;
        captainMax = answer.captainMax;
        Offer(answer.pubid, (answer.pubnum, answer.pubnumMax, answer.pubnumTongbao, answer.freeAddpubnum));
        watchDone?.Invoke(answer);
    }

    private void ResultRefreshPub(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.RefreshPub)recv.param;
        Proxies.player.TakeAssets(answer);
        Offer(answer.pubid, (answer.pubnum, answer.pubnumMax, answer.pubnumTongbao, answer.freeAddpubnum));
    }

    private void ResultHire(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        Proxies.player.TakeAssets(recv.param);
        refreshPubList?.Invoke(((down.Hire)recv.param).pubid);
        // The others have moved up, and one of them may cost ten times as much.
        TouchUtils.SkipSecondTap();
    }

    private void ResultAutoRefreshPub(RecvEvent recv)
    {
        if (!Errors.CheckOk(recv)) return;
        var answer = (down.AutoRefreshPub)recv.param;
        var award = Proxies.player.UpdateAssets(answer);
        Offer(answer.pubid, (answer.pubnum, answer.pubnumMax, answer.pubnumTongbao, answer.freeAddpubnum));
        Panel.CloseLv(LayerDistance.Lv2);
        Proxies.ani.ShowPropAni(new PropItem(PropAniType.Type4, Txt.Format(C.c("自动刷新{0}次"), answer.count)));
        Proxies.ani.ShowAward(award);
    }

    private void Offer(List<int> pubid, (int, int, int, int) counters)
    {
        var vo = Proxies.player.vo;
        (vo.pubnum, vo.pubnumMax, vo.pubnumTongbao, vo.freeAddpubnum) = counters;
        refreshPubList?.Invoke(pubid);
    }
}
