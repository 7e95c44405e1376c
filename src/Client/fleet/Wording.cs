namespace Client.fleet;

/// <summary>What several windows say of ships, captains and amounts.</summary>
public static class Wording
{
    /// <summary>In its quality's colour. Empty: the tables don't know the type.</summary>
    public static string NameOf(Param.Ship? type) => type is null ? "" : DisStyle.GetQualityName(type.name, type.quality);

    public static string NameOf(Param.Commando template) => DisStyle.GetQualityName(template.name, template.quality);

    public static string NameOf(down.CaptainInfo? captain) => captain is null ? "" : ProtobufUtils.GetName(captain, html: true);

    /// <summary>The ship on which a captain serves, or "无".</summary>
    public static string ShipOf(down.CaptainInfo captain) => Proxies.ship.GetShip(captain.shipid) is { } ship ? NameOf(ship.data) : C.c("无");

    /// <summary>"三星船长".</summary>
    public static string GradeOf(int quality) => DisStyle.GetQualityName(Txt.Format(C.c("{0}船长"), QualityType.GetQualityStr(quality, true)), quality);

    public static string Stars(int quality) => DisStyle.GetQualityName(new string('★', Math.Max(0, quality)), quality);

    /// <summary>"3/5": red while something is lacking, else green.</summary>
    public static string OfNeeded(int have, int need) => Judged(Txt.Format("{0}/{1}", have, need), have >= need);

    public static string Judged(object text, bool isMet) => Style.SetColor(Txt.Format("{0}", text), isMet ? Style.extra : Style.less);

    /// <summary>A ship's nine totals, a line each.</summary>
    public static string[] TotalsOf(down.ShipDetail ship) =>
    [
        Txt.Format(C.c("耐久:{0}"), ship.lifemax2),
        Txt.Format(C.c("攻击:{0}"), Txt.Format("{0}-{1}", ship.attack2.ElementAtOrDefault(0), ship.attack2.ElementAtOrDefault(1))),
        Txt.Format(C.c("防御:{0}"), ship.defense2),
        Txt.Format(C.c("射速:{0}"), ship.aSpd2),
        Txt.Format(C.c("载重:{0}"), ship.volume2),
        Txt.Format(C.c("航速:{0}"), ship.speed2),
        Txt.Format(C.c("暴击:{0}"), ship.hit2),
        Txt.Format(C.c("躲避:{0}"), ship.dodge2),
        Txt.Format(C.c("命中:{0}"), ship.accu2),
    ];
}
