using Protocol.rules;

namespace Client.quests.activities;

/// <summary>The window of all activities, one family at a time. This half keeps the tabs; Act.Details.cs shows the chosen activity.</summary>
[Patchable]
public sealed partial class Act : Panel
{
    public enum ActViewType { week, limit, newbie }

    /// <summary>Of the body's content, unless a view has more rows than fit.</summary>
    public const int height = 704;

    private const int spNum = 90, ComingSize = 28;
    private const string Buttons = "UI/lang/按钮";

    private static readonly string[] Days = ["周一", "周二", "周三", "周四", "周五", "周六", "周日"];

    /// <param name="sid">The id of the activity to begin with. The week's family begins with the day's next.</param>
    public static void Show(ActViewType type, int sid)
    {
        var window = InitPanel<Act>("actWeek", LayerDistance.Lv1);
        window.showType = type;
        window.sid = sid;
    }

    public static void SayNoneIsOpen() => Alert.ShowNotice(C.c("目前未开放活动"));

    private readonly ActModel pm = new();
    private readonly Listening listening = new();
    private ActViewType showType;
    private int sid;
    private TabGroup mainTab, tab;
    private UIRect contentRect;
    private (UIRect Rect, float Height)[] panes;
    private List<Param.Activity> actList = [];

    /// <summary>Those shown of the timed or the new-server family.</summary>
    private List<down.IActEntry> entries = [];

    private bool IsNewbie => showType == ActViewType.newbie;

    protected override void InitFace()
    {
        mainTab = new TabGroup(Find("mainTab"), SelectDayTab, Find("mainTabTxt"));
        mainTab.SetData([.. Days.Select(C.c)]);
        var list = Find("tabs/view/content");
        contentRect = list.Rect!;
        tab = new TabGroup(list.Find("tab")!, SelectActTab, list.Find("tabTxt"), list.Find("points"));
        panes = [.. ((string[])["tabsBg", "tabs", "bodyBg", "body"]).Select(name => Find(name).Rect!).Select(static pane => (pane, pane.Height))];
        InitDetails();
    }

    protected override void OnLive()
    {
        SetVisible(false);
        listening.Stop();
        var isWeek = showType == ActViewType.week;
        SetTitle(isWeek ? C.c("活动") : IsNewbie ? C.c("新服活动") : C.c("限时活动"));
        mainTab.SetActive(isWeek);
        Find("rose").Active = isWeek;   // a day has few activities
        // Without the days, the panes grow into their place.
        foreach (var (pane, least) in panes) pane.Height = least + (isWeek ? 0 : mainTab.btns[0].rect!.Height);

        if (isWeek) listening.To(Proxies.act, ActStatusUpdate, ActProxy.WEEKACT_STATUS_CHANGED);
        listening.To(Proxies.player, HintUpdate, PlayerEvent.HINT_UPDATE);
        timer.Start();
        if (isWeek) mainTab.Select(ActProxy.Today - 1, must: true);
        else if (IsNewbie) ShowNewbie();
        else ShowLimit();
    }

    protected override void OnDead()
    {
        listening.Stop();
        timer.Stop();
    }

    protected override void OnNewDay()
    {
        if (showType == ActViewType.week)
        {
            FollowTheWeek();
            return;
        }
        sid = currEntry.id;
        if (IsNewbie) ShowNewbie();
        else ShowLimit();
    }

    /// <summary>Whoever had turned to another day stays there, unless it was one of last week.</summary>
    private void FollowTheWeek()
    {
        var ended = (ActProxy.Today + Days.Length - 2) % Days.Length;
        if (mainTab.selectIdx == ended || ActProxy.Today == 1) mainTab.Select(ActProxy.Today - 1, must: true);
    }

    private void ActStatusUpdate(Event _) => mainTab.Select(mainTab.selectIdx, must: true);

    private void HintUpdate(Event? _)
    {
        if (showType == ActViewType.week) return;
        for (var i = 0; i < entries.Count; i++) tab.btns[i].ShowAlert(HasDot(entries[i]));
    }

    /// <summary>The flags know types only, and a run that hasn't begun may share its type with one that is on.</summary>
    private bool HasDot(down.IActEntry entry) => entry.status == ActStatus.Open && (IsNewbie, entry.type) switch
    {
        (true, ActType.FirstLogin or ActType.Login) => Proxies.player.HasNewbieAward(),
        (false, ActType.Login) => Proxies.player.vo.timedLoginStatus == AwardStage.Due,
        _ => ActDots.IsLit(Proxies.player.hint, entry.type, IsNewbie),
    };

    private void SelectDayTab(int idx)
    {
        actList = [.. Proxies.act.GetActByWeekday(idx + 1).OrderBy(static act => act.order)];
        SetActTab();
    }

    private void SetActTab()
    {
        if (!SetTabs(actList.ConvertAll(static act => act.name))) return;
        var acts = Proxies.act;
        var isToday = mainTab.selectIdx + 1 == ActProxy.Today;
        for (var i = 0; i < actList.Count; i++) SetHightlight(tab.btns[i], isToday && acts.IsOpen(actList[i]), isGray: isToday && acts.IsEnd(actList[i]));
        Choose(Math.Min(isToday ? actList.Count(acts.IsEnd) : 0, actList.Count - 1));
    }

    private void ShowLimit()
    {
        entries = NotEnded(Proxies.act.timedActData?.actlist ?? []);
        SetLimitTab();
    }

    private void ShowNewbie()
    {
        entries = NotEnded(Proxies.act.newbieActData?.actlist ?? []);
        SetNewbieTab();
    }

    private static List<down.IActEntry> NotEnded(IEnumerable<down.IActEntry> all) =>
        [.. all.Where(static entry => entry.status != ActStatus.Ended).OrderBy(static entry => entry.order)];

    private void SetNewbieTab() => SetLimitTab();   // a patch may change one family alone

    private void SetLimitTab()
    {
        var coming = "\n" + Style.SetSize(C.c("(即将开始)"), ComingSize);
        if (!SetTabs(entries.ConvertAll(entry => entry.status == ActStatus.Coming ? entry.name + coming : entry.name))) return;
        for (var i = 0; i < entries.Count; i++) SetHightlight(tab.btns[i], entries[i].status == ActStatus.Open);
        HintUpdate(null);
        var wanted = entries.FindIndex(entry => entry.id == sid);
        Choose(wanted >= 0 ? wanted : Math.Max(0, entries.FindLastIndex(static entry => entry.status == ActStatus.Open)));
    }

    /// <returns>False: there are none. The window closes, unless the player has turned to a day without any.</returns>
    private bool SetTabs(List<string> labels)
    {
        tab.SetData(labels, stepY: spNum);
        contentRect.Height = spNum * labels.Count;
        bodyContent.Owner.Active = labels.Count > 0;
        if (labels.Count > 0) return true;
        SayNoneIsOpen();
        if (!isVisible || showType != ActViewType.week) Close();
        return false;
    }

    private void Choose(int idx)
    {
        tab.Select(idx, must: true);
        var list = GetChild<ScrollView>("tabs");
        list.ToStart();
        list.Reveal(tab.btns[idx].transform);
    }

    private void SetHightlight(TabBtn tabBtn, bool on, bool isGray = false)
    {
        tabBtn.normalColor = on ? Color.White : tab.tabNormalColor;
        tabBtn.normal = on ? Proxies.res.LoadSprite(Buttons, "按钮_40") : tab.tabNormalSprite;
        tabBtn.transform.Get<SpritePicker>()!.sprite = on ? Proxies.res.LoadSprite(Buttons, "按钮_41") : tab.tabSprite;
        Style.SetGray(tabBtn.transform.Get<Image>()!, isGray);
        tabBtn.Select(tabBtn.isSelected);
    }
}
