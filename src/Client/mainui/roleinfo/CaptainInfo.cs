using Engine.device;
using Protocol.rules;

namespace Client.mainui.roleinfo;

/// <summary>The card of anybody's captain, to look at only.</summary>
public sealed class CaptainInfo : Panel
{
    public static void Show(string roleid, int id) => Proxies.role.CaptainBrief(roleid, id, ResultWatch);

    public static void ResultWatch(down.CaptainBrief data) => Open(data.captainDetail, data.shipsn);

    public static void Show0(down.CaptainInfo? info) => Open(info, null);

    private static void Open(down.CaptainInfo? info, int? shipsn)
    {
        if (info is null)
        {
            EngineLog.Warning("info == null");
            return;
        }
        var card = InitPanel<CaptainInfo>("captainInfo", LayerDistance.Lv2);
        (card.captainInfo, card.shipsn) = (info, shipsn);
    }

    private down.CaptainInfo captainInfo = new();
    private int? shipsn;   // the type of their ship; 0: ashore; null: nobody has said
    private Icon faceIcon;
    private Icon[] list;
    private TabGroup skillTab;

    protected override void InitFace()
    {
        SetTitle(C.c("船长信息"));
        faceIcon = new Icon(Find("icon"), 200, 200);
        list = [.. Find("icons").Children.Select((node, i) => new Icon(node, 112, 112, Find("iconsTxt").Children[i]))];
        skillTab = new TabGroup(Find("mainTab"), SelectedTable, Find("mainTabTxt"));
        skillTab.SetData([C.c("主船长技能"), C.c("副船长技能")]);
    }

    protected override void OnLive()
    {
        var captain = captainInfo;
        var name = captain.capacity == CapacityType.MASTER ? Markup.Plain(captain.name) : CaptainData.GetCommando(captain.id)?.name ?? "";
        Write("nameTxt", DisStyle.GetQualityName(name, captain.quality));
        Write("qualityTxt", DisStyle.GetQualityName(Txt.Format(C.c("{0}船长"), QualityType.GetQualityStr(captain.quality, true)), captain.quality));
        Write("lvTxt", captain.level);
        int[] gains = [captain.lifeAdd, captain.attackAdd, captain.defenseAdd, captain.aSpdAdd];
        foreach (var (i, value) in gains.Index()) Write("txt" + i, value);
        Find("shipTxt").Active = Find("t0").Active = shipsn is not null;
        Write("shipTxt", ShipData.GetShipById(shipsn ?? 0) is { } ship ? DisStyle.GetQualityName(ship.name, ship.quality) : C.c("无"));
        faceIcon.ShowData(captain);
        skillTab.Select(0, must: true);
        SetVisible(true);
    }

    public void SelectedTable(int idx) => ShowKungfu(captainInfo, idx);

    public void ShowKungfu(down.CaptainInfo captain, int idx)
    {
        var skills = SkillSlots.Learnt(captain, idx);
        var places = Math.Min(captain.quality, CaptainData.SKILL_MAX_NUM);
        foreach (var (i, icon) in list.Index())
        {
            icon.SetActive(i < Math.Max(skills.Count, places));
            icon.ShowNone();
            if (i >= skills.Count || SkillData.GetSkill(skills[i]) is not { } skill) continue;
            icon.ShowData(skill);
            icon.ShowIntro(Txt.Format(C.c("{0}阶"), skill.grade));
        }
    }
}
