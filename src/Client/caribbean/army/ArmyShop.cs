using Client.battle.teams;
using Engine.input;

namespace Client.caribbean.army;

/// <summary>Three mercenaries at a time: the region's companies, or a page of the captains on offer.</summary>
public sealed class ArmyShop : UIItem
{
    public const int Companies = 0, Captains = 1;

    private readonly ArmyModel pm;
    private readonly ArmyShopItem[] items;
    private readonly PageUI page;
    private readonly XButton refreshBtn, lookMeBtn, sellBtn;
    private readonly Text timeTxt;
    private readonly MoneyLabel money;
    private readonly XTimer timer;
    private long lefttime;
    private int currTab, lastStatus = MercenaryStatus.None;

    public ArmyShop(SceneObject window, ArmyModel pm) : base(window)
    {
        this.pm = pm;
        pm.armyWatchDone = ArmyWatchDone;
        pm.npcWatchDone = NpcWatchDone;
        pm.refreshStatus = RefreshStatus;
        pm.hireDone = HireDone;
        items = [.. Find("shop")!.Children.Select(card => new ArmyShopItem(card, ClickHire))];
        page = new PageUI(Find("page")!, () => Turn(-1), () => Turn(1));
        page.UpdatePage(1, 1);
        refreshBtn = new XButton(Find("refreshBtn")!, null, pm.RefreshNpcArmy);
        lookMeBtn = new XButton(Find("lookMeBtn")!, null, pm.ArmyWatchMe);
        sellBtn = new XButton(Find("sellBtn")!, null, ClickSell);
        timeTxt = GetChild<Text>("timeTxt")!;
        money = new MoneyLabel(Find("money")!);
        money.ShowTongbao(VariableData.pubArmyCost());
        timer = new XTimer(mono, 1000, OnTimer);
    }

    public void ShowTab(int idx)
    {
        currTab = idx;
        timer.Stop();
        if (idx == Companies) pm.NpcArmyWatch();
        else Turn(0);
        timeTxt.Object.Active = idx == Companies;
        refreshBtn.SetActive(idx == Companies);
        money.SetActive(idx == Companies);
        page.SetActive(idx == Captains);
        // The answer tells which of the two there are.
        sellBtn.SetActive(false);
        lookMeBtn.SetActive(false);
    }

    private void Turn(int by) => pm.ArmyWatch(page.pagenum + by);

    private void NpcWatchDone(List<down.YuanyangTeam> army, long deadline)
    {
        if (currTab != Companies) return;   // the player was quicker than the answer
        lefttime = deadline;
        ShowRows(army);
        SecondClick.Spare(refreshBtn.transform);   // it would pay to send away those whom nobody has seen yet
        timer.Start();
        ShowTime();
    }

    private void OnTimer()
    {
        if (ShowTime() == 0) pm.NpcArmyWatch();
    }

    private int ShowTime()
    {
        var seconds = (int)Math.Max(0, Math.Round((lefttime - XTimer.GetTimer()) / 1000.0));
        timeTxt.Value = Txt.Format(C.c("下次刷新:{0}"), TimeFormatter.hhmmss(seconds));
        return seconds;
    }

    private void ArmyWatchDone(List<down.YuanyangTeam> army, int status, int pagenum, int pagecount)
    {
        if (currTab != Captains) return;
        page.UpdatePage(pagenum, pagecount);
        ShowRows(army);
        lastStatus = status;
        var isOffered = status != MercenaryStatus.None;
        sellBtn.transform.Get<Image>()!.Picture = Proxies.res.LoadSprite("UI/lang/按钮", isOffered ? "按钮_27" : "按钮_25");
        sellBtn.SetLabel(C.c(isOffered ? "退出佣兵" : "成为佣兵"));
        sellBtn.SetAction(isOffered ? ClickQuit : ClickSell);
        sellBtn.SetActive(true);
        lookMeBtn.SetActive(isOffered);
    }

    /// <summary>The page changes with the player's own offer, and its answer tells the status again.</summary>
    private void RefreshStatus(int _) => Turn(0);

    private void ShowRows(List<down.YuanyangTeam> army)
    {
        foreach (var (i, item) in items.Index()) item.Show(army.ElementAtOrDefault(i));
    }

    // The list may have been renewed or turned while the question stood.
    private void HireDone(down.YuanyangTeam hired) => Array.Find(items, item => item.data?.id == hired.id && item.data.foo == hired.foo)?.Show(hired);

    private void ClickHire(down.YuanyangTeam team)
    {
        var isCompany = team.foo == FooType.TYPE_NPC;
        var useCard = isCompany ? BestCard(team.quality) : null;
        var term = TimeFormatter.DayOrHM(isCompany ? VariableData.NpcArmyTimeLimit() : VariableData.ArmyTimeLimit());
        var question = Txt.Format(C.c("雇佣{0}作为佣兵 雇佣期:{1}天"), TeamLook.NameOf(team), term);
        var off = 0;
        if (useCard is not null)
        {
            off = ItemData.Shown(useCard.itemsn).value;
            question += "\n\r" + Txt.Format(C.c("{0}可抵用{1}{2}"), ProtobufUtils.GetName(useCard, true), off, CurrencyType.GetName(team.currency));
        }
        MoneyAlert.Show(question, OkHire, null, null, Math.Max(0, team.price - off), team.currency);

        void OkHire()
        {
            if (isCompany) pm.HireNpcArmy(team.id, useCard);
            else pm.HireArmy(team.roleid);
        }
    }

    /// <summary>Null: the depot has none of that quality.</summary>
    private static down.UpdateItem? BestCard(int quality) => Proxies.item.itemList
        .Where(stack => ItemData.Shown(stack.itemsn) is { type: ItemType.typeYongbiCard } card && card.quality == quality)
        .MaxBy(static stack => ItemData.Shown(stack.itemsn).value);

    private void ClickSell() => ArmySellMe.Show(pm.JoinArmy);

    private void ClickQuit()
    {
        var warning = C.c("退出佣兵后不再出现在佣兵列表中");
        Alert.Show(lastStatus == MercenaryStatus.OnOffer ? warning : C.c("你正被雇佣，将在雇佣期结束后自动退出") + "\r\n" + warning, pm.QuitArmy);
    }
}
