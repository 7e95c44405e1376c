using Engine.input;

namespace Client.fleet.captains;

/// <summary>Raises a captain by one level, by chance or in a chosen value, or takes the last level back. Beside that, what each level brought.</summary>
public sealed class CaptainLvUp : Panel
{
    private const int introCount = 15, ByChance = 0;
    private const string Barred = "#C8C8C8FF";

    /// <summary>A mode's place here is the type of its excitation.</summary>
    private static readonly string[] Modes = ["随机激发", "全耐久激发", "全攻击激发", "全防御激发", "全攻速激发"];

    public static void Show(CaptainModel pm) => InitPanel<CaptainLvUp>("captainlvup", LayerDistance.Lv2).pm = pm;

    private CaptainModel pm = new();
    private CaptainPropUI prop;
    private HeroCard icon;
    private PageUI page;
    private ToggleX[] toggleList;
    private MoneyLabel upMoney, demoteMoney;
    private int mode;

    private down.CaptainInfo Pupil => pm.currCaptain ?? new();

    private bool MayExcite => Pupil.quality >= QualityType.QUALITY4;

    /// <summary>The newest first. An entry for level 1 holds what was kept at a new star, and is no level gained.</summary>
    private List<down.CaptainInfo.UpgradeDetail> History => [.. Pupil.upgradeDetail.Where(static it => it.level > 1).OrderByDescending(static it => it.level)];

    protected override void InitFace()
    {
        SetTitle(C.c("船长升级"));
        prop = new CaptainPropUI(Find("prop"));
        icon = new HeroCard(Find("icon"));
        page = new PageUI(Find("page"), fastFunc: UpdateUpIntro);
        upMoney = new MoneyLabel(Find("upMoney"));
        demoteMoney = new MoneyLabel(Find("money"));
        toggleList = [.. Modes.Select((_, i) => GetChild<ToggleX>("s" + i))];
        foreach (var (i, toggle) in toggleList.Index()) toggle.SetAction((_, _) => ToggleSelected(i));
        Object.OnTap("upBtn", ClickUp);
        Object.OnTap("reloadBtn", ClickDemote);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        pm.upgradeLvDone = UpdateInfo;
        icon.Show(Pupil);
        Write("t0", Txt.Format(C.c("船长等级上限为{0}"), Proxies.player.GetMaxLv()));
        foreach (var (i, name) in Modes.Index()) Write($"s{i}/txt", i == ByChance || MayExcite ? C.c(name) : Style.SetColor(C.c(name), Barred));
        page.UpdatePage(1, 1);
        SelectToggle(ByChance);
        UpdateInfo();
        if (History.Count < Pupil.level - 1) pm.CaptainExciteDetail(Pupil.captainid, UpdateUpIntro);
    }

    protected override void OnDead()
    {
        pm.upgradeLvDone = null;
        pm.refreshMain?.Invoke();
    }

    private void ToggleSelected(int idx)
    {
        if (idx != ByChance && !MayExcite) Alert.ShowNotice(C.c("紫色四星以上船长才能使用"));
        SelectToggle(MayExcite ? idx : ByChance);
    }

    private void SelectToggle(int idx)
    {
        mode = idx;
        foreach (var (i, toggle) in toggleList.Index()) toggle.Select(i == mode);
        UpdateCost();
    }

    private void UpdateInfo()
    {
        prop.Show(Pupil);
        var cards = Proxies.item.GetItemCountByType(ItemType.typeReup);
        demoteMoney.SetActive(cards == 0);
        demoteMoney.ShowTongbao(VariableData.Demote());
        Write("numTxt", cards == 0 ? "" : Txt.Format(C.c("重练卡:{0}"), cards));
        SecondClick.Spare(Find("reloadBtn"));   // it would take another level
        if (mode != ByChance) SecondClick.Spare(Find("upBtn"));   // the next one costs gold again, up to 150
        UpdateUpIntro();
        UpdateCost();
    }

    private void UpdateCost()
    {
        var isFree = mode == ByChance && Pupil.upgradeFreenum > 0;
        var price = mode == ByChance ? LvData.GetLevelByLv(Pupil.level)?.captain_upgrade : CaptainData.GetExcite(Pupil.exciteNum)?.cost;
        upMoney.SetActive(!isFree && price is not null);
        upMoney.ShowTongbao(price ?? 0);
        Write("freeTxt", isFree ? Txt.Format(C.c("免费次数:{0}"), Pupil.upgradeFreenum) : "");
        Find("t1").Active = mode != ByChance;
    }

    private void UpdateUpIntro()
    {
        var entries = page.Turn(History, page.pagenum, introCount);
        Find("emptyTxt").Active = !entries.Any();
        Write("introTxt", string.Concat(entries.Select(static it => $"{Txt.Format(C.c("{0}级"), it.level)}  {Proxies.captain.GetUpStr(it)}\n")));
    }

    private void ClickUp()
    {
        if (Pupil.level >= Proxies.player.GetMaxLv()) Errors.ShowGameError(Status.CaptainAtCap);
        else if (mode == ByChance) pm.CaptainUpgrade(Pupil.captainid);
        else pm.CaptainExcite(Pupil.captainid, mode);
    }

    private void ClickDemote()
    {
        if (Pupil.level <= 1) Errors.ShowGameError(Status.NeverRose);
        else pm.CaptainDemote(Pupil.captainid);
    }
}
