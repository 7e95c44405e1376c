namespace Client.mainui.mail;

/// <summary>The words of the numbered letters. The server sends only the number and values; the longer reports are in MailText.Reports.cs.</summary>
internal static partial class MailText
{
    private const int SecondsADay = 86400, Finalists = 4;

    private sealed record Document(string Title, Func<down.ReadMail.Param, string> Body);

    private static readonly Dictionary<int, Document> Documents = new()
    {
        [LetterDoc.DepotWasFull] = new("仓库空间不足", static _ => Say("你的仓库空间不足，道具没有正常进入仓库中。请确保仓库空间足够后，领取附件中的道具，进入仓库。")),
        [LetterDoc.WarWon] = new("贸易战奖励", static p => TradeWar("你今天获利{0}，排名第{1}，为{2}势力在贸易战中的胜利立下不可磨灭的功勋！你获得了贸易战奖励，请查收附件！", p)),
        [LetterDoc.WarLost] = new("贸易战惜败", static p => TradeWar("你今天获利{0}，排名第{1}，虽然{2}势力在贸易战中失败，但你的表现为大家带来了胜利的希望！你获得了贸易战奖励，请查收附件！", p)),
        [LetterDoc.DailyGold] = new("每日返利", Rebates),
        [LetterDoc.Robbed] = new("公海PK战斗失败", Robbed),
        [LetterDoc.RankLost] = new("排名战名次下降", static p => Say("{0} ({1}){2}在排名战中战胜了你,你现在是第{3}名!", Date(p), Camp(p), DisStyle.GetRoleName(p.rolename), p.num)),
        [LetterDoc.LastBlow] = new("公海BOSS击杀奖励", BossKilled),
        [LetterDoc.BountyShare] = new("公海BOSS赏金", Bounty),
        [LetterDoc.RankingResult] = new("排名赛活动结果", static p => Ranking("排名赛", p, static row => Place(row, Tag(row)))),
        [LetterDoc.CaptainsResult] = new("船长排名活动结果", static p => Ranking("船长排名赛", p, static row => Place(row, Phrases.List([Captain(row), Tag(row)])))),
        [LetterDoc.TradeResult] = new("限时贸易活动结果", static p => Ranking("限时贸易赛", p, static row => Say("{0}.{1}银币,{2}", row.rank, row.id, Tag(row)))),
        [LetterDoc.AccountBound] = new("账号绑定奖励", static _ => Say("恭喜您完成账号绑定")),
        [LetterDoc.Welcome] = new("新玩家福利", static _ => Say("送上一份大礼，祝您游戏愉快！")),
        [LetterDoc.WasHired] = new("你被雇佣了！", static p => Say("玩家{0}敬佩你的实力，在加勒比海雇佣了你作为佣兵，你获得了{1}金币的交易费！！", Far(p), p.num)),
        [LetterDoc.HiredCaptainLeft] = new("玩家佣兵已离开", static p => Say("你在加勒比海的玩家佣兵{0}雇佣期限已满，现已离开", Far(p))),
        [LetterDoc.HiredCompanyLeft] = new("加勒比佣兵已离开", static p => Say("你在加勒比海的加勒比佣兵{0}雇佣期限已满，现已离开", Npc(p.id))),
        [LetterDoc.StarfishToPearls] = new("海星自动兑换", static p => Say("本次活动您有{0}海星，现已自动兑换为{1}珍珠，请查收", p.num, p.num2)),
        [LetterDoc.DamageReport] = new("BOSS活动伤害战报", static p => BossReport("伤害奖励", p, row =>
            Say("第{0}名：{1}，{2}伤害，获得{3}{4}", row.rank, DisStyle.GetRoleName(row.rolename), row.id, row.capacity, Currency(p)))),
        [LetterDoc.SinkingsReport] = new("BOSS活动击杀战报", static p => BossReport("击杀奖励", p, row => Say("{0}{1}世：由{2}击杀！", Npc(p.id), row.rank, DisStyle.GetRoleName(row.rolename)))),
        [LetterDoc.Windfall] = new("天降福利啦！", static _ => Say("你的好运为你带来了一份礼物，祝您节日快乐！")),
        [LetterDoc.Outbid] = new("竞争城主参战费", static p => Say("你在{0}-{1}竞争城主的出价被{2}超过，你已失去竞争城主资格。请在邮件中收取退还的参战费。", Camp(p), City(p), Name(p))),
        [LetterDoc.GovernorDeposed] = new("城市陷落！", static p => Say("{0}在竞争城主的战斗中战胜了你，成为新一任{1}城主！", Name(p), City(p))),
        [LetterDoc.GovernorElected] = new("竞争城主成功！", static p => Say("在{0}竞争城主的战斗中力压群雄，成为新一任{1}城主！", City(p), City(p))),
        [LetterDoc.GovernorBeaten] = new("竞争城主惜败", static p => Say("你在{0}竞争城主的战斗中被{1}击败，无缘城主之位！", City(p), Name(p))),
        [LetterDoc.LadderWeek] = new("加勒比天梯奖励", static p => Say("你在本周加勒比天梯中排位{0}段位第{1}，请领取排位奖励", Tier(p), Colored(p.num, Style.prominent))),
        [LetterDoc.RebateForYesterday] = new("活动返利", static p => Say("昨日你在游戏中花费了{0}金币，请在附件中领取返现！", p.num)),
        [LetterDoc.RebateUnclaimed] = new("活动返利", static _ => Say("你在充值活动中有尚未领取的返利，请在附件中查收")),
        [LetterDoc.TimedPack] = new("限时礼包奖励", static _ => Say("感谢您购买限时礼包，请在附件中领取礼包奖励")),
        [LetterDoc.NewcomersPack] = new("大礼包奖励", static _ => Say("感谢您购买大礼包，请在附件中领取奖励")),
        [LetterDoc.GroupResult] = new("争霸小组赛奖励", static p => Say("你在{0}争霸赛的小组赛中，最终排名第{1}！{2}决赛资格！", Camp(p), p.num, C.c(p.num <= Finalists ? "获得" : "未获得", "letter"))),
        [LetterDoc.FinalResult] = new("争霸八强赛奖励", static p => Say(
            "你在{0}争霸赛的八强赛中，最终获得{1}！请领取奖励！\n以下是八强排名：\n冠军：{2}（{10}连冠）\n亚军：{3}\n四强：{4}\n           {5}\n八强：{6}\n           {7}\n           {8}\n           {9}",
            [Camp(p), YuanyangData.GetZhengbaFinal(p.num)?.name, .. LastEight(p), p.num2])),
        [LetterDoc.BeatenInGroup] = new("小组赛被击败！", static p => Say(
            p.id != 0 ? "{0}，你在{1}争霸赛的小组赛中，被{2}击败！你现在是{3}第{4}！" : "{0}，你在{1}争霸赛的小组赛中，被{2}击败！你现在没有任何名次！",
            Date(p), Camp(p), Titled(p), C.c(p.id == 2 ? "B组" : "A组"), p.num)),
        [LetterDoc.TournamentResult] = new("本周争霸赛结果", static p => Say(
            "本周争霸赛结果如下：\n冠军：{0}（{8}连冠）\n亚军：{1}\n四强：{2}\n           {3}\n八强：{4}\n           {5}\n           {6}\n           {7}",
            [.. LastEight(p), p.num2])),
        [LetterDoc.BossDraw] = new("加勒比Boss击杀大奖", static p => Say(
            "{0},加勒比Boss{1}被来自各方的航海家击杀！其中{2}在本次Boss讨伐战中贡献了{3}%的伤害，并以此几率抽中了击杀大奖——{4}！",
            Date(p), Npc(p.id), Titled(p), Colored(p.num2 == 0 ? 0 : (float)p.num / p.num2 * 100, Style.extra), NoticeProxy.GetDrops(p.itemlist))),
        [LetterDoc.HireEnded] = new("雇佣期结束", static p => Say("你在{0}被{1}雇佣的期限已到。如果你想继续成为佣兵，请前往加勒比佣兵界面进行申请。", Camp(p), Titled(p))),
        [LetterDoc.HireDismissed] = new("你被解雇了", static p => Say(
            "你在{0}被{1}从佣兵中解雇。如果你想继续成为佣兵，请前往加勒比佣兵界面进行申请。（友情提示：自被雇佣时起，需要等待{2}天后才能再次成为佣兵）",
            Camp(p), Titled(p), Colored(p.num / SecondsADay, Style.extra))),
    };

    /// <summary>Nothing for an unknown document; so for the body.</summary>
    public static string Title(int doc) => Documents.TryGetValue(doc, out var it) ? C.c(it.Title) : "";

    public static string Body(int doc, down.ReadMail.Param p) => Documents.GetValueOrDefault(doc)?.Body(p) ?? "";

    private static string Say(string template, params ReadOnlySpan<object?> values) => Txt.Format(C.c(template), values);
    private static string Colored(object value, string color) => Style.SetColor(Txt.Format("{0}", value), color);

    private static string Name(down.ReadMail.Param p) => Markup.Plain(p.rolename);
    private static string Far(down.ReadMail.Param p) => DisStyle.GetRoleName(p.rolename, p.server);
    private static string Titled(down.ReadMail.Param p) => DisStyle.GetRoleName(p.rolename, p.server, titleid: p.titleId);
    private static string Camp(down.ReadMail.Param p) => CampType.GetCampName(p.campid);
    private static string Date(down.ReadMail.Param p) => TimeFormatter.Date(p.time, "yyyy-MM-dd HH:mm:ss");
    private static string Currency(down.ReadMail.Param p) => CurrencyType.GetName(p.currency);
    private static string? City(down.ReadMail.Param p) => CityData.GetCityById(p.id)?.name;
    private static string? Npc(int id) => FubenData.GetNpcName(id)?.name;
    private static string Tier(down.ReadMail.Param p) => YuanyangData.GetTT(p.id) is { } tier ? DisStyle.GetQualityName(tier.name, tier.quality) : "";
}
