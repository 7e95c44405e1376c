namespace Client.caribbean.bars;

/// <summary>While the world boss is fought: what the player's damage has earned, and what the attacks have dropped.</summary>
public sealed class CaribMainAwardShow : UIItem, IDisposable
{
    private const float Open = 90, Folded = -90;

    /// <summary>Null: the player isn't in the region.</summary>
    public static CaribMainAwardShow? instance { get; private set; }

    private readonly ScrollText txt0;
    private readonly List<Icon> iconList;

    /// <summary>The drops so far, by item.</summary>
    private readonly List<down.IdNum> iNList = [];

    /// <summary>Those that wait for the main screen, to fly over it.</summary>
    private List<Param.Item> feiItems = [];

    private bool isSeen;

    public CaribMainAwardShow(SceneObject parent) : base(MonoWapper.GetView("module/carib/caribMainAwardShow", parent))
    {
        instance = this;
        txt0 = new ScrollText(Find("txt0")!);
        iconList = [.. Find("iconGroup")!.Children.Select(static place => new Icon(place, 60, 60))];
        _ = new XButton(Find("Button")!, null, SetActiveAward);
        SetActive(false);
        Add(Proxies.carib.actData?.attackAward ?? []);
        // For the whole visit: an attack's drops are told while its battle hides the main screen, and each counts once.
        Proxies.carib.AddEventListener(CaribProxy.ACT_UPDATE, FeiItem);
    }

    public void OnActive()
    {
        isSeen = true;
        actUpdate();
        Core.CallLater(ShowFeiItem);
    }

    public void Disabled() => isSeen = false;

    public void Dispose()
    {
        Disabled();
        Proxies.carib.RemoveEventListener(CaribProxy.ACT_UPDATE, FeiItem);
        if (instance == this) instance = null;
        transform.Destroy();
    }

    /// <summary>The drops have been collected.</summary>
    public void ClearShowItem()
    {
        iNList.Clear();
        ShowAwardTxt();
    }

    private void FeiItem(Event _)
    {
        var drops = Proxies.carib.actData!.attackAward;
        Add(drops);
        if (drops is [var first, ..]) feiItems = [ItemData.Shown(first.id)];
        if (isSeen) OnActive();
    }

    private void Add(List<down.IdNum> drops)
    {
        foreach (var drop in drops)
            if (iNList.Find(sum => sum.id == drop.id) is { } sum) sum.num += drop.num;
            else iNList.Add(new down.IdNum { id = drop.id, num = drop.num });
    }

    private void actUpdate()
    {
        var data = Proxies.carib.actData;
        SetActive(data is { status: RaidPhase.Running, showAct4BossUI: true });
        if (!transform.Active) return;

        var next = YuanyangData.GetNextDamageLevel(data!.damage);
        var now = next is null ? YuanyangData.act4DamageAward.LastOrDefault() : YuanyangData.GetNowDamageLevel(data.damage);
        var from = now?.damage ?? 0;
        GetChild<Bar>("Slider")!.Value = next is null ? 1 : (data.damage - from) / (float)(next.damage - from);
        Find("t2")!.Active = next is { id: 1 };
        DisStyle.ShowAwardIcons(new AwardIconVo
        {
            iconList = iconList, items = [.. (now?.item ?? []).Select(static thing => new down.UpdateItem { itemsn = thing.itemsn, count = thing.count })],
        });
        ShowAwardTxt();
    }

    private void ShowAwardTxt() => txt0.SetText(string.Concat(
        from sum in iNList
        let item = ItemData.Shown(sum.id)
        let name = DisStyle.GetQualityName(item.name, item.quality)
        select (C.IsEnglish ? Phrases.Pile(name, sum.num) : Txt.Format("{0}*{1}", name, sum.num)) + "\n"));

    private void ShowFeiItem()
    {
        if (!isSeen || feiItems.Count == 0) return;
        _ = new FeiBossAwardAni(feiItems);
        feiItems = [];
    }

    private void SetActiveAward()
    {
        var show = !Find("image0")!.Active;
        foreach (var part in (string[])["image0", "txt0", "t3"]) Find(part)!.Active = show;
        Find("Button/Image")!.Turn = show ? Open : Folded;
    }
}
