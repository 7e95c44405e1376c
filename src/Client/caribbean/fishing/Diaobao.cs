using Client.caribbean.hunt;

namespace Client.caribbean.fishing;

/// <summary>Fishing for treasure: who stops the pointer in the red zone has hooked something, in the yellow one twice as much.</summary>
public sealed class Diaobao : FullScreenView
{
    private const float Suspense = .5f;
    private const string TouchBlock = "a cast";

    /// <summary>Null: there was no fishing since the log-in.</summary>
    public static Diaobao? instance => Existing<Diaobao>();

    public static void Show()
    {
        if (Proxies.player.vo.zone?.type == ZoneType.ZONE_TYPE_CITY)
        {
            Errors.ShowGameError(Status.InPort);
            return;
        }
        Diaobaoload.Show(ShowUI);
        Proxies.player.TreasureWatch();
        Proxies.map.StopMove();
        // A catch flies at once: its picture must be there by then.
        Pictures.Foresee([.. ItemData.itemList.Select(static item => Proxies.res.GetRes(item.resid)?.Sheet).OfType<Sheet>().Distinct()]);
    }

    public static void ShowUI() => new DiaobaoModel().DiaobaoStart(ResultStart);

    public static void ResultStart(int status, down.DiaobaoStart? param)
    {
        if (status == Status.OK) Open<Diaobao>("diaobao", view => view.diaobaoStart = param ?? new());
        Panel.CloseLv(LayerDistance.Lv1);
    }

    private readonly DiaobaoModel pm = new();
    private readonly Listening listening = new();
    private down.DiaobaoStart diaobaoStart = new();
    private FishingCard slowCard, doubleCard;
    private MoneyLabel money, tongbao;
    private Delay delay;
    private int ending;

    public FishingTrack track { get; private set; }

    protected override void InitStart()
    {
        pm.diaobaoDone = DiaobaoDone;
        pm.diaobaoRefused = NextTurn;
        track = new FishingTrack(Find("fish"), YuanyangData.diaobao!);
        slowCard = new FishingCard(this, "slow", ItemType.typeSlowDiaoCard, SlowChanged);
        doubleCard = new FishingCard(this, "double", ItemType.typeDoubleDiaoCard, DoubleChanged);
        money = new MoneyLabel(Find("money"));
        tongbao = new MoneyLabel(Find("tongbao"));
        delay = new Delay(Object.GetOrAdd<MonoFrameObject>());
        _ = new XButton(Find("fishBtn"), null, ClickDiao, Find("t1"));
        _ = new XButton(Find("bg/readmeBtn"), null, static () => AlertTxt.Show(C.c("掉落说明"), TextData.GetTxt(TextData.DIAOBAO_RULE)));
        _ = new XButton(Find("bg/rareBtn"), null, static () => Rare.Show(0, false));
        _ = new XButton(Find("bg/closeBtn"), null, Close);
    }

    protected override void OnActive()
    {
        base.OnActive();
        slowCard.IsOn = doubleCard.IsOn = false;
        listening.To(Proxies.item, _ => ItemChanged(), ItemEvent.ITEM_CHANGE);
        listening.To(Proxies.carib, _ => RefreshCost(), CaribProxy.RENEWED);
        listening.To(Proxies.scene, _ => Close(), SceneProxy.SCENE_CHANGED);
        listening.To(Proxies.map, _ => Close(), MapEvent.GO_CITY);   // by a link in the chat
        ShowProgress();
        ItemChanged();
        NextTurn();
    }

    protected override void Disabled()
    {
        // A cast that is still in the air is dropped, and must not keep the player from touching.
        delay.ClearTimeOut();
        TouchUtils.SetInteractive(true, TouchBlock);
        track.Stop();
        listening.Stop();
        pm.DiaobaoStop();
        base.Disabled();
    }

    private void ItemChanged()
    {
        slowCard.ShowCount();
        doubleCard.ShowCount();
    }

    private void DiaobaoDone(List<down.Booty> before, List<down.Booty> gained, bool isRare, int rareNum)
    {
        CaribTreasure.Show(before, gained, isRare, ending, NextTurn);
        diaobaoStart.rareNum = rareNum;
        ShowProgress();
    }

    private void NextTurn()
    {
        if (!isActive) return;
        RefreshCost();
        RefreshAni();
    }

    /// <summary>New zones, and the pointer on its way. A card that has run out goes off.</summary>
    private void RefreshAni()
    {
        foreach (var card in new[] { slowCard, doubleCard }) card.IsOn &= card.Count > 0;
        Find("stage/bite").Active = false;
        DoubleChanged();
        track.Shuffle();
        SlowChanged();
    }

    private void SlowChanged()
    {
        track.Sweep((float)VariableData.DiaoSpd() / (slowCard.IsOn ? Math.Max(1, slowCard.item!.value) : 1));
        RefreshTips();
    }

    private void DoubleChanged()
    {
        track.ShowYellow(doubleCard.IsOn);
        RefreshTips();
    }

    private void ShowProgress()
    {
        Write("bg/progressTxt", Txt.Format("{0}/{1}", diaobaoStart.rareNum, VariableData.DiaoRareNum()));
        GetChild<Bar>("bg/progress").Value = (float)diaobaoStart.rareNum / Math.Max(1, VariableData.DiaoRareNum());
    }

    private void RefreshTips() =>
        Write("tipsTxt", C.c("让指针停在<color='#FF3838'>红色区域</color>内即可钓上宝物")
            + (doubleCard.IsOn ? "\r\n" + C.c("让指针停在<color='#FFD590'>黄色区域</color>内可获得双倍宝物") : "")
            + (slowCard.IsOn ? "\r\n" + C.c("指针速度已降低") : ""));

    private void RefreshCost()
    {
        var region = Proxies.carib.data ?? new();
        var isFree = region.freeDiaonum > 0;
        var isFull = Proxies.player.IsTreasureFull();
        Find("numBg").Active = isFree;
        Write("numBg/numTxt", region.freeDiaonum);
        money.SetActive(isFree);
        money.ShowMoney(region.diaoMoney);
        tongbao.SetActive(!isFree);
        tongbao.ShowTongbao(region.diaoTongbao);
        Write("alertTxt", isFull ? C.c("你的宝物舱已满，请先返回欧洲") : "");
        Write("alertTxt0", isFree || isFull ? "" : Txt.Format(C.c("本次钓宝消耗<color=yellow>{0}</color>金币"), region.diaoTongbao));
    }

    private void ClickDiao()
    {
        if (!track.IsMoving) return;
        track.Stop();
        ending = track.IsInRed ? FishingThrow.Hit : FishingThrow.Missed;
        var dualSucc = doubleCard.IsOn && track.IsInYellow;
        Find("stage/bite").Active = ending == FishingThrow.Hit;

        TouchUtils.SetInteractive(false, TouchBlock);
        delay.SetTimeOut(() =>
        {
            TouchUtils.SetInteractive(true, TouchBlock);
            pm.DiaobaoYY(doubleCard.IsOn, slowCard.IsOn, ending, dualSucc);
        }, Suspense);
    }
}
