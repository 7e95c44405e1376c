using System.Numerics;
using Client.fleet.captains;
using Engine.input;
using Protocol.rules;

namespace Client.fleet.boarding;

/// <summary>Who serves on one ship. Captains who form a combo stand side by side in its frame.</summary>
[Patchable]
public sealed class CaptainCarry : Panel
{
    private const int spNum = 260;   // from one place to the next
    private const string Absent = "#808A87";

    public static CaptainCarry Show(down.ShipDetail ship)
    {
        var panel = InitPanel<CaptainCarry>("captainCarry", LayerDistance.Lv2);
        panel.shipid = ship.shipid;
        return panel;
    }

    private readonly Listening listening = new();
    private readonly List<CaptainCarryItem> staffList = [];
    private int shipid;
    private CaptainCarryItem captain;
    private CaptainContent content;
    private ComboFrame mainFrame, viceFrame;

    protected override void InitFace()
    {
        SetTitle(C.c("搭载船长"));
        content = new CaptainContent(Find("captain/view/content"), EquipCaptain);
        mainFrame = new ComboFrame(Find("comboBg0"), spNum);
        viceFrame = new ComboFrame(Find("combo2Bg0"), spNum);
        while (staffList.Count < GetMaxStuffNum())
        {
            var place = Find("place").Clone();
            place.Name = "vice" + staffList.Count;
            place.Position += new Vector3(spNum * (staffList.Count + 1), 0, 0);
            staffList.Add(new CaptainCarryItem(place, UnEquipCaptain, isMainCaptain: false));
        }
        captain = new CaptainCarryItem(Find("place"), UnEquipCaptain, isMainCaptain: true);
        Object.OnTap("autoequipbtn", AutoEquip);
        Object.OnTap("captainteamviewbtn", CaptainTeamView);
        SetVisible(true);
    }

    protected override void OnLive()
    {
        listening.To(Proxies.captain, CaptainUpdate, CaptainProxy.CAPTAIN_UPDATE);
        RefreshMain1();
    }

    protected override void OnDead() => listening.Stop();

    private void CaptainUpdate(Event _) => RefreshMain();

    public void RefreshMain() => Core.CallLater(RefreshMain1);

    private void RefreshMain1()
    {
        if (!isLiving || Proxies.ship.GetShip(shipid) is not { } ship) return;
        content.ShowComboCaptain(shipid);
        CaptainShow(ship);
        SecondClick.Spare(Object);   // others have moved up
    }

    private void CaptainShow(down.ShipDetail ship)
    {
        Write("shipTxt", Wording.NameOf(ship.data));
        ShowTitleAdd();

        var main = Proxies.captain.GetCaptain(ship.captain);
        var crew = ComboEffects.CrewOf(ship);
        var combos = ComboEffects.Among(crew);
        var withMain = combos.Where(combo => combo.Members.Contains(main)).Cast<ActiveCombo?>().FirstOrDefault();
        var ofVices = combos.Where(combo => !combo.Members.Contains(main)).Cast<ActiveCombo?>().FirstOrDefault();
        mainFrame.ComboShow(withMain, firstPlace: 0);
        viceFrame.ComboShow(ofVices, firstPlace: withMain?.Members.Count ?? 1);
        Find("comboHint").Active = combos.Count == 0;

        var staffInfoList = (withMain?.Members ?? []).Concat(ofVices?.Members ?? []).Union(crew).Where(it => it != main).ToList();
        if (main is null) captain.ShowNull();
        else captain.Show(main);
        foreach (var (i, place) in staffList.Index())
            if (i >= (ship.data?.staff_num ?? 0)) place.ShowLock(GetShipGrade(i));
            else if (i < staffInfoList.Count) place.Show(staffInfoList[i]);
            else place.ShowNull();
    }

    /// <summary>How much of their power vice captains bring under the player's title.</summary>
    private void ShowTitleAdd() => Write("text", YuanyangData.GetTitle(Proxies.player.vo.titleId)?.staff_text ?? C.c("副船长发挥 20 % 战力"));

    public static int GetMaxStuffNum() => ShipData.shipList.Select(static type => type.staff_num).DefaultIfEmpty().Max();

    /// <summary>The lowest grade of ships that have this place; 0: none has just so many.</summary>
    public static int GetShipGrade(int i) => ShipData.shipList.Where(type => type.staff_num == i + 1).Select(static type => type.grade).DefaultIfEmpty().Min();

    /// <summary>A line for each value that grows.</summary>
    public static string GetComboEffect(ActiveCombo combo) => ComboEffects.GetEffectTxt([combo]);

    /// <summary>What these steps of growth add, as "+30%".</summary>
    public static string GetNumber(IEnumerable<Param.CaptainComboAdd> steps) => Txt.Format("+{0}%", steps.Sum(static step => step.add) * 100);

    /// <summary>A line for each member; those who aren't aboard are grey.</summary>
    public static string GetCaptainComboName(ActiveCombo combo) => string.Join("\n", combo.Row.captain.Select(template =>
        combo.Members.FirstOrDefault(member => member.id == template) is { } aboard ? Wording.NameOf(aboard)
        : Style.SetColor(template == 0 ? Proxies.captain.GetMaster(false) : CaptainData.GetCommando(template)?.name ?? "", Absent)));

    public void EquipCaptain(CaptainItem item, bool isMust)
    {
        if (item.captain is not { } chosen) Alert.ShowNotice(C.c("你还未获得该船长！"));
        else if (Proxies.ship.GetShip(chosen.shipid) is { } serving) AskToLand(chosen, serving);
        else if (Proxies.ship.GetShip(shipid) is { captain: not 0 } ship && ship.staff.Count >= ship.data?.staff_num) Errors.ShowGameError(Status.NoPlaceFree);
        else
        {
            Proxies.ship.Equip(shipid, EquipDone, 0, chosen.captainid);
            Proxies.dialog.TouchEvent(DialogData.EVENT_TYPE_2, chosen.id);
        }
    }

    private void AskToLand(down.CaptainInfo chosen, down.ShipDetail serving)
    {
        var post = serving.captain == chosen.captainid ? C.c("主船长") : C.c("副船长");
        Alert.Show(Txt.Format(C.c("该船长已搭载在{0}上，职位为{1}，要卸下该船长吗？"), Wording.NameOf(serving.data), post),
            () => ClickOk(chosen));
    }

    private void ClickOk(down.CaptainInfo chosen) => Proxies.ship.Unequip(chosen.shipid, EquipDone, 0, chosen.captainid);

    /// <param name="item">Null: the place is empty.</param>
    public void UnEquipCaptain(down.CaptainInfo? item)
    {
        if (item is null) Alert.ShowNotice(C.c("该位置没有船长！"));
        else Proxies.ship.Unequip(shipid, EquipDone, 0, item.captainid);
    }

    public void AutoEquip() => Proxies.ship.EquipAllCaptain(shipid, EquipDone);

    public void EquipDone()
    {
        if (!isLiving) return;
        RefreshMain();
        content.ToStart();
    }

    public void CaptainTeamView() => Proxies.menu.ShowCaptainCombo();
}
