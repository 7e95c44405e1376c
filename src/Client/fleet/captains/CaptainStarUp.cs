namespace Client.fleet.captains;

/// <summary>One star more for a captain, for silver and up to three materials.</summary>
public sealed class CaptainStarUp : Panel
{
    public static void Show(CaptainModel pm) => InitPanel<CaptainStarUp>("captainqualityup", LayerDistance.Lv2).pm = pm;

    private readonly Listening listening = new();
    private CaptainModel pm = new();
    private MoneyLabel money;
    private CaptainUpStarItem[] itemList;
    private Param.Upstar? star;   // null: the tables know no next star

    protected override void InitFace()
    {
        SetTitle(C.c("品质提升"));
        Write("tipsTxt", C.c("升星后<color=#32FF32FF>保留所有定向升级属性</color>且<color=#32FF32FF>船长等级变为1级</color>"));
        money = new MoneyLabel(Find("money"));
        itemList = [.. Find("icons").Children.Select(static row => new CaptainUpStarItem(row))];
        Object.OnTap("btn", ClickUp);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        if (pm.currCaptain is not { } captain) return;
        var next = captain.quality + 1;
        var stars = DisStyle.GetQualityStr(next, true);
        new HeroCard(Find("now")).Show(HeroCard.BodyOf(captain), captain.quality, Wording.Stars(captain.quality));
        new HeroCard(Find("then")).Show(HeroCard.BodyOf(captain), next, Wording.Stars(next));
        Write("t0", Txt.Format(C.c("提升{0}品质至{1}"), Wording.NameOf(captain), stars));
        Write("t1", Txt.Format(C.c("{0}船长每次升级随机激发{1}项属性"), stars, next));
        star = CaptainData.GetUpStar(captain.quality);
        Find("btn").Active = Find("money").Active = star is not null;
        money.ShowMoney(star?.price ?? 0);
        listening.To(Proxies.item, ItemChanged, ItemEvent.ITEM_CHANGE);
        RefreshItems();
    }

    protected override void OnDead() => listening.Stop();

    private void ItemChanged(Event _) => Core.CallLater(RefreshItems);

    private void RefreshItems()
    {
        foreach (var (i, row) in itemList.Index()) row.Show(star?.material.ElementAtOrDefault(i));
    }

    private void ClickUp()
    {
        if (star is null || pm.currCaptain is not { } captain) return;
        if (Array.Exists(itemList, static row => row.lackCount > 0)) Alert.ShowNotice(C.c("道具数量不足"));
        else if (Proxies.player.vo.money < star.price) Alert.ShowNotice(C.c("银币不足"));
        else
        {
            List<up.IdNum> stacks = [.. star.material.Zip(itemList, static (it, row) => new up.IdNum { id = row.myItem?.stockId ?? 0, num = it.count })];
            pm.UpStar(new() { captainid = captain.captainid, stocklist = stacks });
        }
    }
}
