using Client.mainui.roleinfo;

namespace Client.contests.tournament;

/// <summary>A place on a ladder, with what the player may do about it.</summary>
public sealed class ZhengbaRoleItem : ContestItem
{
    private const string Sheet = "UI/lang/按钮";
    private static readonly string[] Badges = ["按钮_44", "按钮_45", "按钮_46", "按钮_58"];
    private static readonly Color Friendly = Color.Parse("#7CFF7C");

    private readonly XButton btn;
    private readonly Color usual;
    private down.ZhengbaEnter.RankInfo info = new();

    public ZhengbaRoleItem(SceneObject node, Action<down.ZhengbaEnter.RankInfo> fight) : base(node)
    {
        btn = OnTap("fightBtn", () => fight(info));
        usual = GetChild<Image>("fightBtn")!.Tint;
        OnTap("briefBtn", () => RoleInfo.ZhengbaShow(info.roleid));
    }

    internal static string NameOf(down.ZhengbaEnter.RankInfo row) => DisStyle.GetRoleName(row.rolename, row.server, true, row.titleId);

    /// <param name="myRole">Null: the player holds no place.</param>
    public void Show(down.ZhengbaEnter.RankInfo rankInfo, int status, bool isOwnGroup, down.ZhengbaEnter.RankInfo? myRole)
    {
        info = rankInfo;
        Write("name", NameOf(info));
        Write("power", info.power);
        Write("number", info.rank);
        PlayerFace.Show(GetChild<Image>("img")!, info.resid == "" ? ResidData.UNKOWN : info.resid, info.rolename);
        Find("own")!.Active = info == myRole;

        var badge = Badges.ElementAtOrDefault(info.rank - 1);
        Find("rankIcon")!.Active = Find("up")!.Active = badge is not null;
        Find("number")!.Active = badge is null;
        if (badge is not null) GetChild<Image>("rankIcon")!.Picture = Proxies.res.LoadSprite(Sheet, badge);

        var isBelow = isOwnGroup && myRole?.rank < info.rank;
        btn.SetLabel(isBelow ? C.c("切磋") : myRole is not null && !isOwnGroup ? C.c("换位") : C.c("挑战"));
        GetChild<Image>("fightBtn")!.Tint = isBelow ? Friendly : usual;
        btn.SetActive(myRole is null || info != myRole && status == TournamentStage.Groups && (isOwnGroup || info.rank == myRole.rank));
    }
}
