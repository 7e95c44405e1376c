using Client.fleet.skills;
using Protocol.rules;

namespace Client.fleet.captains;

/// <summary>The captains in the player's service: the list, and all that can be done with the chosen one.</summary>
public sealed class Captain : Panel
{
    private const int HelpPage = 10;

    /// <param name="initTab">Not heeded: the tab follows the chosen captain's post.</param>
    public static void Show(int initTab) => InitPanel<Captain>("captain", LayerDistance.Lv1);

    private readonly CaptainModel pm = new();
    private readonly Listening listening = new();
    private CaptainItem? selectedItem;   // null: none yet
    private CaptainContent content;
    private CaptainPropUI prop;
    private CaptainSkillUI skill;
    private TabGroup skillTab;
    private HeroCard icon;
    private XButton fireBtn, starBtn, useExpBtn, helpBtn;

    protected override void InitFace()
    {
        SetTitle(C.c("船长", "title"));
        pm.refreshMain = RefreshMain;
        icon = new HeroCard(Find("icon"));
        prop = new CaptainPropUI(Find("prop"));
        skill = new CaptainSkillUI(Find("icons"), pm);
        content = new CaptainContent(Find("captain/view/content"), SelectCaptainM);
        skillTab = new TabGroup(Find("mainTab"), SelectedTable, Find("mainTabTxt"));
        skillTab.SetData([C.c("主船长技能"), C.c("副船长技能")]);
        skillTab.Select(SkillSlots.MainTab, must: true);
        Object.OnTap("upBtn", () => CaptainLvUp.Show(pm));
        starBtn = Object.OnTap("starBtn", () => CaptainStarUp.Show(pm));
        useExpBtn = Object.OnTap("cardBtn", Proxies.menu.ShowCaptainExpUp);
        fireBtn = Object.OnTap("fireBtn", ClickFire);
        helpBtn = Object.OnTap("helpBtn", static () => Proxies.menu.ShowHelpIntro(HelpPage));
        SetVisible(true);
    }

    protected override void OnLive()
    {
        useExpBtn.SetActive(!Proxies.player.InCarib());
        helpBtn.SetActive(!Proxies.player.InCarib());
        listening.To(Proxies.captain, CaptainUpdate, CaptainProxy.CAPTAIN_UPDATE);
        RefreshMain1();
    }

    protected override void OnDead() => listening.Stop();

    private void CaptainUpdate(Event _) => RefreshMain();

    public void RefreshMain() => Core.CallLater(RefreshMain1);

    private void RefreshMain1()
    {
        if (!isLiving) return;
        content.ShowCaptain();
        SelectNormal();
    }

    // By the captain, not by the row: a new star moves him up the list, and an open window must go on working on him.
    private void SelectNormal()
    {
        if (content.itemList.FirstOrDefault(row => row.captain?.captainid == pm.currCaptain?.captainid) is { } same) SelectCaptain(same, isM: false);
        else if (content.itemList is [var first, ..])
        {
            SelectCaptain(first, isM: true);
            content.ToStart();
        }
        Write("numTxt", Txt.Format(C.c("船长数量:{0}/{1}"), content.captainNum, Proxies.player.vo.captainMax));
    }

    private void SelectCaptainM(CaptainItem item, bool _) => SelectCaptain(item, isM: true);

    /// <param name="isM">The tab follows the captain's post; else it stays.</param>
    private void SelectCaptain(CaptainItem item, bool isM)
    {
        selectedItem?.Shine(false);
        selectedItem = item;
        item.Shine(true);
        var captain = item.captain!;
        pm.currCaptain = captain;
        ShowIntro(captain);
        prop.Show(captain);
        skillTab.Select(!isM ? skillTab.selectIdx : IsVice(captain) ? SkillSlots.ViceTab : SkillSlots.MainTab, must: true);
        fireBtn.SetActive(captain.capacity != CapacityType.MASTER && !Proxies.player.InCarib());
    }

    private static bool IsVice(down.CaptainInfo captain) => Proxies.ship.GetShip(captain.shipid) is { } ship && ship.captain != captain.captainid;

    private void ShowIntro(down.CaptainInfo captain)
    {
        icon.Show(captain);
        Write("nameTxt", Wording.NameOf(captain));
        Write("qualityTxt", Wording.GradeOf(captain.quality));
        Write("starsTxt", Wording.Stars(captain.quality));
        Write("shipTxt", Wording.ShipOf(captain));
        Write("jobTxt",
            captain.shipid == 0 ? C.c("无") : IsVice(captain) ? C.c("副船长(仅副船长技能生效)") : C.c("主船长(仅主船长技能生效)"));
        starBtn.SetActive(captain.quality < QualityType.QUALITY5);
    }

    private void SelectedTable(int idx)
    {
        pm.skillTab = idx;
        if (pm.currCaptain is { } captain) skill.Show(captain, idx);
    }

    private void ClickFire()
    {
        if (pm.currCaptain is not { } captain) return;
        Alert.Show(Txt.Format(C.c("解雇后船长将永久离开\n确定解雇{0}吗?"), Wording.NameOf(captain)), () => pm.Fire(captain.captainid));
    }
}
