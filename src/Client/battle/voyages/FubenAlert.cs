namespace Client.battle.voyages;

/// <summary>Before a voyage: the captain's run, what may drop, and the price.</summary>
public sealed class FubenAlert : Panel
{
    private const int FaceSize = 96;

    public static void Show(Param.Fuben fuben) => InitPanel<FubenAlert>("fubenAlert", LayerDistance.Lv2).fuben = fuben;

    private readonly FubenModel pm = new();
    private List<Drop> iconList;
    private MoneyLabel money;
    private Param.Fuben fuben = new();
    private down.FubenWatch? terms;   // null: the server hasn't named this voyage's price

    private static down.PlayGame Player => Proxies.player.vo;

    private bool LacksVip => Player.vipLevel < fuben.require_vip;
    private string VipNeeded => Txt.Format(C.c("需要VIP等级达到{0}能进入"), Style.Green(fuben.require_vip));

    private bool isTongbao => terms is { freenum: <= 0, currency: CurrencyType.TYPE_TONGBAO };
    private int tongbao => terms!.cost + (Player.fbnum == 0 ? Player.fbnumTongbao : 0);

    protected override void InitFace()
    {
        pm.resultWatch = ResultWatch;
        iconList = [.. Find("iconGroup").Children.Select(static place => new Drop(place))];
        money = new MoneyLabel(Find("money"));
        _ = new XButton(Find("btn"), null, ClickEnter);
    }

    protected override void OnLive()
    {
        terms = null;
        SetVisible(false);
        Write("t0", fuben.name);
        GetChild<Image>("view/icon").Picture = Proxies.res.GetRes(fuben.resid);
        pm.FubenWatch(fuben.id);
    }

    protected override void OnNewDay() => pm.FubenWatch(fuben.id);

    private void ResultWatch(down.FubenWatch data)
    {
        terms = data;
        var bosses = FubenData.GetFubenBossNum(fuben, data.passNum);
        Write("txt0", data.passNum);
        Write("txt1", bosses);
        Write("intro0", Txt.Format(C.c("已连续完美通关{0}次,"), data.passNum) + (C.IsEnglish ? "\n" : "")
            + (data.userorder != 0 ? Txt.Format(C.c("排名全服第{0}"), data.userorder) : C.c("未进入全服排名")));
        Write("intro1", Txt.Format(C.c("本次进入追加{0}个稀有BOSS，完美通关后可追加BOSS"), bosses));
        iconList.Show(fuben.lost, (icon, drop) => icon.Show(drop, bosses));
        ShowPrice(data);
        SetVisible(true);
    }

    private void ShowPrice(down.FubenWatch data)
    {
        var tips = data.isFirst ? C.c("首次进入免费")
            : LacksVip ? VipNeeded
            : data.freenum > 0 ? Txt.Format(C.c("VIP{0}可免费进入{1}次"), Player.vipLevel, Style.Green(data.freenum))
            : null;
        Find("tipsTxt").Active = tips is not null;
        money.SetActive(tips is null);
        if (tips is null) money.ShowVaule(data.cost, data.currency);
        else Write("tipsTxt", tips);
    }

    private void ClickEnter()
    {
        if (terms is null) return;
        if (terms.isFirst) OkEnter();
        else if (LacksVip) Alert.Show(VipNeeded);
        else if (isTongbao)
            MoneyAlert.Show(Txt.Format(C.c("需要花费{0}金币,确定吗?"), tongbao), OkEnter, null, C.c("确定"), tongbao, CurrencyType.TYPE_TONGBAO, layer: LayerDistance.Lv11);
        else if (Player.fbnum != 0 || Player.fbnumTongbao < 1) OkEnter();
        else MoneyAlert.Show(C.c("今日进入次数已用尽"), OkEnter, null, C.c("仍然进入"), Player.fbnumTongbao, CurrencyType.TYPE_TONGBAO);
    }

    private void OkEnter() => pm.GoFuben(fuben.id, isForced: false);

    /// <summary>What may drop. One that takes rare bosses says how many, and is grey until they join.</summary>
    private sealed class Drop(SceneObject place) : UIItem(place)
    {
        private readonly Icon icon = new(place.Find("icon")!, FaceSize, FaceSize);

        public void Show(Param.IdNum drop, int bosses)
        {
            icon.ShowData(new down.UpdateItem { itemsn = drop.id });
            icon.SetGray(bosses < drop.num);
            Find("bossIcon")!.Active = Find("bossTxt")!.Active = drop.num > 0;
            Style.SetGray(GetChild<Image>("bossIcon")!, bosses < drop.num);
            Write("bossTxt", drop.num);
        }
    }
}
