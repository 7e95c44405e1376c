namespace Client.mainui.roleinfo;

public enum FleetAction { Rob, Help, Look }

/// <summary>The head of a fleet's card: its commander, and at most one button.</summary>
public sealed class RoleInfoItem : UIItem
{
    private readonly XButton btnRob, btnWatch, btnSos;
    private readonly Text btnTxt, nameTxt, lvTxt, powerTxt, tipsTxt;
    private readonly CampUI camp;
    private readonly Image icon;

    public RoleInfoItem(SceneObject node, SceneObject buttons, SceneObject flag, Action<FleetAction> clickFunc) : base(node)
    {
        btnTxt = GetChild<Text>("btnTxt")!;
        tipsTxt = GetChild<Text>("tipsTxt")!;
        nameTxt = GetChild<Text>("nameTxt")!;
        lvTxt = GetChild<Text>("lvTxt")!;
        powerTxt = GetChild<Text>("powerTxt")!;
        icon = GetChild<Image>("head/icon")!;
        camp = new CampUI(flag, Find("campTxt")!);
        btnRob = new XButton(buttons.Find("btnRed")!, null, () => clickFunc(FleetAction.Rob), btnTxt.Object);
        btnWatch = new XButton(buttons.Find("btn")!, null, () => clickFunc(FleetAction.Look), btnTxt.Object);
        btnSos = new XButton(buttons.Find("btnGreen")!, null, () => clickFunc(FleetAction.Help), btnTxt.Object);
    }

    public void ShowData(down.SceneWatch data)
    {
        ShowCommander(NameOf(data.foo, data.fooId, data.name), data.resid, data.roleLevel, data.power, data.campid, data.server);
        if (data.campid == Proxies.player.vo.campid && data.sos == SosType.SOSING) Offer(btnSos, C.c("救援"));
        else if (data.type == AOIType.TYPE_FIGHT) Offer(btnWatch, C.c("观战"));
        else if (data.canRob)
        {
            Offer(btnRob, C.c("攻击"));
            tipsTxt.Object.Active = true;
            tipsTxt.Value = IsSpared(data) ? Txt.Format(C.c("小于{0}级，不可掠夺"), VariableData.Robbed_level() + 1) : C.c("胜利后可掠夺道具");
        }
    }

    public void ShowData(down.UserBrief data) =>
        ShowCommander(NameOf(data.foo, data.fooId, data.name), data.resid, data.roleLevel, data.power, data.campid, data.server);

    private void ShowCommander(string name, string resid, int level, int power, int campid, string server)
    {
        foreach (var button in (XButton[])[btnRob, btnWatch, btnSos]) button.SetActive(false);
        tipsTxt.Object.Active = false;
        nameTxt.Value = DisStyle.GetRoleName(name);
        lvTxt.Value = Txt.Format(C.c("等级:{0}"), level);
        powerTxt.Value = Txt.Format(C.c("战力:{0}", "card"), power);
        if (Proxies.player.InCarib()) camp.ShowServer(Markup.Plain(server));
        else camp.ShowCamp(campid);
        PlayerFace.Show(icon, ResidData.GetLeadBody(resid), name);
    }

    private static void Offer(XButton button, string caption)
    {
        button.SetActive(true);
        button.SetLabel(caption);
    }

    private static string NameOf(int foo, int fooId, string name) => foo == FooType.TYPE_NPC ? FubenData.GetNpcName(fooId)?.name ?? name : name;

    private static bool IsSpared(down.SceneWatch fleet) =>
        Proxies.player.vo.zone?.type == ZoneType.ZONE_TYPE_ROAD && fleet.roleLevel <= VariableData.Robbed_level() && fleet.isWendrake != WendrakeType.BOSS_WITH_SHIPS;
}
