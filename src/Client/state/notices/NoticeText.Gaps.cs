namespace Client.state;

// What fills the gaps of the documents. What the record doesn't bring, or the tables don't know, leaves its gap blank.
internal sealed partial class NoticeText
{
    private const int Master = 1, Famous = 3;   // capacities of captains

    // Players. Far ones are named with their server.
    private string Actor => r.rolename.Length > 0 ? DisStyle.GetRoleName(r.rolename) : "";
    private string ShortActor => C.IsEnglish ? Actor : Actor.Replace(" ", "");
    private string FarActor => DisStyle.GetRoleName(r.rolename, r.server);
    private string TitledActor => DisStyle.GetRoleName(r.rolename, r.server, titleid: r.titleId);
    private string Other => r.player2 is { } it ? DisStyle.GetRoleName(it.name) : "";
    private string FarOther => r.player2 is { } it ? DisStyle.GetRoleName(it.name, it.server) : "";
    private static string Titled(down.UserBrief? it) => it is null ? "" : DisStyle.GetRoleName(it.name, it.server, titleid: it.titleId);
    private string Server => Markup.Plain(r.server);
    private string Sid => Markup.Plain(r.sid);

    // Camps and places.
    private string Camp => CampType.GetCampName(r.campid);
    private string RivalCamp => CampType.GetCampName(r.campid == CampType.CAMP_N ? CampType.CAMP_W : CampType.CAMP_N);
    private string CampTag => r.campid == 0 ? "" : Tag(r.campid);
    private string OtherCampTag => r.player2 is { } it ? Tag(it.campid) : "";
    private static string Tag(int campid) => Style.SetColor($"({CampType.GetCampName(campid)})", Style.rolename) + (C.IsEnglish ? " " : "");
    private static string? City(int id) => CityData.GetCityById(id)?.name;
    private static string? HomeOf(int goodsid) => City(CityData.GetCityByGoods(goodsid));
    private string? Voyage => FubenData.GetFuben(r.id)?.name;
    private string? Activity => ActData.GetAct(r.id)?.name;

    // Goods, items and ships.
    private string Goods => NoticeProxy.GetGoodses(r.goodslist);
    private down.IdNum? FirstGoods => r.goodslist.FirstOrDefault();
    private int FirstGoodsId => FirstGoods?.id ?? 0;
    private static string? GoodsName(int id) => GoodsData.GetGoodsById(id)?.name;
    private string Item => NoticeProxy.GetItem(r.id);
    private string Stack => NoticeProxy.GetItem(r.id, r.num);
    private string Items => NoticeProxy.GetItemList(r.itemlist);
    private string Drops => NoticeProxy.GetDrops(r.itemlist);
    private string Currency => CurrencyType.GetName(r.currency);
    private static string Ship(int id) => ShipData.GetShipById(id) is { } ship ? Named(ship.name, ship.quality) : "";

    // Captains, opponents and honours.
    private static string? CaptainName(int id) => CaptainData.GetCommando(id)?.name;
    private static string Captain(int id) => Named(CaptainName(id), CaptainData.GetCommando(id)?.quality);
    private string CaptainOr(string ownName) => r.id == 0 ? Markup.Plain(ownName) : InQuality(CaptainName(r.id));
    private string GrownCaptain => ProtobufUtils.GetCaptainName(r.capacity == Master ? r.rolename : "", r.id, r.capacity, r.quality, html: true);
    private Param.Upcapacity? Risen => CaptainData.GetCapacityById(r.id);
    private string Stars => DisStyle.GetQualityStr(r.quality, useStar: true);
    private string Skill => NoticeProxy.GetKungfuName(r.num);
    private string RaisedValue => r.itemlist is [var it, ..] ? Proxies.captain.GetPropStrByType(it.id) : "";
    private string RaisedBy => r.itemlist is [var it, ..] ? Green(Txt.Format("+{0}", it.num)) : "";
    private static string? Npc(int id) => FubenData.GetNpcName(id)?.name;
    private string Boss => InQuality(Npc(r.id));
    private string NumberedBoss => Say("{0}{1}世", Npc(r.id), r.num);
    private string Tier => YuanyangData.GetTT(r.id) is { } tier ? Named(tier.name, tier.quality) : "";
    private string Title => YuanyangData.GetTitle(r.id) is { } title ? Named(title.name, title.quality) : "";

    // Numbers.
    private string Date(string form = "MM-dd HH:mm:ss") => TimeFormatter.Date(r.time, form);
    private string ProminentNum => Style.SetColor(Txt.Format("{0}", r.num), Style.prominent);
    private string Change => r.num > 0 ? Green(Txt.Format("+{0}", r.num)) : Style.SetColor(Txt.Format("{0}", r.num), Style.less);
    private string Share => Green(r.capacity == 0 ? 0 : (float)r.num / r.capacity * 100);

    /// <summary>The first item's id is what is left of the boss, its amount the whole.</summary>
    private string LifeLeft => Green((r.itemlist is [var life, ..] ? NoticeProxy.GetPercent(life.id, life.num) : NoticeProxy.GetPercent(0, 0)) + "%");

    private static string Green(object? value) => value is null ? "" : Style.Green(value);
    private string InQuality(string? name) => Named(name, r.quality);
    private static string Named(string? name, int? quality) => name is null ? "" : DisStyle.GetQualityName(name, quality ?? 0);
}
