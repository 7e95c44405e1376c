using Client.battle.ranking;

namespace Client.battle.boards;

/// <summary>One row of a leaderboard: a player, or a player's best ship or captain.</summary>
public sealed class RankItemUI(SceneObject row) : RankIcon(row)
{
    private readonly XButton xBtn = new(row.Find("btn")!);
    private readonly CampUI camp = new(row.Find("camp")!, row.Find("txt6")!);
    private down.RankList.RankInfo data = new();

    private string Owner => Markup.Plain(data.rolename);

    public void ShowData(down.RankList.RankInfo info, int type)
    {
        data = info;
        var isOwn = IsOwn(info.rolename, info.server);
        ShowRank(info.rank);
        Find("own")!.Active = isOwn;

        var (who, columns) = ColumnsOf(type);
        ShowPictures(type);
        (string Name, object Value)[] cells =
        [
            ("rankTxt", info.rank), ("txt1", who ?? DisStyle.GetRoleName(info.rolename, info.server, titleid: info.titleId)), ("txt2", info.power),
            ("txt3", columns[0]), ("txt4", columns[1]), ("txt5", columns[2]), ("txt6", CampType.GetCampName(info.campid)),
        ];
        foreach (var (name, value) in cells) Write(name, isOwn ? Style.SetColor(Txt.Format("{0}", value), Style.prominent) : value);

        var isOfAThing = type is RankType.Ships or RankType.Captains;
        xBtn.SetLabel(isOfAThing ? C.c("查看") : C.c("私聊"));
        xBtn.SetAction(type switch { RankType.Ships => ClickLookShip, RankType.Captains => ClickLookCaptain, _ => ClickPrivate });
        xBtn.SetActive(isOfAThing || !isOwn);
    }

    /// <summary>The ranked ship or captain, or the flag of whom the row belongs to; and beside a player's strongest ship its picture.</summary>
    private void ShowPictures(int type)
    {
        camp.ShowCamp(data.campid);
        GetChild<Image>("flag")!.Picture = type switch
        {
            RankType.Ships => PictureOf(data.id),
            RankType.Captains when CaptainData.GetCommando(data.id) is { } hired => Proxies.res.GetRes(hired.resid),
            _ => PlayerFace.FlagOf(data.rolename),
        };
        GetChild<Image>("ship")!.Picture = type == RankType.Power ? PictureOf(data.shipmax?.id ?? 0) : null;
    }

    private static Picture? PictureOf(int ship) => Proxies.res.GetAb(ABNAME.SHIP_PIC)?.FindPicture($"{ship:00}");

    /// <summary>Who is ranked (null: the player), and the board's three own columns.</summary>
    private (string? Who, object[] Columns) ColumnsOf(int type) => type switch
    {
        RankType.Ships => (Ship(data.id), [Owner, Captain(data.captainmax), data.roleLevel]),
        RankType.Captains => (Captain(data.id == 0, data.id, data.capacity, data.quality), [Owner, Skills(), data.roleLevel]),
        RankType.Battles => (null, [data.value, data.value2, WinRate()]),
        RankType.Power => (null, [Ship(data.shipmax?.id ?? 0, data.shipmax?.quality), Captain(data.captainmax), data.roleLevel]),
        RankType.Trade => (null, [data.value, data.value2, data.roleLevel]),
        _ => (null, ["", "", ""]),
    };

    /// <param name="quality">Null: the type's.</param>
    private static string Ship(int id, int? quality = null) =>
        ShipData.GetShipById(id) is { } ship ? DisStyle.GetQualityName(ship.name, quality ?? ship.quality) : "";

    private string Captain(down.RankList.RankMax? it) => it is null ? "" : Captain(it.capacity == CapacityType.MASTER, it.id, it.capacity, it.quality);

    private string Captain(bool isTheOwner, int id, int capacity, int quality) =>
        isTheOwner ? DisStyle.GetQualityName(Owner, quality) : ProtobufUtils.GetCaptainName("", id, capacity, quality, html: true);

    private string Skills() => string.Concat(QualityVo.Count(data.kungfulist).Select(static vo =>
        Txt.Format(C.c("{0}{1} "), vo.num, DisStyle.GetSimpleQualityStr(vo.quality), DisStyle.GetQualityName("◆", vo.quality))));

    private string WinRate()
    {
        var all = data.value + data.value2;
        return Txt.Format("{0}%", all != 0 ? Math.Round(data.value3 * 100.0 / all) : 0);
    }

    private void ClickPrivate() => Proxies.menu.ShowPrivateMsg(data.rolename, data.server);
    private void ClickLookShip() => Proxies.menu.ShowShipInfo(data.roleid, data.assignedId);
    private void ClickLookCaptain() => Proxies.menu.ShowCaptainInfo(data.roleid, data.assignedId);
}
