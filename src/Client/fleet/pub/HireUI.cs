using Engine.input;

namespace Client.fleet.pub;

/// <summary>Who sits in the pub: three cards, or one large one when somebody of four stars or more has come.</summary>
public sealed class HireUI : UIItem
{
    private readonly HireModel pm = new();
    private readonly HireItem[] itemList;
    private readonly HireBigItem bigItem;
    private readonly MoneyLabel money;
    private readonly ScrollText historyTxt;
    private bool showBig, isAwaited;

    public HireUI(SceneObject node) : base(node)
    {
        pm.watchDone = WatchDone;
        pm.refreshPubList = RefreshHeros;
        itemList = [.. node.At("bgGroupLite").Children.Select(card => new HireItem(card, HireCaptain))];
        bigItem = new HireBigItem(node.At("heroBig"), HireCaptain);
        money = new MoneyLabel(node.At("money"));
        historyTxt = new ScrollText(node.At("historyTxt"));
        node.OnTap("btn", Refresh);
        node.OnTap("btnAuto", AutoRefresh);
    }

    /// <summary>It comes into sight with the answer.</summary>
    public void Show()
    {
        isAwaited = true;
        pm.PubWatch();
    }

    // An answer that comes after the player has turned to another tab must not lie over it.
    public override void SetActive(bool show)
    {
        isAwaited = show;
        base.SetActive(show);
    }

    private void WatchDone(down.PubWatch data)
    {
        historyTxt.SetText(string.Concat(data.text.Select(static notice => Proxies.notice.GetFsa(notice) + "\n\n")));
        SetActive(isAwaited);
    }

    private void RefreshHeros(List<int> pubList, bool isNew)
    {
        var heroes = pubList.Select(CaptainData.GetCommando).OfType<Param.Commando>().ToList();
        // After a hire, another's stars would seem to be those of the captain who was hired.
        if (isNew && heroes.MaxBy(static hero => hero.quality) is { } best) Proxies.ani.ShowCaptainQualityAni(best.quality, best.capacity);
        var rare = heroes.FindLast(static hero => hero.quality > QualityType.QUALITY3);
        showBig = rare is not null;
        bigItem.Show(rare);
        transform.At("bgGroupLite").Active = transform.At("seats").Active = !showBig;
        foreach (var (i, card) in itemList.Index()) card.Show(heroes.ElementAtOrDefault(i));

        if (HireModel.Free <= 0) SecondClick.Spare(transform.At("btn"));   // the next guests cost gold
        money.SetActive(HireModel.Free <= 0);
        money.ShowTongbao(Proxies.player.vo.pubnumTongbao);
        Write("freeTxt", HireModel.Free > 0 ? Txt.Format(C.c("今日免费次数:{0}"), HireModel.Free) : "");
        Write("numTxt", Txt.Format(C.c("已有船长:{0}/{1}"), Proxies.captain.captainlist.Count, pm.captainMax));
    }

    public void HireCaptain(int pubid) => pm.Hire(pubid);

    public void Refresh()
    {
        if (showBig) Alert.Show(C.c("有高品质船长,是否刷新"), pm.RefreshPub, okLabel: C.c("仍然刷新"));
        else pm.RefreshPub();
    }

    public void AutoRefresh() => HireAutoRefresh.Show(pm);
}
