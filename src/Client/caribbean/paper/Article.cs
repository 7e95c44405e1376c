namespace Client.caribbean.paper;

/// <summary>A document in the paper's words. What the tables don't know is left out of its sentence.</summary>
public sealed class Article(down.Fsa doc)
{
    private string Player => DisStyle.GetRoleName(doc.rolename, doc.server, color: false);
    private string Other => doc.player2 is { } it ? DisStyle.GetRoleName(it.name, it.server, color: false) : "";
    private string Time => TimeFormatter.Date(doc.time, "yyyy-MM-dd HH:mm:ss");
    private string? City => CityData.GetCityById(doc.id)?.name;
    private string? Rank => YuanyangData.GetTitle(doc.id)?.name;
    private Param.Upcapacity? Legend => CaptainData.GetCapacityById(doc.id);

    private static Picture? Town => Proxies.res.LoadSprite("UI/开拓城市", "开拓城市_0");
    private Picture? Lead => Proxies.res.GetRes(ResidData.GetLead(doc.sex));
    private Picture? Captain => CaptainData.GetCommando(Legend?.captainsn ?? 0) is { } template ? Proxies.res.GetRes(template.bodyresid) : null;
    private static Picture? Ship(int id) => ShipData.GetShipById(id) is { } ship ? Proxies.res.GetRes(ship.resid) : null;

    /// <summary>Empty, with no picture, for a document that is no headline.</summary>
    public (string Title, string Body, Picture? Picture) GetNotice() => doc.doc switch
    {
        NoticeDoc.HeadlineFounding => (Say("历史时刻！{0}开拓了新城市——{1}！", Player, City),
            Say("{0}，{1}驱散了盘踞在加勒比的海盗，并建立了新城市——{2}，{3}也成为该城市的第一任城主！他能连任多少届？让我们拭目以待！", Time, Player, City, Player), Town),
        NoticeDoc.HeadlineDutchman => (Say("恐怖！{0}打造出传说中的幽灵船！", Player),
            Say("{0}，{1}在加勒比打造出了传说中的幽灵船——飞翔的荷兰人！这艘恐怖的飞船一定能成为其他冒险者的噩梦！", Time, Player), Ship(ShipId.Dutchman)),
        NoticeDoc.HeadlineTitle => (Say("荣耀的时刻！{0}晋升为{1}！", Player, Rank),
            Say("{0}，{1}达成了个人的里程碑，成功加冕{2}的头衔！这一刻是属于他，让我们记住他的新名字——{3}{4}！", Time, Player, Rank, Player, Rank), Lead),
        NoticeDoc.HeadlineLegend => (Say("真传奇诞生！{0}的{1}升为真·传奇船长！", Player, Legend?.up_name),
            Say("{0} ,{1}的{2}在众多竞争者中脱颖而出！升为真·传奇船长！这名船长也将在殿堂中留下光辉的一页！", Time, Player, Legend?.up_name), Captain),
        NoticeDoc.HeadlineGovernor => (Say("逆袭！{0}成为{1}的新城主！", Player, City),
            Say("{0}，{1}在{2}的城主竞争中，接连击败多位强敌，其中包括前任城主{3}！继而夺得{4}城主的宝座！", Time, Player, City, Other, City), Town),
        NoticeDoc.HeadlineBestTrader => (Say("昨日最佳！{0}昨日获利无人能及！", Player),
            Say("{0}在加勒比的贸易中获利高达{1}银币，力压各路富豪，获得第一！", Player, doc.num)
            + (doc.player2 is null ? "" : Say("{0}则获利{1}银币，屈居第二！", Other, doc.capacity)), Lead),
        NoticeDoc.HeadlineDragon => (Say("东方巨龙！{0}造出震惊世界的巨舰！", Player),
            Say("{0}，{1}用精妙绝伦的东方工艺打造出了传奇巨舰——沧海神龙号！它的火力与防护堪称完美，举世无双！", Time, Player), Ship(ShipId.Dragon)),
        NoticeDoc.HeadlineChampion => (Say("本周争霸赛王者——{0}", Player), Say("{0}在争霸赛决赛中击败{1}，获得{2}连冠！", Player, Other, doc.num), Lead),
        _ => ("", "", null),
    };

    /// <summary>A line of a governors' contest. Empty for any other document.</summary>
    public string GetFsa() => doc.doc switch
    {
        NoticeDoc.PaperContest => Say("{0} 城主战报：{1}击败众多竞争者成为{2}城主，已连任{3}届！以下是昨日战报：", TimeFormatter.Date(doc.time, "MM-dd"), Player, City, doc.num),
        NoticeDoc.PaperBout => Say("第{0}场  {1} 战胜 {2}", doc.rank, Player, Other),
        NoticeDoc.PaperFinal => Say("第{0}场  {1} 战胜 {2} ，成为城主！", doc.rank, Player, Other),
        _ => "",
    };

    private static string Say(string format, params object?[] values) => Txt.Format(C.c(format), values);
}
