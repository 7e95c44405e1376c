namespace Client.mainui.roleinfo;

/// <summary>A row of a fleet's card: a ship, or in the Caribbean a hired team.</summary>
public sealed class RoleShipItem : UIItem
{
    private const int Day = 24 * 60 * 60;

    private readonly Text nameTxt, lvTxt, powerTxt;
    private readonly Image face;
    private readonly XButton bg;

    public RoleShipItem(SceneObject node, SceneObject ground) : base(node)
    {
        nameTxt = GetChild<Text>("nameTxt")!;
        lvTxt = GetChild<Text>("lvTxt")!;
        powerTxt = GetChild<Text>("powerTxt")!;
        face = GetChild<Image>("face")!;
        bg = new XButton(ground);
    }

    /// <param name="opens">A tap shows the ship's own card.</param>
    public void Show(down.ShipDetail ship, bool opens)
    {
        var type = ship.data;
        nameTxt.Value = type is null ? "" : DisStyle.GetQualityName(type.name, type.quality);
        lvTxt.Value = ship.captainDetail is { } captain ? ProtobufUtils.GetName(captain, true) : "";
        ShowRest(ship.power2, type?.resid, opens ? () => ShipInfo.Show0(ship) : null);
    }

    public void ShowTeam(down.YuanyangTeam team)
    {
        if (team.foo == FooType.TYPE_NPC && FubenData.GetNpcName(team.fooId) is { } company)
        {
            team.resid = company.resid;
            nameTxt.Value = DisStyle.GetQualityName(company.name, team.quality);
        }
        else nameTxt.Value = DisStyle.GetRoleName(team.rolename, team.server);
        lvTxt.Value = team.lefttime switch
        {
            0 => "",
            >= 2 * Day => C.c("剩余时间:") + Txt.Format(C.c("{0}天"), team.lefttime / Day),
            _ => C.c("剩余时间:") + TimeFormatter.hhmmss(team.lefttime),
        };
        ShowRest(team.power, team.resid, null);
    }

    private void ShowRest(int power, string? resid, Action? click)
    {
        powerTxt.Value = Txt.Format(C.c("战力:{0}"), power);
        face.Picture = string.IsNullOrEmpty(resid) ? null : Proxies.res.GetRes(resid);
        bg.SetAction(click);
    }

    public override void SetActive(bool show)
    {
        base.SetActive(show);
        bg.SetActive(show);
    }
}
