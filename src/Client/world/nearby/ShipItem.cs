using Engine.input;

namespace Client.world.nearby;

/// <summary>One fleet in sight.</summary>
public sealed class ShipItem : UIItem
{
    private const string NorthFlag = "主界面UI_12", WestFlag = "主界面UI_11", NeutralFlag = "主界面UI_25";

    private readonly Icon icon;
    private readonly Aim aim;
    private down.EnterInfo info;

    public ShipItem(SceneObject row) : base(row)
    {
        icon = new Icon(Find("icon")!, 94, 94);
        _ = new XButton(Find("btn")!, null, () => Proxies.menu.ShowRoleInfo(aim!.fleet));
        aim = Find("btn")!.Add(new Aim { row = this });
    }

    public void Show(down.EnterInfo fleet)
    {
        info = fleet;
        SetActive(true);
        var isNpc = fleet.foo == FooType.TYPE_NPC;
        var isFriend = !isNpc && !Proxies.player.InCarib() && fleet.campid == Proxies.player.vo.campid;
        var name = isNpc ? FubenData.GetNpcName(fleet.fooId)?.name ?? fleet.name : fleet.name;
        Write("name", Style.SetColor(Markup.Plain(name), isFriend ? Style.normal : Style.less));
        Write("power", fleet.power);
        if (PictureOf(fleet) is { } resid) icon.ShowRes(resid);
        else icon.ClearRes();
        ShowFlag(fleet);
    }

    public void Close()
    {
        icon.ClearRes();
        SetActive(false);
    }

    /// <summary>Where the server names none, that of the leading ship. Null: it has no ship that the table knows.</summary>
    private static string? PictureOf(down.EnterInfo fleet) =>
        fleet.resid.Length > 0 ? fleet.resid : ShipData.GetShipById(fleet.teamres.FirstOrDefault()?.id ?? 0)?.resid;

    private void ShowFlag(down.EnterInfo fleet)
    {
        var (flag, text) = (Proxies.player.InCarib(), fleet.campid) switch
        {
            (true, _) => (NeutralFlag, fleet.foo == FooType.TYPE_NPC ? C.c("中立") : Markup.Plain(fleet.server)),
            (_, CampType.CAMP_N) => (NorthFlag, C.c("北欧")),
            (_, CampType.CAMP_W) => (WestFlag, C.c("西欧")),
            _ => (NeutralFlag, C.c("中立")),
        };
        GetChild<Image>("flag")!.Picture = Proxies.res.LoadSprite(ResidData.mainui, flag);
        Write("flagTxt", text);
    }

    /// <summary>Rows move up while a finger is down. A tap means the fleet that stood there when it came down.</summary>
    private sealed class Aim : Behaviour, IPointerDown
    {
        public ShipItem row = null!;

        public int fleet { get; private set; }

        public void PointerDown(PointerEvent e) => fleet = row.info.id;
    }
}
