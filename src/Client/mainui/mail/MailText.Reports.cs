using RankInfo = messages.down.ReadMail.RankInfo;

namespace Client.mainui.mail;

// The letters that are put together from several sentences, or from a list.
internal static partial class MailText
{
    private const string Break = "\n";

    private static string TradeWar(string template, down.ReadMail.Param p) => Say(template, p.num, p.num2, p.campid > 0 ? Camp(p) : "");

    private static string Rebates(down.ReadMail.Param p) =>
        Lines(p.ext.Select(static card => Say("你购买的{0}返利{1}金币", card.id, card.num) + (card.num2 > 0 ? Say(",剩余{0}天", card.num2) : "")));

    private static string Robbed(down.ReadMail.Param p)
    {
        var robber = DisStyle.GetRoleName(p.rolename);
        var loot = NoticeProxy.GetLoot(p.itemlist, p.goodslist);
        return Say("{0}你在和{1}的战斗中失败！", Date(p) + Break, robber) + (loot.Length > 0 ? Say("{0}抢走了{1}!", robber, loot) : "");
    }

    private static string BossKilled(down.ReadMail.Param p)
    {
        var boss = Say("{0}{1}世", Npc(p.num), p.num2);
        var deed = ActData.GetAct(p.id) is { } activity ? Say("你在{0}的活动中击杀了公海BOSS-{1}!", activity.name, boss) : Say("你击杀了公海BOSS-{0}!", boss);
        return deed + Break + Say("请在附件中查收奖励!");
    }

    private static string Bounty(down.ReadMail.Param p) => string.Join(Break,
        Say("本次{0}活动累计击杀了{1}个BOSS,总赏金{2}{3}!", ActData.GetAct(p.id)?.name, p.num, p.num2, Currency(p)),
        "",
        Say("你对BOSS累计造成了{0}伤害,占全部参与者的{1}%,可获得{2}{3}! ", p.num3, NoticeProxy.GetPercent(p.num3, p.num4), p.num5, Currency(p)),
        Say("请在附件中查收奖励!"));

    private static string Ranking(string contest, down.ReadMail.Param p, Func<RankInfo, string> row) => Lines(
    [
        Say(p.num < 1 ? "你在本次{0}活动中未上榜,没有获得活动奖励" : "你在本次{0}活动中排名第{1},可以获得活动奖励", (p.num2 == RankingLetter.OfNewServer ? C.c("新服") : "") + C.c(contest), p.num),
        "",
        Say(" 本次活动最终排名:"),
        .. p.ranklist.Select(row),
    ]);

    private static string Place(RankInfo row, string who) => Phrases.Join($"{row.rank}.", who);

    private static string Tag(RankInfo row) => Style.SetColor(Phrases.Join($"({CampType.GetCampName(row.campid)})", Markup.Plain(row.rolename)), Style.rolename);

    /// <summary>The player's own captain has no number, and bears the player's name.</summary>
    private static string Captain(RankInfo row) =>
        DisStyle.GetQualityName(row.id == 0 ? Markup.Plain(row.rolename) : CaptainData.GetCommando(row.id)?.name ?? "", row.quality);

    private static string BossReport(string heading, down.ReadMail.Param p, Func<RankInfo, string> row) =>
        Lines([Say("本次限时公海BOSS战战报如下："), Say(heading), .. p.ranklist.Select(row)]);

    private static IEnumerable<string> LastEight(down.ReadMail.Param p) => Enumerable.Range(0, 8).Select(i =>
        p.ranklist.ElementAtOrDefault(i) is { } row ? DisStyle.GetRoleName(row.rolename, row.server, titleid: row.titleId) : C.c("轮空"));

    private static string Lines(IEnumerable<string> lines) => string.Concat(lines.Select(static line => line + Break));
}
