namespace Client.fleet.pub;

/// <summary>Asks the pub, and keeps its counters in the player's state current.</summary>
public sealed class HireModel : Model
{
    /// <summary>Null: nobody asks.</summary>
    public Action<down.PubWatch>? watchDone;

    /// <summary>With the templates of every offer, and whether it is a new one, or what a hire has left. Null: nobody asks.</summary>
    public Action<List<int>, bool>? refreshPubList;

    public int captainMax { get; private set; }

    /// <summary>Refreshes that cost nothing today.</summary>
    public static int Free => Proxies.player.vo.pubnum + Proxies.player.vo.freeAddpubnum;

    public void PubWatch() => conn.Ask<down.PubWatch>(new up.PubWatch(), ResultPubWatch);

    public void RefreshPub() => conn.Claim<down.RefreshPub>(new up.RefreshPub(), ResultRefreshPub);

    public void Hire(int pubid) => conn.Claim<down.Hire>(new up.Hire { pubid = pubid }, ResultHire);

    /// <summary>At most so many refreshes, until a captain of that quality comes.</summary>
    public void AutoRefreshPub(int quality, int num) =>
        conn.Ask<down.AutoRefreshPub>(new up.AutoRefreshPub { quality = quality, count = num }, ResultAutoRefreshPub);

    private void ResultPubWatch(down.PubWatch answer)
    {
        captainMax = answer.captainMax;
        Offer(answer.pubid, answer.pubnum, answer.pubnumMax, answer.pubnumTongbao, answer.freeAddpubnum);
        watchDone?.Invoke(answer);
    }

    private void ResultRefreshPub(down.RefreshPub answer) =>
        Offer(answer.pubid, answer.pubnum, answer.pubnumMax, answer.pubnumTongbao, answer.freeAddpubnum);

    private void ResultHire(down.Hire answer) => refreshPubList?.Invoke(answer.pubid, false);

    private void ResultAutoRefreshPub(down.AutoRefreshPub answer)
    {
        var award = Proxies.player.UpdateAssets(answer);
        Offer(answer.pubid, answer.pubnum, answer.pubnumMax, answer.pubnumTongbao, answer.freeAddpubnum);
        Panel.CloseLv(LayerDistance.Lv2);
        Proxies.ani.ShowPropAni(new PropItem(PropAniType.Type4, Txt.Format(C.c("自动刷新{0}次"), answer.count)));
        Proxies.ani.ShowAward(award);
    }

    private void Offer(List<int> pubid, int pubnum, int pubnumMax, int pubnumTongbao, int freeAddpubnum)
    {
        var vo = Proxies.player.vo;
        vo.pubnum = pubnum;
        vo.pubnumMax = pubnumMax;
        vo.pubnumTongbao = pubnumTongbao;
        vo.freeAddpubnum = freeAddpubnum;
        refreshPubList?.Invoke(pubid, true);
    }
}
